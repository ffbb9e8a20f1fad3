import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';

/** Comes with the first change: the hub stands without it. */
const FIGURE = 'spine/Effect/fightNumber';
const RISE = '#2ea237';
const FALL = '#ea4343';

/** Seconds in which the number runs to its new value, in which the notice appears and goes, and how long it is seen. */
const COUNTING = 0.5;
const FADE = 0.25;
const SEEN = 1.5;

/** The notice that the hero has become stronger or weaker. */
export class UIFightItem extends Component.links({ fightingText: Label, addFightingText: Label, anim: Puppet }) {
  /** What can be read now: a change that comes meanwhile goes on from there. */
  private shown = 0;
  private goal = 0;

  /** Whether the number has run to its end. */
  get isRead(): boolean {
    return this.shown === this.goal;
  }

  show(from: number, to: number): void {
    const { node, anim, addFightingText } = this;
    const isRise = to > from;
    if (!node.active) this.shown = from;
    this.goal = to;
    addFightingText.text = isRise ? `+${to - from}` : to - from;
    addFightingText.color = isRise ? RISE : FALL;
    anim.skeleton = FIGURE;
    anim.play(isRise ? 'rise' : 'fall');
    anim.playNext(isRise ? 'rising' : 'falling', { loop: true });
    Engine.running.tweens.stop(this);
    Engine.running.tweens.stop(node);
    this.count(to);
    if (!node.active) node.opacity = 0;
    node.active = true;
    tween(node)
      .to(FADE, { opacity: 255 })
      .delay(SEEN - FADE)
      .to(FADE, { opacity: 0 })
      .call(() => {
        node.active = false;
      })
      .real()
      .start();
  }

  private count(to: number): void {
    const from = this.shown;
    tween(this as UIFightItem)
      .to(
        COUNTING,
        {},
        {
          onUpdate: ratio => {
            this.shown = Math.round(from + (to - from) * ratio);
            this.fightingText.text = this.shown;
          },
        },
      )
      .real()
      .start();
  }
}
