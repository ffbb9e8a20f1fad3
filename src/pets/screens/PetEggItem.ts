import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { percent } from '#frame/util/percent';
import { GameItemManager } from '#items/GameItemManager';
import type { PetEggProbability } from '#pets/PetEggType';

/** How likely an egg holds a pet of one quality. */
export class PetEggItem extends Component.links({ bg: Sprite, probabilityName: Label, probability: Label }) {
  UpdateItem({ quality, probability }: PetEggProbability): void {
    this.bg.picture = `${Const.Texture_Common_quality}ty_pzd_${quality}`;
    this.probabilityName.text = GameItemManager.instance.GetQualityName(quality);
    this.probability.text = percent(probability);
  }
}
