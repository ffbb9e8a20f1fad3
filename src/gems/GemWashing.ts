import { refuse } from '#frame/screens/notices';
import type { GameItemData } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { GameItemManager } from '#items/GameItemManager';
import { spend } from '#items/props';
import { GemDataManager } from './GemDataManager';
import { gemsLike } from './GemMerging';

/** The table shows so many stacks. */
const PLACES = 20;
const LOWEST_QUALITY = 5;

/** The washing table of the jeweller: a good gem becomes one of another kind, if the player likes it. */
export class GemWashing {
  /** What the last washing brought; the player may still refuse it, and loses it when he leaves. */
  result: GameItemData | null = null;

  private readonly gems = GemDataManager.getInstance();

  /** The stacks to choose from, the best first. */
  get choice(): GameItemData[] {
    return this.gems
      .GetGemListByQuality(LOWEST_QUALITY)
      .toSorted((a, b) => b.quality - a.quality || b.id - a.id)
      .slice(0, PLACES);
  }

  putIn(stack: GameItemData): boolean {
    if (this.gems.Data.washGem) return refuse('UIGemWash_t_1');
    this.gems.AddWashGem(gemsLike(stack, 1));
    this.gems.ReduceGem(stack.id, 1, stack.quality);
    return true;
  }

  putInBest(): boolean {
    const [best] = this.choice;
    return best ? this.putIn(best) : refuse('UIGemCompound_t_5');
  }

  /** The gem goes back into the bag; not while a result waits. */
  takeBack(): void {
    const { washGem } = this.gems.Data;
    if (!washGem || this.result) return;
    this.gems.ClearWashGem();
    this.gems.AddGem(washGem);
  }

  wash(): boolean {
    const { washGem } = this.gems.Data;
    if (!washGem) return false;
    if (!spend(PropId.WashStone, 1)) return refuse('UIGemWash_t_2');
    this.result = GameItemManager.instance.GetGemByQuality(washGem.quality, 1, [washGem.id]);
    return true;
  }

  /** Keeps the old gem, which can be washed again. */
  retain(): void {
    this.result = null;
  }

  /** Takes the new gem for the old one. */
  replace(): boolean {
    const { result } = this;
    if (!result) return false;
    this.result = null;
    this.gems.ClearWashGem();
    GameItemManager.instance.AddGameItem(result, true);
    return true;
  }

  /** When the player comes and when he leaves. */
  clear(): void {
    this.result = null;
    this.gems.PlaceGemToGemList();
  }
}
