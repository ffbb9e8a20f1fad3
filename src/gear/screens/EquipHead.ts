import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import type { Equipment } from '#frame/types/GameItemData';
import { equipName, equipQualityName, titleBandPath } from '#gear/looks';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { strengtheningBonus } from '#gear/values';
import { levelStep, rankStep } from '#hero/screens/levelWords';
import { EquipItem } from './EquipItem';
import { statName } from './statWords';

const ALLOWED = '#3B2B29';
const TOO_EARLY = '#6a2626';

/** The head of a card: what the piece is called and how good it is, its main stat, and who may wear it. */
export class EquipHead extends Component.links({
  equipItem: EquipItem,
  equipTypeName: Label,
  goodsName: Label,
  titleBg: Sprite,
  propertyName: Label,
  propertyNumber: Label,
  addPropertyNumber: Label,
  levelAstrict: Label,
}) {
  /** `isOwned`: the hero has this very piece and may lock it. */
  show(item: Equipment, isOwned = true): void {
    const { equipType, equipMainEntry, equipEnhanceLevel, equipStage, equipLevel } = item.equipData;
    this.equipItem.UpdateUI(item, isOwned);
    this.equipTypeName.text = equipQualityName(equipType, item.quality);
    this.goodsName.text = equipName(item);
    this.titleBg.picture = titleBandPath(item.quality);
    this.propertyName.text = statName(equipMainEntry.entryType);
    this.propertyNumber.text = equipMainEntry.entryValue;
    this.addPropertyNumber.text = `+${strengtheningBonus(item)}`;
    this.addPropertyNumber.node.active = equipEnhanceLevel > 0;
    const limit = equipStage > 0 ? rankStep(equipStage) : levelStep(equipLevel);
    this.levelAstrict.text = phrase(text('EquipInfoItem_n_1'), limit);
    this.levelAstrict.color = RoleEquipDataManager.getInstance().CanEquipPutOn(item) ? ALLOWED : TOO_EARLY;
  }
}
