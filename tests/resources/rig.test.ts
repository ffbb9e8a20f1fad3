import { expect, test } from 'vitest';
import { partnerRig } from '#drawing/hero/partnerRig';
import { qian } from '#drawing/hero/partners/qian';
import { buildFigure } from '#drawing/rig/buildFigure';
import type { Motion } from '#drawing/rig/Motion';
import { posed } from '#drawing/rig/perform';
import { thing } from '#drawing/rig/plans/thing';
import { part } from '#drawing/rig/Rig';
import { Skeleton } from '#engine/skeleton/Skeleton';
import { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';

test.each(['attack_sword_2', 'attack_axe_1_2', 'attack_spear_2', 'run'])(
  'the game plays %s as it was animated: the point of the blade is where the animator put it',
  name => {
    const rig = partnerRig(qian);
    const motion = rig.motions[name];
    const drawn = posed(rig, motion);
    const player = new SkeletonPlayer(
      new Skeleton('hero', buildFigure({ ...rig, motions: { [name]: motion } }).skeleton),
    );
    const weapon = player.skeleton.bone('weapon');
    const length = 176;
    player.play(name);
    // written times are whole milliseconds: a look half a millisecond later is on the right side of a jump
    const late = 0.5;
    player.advance(late / 1000);
    const steps = Math.round((motion.ms * 60) / 1000);
    let farthest = 0;
    for (let step = 1; step < steps; step++) {
      player.advance(motion.ms / 1000 / steps);
      const point = player.point(weapon, undefined, 0, length * rig.scale);
      const [x, y] = drawn((motion.ms * step) / steps + late).at('weapon', 0, -length);
      farthest = Math.max(farthest, Math.hypot(point.x + x * rig.scale, point.y + y * rig.scale));
    }
    // arm, hand and blade may each be off by a little, together by less than a tenth of the blade
    expect(farthest).toBeLessThan(9);
  },
);

test('a wheel that turns once a lap never turns back, and two keys at one moment let it start again', () => {
  const body = thing({ root: [null, 0, 0], wheel: ['root', 0, 0] });
  const turning: Motion<typeof body.controls> = {
    ms: 1000,
    loop: true,
    keys: [
      [0, { wheel: [0, 0, 360, 1, 1] }, 'line'],
      [0, { wheel: [0, 0, 0, 1, 1] }],
      [500, { wheel: [0, 0, 180, 1, 1] }, 'line'],
    ],
  };
  const spoke = () => '<rect x="-2" y="-20" width="4" height="20"/>';
  const rig = { ...body, scale: 1, faces: 'right' as const, parts: { wheel: part('wheel', spoke) }, order: 'wheel' };
  const player = new SkeletonPlayer(new Skeleton('wheel', buildFigure({ ...rig, motions: { turning } }).skeleton));
  const wheel = player.skeleton.bone('wheel');
  player.play('turning', { loop: true });
  const turn = () => {
    const { x, y } = player.point(wheel, undefined, 0, 1);
    return (Math.atan2(x, y) * 180) / Math.PI;
  };
  let last = turn();
  for (let step = 1; step <= 50; step++) {
    player.advance(0.05);
    const moved = (turn() - last + 720) % 360;
    expect(moved, `step ${step}`).toBeCloseTo(18, 0);
    last = turn();
  }
});
