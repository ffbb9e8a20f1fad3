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
  private storm!: Storm;
  private left = 0;

  init(storm: Storm): void {
    this.storm = storm;
    this.left = storm.bolts;
    this.effect.node.active = false;
    this.schedule(this.spawnBloodThunder, storm.interval, storm.bolts);
  }

  private readonly spawnBloodThunder = (): void => {
    const { damage, finalDamageRatio, source, onStrike } = this.storm;
    this.effect.node.active = true;
    this.effect.play('animation2');
    if (--this.left === 0) this.scheduleOnce(this.recycle, DRIFT);
    const hero = BattleManager.instance.level?.heroRole;
    if (!hero) return;
    this.node.worldPosition = hero.node.worldPosition;
    hero.hit(fill(new DamageValue(damage), { finalDamageRatio, source, isUnavoidable: true }));
    onStrike(hero);
  };

  readonly recycle = (): void => vell.pool.put(this.node);
}
