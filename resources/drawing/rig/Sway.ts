import { clamp, degrees, near, radians } from './angles';
import type { Bones, Point } from './Bones';
import type { Spring } from './Rig';

/** The game's own speed blows harder than the figure's gestures. */
const WIND = 8;

/** Lets hair, cloth and tails follow: each has a weight at its tip that is drawn to its place and arrives late. */
export class Sway {
  private readonly tips = new Map<string, { at: Point; speed: Point; goal: Point }>();

  constructor(private readonly springs: Record<string, Spring>) {}

  /** `speed` and `rush` are the velocity and the acceleration with which the game moves the figure forward. */
  step(bones: Bones, speed: number, rush: number, dt: number): void {
    for (const [bone, spring] of Object.entries(this.springs)) this.follow(bones, bone, spring, speed, rush, dt);
  }

  private follow(bones: Bones, bone: string, spring: Spring, speed: number, rush: number, dt: number): void {
    const { hz, damp, tip, hang = 0, air = 0, pushed = [] } = spring;
    const number = bones.number(bone);
    const parent = bones.parents[number];
    const place = bones.places[number];
    const length = Math.hypot(...tip);
    const drawn = degrees(Math.atan2(tip[1], tip[0]));
    const push = pushed.reduce(
      (sum, [by, share]) => sum + Math.max(0, bones.place(by).turn * Math.sign(share)) * share,
      0,
    );
    const [low, high] = spring.limit.map(limit => place.turn + limit);
    const rest = clamp(place.turn + push - hang * bones.tilt(parent), low, high);

    const [a, b, c, d, parentX, parentY] = bones.matrix(parent);
    const tipAt = (turn: number): Point => {
      const x = place.x + Math.cos(radians(drawn + turn)) * length;
      const y = place.y + Math.sin(radians(drawn + turn)) * length;
      return [a * x + c * y + parentX, b * x + d * y + parentY];
    };

    const goal = tipAt(rest);
    const old = this.tips.get(bone) ?? { at: goal, speed: [0, 0], goal };
    const pull = (2 * Math.PI * hz) ** 2;
    const friction = 2 * damp * Math.sqrt(pull);
    const drag = air * (1 + Math.abs(speed) / 300);
    const wind = [(-air * WIND * speed) / (1 + Math.abs(speed) / 500) - clamp(rush, -8000, 8000), 0];
    const [x, y] = [0, 1].map(i => {
      const against = old.speed[i] - (goal[i] - old.goal[i]) / dt;
      const force = pull * (goal[i] - old.at[i]) - friction * against - drag * old.speed[i] + wind[i];
      return old.at[i] + (old.speed[i] + dt * force) * dt;
    });
    const [inX, inY] = bones.inside(parent, [x, y]);
    place.turn = clamp(near(degrees(Math.atan2(inY - place.y, inX - place.x)) - drawn, rest), low, high);
    const at = tipAt(place.turn);
    this.tips.set(bone, { at, speed: at.map((value, i) => (value - old.at[i]) / dt), goal });
  }
}
