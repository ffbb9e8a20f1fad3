import { Const } from '../frame/types/Const';
import { GuideType } from '../frame/types/GuideType';

const written = [
  GuideType.StartGuide,
  GuideType.UIRoleEquipGuide,
  GuideType.UIRoleEquipDecomposeGuide,
  GuideType.UIPropPopup_1,
  GuideType.UIPropPopup_2,
  GuideType.UIPropPopup_3,
  GuideType.UIPropPopup_4,
  GuideType.UIPropPopup_5,
  GuideType.StoreGuide,
  GuideType.TaoistMagicBoxGuide,
];

/** The script of each guide, by the path of its prefab. One that is missing is not written yet and never starts. */
export const SCRIPTS: Partial<Record<GuideType, string>> = Object.fromEntries(
  written.map(type => [type, Const.Prefab_UI_Guide + GuideType[type]]),
);
