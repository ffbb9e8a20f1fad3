import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import type { Spell } from '#frame/types/GameItemData';
import { levelStep } from '#hero/screens/levelWords';
import { AwardItem } from '#items/widgets/AwardItem';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import type { daoism_info } from '#tables/daoism_info';
import { gk_level_info } from '#tables/gk_level_info';

/** A spell: as the hero has it, or locked, as he will learn it. */
export class PropItem extends AwardItem.links({
  /** The spell goes into battle. */
  putOn: Node,
  /** Seen until the hero knows the spell. */
  lock: Node,
  lock2: Node,
  /** The level that brings the spell; only seen on the next one. */
  lockCondition: maybe(Label),
  level: maybe(Label),
  /** The Energy of a cast. */
  consume: maybe(Node),
  consumeCount: maybe(Label),
  red: Node,
}) {
  declare info: Spell | null;
  private isUpdateRed = false;

  UpdateItem(row: daoism_info, showLevel = false, showEnergy = false, updateRed = false): void {
    const magic = RoleTaoistMagicDataManager.getInstance();
    const known = magic.GetTaoistMagicById(row.ID);
    this.isUpdateRed = updateRed;
    const spell = known ?? unknown(row.ID);
    const { isPutOn, magicLevel } = spell.taoistMagicData;
    this.SetData(spell);
    this.putOn.active = isPutOn;
    this.lock.active = this.lock2.active = !known;

    if (this.lockCondition) {
      const isNext = magic.GetNextUnlockTaoistMagicId() === row.ID;
      this.lockCondition.node.active = isNext;
      if (isNext) this.lockCondition.text = `[${text(gk_level_info.row(row.Lock_gk).Name)}]`;
    }
    if (this.level) {
      this.level.node.active = showLevel;
      this.level.text = levelStep(magicLevel);
    }
    if (this.consume) {
      this.consume.active = showEnergy && known !== null;
      if (this.consume.active) this.consumeCount!.text = magic.GetTaoistMagicEnergyConsume(row);
    }
    this.refreshRedPoint();
  }

  /** The dot says that something can be done with the spell, or that the player hasn't looked at it yet. */
  refreshRedPoint(): void {
    const magic = RoleTaoistMagicDataManager.getInstance();
    const { info } = this;
    this.red.active =
      this.isUpdateRed &&
      info !== null &&
      (magic.IsTaoistMagicCanUpgrade(info) ||
        magic.IsTaoistMagicCanAdvancement(info) ||
        magic.IsTaoistMagicNew(info.id));
  }

  override showInfo(): void {
    const { info } = this;
    if (!info?.taoistMagicData.isActivated) {
      refuse('PropItem_n_2');
      return;
    }
    openScreen('UIPropProperty', screen => screen.UpdateItem(info, this));
  }
}

/** Stands for a spell that the hero doesn't know. */
function unknown(id: number): Spell {
  const spell = RoleTaoistMagicDataManager.getInstance().GenerateBaseTaoistMagicById(id)!;
  spell.taoistMagicData.isActivated = false;
  return spell;
}
