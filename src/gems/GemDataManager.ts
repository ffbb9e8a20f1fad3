import { removeFrom } from '#engine/removeFrom';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { RedPointType } from '#frame/types/RedPointType';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { jade_info } from '#tables/jade_info';

export class GemData extends IDataBase {
  /** One stack for each kind and quality. */
  gemList: GameItemData[] = [];
  /** Up to three gems on the merging table, and the gem on the washing table. They are not in the bag. */
  placeGem: GameItemData | null = null;
  washGem: GameItemData | null = null;
}

/** Gems of this quality can't be merged any further. */
export const TOP_GEM = 8;
/** So many of a kind and quality become one that is a quality better. */
export const GEMS_TO_MERGE = 3;

export const canMerge = ({ quality, count }: GameItemData) => quality < TOP_GEM && count >= GEMS_TO_MERGE;

/** The player's gems. A gem's id is its kind, its quality is shown as its level. */
export class GemDataManager extends DataManagerBase<GemData> {
  constructor() {
    super('GemData', GemData);
  }

  AddGem(gem: GameItemData): void {
    const gems = this.gems;
    const stack = gems.find(other => isSame(other, gem));
    if (stack) stack.count += gem.count;
    else gems.push(gem);
    gems.sort((a, b) => a.quality - b.quality || a.id - b.id);
    this.changed();
    this.refreshBadges();
  }

  ReduceGem(id: number, count = 1, quality = 0): void {
    const stack = this.gems.find(other => isSame(other, { id, quality }));
    if (stack) {
      stack.count -= count;
      if (stack.count <= 0) removeFrom(this.gems, stack);
      this.changed();
    }
    this.refreshBadges();
  }

  /** The gems that may go into a socket of a piece: it holds one of each kind. The gem in that socket may be replaced. */
  GetGemListByEquipSlotType({ equipData }: Equipment, inSocket: GameItemData | null = null): GameItemData[] {
    const set = equipData.equipSlotList.flatMap(({ isOpen, gemData }) => (isOpen && gemData ? gemData.id : []));
    return this.gems.filter(({ id }) => id === inSocket?.id || !set.includes(id));
  }

  GetGemListByQuality(lowest: number): GameItemData[] {
    return this.gems.filter(({ quality }) => quality >= lowest);
  }

  // ---- the tables of the jeweller ----------------------------------------------------------------------------------

  /** Puts one gem on the merging table; beside a gem of another kind nothing happens. */
  AddPlaceGem(gem: GameItemData): void {
    const { placeGem } = this.Data;
    if (!placeGem) this.Data.placeGem = gem;
    else if (placeGem.id === gem.id) placeGem.count++;
    this.changed();
    this.refreshBadges();
  }

  ReducePlaceGem(id: number, count = 1, quality = 0): void {
    const { placeGem } = this.Data;
    if (!placeGem || !isSame(placeGem, { id, quality })) return;
    placeGem.count -= count;
    if (placeGem.count <= 0) this.Data.placeGem = null;
    this.changed();
    this.refreshBadges();
  }

  ClearPlaceGem(): void {
    this.Data.placeGem = null;
    this.changed();
  }

  AddWashGem(gem: GameItemData): void {
    this.Data.washGem = gem;
    this.changed();
  }

  ClearWashGem(): void {
    this.Data.washGem = null;
    this.changed();
  }

  /** Brings what lies on the tables back into the bag: when they are opened or left, and at the start of the game. */
  PlaceGemToGemList(): void {
    for (const table of ['placeGem', 'washGem'] as const) {
      const gem = this.Data[table];
      if (!gem) continue;
      this.Data[table] = null;
      this.AddGem(gem);
    }
  }

  // ---- worth and looks ---------------------------------------------------------------------------------------------

  /** The bare name of a gem's picture. */
  GetGemQuality(gem: GameItemData): string {
    return this.rowOf(gem)?.[`icon${gradeOf(gem)}`] ?? '';
  }

  /** What one gem adds to its stat. */
  GetGemAddValue(gem: GameItemData): number {
    const row = this.rowOf(gem);
    return row ? StringExtension.ToFloat(row.EffectParam0) * row[`Type${gradeOf(gem)}`] : 0;
  }

  /** Whether gems can be merged. */
  isShowRedPoint(): boolean {
    return this.gems.some(canMerge);
  }

  private get gems(): GameItemData[] {
    this.Data.gemList ??= [];
    return this.Data.gemList;
  }

  private rowOf({ id }: GameItemData): jade_info | null {
    const row = jade_info.get(id);
    if (!row) vell.log.warn(`未找到宝石数据，id=${id}`);
    return row;
  }

  private changed(): void {
    this.Save();
    vell.message.dispatchEvent(GameEvent.Event_GemChange);
  }

  private refreshBadges(): void {
    RedPointManager.instance.updateRedPointEvent(RedPointType.GemSynthesis, RedPointType.Role);
  }
}

const isSame = (a: Pick<GameItemData, 'id' | 'quality'>, b: Pick<GameItemData, 'id' | 'quality'>) =>
  a.id === b.id && a.quality === b.quality;

const gradeOf = ({ quality }: GameItemData) => (quality >= 1 && quality <= 7 ? quality : 8) as 1;
