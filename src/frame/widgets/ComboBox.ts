import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';
import { vell } from '#frame/vell';
import { ComboBoxItem } from './ComboBoxItem';

/** A line that opens to a list of choices. */
export class ComboBox extends Component.links({
  background: TouchArea,
  triangle: Node,
  comboLabel: Label,
  dropDown: Node,
  vLayoutNode: Node,
  closeNode: TouchArea,
}) {
  /** Makes one row; its node carries a `ComboBoxItem`. */
  itemPrefab: (() => Node) | null = null;

  private texts: readonly string[] = [];
  private chosen: ((index: number) => void) | null = null;

  setData(texts: readonly string[], selected = 0): void {
    this.texts = texts;
    this.vLayoutNode.destroyChildren();
    for (const text of texts) {
      const row = this.vLayoutNode.add(this.itemPrefab!());
      row.getComponent(ComboBoxItem)!.show(text, () => this.choose(texts.indexOf(text)));
    }
    if (selected in texts) this.setSelectedIndex(selected);
  }

  setSelectedIndex(index: number): void {
    if (index in this.texts) this.comboLabel.text = this.texts[index];
    else vell.log.warn(`[ComboBox] setSelectedIndex 索引越界: ${index}`);
  }

  setSelectCallback(chosen: (index: number) => void): void {
    this.chosen = chosen;
  }

  get getComboboxLabel(): string {
    return this.comboLabel.text;
  }

  override onLoad(): void {
    for (const area of [this.background, this.closeNode]) {
      area.onTouch = ({ phase }) => {
        if (phase === 'start') this.open(!this.dropDown.active);
      };
    }
  }

  override onEnable(): void {
    this.dropDown.active = false;
  }

  private choose(index: number): void {
    this.setSelectedIndex(index);
    this.open(false);
    this.chosen?.(index);
  }

  private open(open: boolean): void {
    if (!open) Engine.running.touches.pressed(this.closeNode.node);
    this.dropDown.active = open;
    tween(this.triangle)
      .to(0.15, { angle: open ? 0 : -90 })
      .real()
      .start();
  }
}
