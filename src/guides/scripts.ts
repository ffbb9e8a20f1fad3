import { Const } from '../frame/types/Const';
import { GuideType } from '../frame/types/GuideType';

const written = [GuideType.StartGuide, GuideType.UIRoleEquipGuide, GuideType.UIRoleEquipDecomposeGuide];

/** The script of each guide, by the path of its prefab. One that is missing is not written yet and never starts. */
export const SCRIPTS: Partial<Record<GuideType, string>> = Object.fromEntries(
  written.map(type => [type, Const.Prefab_UI_Guide + GuideType[type]]),
);
