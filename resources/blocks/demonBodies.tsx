import { Enemy_GhostDoll } from '#battle/enemies/Enemy_GhostDoll';
import { Enemy_ShadowWolf } from '#battle/enemies/Enemy_ShadowWolf';
import { Enemy_SoulChaser } from '#battle/enemies/Enemy_SoulChaser';
import { Enemy_SoulWitch } from '#battle/enemies/Enemy_SoulWitch';
import { Enemy_ThunderDemon_j11 } from '#battle/enemies/Enemy_ThunderDemon_j11';
import { Enemy_WealthGhost } from '#battle/enemies/Enemy_WealthGhost';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import type { Demon } from './Demons';

/** Where the smoke of a runner comes up. */
const heels = () => <node link="moveEffectPos" x={30} active={false} />;

/** More places where shots start; they fly to the left. */
const muzzles = (...places: [forward: number, up: number][]) =>
  places.map(([forward, up], i) => <node link={`firingPos${i + 2}`} x={-forward} y={up} />);

/** What each demon's body is like in a fight; it hits and is hit by this, not by what its figure shows. */
export const demons: Record<string, Demon> = {
  // Paper Footman, Talisman Ghost, Courier Corpse, Hairball
  d1: { body: [80, 160], hit: 'hitEffect_slap' },
  d2: { body: [80, 165], hit: 'hitEffect_slap' },
  d3: { body: [80, 180], hit: 'hitEffect_slap', extra: heels },
  d4: { body: [100, 120], hit: 'hitEffect_slap' },
  // Steelyard Scorpion, Embroidery Spider, Nuo Mask Doll, Gossip Ghost
  d5: { body: [120, 110], hit: 'hitEffect_claw' },
  d6: { body: [120, 120], muzzle: [70, 60] },
  d7: {
    body: [80, 155],
    hit: 'hitEffect_slap',
    role: Enemy_GhostDoll,
    extra: () => (
      <node
        link="skillBoxCollider"
        x={-10}
        y={75}
        active={false}
        with={[BoxSensor, { width: 110, height: 150, group: 'All' }]}
      />
    ),
  },
  d8: { body: [80, 180], hit: 'hitEffect_slap' },
  // Wok Carrier, Vinegar Jar, Runaway Kite, Lantern Demon
  d9: { body: [110, 155], hit: 'hitEffect_thud' },
  d10: { body: [90, 135], hit: 'hitEffect_thud' },
  d11: { body: [110, 110], hit: 'hitEffect_claw' },
  d12: { body: [100, 150], muzzle: [70, 80] },

  // Birdcage Ghost, Angry Stump, Worst Fortune, Five-Poison Doctor, Millstone Giant
  j1: { body: [130, 270], hit: 'hitEffect_claw' },
  j2: { body: [140, 260], hit: 'hitEffect_thud' },
  j3: { body: [120, 260], muzzle: [110, 140] },
  j4: { body: [120, 260], muzzle: [110, 200] },
  j5: { body: [170, 240], hit: 'hitEffect_thud', muzzle: [130, 180] },
  // Door Soldier, Soul Caller, Soul Hound, Tall-Hat Bailiff
  j6: { body: [150, 250], hit: 'hitEffect_thud' },
  j7: { body: [110, 290], hit: 'hitEffect_slap' },
  j8: { body: [150, 150], hit: 'hitEffect_claw' },
  j9: { body: [110, 300], hit: 'hitEffect_thud', role: Enemy_SoulChaser },
  // Fortune Bat, Thunder Apprentice, Ink Wolf, Miser Ghost
  j10: { body: [140, 170], hit: 'hitEffect_claw' },
  j11: {
    body: [130, 220],
    muzzle: [120, 130],
    role: Enemy_ThunderDemon_j11,
    extra: () => muzzles([70, 230], [90, 40]),
  },
  j12: { body: [180, 170], hit: 'hitEffect_claw', role: Enemy_ShadowWolf },
  j13: { body: [140, 200], hit: 'hitEffect_slap', muzzle: [100, 120], role: Enemy_WealthGhost, extra: heels },

  // Sedan Bride, Stiff Abbot, Umbrella Witch, Ox-Demon General, The Headmaster, Granny No-Cure
  b1: { body: [190, 360], hit: 'hitEffect_slap' },
  b2: { body: [170, 350], hit: 'hitEffect_thud' },
  b3: {
    body: [170, 380],
    muzzle: [90, 230],
    role: Enemy_SoulWitch,
    extra: () => muzzles([130, 300], [100, 380], [30, 430]),
  },
  b4: { body: [210, 370], hit: 'hitEffect_thud', muzzle: [140, 260] },
  b5: { body: [170, 360], muzzle: [120, 260] },
  b6: { body: [170, 350], hit: 'hitEffect_thud', muzzle: [50, 290] },
};
