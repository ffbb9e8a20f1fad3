import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Changed, type Node } from '#engine/Node';
import { Resources } from '#engine/resources/Resources';
import type { Region } from './Skeleton';
import { type PlayOptions, SkeletonPlayer } from './SkeletonPlayer';

/** A node that hangs on a bone. */
interface Follower {
  node: Node;
  bone: string;
}

/**
 * A figure on a node: plays the animations of a skeleton and tells its events. Everything can be asked for before the data
 * has arrived; it then happens when it arrives.
 */
export class Puppet extends Component {
  onEvent: ((name: string, int: number) => void) | null = null;
  /** Told with the name of the animation at its end, and at the end of each lap of one that repeats. */
  onComplete: ((animation: string) => void) | null = null;
  /** Set while a figure stands still with all its time. */
  paused = false;
  /** Colour that its pictures are multiplied with, apart from the node's tint; 0 to 255 each. */
  color = { r: 255, g: 255, b: 255, a: 255 };
  /** All its colours are gone in a flash of white. */
  isWhite = false;

  private path = '';
  private made: SkeletonPlayer | null = null;
  private waiting: ((player: SkeletonPlayer) => void)[] = [];
  private factor = 1;
  private wornSkin = '';
  private resting = '';
  private readonly followers: Follower[] = [];

  /** Path of the skeleton; another path puts another figure on the node, at rest until something is played. */
  get skeleton(): string {
    return this.path;
  }
  set skeleton(path: string) {
    if (path === this.path) return;
    this.path = path;
    this.made = null;
    this.waiting = [];
    if (path === '' || this.player) return;
    const stillWanted = () => this.isValid && this.path === path;
    Resources.running.load(
      [path],
      () => stillWanted() && this.player,
      reason => console.warn(reason),
    );
  }

  /** An animation that repeats from the beginning, for figures that only stand and breathe. */
  get idle(): string {
    return this.resting;
  }
  set idle(name: string) {
    this.resting = name;
    this.play(name, { loop: true });
  }

  /** Factor on the time of this figure; 0 freezes it. */
  get speed(): number {
    return this.factor;
  }
  set speed(value: number) {
    this.factor = value;
    this.now(player => {
      player.speed = value;
    });
  }

  get skin(): string {
    return this.wornSkin;
  }
  set skin(name: string) {
    this.wornSkin = name;
    this.now(player => player.setSkin(name));
  }

  override get assets(): readonly string[] {
    return this.path === '' ? [] : [this.path];
  }

  /** The animation that plays; none before the data is there. */
  get animation(): string | null {
    return this.player?.animation ?? null;
  }

  /** What moves the figure, as soon as its data is there. */
  get player(): SkeletonPlayer | null {
    if (this.made || this.path === '') return this.made;
    const data = Resources.running.skeleton(this.path);
    if (!data) return null;
    const player = new SkeletonPlayer(data);
    player.onEvent = (name, int) => this.onEvent?.(name, int);
    player.onComplete = animation => this.onComplete?.(animation);
    this.made = player;
    for (const wish of this.waiting.splice(0)) wish(player);
    this.node?.mark(Changed.Look);
    return player;
  }

  play(name: string, options: PlayOptions = {}): void {
    this.now(player => player.play(name, options));
  }

  /** Plays after the running animation, or after the lap it is in. */
  playNext(name: string, options: PlayOptions = {}): void {
    this.now(player => player.playNext(name, options));
  }

  has(animation: string): boolean {
    return this.player?.skeleton.animations.has(animation) ?? false;
  }

  /** Hangs a picture, also one of another figure, into a slot. */
  hang(slot: string, region: Region | null): void {
    this.now(player => player.hang(slot, region));
  }

  /** From now on a node moves and turns with a bone, given by name or by its path from the root. */
  follow(bone: string, node: Node): void {
    this.followers.push({ bone, node });
    this.placeFollowers();
  }

  unfollow(node: Node): void {
    const i = this.followers.findIndex(follower => follower.node === node);
    if (i >= 0) this.followers.splice(i, 1);
  }

  override onEnable(): void {
    Engine.running.skeletons.add(this);
  }

  override onDisable(): void {
    this.player?.forget();
  }

  /** Moves on by some seconds of game time; called once a step. */
  advance(dt: number): void {
    const { player } = this;
    if (!player || this.paused) return;
    player.advance(dt);
    if (this.followers.length > 0) this.placeFollowers();
    this.node.mark(Changed.Look);
  }

  private now(wish: (player: SkeletonPlayer) => void): void {
    const { player } = this;
    if (player) wish(player);
    else this.waiting.push(wish);
  }

  private placeFollowers(): void {
    const { player } = this;
    if (!player) return;
    for (const { bone, node } of this.followers) {
      if (!node.isValid) continue;
      const index = player.skeleton.bone(bone);
      const place = player.point(index);
      const a = player.world[index * 6];
      const b = player.world[index * 6 + 1];
      if (node.parent === this.node) {
        node.position = place;
        node.angle = (Math.atan2(b, a) * 180) / Math.PI;
      } else node.worldPosition = this.node.toWorld(place);
    }
  }
}
