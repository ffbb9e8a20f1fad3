import { Component } from '#engine/Component';
import { Node, type Point } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';

/** Space that stays free beside the box. */
const MARGIN = 12;

/** Explains an icon, until the player touches anything. */
export class BuffDescription extends Component.links({
  everywhere: TouchArea,
  skillDescNode: Node,
  skillName: Label,
  skillDesc: Label,
}) {
  /** How far above the icon the box stands; otherwise it has a height of its own. */
  above: number | null = null;

  override onLoad(): void {
    this.everywhere.onTouch = ({ phase }) => {
      if (phase === 'start') this.hideSkillDesc();
    };
  }

  override onEnable(): void {
    this.hideSkillDesc();
  }

  showSkillDesc(place: Point, name: string, description: string): void {
    const { node, skillDescNode: box } = this;
    this.skillName.text = name;
    this.skillDesc.text = description;
    box.active = this.everywhere.node.active = true;
    const most = (node.width - box.width) / 2 - MARGIN;
    const { x, y } = node.toLocal(place);
    box.x = Math.min(most, Math.max(-most, x));
    if (this.above !== null) box.y = y + this.above;
  }

  hideSkillDesc(): void {
    this.skillDescNode.active = this.everywhere.node.active = false;
  }
}
