import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { CollectionAddition } from '#frame/types/effectValues';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { held } from '#items/props';
import { treasure_info } from '#tables/treasure_info';
import { CollectionInfo } from './CollectionInfo';
import { TreasureHuntDataManager } from './TreasureHuntDataManager';

export class CollectionData extends IDataBase {
  /** The treasures that somebody has asked for so far, found or not. */
  collectionList: CollectionInfo[] = [];
  /** The levels of each treasure whose diamonds were taken; level 1 gives none. */
  collectionLevelAwardList: Record<number, number[]> = {};
  /** A press feeds as many stones as the next level takes, in place of one. */
  isOneKeyGiveGift = true;
}

/** Experience that a treasure gets from each kind of magic stone. */
export const MAGIC_STONES: Record<number, number> = {
  [PropId.SmallMagicStone]: 1,
  [PropId.MagicStone]: 3,
  [PropId.LargeMagicStone]: 5,
};

/** The stat that each treasure raises besides attack, defence and hit points. */
export const SPECIAL: Record<number, keyof CollectionAddition> = {
  1: 'evaAddition',
  2: 'blockAddition',
  3: 'quicknessAddition',
  4: 'energyAddition',
};

/** The treasures of the tomb: found on its way down, fed with magic stones, and of use in every battle. */
export class CollectionDataManager extends DataManagerBase<CollectionData> {
  constructor() {
    super('CollectionData', CollectionData);
  }

  GetCollectionInfo(id: number): CollectionInfo {
    const known = this.Data.collectionList.find(({ collectionId }) => collectionId === id);
    if (known) return known;
    const info = fill(new CollectionInfo(), { collectionId: id });
    this.Data.collectionList.push(info);
    this.Save();
    return info;
  }

  /** Whether the tomb has been dug deep enough for it. */
  IsUnlock(id: number): boolean {
    return TreasureHuntDataManager.getInstance().GetTier() >= treasure_info.row(id).LV_js;
  }

  IsUnlockCollection(id: number): boolean {
    return this.GetCollectionInfo(id).isActive;
  }

  UnlockCollection(id: number): void {
    fill(this.GetCollectionInfo(id), { isActive: true, collectionLevel: 1 });
    this.strengthened();
  }

  // ---- growth ------------------------------------------------------------------------------------------------------

  /** What the next level takes. */
  GetCollectionLevelExp({ collectionId, collectionLevel }: CollectionInfo): number {
    const row = treasure_info.get(collectionId);
    if (!row) {
      vell.log.error(`获取藏品升级需要的经验、没有找到藏品信息，藏品ID：${collectionId}`);
      return 99999;
    }
    return Math.min((collectionLevel - 1) * row.LV_jy_2 + row.LV_jy_1, row.LV_jy_3);
  }

  /** At most one level at a time; what is left over counts towards the next one. Answers whether there was one. */
  AddCollectionExp(id: number, exp: number): boolean {
    const info = this.GetCollectionInfo(id);
    const price = this.GetCollectionLevelExp(info);
    info.collectionExp += exp;
    const isRisen = info.collectionExp >= price;
    if (isRisen) {
      info.collectionLevel++;
      info.collectionExp -= price;
    }
    this.strengthened();
    return isRisen;
  }

  /** Whether the magic stones in the bag are enough for a level. */
  CanTreasureUpgrade(id: number): boolean {
    const info = this.GetCollectionInfo(id);
    if (!info.isActive) return false;
    const inBag = Object.entries(MAGIC_STONES).reduce((sum, [stone, exp]) => sum + exp * held(+stone), 0);
    return inBag >= this.GetCollectionLevelExp(info) - info.collectionExp;
  }

  SetOneKeyGiveGift(isOn: boolean): void {
    this.Data.isOneKeyGiveGift = isOn;
    this.Save();
  }

  // ---- diamonds for each level -------------------------------------------------------------------------------------

  GetCollectionLevelAward(id: number): number[] {
    return (this.Data.collectionLevelAwardList[id] ??= [1]);
  }

  AddCollectionLevelAward(id: number, level: number): void {
    const taken = (this.Data.collectionLevelAwardList[id] ??= []);
    if (taken.includes(level)) return;
    taken.push(level);
    this.Save();
  }

  // ---- what they are good for --------------------------------------------------------------------------------------

  GetCollectionAddition({ collectionId, collectionLevel: level }: CollectionInfo): CollectionAddition {
    const row = treasure_info.get(collectionId);
    const addition = new CollectionAddition();
    if (!row) {
      vell.log.error(`藏品加成、没有找到藏品信息，藏品ID：${collectionId}`);
      return addition;
    }
    addition.attackAddition = row.LV_atk * level;
    addition.defenseAddition = row.LV_def * level;
    addition.hpAddition = row.LV_hp * level;
    const special = SPECIAL[row.EffectType];
    const steps = Math.floor(level / row.LV);
    if (special) addition[special] = Math.min(StringExtension.ToFloat(row.EffectParam0) + steps * row.LV_up, row.MAX);
    return addition;
  }

  GetTotalCollectionAddition(): CollectionAddition {
    const total = new CollectionAddition();
    for (const { ID } of treasure_info.getAll()) {
      if (!this.IsUnlockCollection(ID)) continue;
      const addition = this.GetCollectionAddition(this.GetCollectionInfo(ID));
      for (const stat of Object.keys(total) as (keyof CollectionAddition)[]) total[stat] += addition[stat];
    }
    return total;
  }

  isShowUpgradeRedPoint(): boolean {
    return isUnlocked(FunctionType.Chasm) && treasure_info.getAll().some(({ ID }) => this.CanTreasureUpgrade(ID));
  }

  protected override onReplaced(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
  }

  private strengthened(): void {
    RoleDataManager.getInstance().markBattlePropertyDirty();
    this.Save();
    const { MysticRealm, DemonSealedTomb, TreasureUpgrade } = RedPointType;
    RedPointManager.instance.updateRedPointEvent(MysticRealm, DemonSealedTomb, TreasureUpgrade);
  }
}
