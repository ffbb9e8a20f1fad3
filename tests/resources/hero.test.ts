import { describe, expect, test } from 'vitest';
import type { Figure } from '#drawing/Figure';
import { Skeleton } from '#engine/skeleton/Skeleton';
import { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';

const builders = import.meta.glob<{ default: () => Figure }>('../../resources/spine/Role/Hero/**/*.ts', {
  eager: true,
});

/** A figure by its path below "spine/Role/Hero/". */
function hero(name: string) {
  const { skeleton: json, pictures } = builders[`../../resources/spine/Role/Hero/${name}.ts`].default();
  return { json, pictures, skeleton: new Skeleton(name, json) };
}

const partners = ['hero_1', 'hero_2', 'hero_3', 'hero_4', 'hero_5', 'hero_6', 'hero_7', 'hero_8'];
const kinds = ['sword', 'spear', 'axe', 'tailsman', 'bell', 'orb'];

/** The longest a swing may take in milliseconds: the shortest time between two attacks at full haste. */
const swings: Record<string, number> = {
  attack_sword_1_1: 733,
  attack_sword_1_2: 667,
  attack_spear_1_1: 807,
  attack_spear_1_2: 867,
  attack_axe_1_1: 550,
  attack_axe_1_2: 867,
  attack_tailsman_1: 770,
  attack_bell_1: 880,
  attack_orb_1: 990,
};
const charges = kinds.map(kind => `attack_${kind}_2`);
const casts = ['throw', 'seal2'];
const stances = [
  'idle',
  'walk',
  'run',
  ...['bell', 'orb', 'tailsman'].flatMap(kind => [`idle_${kind}`, `walk_${kind}`]),
];
const moves = ['dash', 'dash_bell', 'die', 'die_bell', 'dodge', 'dodge_bell', 'seal'];

describe('the hero', () => {
  const { skeleton, json } = hero('hero_1');
  const eventsOf = (animation: string) => skeleton.animations.get(animation)?.events ?? [];
  const hitsOf = (animation: string) => eventsOf(animation).filter(event => event.name === 'attack');

  test('knows all his motions', () => {
    const wanted = [...Object.keys(swings), ...charges, ...casts, ...stances, ...moves];
    expect([...skeleton.animations.keys()].sort()).toEqual(wanted.sort());
  });

  test.each(Object.entries(swings))('%s is over within %i ms', (animation, longest) => {
    expect(skeleton.animations.get(animation)!.duration * 1000).toBeLessThanOrEqual(longest);
  });

  test.each([...Object.keys(swings), ...charges, ...casts])('%s hits', animation => {
    expect(hitsOf(animation)).not.toHaveLength(0);
  });

  test.each(charges.concat(Object.keys(swings)).filter(name => /tailsman|bell|orb/.test(name)))(
    '%s says before its first hit how many there will be',
    animation => {
      const [count, ...more] = eventsOf(animation).filter(event => event.name === 'attackCount');
      const hits = hitsOf(animation);
      expect([count.int, more.length]).toEqual([hits.length, 0]);
      expect(count.time).toBeLessThan(hits[0].time);
    },
  );

  test('charged blades hit in the order in which the game counts on them', () => {
    expect(hitsOf('attack_sword_2').length, 'the second hit shakes the ground').toBeGreaterThan(1);
    for (const [animation, turn] of [
      ['attack_spear_2', 0.8],
      ['attack_axe_2', 1.1],
    ] as const) {
      const times = hitsOf(animation).map(hit => hit.time);
      expect(Math.min(...times), `${animation} strikes around`).toBeLessThan(turn);
      expect(Math.max(...times), `${animation} ends in a heavy blow`).toBeGreaterThan(turn);
    }
  });

  test('has the bones and slots that the game reaches for', () => {
    expect(skeleton.bone('root/bone/bone2/body/arm_l')).toBe(skeleton.bone('arm_l'));
    expect(skeleton.bone('root/bone/bone6')).toBe(skeleton.bone('bone6'));
    const slots = ['weapon', 'weapon_back', 'weapon_bell', 'weapon_bell_cast', 'weapon_orb'];
    for (const slot of [...slots, 'weapon_tailsman_l', 'weapon_tailsman_r']) {
      expect(skeleton.slot(slot), slot).toBeGreaterThanOrEqual(0);
    }
    for (const kind of kinds) expect(skeleton.hasSkin(kind), kind).toBe(true);
  });

  test.each(['walk', 'run'])('his feet do not slide while he %ss at his speed', animation => {
    const player = new SkeletonPlayer(skeleton);
    const { duration } = skeleton.animations.get(animation)!;
    const dt = 1 / 240;
    for (const foot of ['foot_l', 'foot_r'].map(name => skeleton.bone(name))) {
      player.play(animation, { loop: true });
      let landed: number | null = null;
      let farthest = 0;
      for (let time = dt; time < duration * 2; time += dt) {
        player.advance(dt);
        // the ball of the foot; the far one stands a little higher on the picture
        const { x, y } = player.point(foot, undefined, -36 * 0.72, -16 * 0.72);
        const onRoad = -x + 180 * time;
        if (y > 0.7 + (foot === skeleton.bone('foot_r') ? 5 * 0.72 : 0)) landed = null;
        else farthest = Math.max(farthest, Math.abs(onRoad - (landed ??= onRoad)));
      }
      expect(farthest).toBeLessThan(4);
    }
  });

  test('faces left, and his effects face right', () => {
    const mirrored = (figure: ReturnType<typeof hero>) =>
      figure.json.skins
        .flatMap(skin => Object.values(skin.attachments))
        .some(slot => Object.values(slot)[0].scaleX === -1);
    expect(mirrored(hero('hero_1'))).toBe(true);
    expect(mirrored(hero('effect/sword'))).toBe(false);
  });

  test.each(partners.slice(1))('%s moves and is equipped just like him', partner => {
    const other = hero(partner);
    expect(other.json.bones).toEqual(json.bones);
    expect(other.json.events).toEqual(json.events);
    expect(Object.keys(other.json.animations)).toEqual(Object.keys(json.animations));
    for (const slot of json.slots.filter(({ name }) => name.startsWith('weapon'))) {
      expect(other.json.slots).toContainEqual(slot);
    }
    expect(Object.keys(other.pictures), 'has a face of his own').toContain('face-calm');
  });
});

describe('his weapons', () => {
  const elements: Record<string, string[]> = {
    sword: ['metal', 'wood', 'water'],
    spear: ['wood', 'earth', 'fire'],
    axe: ['fire', 'earth', 'metal'],
    tailsman: ['fire', 'water', 'wood'],
    bell: ['metal', 'fire', 'earth'],
    orb: ['metal', 'water', 'wood'],
  };
  /** The names that the game asks for in a weapon's slots, without the quality at their end. */
  const attachments = (kind: string, name: string): Record<string, string> => {
    if (kind === 'tailsman') return { weapon_tailsman_l: `weapon_${name}_l`, weapon_tailsman_r: `weapon_${name}_r` };
    if (kind === 'bell') return { weapon_bell: name, weapon_bell_cast: `${name}_cast` };
    if (kind === 'orb') return { weapon_orb: `weapon_${name}` };
    return { weapon: name, weapon_back: `${name}_back` };
  };
  const sets = kinds.flatMap(kind => elements[kind].map(element => [kind, `${kind}_${element}`] as const));

  test.each(sets)('%s: %s comes in eight qualities that differ', (kind, name) => {
    const { skeleton } = hero(`weapon/${kind}/${name}/zj1`);
    for (const [slot, attachment] of Object.entries(attachments(kind, name))) {
      const pictures = [1, 2, 3, 4, 5, 6, 7, 8].map(quality =>
        skeleton.region(kind, slot, `${attachment}_0${quality}`),
      );
      expect(new Set(pictures.map(region => region?.picture)).size, slot).toBe(8);
    }
  });
});

test('every attack has its light, noise or flame', () => {
  const effects = {
    axe: ['axe_atk_1_1', 'axe_atk_1_2', 'axe_atk_3'],
    bell: ['bell_yinbo', 'bell_yinbo2'],
    spear: ['attack1', 'attack2', 'attack3'],
    sword: ['attack1', 'attack2', 'attack3'],
    tailsman: ['attack_tailsman_1', 'attack_tailsman_2'],
  };
  for (const [kind, animations] of Object.entries(effects)) {
    expect([...hero(`effect/${kind}`).skeleton.animations.keys()]).toEqual(animations);
  }
});
