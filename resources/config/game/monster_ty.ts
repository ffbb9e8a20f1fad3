import type { MonsterColumns } from '#tables/monster_ty_info';

/** What sets a kind of demon apart. */
interface Kind {
  /** Walking speed, from and to. */
  pace: [number, number];
  /** How far it strikes or shoots, from and to. */
  reach: [number, number];
  /** Milliseconds from attack to attack. */
  every: number;
  hitPoints: number;
  attack: number;
  defence?: number;
  /** Shoots `bullet_enemy_<key>` instead of striking. */
  shoots?: true;
  flies?: true;
  skills?: number[];
  /** Share of melee and of ranged damage that its armour keeps off. */
  armour?: [melee: number, ranged: number];
  rest?: Partial<MonsterColumns>;
}

/** What all common demons, all elites and all bosses share. */
const ranks = {
  common: { EnemyType: 0, Resilience: 110, Resilience_xl: 1, Fly_x: 120, Down: 3500, CRIT: 0.05, FrozenSize: 1 },
  elite: { EnemyType: 1, Resilience: 220, Resilience_xl: 2, Fly_x: 60, Down: 4000, CRIT: 0.08, FrozenSize: 1.5 },
  boss: { EnemyType: 2, Resilience: 350, Resilience_xl: 4, Fly_x: 30, Down: 3000, CRIT: 0.1, FrozenSize: 2 },
} as const;

function demon(key: string, rank: keyof typeof ranks, kind: Kind): MonsterColumns {
  const { EnemyType, Resilience, Resilience_xl, Fly_x, Down, CRIT, FrozenSize } = ranks[rank];
  const [melee, ranged] = kind.armour ?? [0, 0];
  return {
    Animation: '',
    name: `monster_ty_${key}`,
    Scale: 1,
    EnemyType,
    Trigger: 450,
    Move: kind.pace[0],
    Move2: kind.pace[1],
    MoveType: kind.flies ? 1 : 0,
    Afloat_y_min: kind.flies ? 100 : 0,
    Afloat_y_max: kind.flies ? 150 : 0,
    Attack_y_min: kind.flies ? 20 : 0,
    Attack_y_max: kind.flies ? 60 : 0,
    AttackType: kind.shoots ? 1 : 0,
    Attack_fw_d: 40,
    Attack_fw_min: kind.reach[0],
    Attack_fw: kind.reach[1],
    Attack_fw_cf: 50,
    Attack_pl: kind.every,
    HarmCount: 1,
    Resilience,
    Resilience_xl,
    Fly_x,
    Down,
    HP_jc: kind.hitPoints,
    Attack_jc: kind.attack,
    Defense_jc: kind.defence ?? 1,
    CRIT,
    DMG: 1.5,
    EVA: 0,
    GS: 0,
    JS_qb: 0,
    JS_jz: melee,
    JS_yc: ranged,
    BulletPrefab: kind.shoots ? `bullet_enemy_${key}` : '',
    FrozenSize,
    AttackEffect: '',
    // Whoever shoots winds up first, longer than his sound.
    AttackAudioDelay: kind.shoots ? 0.5 : 0,
    AttackAudio: key,
    AttackAudio_jz: kind.shoots ? `${key}_jz` : '',
    SkillAudio: kind.skills ? `${key}_j` : '',
    Prefab: `enemy_${key}`,
    SkillID: kind.skills ?? [],
    ...kind.rest,
  };
}

const common = (key: string, kind: Kind) => demon(key, 'common', kind);
const elite = (key: string, kind: Kind) => demon(key, 'elite', kind);
const boss = (key: string, kind: Kind) => demon(key, 'boss', kind);

export default {
  // Paper Footman, Talisman Ghost, Courier Corpse, Hairball
  d1: common('d1', { pace: [90, 120], reach: [150, 170], every: 2200, hitPoints: 1.25, attack: 1 }),
  d2: common('d2', { pace: [80, 110], reach: [155, 175], every: 2400, hitPoints: 1, attack: 1.05 }),
  d3: common('d3', { pace: [60, 80], reach: [150, 170], every: 2200, hitPoints: 1.2, attack: 1, skills: [3] }),
  d4: common('d4', { pace: [70, 90], reach: [150, 170], every: 2600, hitPoints: 1.1, attack: 1, skills: [4] }),
  // Steelyard Scorpion, Embroidery Spider, Nuo Mask Doll, Gossip Ghost
  d5: common('d5', { pace: [90, 120], reach: [150, 170], every: 2400, hitPoints: 1.1, attack: 1, skills: [5] }),
  d6: common('d6', {
    pace: [70, 90],
    reach: [300, 350],
    every: 2800,
    hitPoints: 0.8,
    attack: 1,
    skills: [6],
    shoots: true,
  }),
  d7: common('d7', { pace: [80, 110], reach: [145, 165], every: 2200, hitPoints: 1.1, attack: 1, skills: [7] }),
  d8: common('d8', { pace: [70, 100], reach: [190, 210], every: 2600, hitPoints: 1.1, attack: 1.05, skills: [8] }),
  // Wok Carrier, Vinegar Jar, Runaway Kite, Lantern Demon
  d9: common('d9', {
    pace: [60, 80],
    reach: [150, 170],
    every: 2600,
    hitPoints: 1.5,
    attack: 0.95,
    defence: 1.5,
    skills: [9],
    armour: [0.1, 0],
  }),
  d10: common('d10', { pace: [90, 130], reach: [145, 165], every: 2200, hitPoints: 1.2, attack: 1 }),
  d11: common('d11', { pace: [110, 150], reach: [150, 170], every: 2200, hitPoints: 0.8, attack: 1, flies: true }),
  d12: common('d12', {
    pace: [70, 100],
    reach: [300, 350],
    every: 2800,
    hitPoints: 0.9,
    attack: 0.85,
    skills: [12],
    shoots: true,
    flies: true,
  }),

  // Birdcage Ghost, Angry Stump, Worst Fortune, Five-Poison Doctor, Millstone Giant
  j1: elite('j1', { pace: [90, 120], reach: [210, 230], every: 2400, hitPoints: 1.3, attack: 1.15, skills: [13] }),
  j2: elite('j2', { pace: [70, 90], reach: [230, 250], every: 3000, hitPoints: 1.5, attack: 1.2, skills: [14] }),
  j3: elite('j3', {
    pace: [70, 90],
    reach: [350, 400],
    every: 3000,
    hitPoints: 1.2,
    attack: 0.9,
    skills: [15],
    shoots: true,
  }),
  j4: elite('j4', {
    pace: [70, 90],
    reach: [350, 400],
    every: 3000,
    hitPoints: 1.2,
    attack: 1,
    skills: [16],
    shoots: true,
  }),
  j5: elite('j5', {
    pace: [60, 80],
    reach: [230, 250],
    every: 3200,
    hitPoints: 1.7,
    attack: 1,
    defence: 1.5,
    skills: [17],
    armour: [0, 0.1],
  }),
  // Door Soldier, Soul Caller, Soul Hound, Tall-Hat Bailiff
  j6: elite('j6', {
    pace: [60, 80],
    reach: [210, 230],
    every: 2800,
    hitPoints: 1.5,
    attack: 1.1,
    defence: 2,
    skills: [18],
    armour: [0.1, 0.1],
  }),
  j7: elite('j7', { pace: [60, 80], reach: [220, 240], every: 3000, hitPoints: 1.2, attack: 1.05, skills: [19] }),
  j8: elite('j8', { pace: [150, 190], reach: [200, 220], every: 2000, hitPoints: 0.5, attack: 1 }),
  j9: elite('j9', {
    pace: [80, 110],
    reach: [210, 230],
    every: 2800,
    hitPoints: 1.3,
    attack: 0.95,
    skills: [21, 34],
    rest: { MoveType: 2 },
  }),
  // Fortune Bat, Thunder Apprentice, Ink Wolf, Miser Ghost
  j10: elite('j10', {
    pace: [110, 150],
    reach: [200, 220],
    every: 2600,
    hitPoints: 0.22,
    attack: 0.6,
    skills: [22],
    flies: true,
  }),
  j11: elite('j11', {
    pace: [80, 110],
    reach: [300, 350],
    every: 3000,
    hitPoints: 1.2,
    attack: 1.15,
    skills: [23],
    shoots: true,
    flies: true,
  }),
  j12: elite('j12', {
    pace: [120, 160],
    reach: [210, 230],
    every: 2400,
    hitPoints: 1.3,
    attack: 1,
    skills: [24],
    rest: { MoveType: 2 },
  }),
  j13: elite('j13', {
    pace: [90, 120],
    reach: [200, 220],
    every: 2600,
    hitPoints: 2,
    attack: 1,
    skills: [25, 26, 27],
    rest: { BulletPrefab: 'bullet_enemy_j13' },
  }),

  // Sedan Bride, Stiff Abbot, Umbrella Witch, Ox-Demon General, The Headmaster, Granny No-Cure
  b1: boss('b1', {
    pace: [70, 90],
    reach: [290, 310],
    every: 3000,
    hitPoints: 10,
    attack: 1,
    skills: [28],
    flies: true,
  }),
  b2: boss('b2', { pace: [60, 80], reach: [260, 280], every: 2800, hitPoints: 10, attack: 1.25, skills: [29] }),
  b3: boss('b3', {
    pace: [70, 90],
    reach: [330, 360],
    every: 3200,
    hitPoints: 8,
    attack: 1,
    skills: [30],
    shoots: true,
  }),
  b4: boss('b4', {
    pace: [80, 100],
    reach: [280, 300],
    every: 3000,
    hitPoints: 10,
    attack: 1.05,
    skills: [31],
    rest: { Down: 4000 },
  }),
  b5: boss('b5', {
    pace: [70, 90],
    reach: [240, 270],
    every: 3200,
    hitPoints: 10,
    attack: 1.25,
    skills: [32],
    shoots: true,
    flies: true,
  }),
  b6: boss('b6', {
    pace: [60, 80],
    reach: [260, 280],
    every: 2800,
    hitPoints: 10,
    attack: 1.1,
    skills: [33],
    rest: { Down: 4000 },
  }),
};
