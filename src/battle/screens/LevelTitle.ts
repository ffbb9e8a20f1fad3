import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';

/** A stroke of ink with the name of the level, for the moment in which its battle begins. */
export class LevelTitle extends Component.links({ words: Label, levelCount: Label }) {
  show(name: string, count: string): void {
    const { node } = this;
    this.words.text = name;
    this.levelCount.text = count;
    Engine.running.tweens.stop(node);
    node.active = true;
    fill(node, { opacity: 0, scaleX: 0.4, scaleY: 1 });
    tween(node)
      .delay(0.7)
      .to(0.35, { opacity: 255, scaleX: 1 }, { easing: 'quadOut' })
      .delay(1.3)
      .to(0.4, { opacity: 0, scaleX: 1.15 }, { easing: 'quadIn' })
      .call(() => {
        node.active = false;
      })
      .start();
  }
}
