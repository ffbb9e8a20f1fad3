import { fill } from '#engine/fill';
import { refuse } from '#frame/screens/notices';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { canMerge, GEMS_TO_MERGE, GemDataManager, TOP_GEM } from './GemDataManager';

/** The merging table of the jeweller: three gems of one kind and quality become one that is a quality better. */
export class GemMerging {
  private readonly gems = GemDataManager.getInstance();

  /** Puts one gem of a stack on the table. */
  putIn(stack: GameItemData): boolean {
    const { placeGem } = this.gems.Data;
    if (stack.quality >= TOP_GEM) return refuse('UIGemCompound_t_1');
    if (placeGem && placeGem.id !== stack.id) return refuse('UIGemCompound_t_2');
    if (placeGem && placeGem.quality !== stack.quality) return refuse('UIGemCompound_t_3');
    if (placeGem && placeGem.count >= GEMS_TO_MERGE) return refuse('UIGemCompound_t_4');
    this.gems.AddPlaceGem(gemsLike(stack, 1));
    this.gems.ReduceGem(stack.id, 1, stack.quality);
    return true;
  }

  /** Puts in the first three gems that can be merged. */
  putInAny(): boolean {
    const stack = this.gems.Data.gemList.find(canMerge);
    if (!stack) return refuse('UIGemCompound_t_5');
    for (let i = 0; i < GEMS_TO_MERGE; i++) this.putIn(stack);
    return true;
  }

  /** Takes one gem off the table. */
  takeBack(): void {
    const { placeGem } = this.gems.Data;
    if (!placeGem) return;
    const gem = gemsLike(placeGem, 1);
    this.gems.ReducePlaceGem(gem.id, 1, gem.quality);
    this.gems.AddGem(gem);
  }

  merge(): boolean {
    const { placeGem } = this.gems.Data;
    if (!placeGem || placeGem.count < GEMS_TO_MERGE) return refuse('UIGemCompound_t_8');
    vell.audio.playEffect(`${Const.Audios}gemstone`);
    const better = gemsLike(placeGem, 1, placeGem.quality + 1);
    this.gems.ClearPlaceGem();
    GameItemManager.instance.AddGameItem(better, true);
    return true;
  }

  /** Merges every stack as far as it goes; what comes of it waits for the next press. */
  mergeAll(): boolean {
    const stacks = this.gems.Data.gemList.filter(canMerge);
    if (stacks.length === 0) return refuse('UIGemCompound_t_6');
    vell.audio.playEffect(`${Const.Audios}gemstone`);
    const better = stacks.map(stack => gemsLike(stack, Math.floor(stack.count / GEMS_TO_MERGE), stack.quality + 1));
    for (const { id, count, quality } of better) this.gems.ReduceGem(id, GEMS_TO_MERGE * count, quality - 1);
    GameItemManager.instance.AddGameItems(better, true);
    return true;
  }
}

export const gemsLike = (gem: GameItemData, count: number, quality = gem.quality): GameItemData =>
  fill(GameItemManager.instance.roleClone(gem), { count, quality });
