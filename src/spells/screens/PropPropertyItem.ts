import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import type { GameItemData } from '#frame/types/GameItemData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { equipFramePath } from '#gear/looks';
import type { daoism_skill_info } from '#tables/daoism_skill_info';
import { spellWords } from './spellWords';
import type { UIPropProperty } from './UIPropProperty';

const SECRET = '???????';

/** What a spell gains with a quality: what works, what comes next, and secrets. */
export class PropPropertyItem extends Component.links({
  des: Label,
  quality: Sprite,
  lock: Node,
  openDesBtn: ButtonExt,
}) {
  private row: daoism_skill_info | null = null;
  private popup: UIPropProperty | null = null;
  private isSecret = false;

  SetData(row: daoism_skill_info, { quality }: GameItemData, popup: UIPropProperty): void {
    this.row = row;
    this.popup = popup;
    this.isSecret = row.Type_p > quality + 1;
    this.quality.picture = equipFramePath(row.Type_p);
    this.lock.active = row.Type_p > quality;
    const { Des, EffectParam1, EffectParam2, EffectParam3, EffectParam4 } = row;
    this.des.text = this.isSecret ? SECRET : spellWords(Des, EffectParam1, EffectParam2, EffectParam3, EffectParam4);
  }

  override start(): void {
    this.openDesBtn.onClick(() => this.OnClickOpenDes());
  }

  OnClickOpenDes(): void {
    if (this.isSecret) return;
    const { x, y } = this.node.worldPosition;
    this.popup?.OpenWeaponEntryDes({ x: x - 256, y: y - 45 }, this.row!.Buff);
  }
}
