import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import { Node } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { fillRows } from '#frame/widgets/fillRows';
import { RoleDataManager } from '#hero/RoleDataManager';
import { genius_info } from '#tables/genius_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GeniusItem } from './GeniusItem';
import { GeniusLevelItem } from './GeniusLevelItem';
import type { UIRoleGenius } from './UIRoleGenius';

/** A storey of the talent tower with its talents side by side. */
export class RoleGeniusItem extends Component.links({
  geniusGroup: Layout,
  geniusLevelItem: GeniusLevelItem,
  /** The top of the tower; it stands on the highest storey that is open. */
  spire: Node,
}) {
  /** The talents from the left. */
  geniusList: GeniusItem[] = [];

  UpdateItem(tier: number, screen: UIRoleGenius): void {
    const rows = genius_info.getAll().filter(({ Type_c }) => Type_c === tier);
    const group = this.geniusGroup;
    fillRows(
      group.node,
      rows.toSorted((a, b) => a.Pos - b.Pos),
      `${Const.Prefab_UI_RoleGenius}GeniusItem`,
      (cell, row) => cell.getComponent(GeniusItem)!.UpdateItem(row, screen),
    );
    this.geniusList = group.node.getComponentsInChildren(GeniusItem);
    // Two have more room for their names than three.
    group.gap = (3 - rows.length) * 34;
    // Links are drawn between the talents as soon as they stand.
    group.arrange();
    this.spire.active = tier === RoleGeniusDataManager.getInstance().GetUnlockLevel();
    this.geniusLevelItem.UpdateItem(rows[0].Level);
    this.geniusLevelItem.SetSchedule(progressTo(tier));
  }
}

/** How far the hero has come on the way from the tier below, 0 to 1. */
function progressTo(tier: number): number {
  const hero = RoleDataManager.getInstance();
  if (hero.Data.reincarnationCount > 0) return 1;
  const levelOf = (wanted: number) => genius_info.getAll().find(({ Type_c }) => Type_c === wanted)?.Level ?? 0;
  const [from, to] = [levelOf(tier - 1), levelOf(tier)];
  return (hero.GetRoleLevel(0) - from) / (to - from);
}
