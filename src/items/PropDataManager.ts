import { removeFrom } from '#engine/removeFrom';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { prop_dj_info } from '#tables/prop_dj_info';

export class PropData extends IDataBase {
  /** One stack for each prop, in the order in which they were first won. */
  propList: GameItemData[] = [];
}

/** What tells one stack from another. */
type Stack = Pick<GameItemData, 'id' | 'type'>;

const { Role, Shop, MysticRealm } = RedPointType;
const tokens = [Shop, RedPointType.BoxShop, RedPointType.WeaponBox, RedPointType.TaoistMagicBox];
const eggs = [RedPointType.Pet, Role];
const magicStones = [MysticRealm, RedPointType.DemonSealedTomb, RedPointType.TreasureUpgrade];

/** The badges that wait for a prop. */
const BADGES: Record<number, readonly RedPointType[]> = {
  [PropId.AbyssToken]: [RedPointType.Chasm, MysticRealm],
  [PropId.WeaponToken]: tokens,
  [PropId.SpellToken]: tokens,
  [PropId.Spade]: [MysticRealm, RedPointType.DemonSealedTomb, RedPointType.LuoYangShovel],
  [PropId.TowerTicket]: [MysticRealm, RedPointType.TownTower, RedPointType.TownTowerChallengeTicket],
  [PropId.FusionOrb]: [RedPointType.WeaponSynthesis, Role],
  [PropId.LawFragment]: [RedPointType.RoleLevelUp, Role],
  [PropId.SmallMagicStone]: magicStones,
  [PropId.MagicStone]: magicStones,
  [PropId.LargeMagicStone]: magicStones,
  [PropId.SmallPetEgg]: eggs,
  [PropId.PetEgg]: eggs,
  [PropId.LargePetEgg]: eggs,
};

/** The bag of props: tokens, keys, shovels, stones, eggs, fragments. */
export class PropDataManager extends DataManagerBase<PropData> {
  constructor() {
    super('PropData', PropData);
  }

  AddProp(item: GameItemData): boolean {
    const stack = this.find(item);
    if (stack) stack.count += item.count;
    else this.Data.propList.push(item);
    if (item.id === PropId.Spade) vell.ledger.spadesFound();
    RedPointManager.instance.updateRedPointEvent(...(BADGES[item.id] ?? []));
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_PropChange);
    return true;
  }

  IsPropEnough(item: Stack, amount: number): boolean {
    return (this.find(item)?.count ?? Number.NEGATIVE_INFINITY) >= amount;
  }

  /** Answers false, and takes nothing, when there is not enough. Whoever spends refreshes his own badges. */
  UseProp(item: Stack, amount: number): boolean {
    const stack = this.find(item);
    if (!stack) {
      vell.log.info(`没有该道具 ${JSON.stringify(item)}`);
      return false;
    }
    if (stack.count < amount) {
      vell.log.warn(`道具数量不足 ${JSON.stringify(item)} ${amount}`);
      return false;
    }
    stack.count -= amount;
    if (stack.count <= 0) removeFrom(this.Data.propList, stack);
    this.Save();
    vell.log.info(`移出道具 ${JSON.stringify(item)} ${amount}`);
    vell.message.dispatchEvent(GameEvent.Event_PropChange);
    return true;
  }

  RemoveProp(item: Stack, amount: number): boolean {
    return this.UseProp(item, amount);
  }

  GetPropById(id: number): GameItemData | null {
    return this.Data.propList?.find(stack => stack.id === id) ?? null;
  }

  /** How many the player has. */
  GetPropCount(id: number): number {
    return this.GetPropById(id)?.count ?? 0;
  }

  /** At the start of the game: props that no longer exist, or that the bag doesn't hold any more, go. */
  RefreshProp(): void {
    this.Data.propList = this.Data.propList.filter(({ id }) => {
      const row = prop_dj_info.get(id);
      if (!row) vell.log.warn(`道具id不存在 ${id}`);
      else if (row.Bag === 0) vell.log.warn(`道具不可用 ${id}`);
      return row && row.Bag !== 0;
    });
    this.Save();
  }

  private find({ id, type }: Stack): GameItemData | undefined {
    this.Data.propList ??= [];
    return this.Data.propList.find(stack => stack.id === id && stack.type === type);
  }
}
