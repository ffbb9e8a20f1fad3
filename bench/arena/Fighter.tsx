/*
 * Moves one fighter between running, striking and falling. While he runs, update() brings him
 * closer along x; once an enemy is within reach the puppet takes the lead, its 'attack' event
 * dealing the blow and the end of its animation choosing what comes next. Harm from fighters and
 * shots alike comes in through hurt(), which also writes the arena's log and lights a flash. All
 * chance is drawn from the arena's one random source, so the order of the draws shapes the whole
 * run.
 */
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Plain } from '#engine/visuals/Plain';
import type { Arena } from './Arena';

const REACH = 110;
const SPEED = 130;
const LIFE = 100;
const ATTACKS = ['attack_sword_1_1', 'attack_sword_1_2', 'attack_sword_2'];

/** Runs to the nearest enemy, strikes him, falls and comes back. */
export class Fighter extends Component {
  arena!: Arena;
  side: 1 | -1 = 1;

  private life = LIFE;
  private doing: 'running' | 'striking' | 'falling' = 'running';
  private puppet!: Puppet;
  private bar!: Node;

  static make(arena: Arena, i: number): Node {
    const side = i % 2 === 0 ? 1 : -1;
    const group = side === 1 ? 'HERO' : 'All';
    return (
      <node
        name={`fighter${i}`}
        size={[120, 200]}
        with={[
          [Fighter, { arena, side }],
          [BoxSensor, { width: 90, height: 180, group }],
        ]}
      >
        <Puppet name="body" skeleton={`spine/Role/Hero/hero_${(i % 8) + 1}`} scale={[0.5 * side, 0.5]} />
        <node name="bar" y={200} size={[80, 8]} anchor={[0, 0.5]} x={-40} with={[Plain, { color: '#e8453a' }]} />
      </node>
    );
  }

  get isStanding(): boolean {
    return this.doing !== 'falling';
  }

  override onLoad(): void {
    this.puppet = this.node.find('body')!.getComponent(Puppet)!;
    this.bar = this.node.find('bar')!;
    this.puppet.onEvent = name => name === 'attack' && this.strike();
    // An end reported while he runs is ignored; after a strike he runs on, after a fall he enters
    // afresh.
    this.puppet.onComplete = () => this.doing !== 'running' && this.next();
    this.enter();
  }

  override update(dt: number): void {
    if (this.doing !== 'running') return;
    const enemy = this.nearest();
    if (!enemy) return;
    const way = enemy.node.x - this.node.x;
    if (Math.abs(way) < REACH) {
      this.doing = 'striking';
      this.puppet.play(ATTACKS[this.arena.random.getRandomInt(0, ATTACKS.length)]);
    } else this.node.x += Math.sign(way) * SPEED * dt;
  }

  hurt(by: string): void {
    if (!this.isStanding) return;
    this.life -= this.arena.random.getRandomInt(5, 15);
    // Life may drop below zero, but the width stops at 0. With 50 left the bar is 80 × 50 / 100 =
    // 40 wide.
    this.bar.width = (80 * Math.max(0, this.life)) / LIFE;
    this.arena.log.push(`${by} hurts ${this.node.name}: ${this.life}`);
    this.arena.flash(this.node.x, this.node.y + 100);
    if (this.life > 0) return;
    this.doing = 'falling';
    this.puppet.play('die');
  }

  private strike(): void {
    const enemy = this.nearest();
    // The enemy is looked up anew, as the one he ran to may have moved or fallen since. Up to 165
    // along x still counts as a hit.
    if (enemy && Math.abs(enemy.node.x - this.node.x) < REACH * 1.5) enemy.hurt(this.node.name);
  }

  private next(): void {
    if (this.doing === 'falling') this.enter();
    else this.run();
  }

  private enter(): void {
    const { random } = this.arena;
    this.life = LIFE;
    this.bar.width = 80;
    this.node.position = { x: this.side * -random.getRandomFloat(150, 375), y: -random.getRandomFloat(100, 500) };
    // Whoever stands lower gets the higher priority: y = -300 gives 300. Running changes only x,
    // so once per entrance is enough.
    this.node.priority = Math.floor(-this.node.y);
    this.run();
  }

  private run(): void {
    this.doing = 'running';
    this.puppet.play('run', { loop: true });
  }

  private nearest(): Fighter | null {
    let best: Fighter | null = null;
    let closest = Number.POSITIVE_INFINITY;
    for (const other of this.arena.fighters) {
      if (other.side === this.side || !other.isStanding) continue;
      const distance = Math.hypot(other.node.x - this.node.x, other.node.y - this.node.y);
      if (distance >= closest) continue;
      closest = distance;
      best = other;
    }
    return best;
  }
}
