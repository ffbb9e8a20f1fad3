import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { openedScreen } from '#frame/screens/openScreen';
import { GameEvent } from '#frame/types/GameEvent';
import { percent } from '#frame/util/percent';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { PropTypeItem } from './PropTypeItem';

/** The guides that teach spells, one for each group and one for the box. */
export const SPELL_GUIDES = [
  GuideType.UIPropPopup_1,
  GuideType.UIPropPopup_2,
  GuideType.UIPropPopup_3,
  GuideType.UIPropPopup_4,
  GuideType.UIPropPopup_5,
  GuideType.TaoistMagicBoxGuide,
];

/** The page of spells in the hub: five groups of three, and what all of them together add to the hero. */
export class UIPropPopup extends GameComponent.links({
  PropTypeGroup: [PropTypeItem] as const,
  attack: Label,
  defense: Label,
  hp: Label,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_PropEquipChange, () => this.UpdatePropDetail());
    this.on(GameEvent.Event_PropTotalAttrChange, () => this.UpdatePropTotalAttr());
  }

  override onEnable(): void {
    openedScreen('UIMain')?.RefreshMusic();
    this.UpdatePropDetail();
    this.UpdatePropTotalAttr();
    goOnHere(...SPELL_GUIDES);
  }

  UpdatePropDetail(): void {
    this.PropTypeGroup.forEach((group, i) => group.UpdateItem(i + 1));
  }

  UpdatePropTotalAttr(): void {
    const { attackAddition, defenseAddition, hpAddition } =
      RoleTaoistMagicDataManager.getInstance().GetAllTaoistMagicTotalAttr();
    const show = (label: Label, key: string, share: number) => {
      label.text = phrase(text(key), `+${percent(share)}`);
    };
    show(this.attack, 'UIPropPopup_n_1', attackAddition);
    show(this.defense, 'UIPropPopup_n_2', defenseAddition);
    show(this.hp, 'UIPropPopup_n_3', hpAddition);
  }
}
