/*
 * Draws one talent from its table row and the progress of the hero, and hands clicks on to the
 * screen. `UpdateItem` has to run before a click or the drawing of links, since both need the
 * fields it fills. The item doesn't choose itself: the screen holds the selection.
 */
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { genius_info } from '#tables/genius_info';
import { isTalentReached } from '#talents/learning';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import type { UIRoleGenius } from './UIRoleGenius';

/** How large talents are drawn: small, middle, large. */
const SIZES = [0.82, 0.92, 1.06];

/** A talent in the tower: sealed, within reach, or aflame. */
export class GeniusItem extends Component.links({
  btn: ButtonExt,
  fire: Puppet,
  select: Node,
  geniusIcon: Sprite,
  geniusName: Label,
  seal: Node,
  /** It could be the next one. */
  red: Node,
}) {
  geniusInfo!: genius_info;
  private uiRoleGenius!: UIRoleGenius;

  UpdateItem(row: genius_info, screen: UIRoleGenius): void {
    this.geniusInfo = row;
    this.uiRoleGenius = screen;
    const tower = RoleGeniusDataManager.getInstance();
    const isReached = isTalentReached(row);
    // Each tier gives one talent, so the count of learned ones tells the tier that follows: with
    // two learned, a talent of tier 3 is next.
    const isNext = tower.Data.litGeniusList.length + 1 === row.Type_c;
    // `Type` counts from 1, so 1 gives 0.82 and 3 gives 1.06.
    this.node.scale = SIZES[row.Type - 1];
    this.fire.node.active = tower.IsLitGenius(row.ID);
    this.geniusIcon.picture = Const.Texture_RoleGeniusIcon + row.Icon;
    this.geniusName.text = text(row.Name);
    this.seal.active = !isReached;
    this.red.active = isReached && isNext && row.Unlock.some(id => tower.IsLitGenius(id));
    // Compares the item itself, not its row, so a redraw keeps the mark where it was.
    this.SetSelect(screen.selectGeniusItem === this);
  }

  SetSelect(isSelected: boolean): void {
    this.select.active = isSelected;
  }

  override start(): void {
    this.btn.onClick(() => this.onGeniusItemClick());
  }

  onGeniusItemClick(): void {
    this.uiRoleGenius.UpdateSelectGeniusItem(this);
  }
}
