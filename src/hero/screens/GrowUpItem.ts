import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { takeGrowth } from '#hero/levelUp';
import { RoleDataManager } from '#hero/RoleDataManager';
import type { level_info } from '#tables/level_info';
import { PropertyItem } from './PropertyItem';
import type { UIRoleLevelGrowUp } from './UIRoleLevelGrowUp';

/** A rung of the ladder of levels: what it gives, and the growth that can still be taken. */
export class GrowUpItem extends ScrollListItem.links({
  level: Label,
  levelBg: Sprite,
  bg: Sprite,
  /** The way up to the next rung: as far as the hero has come, and beyond. */
  connector: Node,
  connectorFull: Node,
  properties: [PropertyItem] as const,
  promote: ButtonExt,
  accomplish: Node,
}) {
  private levelInfo!: level_info;
  private parent!: UIRoleLevelGrowUp;

  override onItemRender(row: level_info, parent: UIRoleLevelGrowUp): void {
    this.levelInfo = row;
    this.parent = parent;
    const hero = RoleDataManager.getInstance();
    const reached = hero.GetRoleLevel();
    const isReached = row.ID <= reached;
    const isGrown = hero.GetLevelGrowth(row.ID);
    this.level.text = `Lv:${row.ID}`;
    this.levelBg.picture = `${Const.Texture_RoleEquip_GrowUp}djcz_bg_${isReached ? 3 : 4}`;
    this.bg.picture = `${Const.Texture_RoleEquip_GrowUp}djcz_bg_${isReached ? 1 : 2}`;
    this.connector.active = row.ID < hero.levelCap()!;
    this.connectorFull.active = row.ID < reached;
    const { effectValue1, effectValue2, effectValue3 } = hero.GetRoleLevelProperty(row);
    const [first, second, third] = this.properties;
    first.SetData(row.Type1, effectValue1, isReached, true);
    second.SetData(row.Type2, effectValue2, isReached, isGrown);
    third.SetData(row.Type3, effectValue3, isReached, isGrown);
    this.accomplish.active = isGrown;
    this.promote.node.active = !isGrown;
    this.promote.node.grey = !isReached;
  }

  override start(): void {
    this.promote.onClick(() => {
      const { levelInfo, parent } = this;
      takeGrowth(levelInfo, () => parent.RefreshScrollList(levelInfo));
    });
  }
}
