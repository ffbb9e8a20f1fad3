import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { genius_info } from '#tables/genius_info';
import type { UIRankingGenius } from './UIRankingGenius';

/** A talent in the view of a build. */
export class RankingGeniusSkillItem extends Component.links({
  btn: ButtonExt,
  /** Marks the talents of the build. */
  fire: Node,
  select: Node,
  geniusIcon: Sprite,
  geniusName: Label,
}) {
  geniusInfo!: genius_info;
  private view!: UIRankingGenius;

  UpdateItem(row: genius_info, isLit: boolean, view: UIRankingGenius): void {
    this.geniusInfo = row;
    this.view = view;
    this.fire.active = isLit;
    this.geniusIcon.picture = Const.Texture_RoleGeniusIcon + row.Icon;
    this.geniusName.text = text(row.Name);
  }

  SetSelect(isSelected: boolean): void {
    this.select.active = isSelected;
  }

  override start(): void {
    this.btn.onClick(() => this.onGeniusItemClick());
  }

  onGeniusItemClick(): void {
    this.view.UpdateSelectGeniusItem(this);
  }
}
