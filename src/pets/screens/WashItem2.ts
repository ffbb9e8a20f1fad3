import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import type { Numbered } from '#tables/Numbered';
import { HatchLevelItem } from './HatchLevelItem';

/** A quality of passives with its letter, now and at the next level. */
export class WashItem2 extends HatchLevelItem.links({ hatchIcon: Sprite }) {
  override UpdateItem(quality: number, rows: readonly Numbered<'Type_', 8, number | string>[]): void {
    super.UpdateItem(quality, rows);
    this.hatchIcon.picture = `${Const.Texture_Pet}cw_zi_${quality}`;
  }
}
