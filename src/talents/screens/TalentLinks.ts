import { Component } from '#engine/Component';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import type { GeniusItem } from './GeniusItem';
import { UILineItem } from './UILineItem';

interface Link {
  line: UILineItem;
  /** The talent below. */
  below: number;
}

/** Joins each talent of the tower to those that it builds on. */
export class TalentLinks extends Component {
  private readonly links = new Map<string, Link>();

  /** Joins talents that are not joined yet, and shows without further ado which of them are lit. */
  join(cells: readonly GeniusItem[]): void {
    const cellOf = (id: number) => cells.find(({ geniusInfo }) => geniusInfo.ID === id)!;
    for (const cell of cells) {
      for (const below of cell.geniusInfo.Unlock) {
        const name = `${cell.geniusInfo.ID} on ${below}`;
        if (this.links.has(name)) continue;
        const line = this.node
          .add(vell.res.makeNow(`${Const.Prefab_UI_RoleGenius}lineItem`)!)
          .getComponent(UILineItem)!;
        line.DrawLine(cell.btn.node.worldPosition, cellOf(below).btn.node.worldPosition);
        this.links.set(name, { line, below });
      }
    }
    const tower = RoleGeniusDataManager.getInstance();
    for (const { line, below } of this.links.values()) line.SetLineLight(tower.IsLitGenius(below), false);
  }

  /** Sends light from a talent to all that build on it. */
  lightUp(talent: number): void {
    for (const { line, below } of this.links.values()) if (below === talent) line.SetLineLight(true);
  }
}
