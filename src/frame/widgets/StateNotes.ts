import { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import type { Point } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import { skill_buff_info } from '#tables/skill_buff_info';

/** Space that stays free between the box and the edges of the screen. */
const MARGIN = 12;

/**
 * Explains states such as "Burning" in a box, until the player touches the screen; his touch does what it would have done. Covers
 * the whole screen and belongs on top of it.
 */
export class StateNotes extends Component.links({ everywhere: TouchArea, box: Layout, words: Label }) {
  /** `place` is the upper left corner of the box, in the world; near an edge it makes room for itself. */
  show(place: Point, states: readonly number[]): void {
    const { node } = this;
    const box = this.box.node;
    this.words.text = states.flatMap(noteOn).join('\n\n');
    this.everywhere.node.active = box.active = true;
    this.box.arrange();
    const { x, y } = node.toLocal(place);
    const [right, top] = [node.width / 2 - MARGIN, node.height / 2 - MARGIN];
    box.x = Math.max(-right, Math.min(x, right - box.width));
    box.y = Math.min(top, Math.max(y, box.height - top));
  }

  hide(): void {
    this.everywhere.node.active = this.box.node.active = false;
  }

  override onLoad(): void {
    this.everywhere.onTouch = ({ phase }) => {
      if (phase === 'start') this.hide();
    };
  }

  override onEnable(): void {
    this.hide();
  }
}

function noteOn(state: number): string[] {
  const row = skill_buff_info.get(state);
  if (!row) return [];
  const { Param0, Param1, Param2, Param3, Param4 } = row;
  return [`【${text(row.Name)}】\n${FormatTool.FormatString(text(row.Des1), Param0, Param1, Param2, Param3, Param4)}`];
}
