import { Component } from '#engine/Component';
import { Node, type Point } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';

/** Space that stays free beside the box. */
const MARGIN = 12;

/** Explains an icon of the battle screen below it, until the player touches anything. */
export class BuffDescription extends Component.links({
  everywhere: TouchArea,
  skillDescNode: Node,
  skillName: Label,
  skillDesc: Label,
}) {
  override onLoad(): void {
    this.everywhere.onTouch = ({ phase }) => {
      if (phase === 'start') this.hideSkillDesc();
    };
  }

  override onEnable(): void {
    this.hideSkillDesc();
  }

  showSkillDesc({ x, y }: Point, name: string, description: string): void {
    const { node, skillDescNode: box } = this;
    this.skillName.text = `【${name}】`;
    this.skillDesc.text = description;
    box.active = this.everywhere.node.active = true;
    const most = (node.width - box.width) / 2 - MARGIN;
    box.x = Math.min(most, Math.max(-most, node.toLocal({ x, y }).x));
  }

  hideSkillDesc(): void {
    this.skillDescNode.active = this.everywhere.node.active = false;
  }
}
