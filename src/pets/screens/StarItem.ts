import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import type { Pet } from '#frame/types/GameItemData';
import type { pet_star_info } from '#tables/pet_star_info';

/** A number of stars that brings something; it shines when the pet has them. */
export class StarItem extends Component.links({ light: Node, starNumber: Label }) {
  UpdateItem({ Star }: pet_star_info, { petInDetailData }: Pet): void {
    this.starNumber.text = Star;
    this.light.active = Star <= petInDetailData.petStar;
  }
}
