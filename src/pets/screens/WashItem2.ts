import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { HatchLevelItem, type Odds } from './HatchLevelItem';

/** A quality of passives with its letter, now and at the next level. */
export class WashItem2 extends HatchLevelItem.links({ hatchIcon: Sprite }) {
  override UpdateItem(quality: number, rows: readonly Odds[]): void {
    super.UpdateItem(quality, rows);
    this.hatchIcon.picture = `${Const.Texture_Pet}cw_zi_${quality}`;
  }
}
