import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Puppet } from '#engine/skeleton/Puppet';
import { vell } from '#frame/vell';

export enum EffectPlayType {
  Once = 0,
  Loop = 1,
}

/**
 * A figure of light that comes and goes: sparks of a hit, an aura, a shield. It begins whenever it is taken from the pool; one
 * that plays once goes back by itself, the others when their owner says so.
 */
export class BattleSpineEffect extends Component.links({ anim: Puppet, endAnim: maybe(Puppet) }) {
  playType = EffectPlayType.Once;
  defaultName = 'animation';
  isAutoRecycl = true;
  /** Shown when the effect ends, before it goes; '' for nothing. */
  endDefaultName = '';
  endDefaultTimeScale = 1;
  private isEnding = false;

  override onEnable(): void {
    this.isEnding = false;
    const isLoop = this.playType === EffectPlayType.Loop;
    this.anim.onComplete = () => {
      if (this.playType === EffectPlayType.Once && this.isAutoRecycl) this.recycl();
    };
    if (this.anim.player) this.playAnim(this.defaultName, isLoop);
    // A figure that is missing must not stay for ever.
    else if (!isLoop) this.scheduleOnce(() => this.recycl());
  }

  playAnim(name: string, isLoop: boolean): void {
    this.anim.play(name, { loop: isLoop });
  }

  setPlayType(type: EffectPlayType): void {
    this.playType = type;
  }

  /** Ends it. */
  recycl(): void {
    const { endAnim, endDefaultName, endDefaultTimeScale } = this;
    if (!this.node.isValid || this.isEnding) return;
    if (!endAnim?.player || endDefaultName === '') {
      vell.pool.put(this.node);
      return;
    }
    this.isEnding = true;
    const { speed } = endAnim;
    endAnim.speed = endDefaultTimeScale;
    endAnim.onComplete = () => {
      endAnim.speed = speed;
      vell.pool.put(this.node);
    };
    endAnim.play(endDefaultName);
  }
}
