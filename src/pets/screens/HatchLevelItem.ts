import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { percent } from '#frame/util/percent';
import { StringExtension } from '#frame/util/StringExtension';
import { GameItemManager } from '#items/GameItemManager';
import type { Numbered } from '#tables/Numbered';

/** What can happen is green. */
const POSSIBLE = '#48E848';
const IMPOSSIBLE = '#FFFFFF';

/** The odds of the qualities. */
export type Odds = Numbered<'Type_', 8, number | string>;

/** A quality in a table of odds, with a column for each row of the design table. */
export class HatchLevelItem extends Component.links({ bg: Sprite, hatchName: Label, probabilities: [Label] as const }) {
  private quality = 1;

  UpdateItem(quality: number, rows: readonly Odds[]): void {
    this.quality = quality;
    this.bg.picture = `${Const.Texture_Common_quality}ty_pzd_${quality}`;
    this.hatchName.text = GameItemManager.instance.GetQualityName(quality);
    rows.forEach((row, i) => {
      const chance = this.GetProbability(row);
      this.probabilities[i].text = percent(chance);
      this.probabilities[i].color = chance > 0 ? POSSIBLE : IMPOSSIBLE;
    });
  }

  GetProbability(row: Odds): number {
    return StringExtension.ToFloat(row[`Type_${this.quality as 1}`]);
  }
}
