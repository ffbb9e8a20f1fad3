import { clamp, degrees, near, radians } from './angles';
import type { BoneTable } from './Rig';

export type Point = readonly number[];
type Matrix = [a: number, b: number, c: number, d: number, x: number, y: number];

/** One bone against its parent. */
export interface Place {
  turn: number;
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}

/** All bones of a figure at one moment, and the ways to put them where a control wants them. */
export class Bones {
  readonly names: string[];
  /** The number of each bone's parent, -1 for the root. */
  readonly parents: number[];
  places: Place[] = [];
  /** Bones that were ever moved by `pin`: they belong to no joint. */
  readonly pinned = new Set<string>();
  private readonly numbers = new Map<string, number>();
  private readonly joints: readonly (readonly [x: number, y: number])[];

  constructor(table: BoneTable) {
    this.names = Object.keys(table);
    this.names.forEach((name, i) => {
      this.numbers.set(name, i);
    });
    this.parents = this.names.map(name => (table[name][0] === null ? -1 : this.number(table[name][0])));
    this.joints = this.names.map(name => [table[name][1], table[name][2]]);
    this.reset();
  }

  number(bone: string): number {
    const number = this.numbers.get(bone);
    if (number === undefined) throw new Error(`no bone "${bone}"`);
    return number;
  }

  has(bone: string): boolean {
    return this.numbers.has(bone);
  }

  place(bone: string): Place {
    return this.places[this.number(bone)];
  }

  /** Back to how the parts are drawn. */
  reset(): void {
    this.places = this.joints.map(([x, y]) => ({ turn: 0, x, y, scaleX: 1, scaleY: 1 }));
  }

  turn(bone: string, degrees: number): void {
    this.place(bone).turn += degrees;
  }

  shift(bone: string, x: number, y: number): void {
    const place = this.place(bone);
    place.x += x;
    place.y += y;
  }

  /** Moves a bone the way it points, in its parent's terms. */
  slide(bone: string, way: number): void {
    const turn = radians(this.place(bone).turn);
    this.shift(bone, Math.sin(turn) * way, -Math.cos(turn) * way);
  }

  stretch(bone: string, x: number, y: number): void {
    const place = this.place(bone);
    place.scaleX *= x;
    place.scaleY *= y;
  }

  /**
   * Turns a bone whose drawing points up so that it points in a direction of the figure, whatever its parents do. Forward
   * is where the figure faces, also when it has turned round.
   */
  aim(bone: string, direction: number): void {
    const number = this.number(bone);
    const parent = this.parents[number];
    const [a, b, c, d, parentX, parentY] = this.matrix(parent);
    const forward = Math.sign(a * d - b * c);
    const ahead = [parentX + forward * Math.sin(radians(direction)), parentY + Math.cos(radians(direction))];
    const [x, y] = this.inside(parent, ahead);
    this.places[number].turn = near(degrees(Math.atan2(y, x)) + 90, 180 - direction);
  }

  /** Bends the two bones above `end` so that `end` comes to a point of the figure; `bend` chooses the side of the joint. */
  reach(end: string, goal: Point, bend: 1 | -1): void {
    const { hand, lower, upper, shoulder } = this.limb(end);
    const lowerLength = Math.hypot(lower.x, lower.y);
    const handLength = Math.hypot(hand.x, hand.y);
    const [goalX, goalY] = this.inside(shoulder, goal);
    const x = goalX - upper.x;
    const y = goalY - upper.y;
    const far = clamp(Math.hypot(x, y), Math.abs(lowerLength - handLength) + 0.5, lowerLength + handLength - 0.2);
    const atShoulder = corner(lowerLength, far, handLength);
    const atElbow = corner(lowerLength, handLength, far);
    const upperTurn = Math.atan2(y, x) + bend * atShoulder;
    const lowerTurn = upperTurn - bend * (Math.PI - atElbow);
    const turn = degrees(upperTurn - Math.atan2(lower.y, lower.x));
    upper.turn = near(turn, 0);
    lower.turn = near(degrees(lowerTurn - Math.atan2(hand.y, hand.x)) - turn, 0);
  }

  /** Puts the hand `end` in a direction from its shoulder, `share` being the share of the arm's length. */
  point(end: string, [direction, share]: Point): void {
    const { hand, lower, upper, shoulder } = this.limb(end);
    const length = (Math.hypot(lower.x, lower.y) + Math.hypot(hand.x, hand.y)) * share;
    const x = upper.x + Math.sin(radians(direction)) * length;
    const y = upper.y + Math.cos(radians(direction)) * length;
    this.reach(end, apply(this.matrix(shoulder), x, y), 1);
  }

  /**
   * Puts a foot on the ground of `base`, which may fly and turn but never distorts the step. `x` and `y` say where the ankle
   * is when the foot stands flat; `roll` above 0 lifts the heel over the ball of the foot, below 0 the toes over the heel.
   */
  stand(foot: string, base: string, [x, y, roll]: Point, ball: Point, heel: Point): void {
    const [pivotX, pivotY] = roll > 0 ? ball : heel;
    const cos = Math.cos(radians(roll));
    const sin = Math.sin(radians(roll));
    const ankleX = x + pivotX - cos * pivotX + sin * pivotY;
    const ankleY = y + pivotY - sin * pivotX - cos * pivotY;
    const ground = this.place(base);
    this.reach(foot, this.at(base, ankleX / Math.abs(ground.scaleX), ankleY / ground.scaleY), -1);
    const number = this.number(foot);
    this.places[number].turn = near(roll + this.tilt(this.number(base)) - this.tilt(this.parents[number]), 0);
  }

  /** Turns and stretches a limb of one piece so that its end, `length` below its joint, comes to a point of the figure. */
  stilt(bone: string, length: number, goal: Point): void {
    const number = this.number(bone);
    const place = this.places[number];
    const [goalX, goalY] = this.inside(this.parents[number], goal);
    const x = goalX - place.x;
    const y = goalY - place.y;
    place.turn = near(degrees(Math.atan2(-x, y)), 0);
    place.scaleY = clamp(Math.hypot(x, y) / length, 0.6, 1.35);
  }

  /** Moves a bone to a point of the figure. */
  pin(bone: string, point: Point): void {
    const number = this.number(bone);
    this.pinned.add(bone);
    [this.places[number].x, this.places[number].y] = this.inside(this.parents[number], point);
  }

  /** Where a point of a bone is in the figure. */
  at(bone: string, x = 0, y = 0): Point {
    return apply(this.matrix(this.number(bone)), x, y);
  }

  /** Where a point of the figure is for a bone. */
  inside(bone: number, [x, y]: Point): [x: number, y: number] {
    const [a, b, c, d, atX, atY] = this.matrix(bone);
    const area = a * d - b * c || 1e-9;
    return [(d * (x - atX) - c * (y - atY)) / area, (a * (y - atY) - b * (x - atX)) / area];
  }

  /** Turn of a bone against the figure, unmoved by mirroring. */
  tilt(bone: number): number {
    const [, , c, d] = this.matrix(bone);
    return degrees(Math.atan2(-c, d));
  }

  matrix(bone: number): Matrix {
    if (bone < 0) return [1, 0, 0, 1, 0, 0];
    const { turn, x, y, scaleX, scaleY } = this.places[bone];
    const up = this.matrix(this.parents[bone]);
    const cos = Math.cos(radians(turn));
    const sin = Math.sin(radians(turn));
    const [a, b, c, d] = [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY];
    const [atX, atY] = apply(up, x, y);
    return [up[0] * a + up[2] * b, up[1] * a + up[3] * b, up[0] * c + up[2] * d, up[1] * c + up[3] * d, atX, atY];
  }

  private limb(end: string) {
    const hand = this.number(end);
    const lower = this.parents[hand];
    const upper = this.parents[lower];
    const { places } = this;
    return { hand: places[hand], lower: places[lower], upper: places[upper], shoulder: this.parents[upper] };
  }
}

const apply = ([a, b, c, d, x, y]: Matrix, px: number, py: number): [x: number, y: number] => [
  a * px + c * py + x,
  b * px + d * py + y,
];

/** The angle between two sides of a triangle, across from the third. */
const corner = (side: number, other: number, across: number) =>
  Math.acos(clamp((side ** 2 + other ** 2 - across ** 2) / (2 * side * other), -1, 1));
