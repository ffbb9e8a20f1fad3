import { clamp, near } from './angles';
import { Bones, type Place } from './Bones';
import type { Controls, Ease, Motion } from './Motion';
import type { Rig } from './Rig';
import { Sway } from './Sway';
import { curve, score } from './score';

/** Steps of the springs for each step that is kept. */
const FINE = 4;

/** The bones at any moment of a motion, without what follows by itself. */
export function posed<C extends Controls>(rig: Rig<C>, motion: Motion<C>): (ms: number) => Bones {
  const bones = new Bones(rig.bones);
  const controls = score(rig.controls, motion);
  return ms => {
    bones.reset();
    rig.solve(bones, controls(ms));
    return bones;
  };
}

const FPS = 60;

/** Plays a motion from start to end and returns the bones at even steps. */
export function perform<C extends Controls>(rig: Rig<C>, motion: Motion<C>): Place[][] {
  const pose = posed(rig, motion);
  const sway = new Sway(rig.springs ?? {});
  const way = travelled(rig, motion);
  const steps = Math.max(1, Math.round((motion.ms * FPS) / 1000));
  const dt = motion.ms / 1000 / steps / FINE;

  const speed = (at: number) => {
    const ms = clamp(at, 0.6, motion.ms - 0.6);
    return (way(ms + 0.5) - way(ms - 0.5)) * 1000;
  };
  const rush = (ms: number) => (motion.loop ? 0 : (speed(ms + 8) - speed(ms - 8)) / 0.016);

  if (!motion.loop) {
    // hair and cloth have come to rest before it begins
    for (let i = 0; i < 240; i++) {
      sway.step(pose(0), 0, 0, dt);
    }
  }
  const frames: Place[][] = [];
  const laps = motion.loop ? Math.max(3, Math.ceil(2500 / motion.ms)) : 1;
  for (let lap = 0; lap < laps; lap++) {
    for (let i = lap ? 1 : 0; i <= steps * FINE; i++) {
      const ms = i * dt * 1000;
      const bones = pose(ms);
      sway.step(bones, speed(ms), rush(ms), dt);
      if (lap === laps - 1 && i % FINE === 0) frames.push(bones.places);
    }
  }
  if (motion.loop) frames.unshift(frames[frames.length - 1].map(place => ({ ...place })));
  keepTurning(frames);
  return frames;
}

/** How far the game has moved the figure, in units of the drawing. */
export function travelled<C extends Controls>(rig: Rig<C>, { ms: length, travel = 0 }: Motion<C>) {
  const even = [[0, 0, 'line'] as const, [length, travel as number, 'line'] as const];
  const keys = typeof travel === 'number' ? even : travel;
  const marks = keys.map(([time, value, ease = 'both' as Ease]) => ({ time, value, ease }));
  const way = curve(marks, length, false);
  return (ms: number) => way(ms) / rig.scale;
}

/** Writes angles so that a bone that turns on never jumps back by a whole turn. */
function keepTurning(frames: Place[][]): void {
  for (let f = 1; f < frames.length; f++) {
    frames[f].forEach((place, bone) => {
      place.turn = near(place.turn, frames[f - 1][bone].turn);
    });
  }
}
