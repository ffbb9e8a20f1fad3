import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import { DamageValue } from '#battle/DamageValue';
import type { HeroRole } from '#battle/hero/HeroRole';
import { Component } from '#engine/Component';
import { fill } from '#engine/fill';
import { Puppet } from '#engine/skeleton/Puppet';
import { vell } from '#frame/vell';

/** Seconds after the last bolt in which it drifts away. */
const DRIFT = 1;

interface Storm {
  /** Seconds between two bolts, the first one included. */
  interval: number;
  bolts: number;
  damage: number;
  finalDamageRatio: number;
  source: BattleRole;
  /** After each bolt. */
  onStrike: (hero: HeroRole) => void;
}

/** A cloud that follows the hero and strikes him a few times, wherever he goes. */
export class DarkCloud extends Component.links({ effect: Puppet }) {
  init({ interval, bolts, damage, finalDamageRatio, source, onStrike }: Storm): void {
    let left = bolts;
    const strike = () => {
      this.effect.node.active = true;
      this.effect.play('animation2');
      if (--left === 0) this.scheduleOnce(() => vell.pool.put(this.node), DRIFT);
      const hero = BattleManager.instance.level?.heroRole;
      if (!hero) return;
      this.node.worldPosition = hero.node.worldPosition;
      hero.hit(fill(new DamageValue(damage), { finalDamageRatio, source, isUnavoidable: true }));
      onStrike(hero);
    };
    this.effect.node.active = false;
    this.schedule(strike, interval, bolts);
  }
}
