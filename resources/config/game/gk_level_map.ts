import { numbered } from '#config/rows';
import type { MapColumns } from '#tables/gk_level_map_info';

/**
 * The hero enters a room at 300, and at 3216 in the last one stands the boss. In between he meets groups,
 * [where, how they come, who]: `c` is the next common demon of the place, `e` the next elite. `stand` waits there; the others
 * come when he gets there: `drop` from above, `left` and `right` running in from that side. With `door` the first number is
 * the door of the scenery that they step out of, 1 or 2.
 */
type Group = [where: number, how: 'door' | keyof typeof entrance, who: string];

/** `EnemyAppearType` of each way to come. */
const entrance = { stand: 1, drop: 2, left: 3, right: 4 };

/** The ways to fill a room: a dozen demons where it is the only one, ... */
const rooms = {
  /** One little group after the other. */
  road: [
    [750, 'stand', 'c'],
    [1050, 'stand', 'cc'],
    [1450, 'right', 'c'],
    [1800, 'stand', 'cc'],
    [2150, 'right', 'c'],
    [2400, 'stand', 'cce'],
    [2850, 'stand', 'c'],
  ],
  /** Quiet in front, trouble from behind. */
  ambush: [
    [750, 'stand', 'cc'],
    [1050, 'left', 'c'],
    [1400, 'stand', 'cc'],
    [1700, 'drop', 'c'],
    [1850, 'left', 'e'],
    [2250, 'stand', 'cc'],
    [1, 'door', 'c'],
    [2, 'door', 'c'],
  ],
  /** They fall out of the sky. */
  rain: [
    [700, 'stand', 'c'],
    [950, 'drop', 'cc'],
    [1450, 'drop', 'c'],
    [1750, 'stand', 'ce'],
    [2100, 'drop', 'cc'],
    [2600, 'stand', 'cc'],
    [2750, 'drop', 'c'],
  ],
  /** An elite and the people around it, twice. */
  court: [
    [800, 'stand', 'cce'],
    [1, 'door', 'c'],
    [1500, 'left', 'c'],
    [2050, 'stand', 'ccce'],
    [2, 'door', 'c'],
  ],
  /** All at once, then a breather. */
  rush: [
    [750, 'stand', 'cc'],
    [900, 'right', 'cc'],
    [1750, 'stand', 'cce'],
    [1800, 'left', 'c'],
    [2700, 'stand', 'cc'],
  ],

  /** ... and half as many where there are two. */
  lane: [
    [750, 'stand', 'cc'],
    [1450, 'right', 'c'],
    [2150, 'stand', 'ce'],
  ],
  trap: [
    [800, 'stand', 'c'],
    [1150, 'left', 'c'],
    [1, 'door', 'c'],
    [1900, 'drop', 'e'],
    [2, 'door', 'c'],
  ],
  shower: [
    [750, 'drop', 'cc'],
    [1450, 'drop', 'c'],
    [2200, 'stand', 'ce'],
  ],
  hall: [
    [950, 'stand', 'cce'],
    [2000, 'left', 'c'],
    [2, 'door', 'c'],
  ],
} satisfies Record<string, Group[]>;

/** Flyers wait as high as they cruise. */
const height: Record<string, number> = { d11: 130, d12: 120, j10: 130, j11: 130 };

/** Fills a room: its ten groups with their places, and who is behind its doors. */
function fill(groups: Group[], commons: string[], elites: string[]) {
  let common = 0;
  let elite = 0;
  const next = (who: string) => (who === 'c' ? commons[common++ % commons.length] : elites[elite++ % elites.length]);
  const waiting: { who: string[]; where: string[] }[] = [];
  const doors: string[][] = [];
  for (const [where, how, who] of groups) {
    const keys = [...who].map(next);
    // They open the door when the hero is a few steps short of it.
    if (how === 'door') doors[where - 1] = keys.map((key, i) => `${key}_${-150 + 60 * i}`);
    else {
      waiting.push({
        who: keys.map(key => (how !== 'drop' && height[key] ? `${key}_${height[key]}` : key)),
        where: keys.map((_, i) => `${where + 90 * i}_${entrance[how]}`),
      });
    }
  }
  return { waiting, doors };
}

function place(
  region: number,
  plan: (keyof typeof rooms)[],
  commons: string[],
  elites: string[],
  misers: { most: number; chance: number },
  coreExperience: number,
): MapColumns {
  const [first, second] = plan.map(room => fill(rooms[room], commons, elites));
  const hunted = misers.most > 0 ? [1000, 2300] : [0];
  return {
    MapPrefab: `map${region}_1`,
    Name: region,
    Room: plan.length as 1 | 2,
    Dan_d: 0,
    Dan_j: 0.1,
    Dan_d_z: 0.1,
    Dan_j_z: 0.2,
    Dan_n_max: 0.5,
    Dan_g_max: 1,
    Dan_day: 3,
    Dan_A: 10,
    Dan_F: 10,
    Dan_H: 50,
    Dan_EXP: coreExperience,
    Yuanbao_max: misers.most,
    Yuanbao_g_1: misers.chance,
    Yuanbao_g_2: plan.length === 2 ? misers.chance : 0,
    Yuanbao_x_1: hunted,
    Yuanbao_x_2: plan.length === 2 ? hunted : [0],
    Monster_d: commons,
    Monster_j: elites,
    ...numbered('X_', 10, n => first.waiting[n - 1]?.who ?? [], '_g'),
    ...numbered('Room1_X_', 10, n => first.waiting[n - 1]?.where ?? []),
    ...numbered('Room1_M_', 5, n => first.doors[n - 1] ?? []),
    ...numbered('X2_', 10, n => second?.waiting[n - 1]?.who ?? [], '_g'),
    ...numbered('Room2_X_', 10, n => second?.waiting[n - 1]?.where ?? []),
    ...numbered('Room2_M_', 5, n => second?.doors[n - 1] ?? []),
  };
}

/** The gate of a region: one room, no misers yet. */
const gate = (region: number, room: keyof typeof rooms, commons: string[], elites: string[]) =>
  place(region, [room], commons, elites, { most: 0, chance: 0 }, 100);

const near = (region: number, plan: (keyof typeof rooms)[], commons: string[], elites: string[]) =>
  place(region, plan, commons, elites, { most: 1, chance: 0.15 }, 200);

const deep = (region: number, plan: (keyof typeof rooms)[], commons: string[], elites: string[]) =>
  place(region, plan, commons, elites, { most: 2, chance: 0.2 }, 300);

export default {
  // Leaky Temple Gate, Village Gate, Paper Money Road, Reed Flower Bank, Ashfall Slope, Upside-Down Gate
  101: gate(1, 'ambush', ['d2', 'd11', 'd3'], ['j2']),
  102: gate(2, 'road', ['d1', 'd2'], ['j1']),
  103: gate(3, 'road', ['d1', 'd3', 'd2'], ['j1']),
  104: gate(4, 'ambush', ['d4', 'd2', 'd8'], ['j8']),
  105: gate(5, 'rush', ['d5', 'd10'], ['j5']),
  106: gate(6, 'rain', ['d1', 'd7', 'd12'], ['j10']),

  // Cinnabar Ridge: Broken Line Steps, Mute Bell Pavilion
  211: near(1, ['rush'], ['d11', 'd2', 'd8'], ['j2', 'j1']),
  212: near(1, ['lane', 'shower'], ['d2', 'd11', 'd7'], ['j2', 'j10']),
  // Bamboo Lantern Village: Crooked Well, Withered Bamboo Temple
  221: near(2, ['ambush'], ['d2', 'd1', 'd8'], ['j1']),
  222: near(2, ['lane', 'hall'], ['d12', 'd2', 'd1'], ['j6', 'j4']),
  // Locust Mound: Morgue Back Door, Hundred Coffin Slope
  231: near(3, ['court'], ['d3', 'd1'], ['j7']),
  232: near(3, ['lane', 'trap'], ['d10', 'd3', 'd2'], ['j7', 'j1']),
  // Sunken Moon Ferry: Half a Bridge, Wedding Boat Wreck
  241: near(4, ['rain'], ['d4', 'd8'], ['j1', 'j8']),
  242: near(4, ['trap', 'lane'], ['d8', 'd4', 'd1'], ['j8', 'j1']),
  // Ember Kiln Valley: Cold Kiln Street, Broken China Shore
  251: near(5, ['rush'], ['d5', 'd10', 'd12'], ['j5']),
  252: near(5, ['hall', 'lane'], ['d5', 'd12', 'd10'], ['j5', 'j6']),
  // Undawn City: Midnight Market, Shadow Pawnshop
  261: near(6, ['court'], ['d7', 'd12', 'd10'], ['j10', 'j6']),
  262: near(6, ['lane', 'trap'], ['d7', 'd8', 'd2'], ['j12', 'j10']),

  // Cinnabar Ridge: Flying Head Academy, Cliff Walkway, Old Cinnabar Mine
  411: deep(1, ['court'], ['d2', 'd8', 'd11'], ['j3', 'j2']),
  412: deep(1, ['shower', 'trap'], ['d11', 'd10', 'd4'], ['j11', 'j2']),
  413: deep(1, ['trap', 'hall'], ['d9', 'd5', 'd2'], ['j2', 'j5']),
  // Bamboo Lantern Village: No-Cure Pharmacy, Watchman's Lane, Empty Opera Stage
  421: deep(2, ['court'], ['d5', 'd10', 'd8'], ['j4', 'j6']),
  422: deep(2, ['trap', 'lane'], ['d12', 'd1', 'd8'], ['j1']),
  423: deep(2, ['shower', 'hall'], ['d7', 'd8', 'd12'], ['j3', 'j4']),
  // Locust Mound: Old Locust Hollow, Paper Doll Workshop, Nameless Steles
  431: deep(3, ['ambush'], ['d4', 'd3', 'd11'], ['j7', 'j2']),
  432: deep(3, ['trap', 'lane'], ['d1', 'd7', 'd3'], ['j9', 'j3']),
  433: deep(3, ['hall', 'shower'], ['d3', 'd2', 'd11'], ['j7', 'j9']),
  // Sunken Moon Ferry: Lotus Lamp Bay, Drowned Shrine, Sunken Moon Pool
  441: deep(4, ['rain'], ['d12', 'd4', 'd8'], ['j1', 'j10']),
  442: deep(4, ['hall', 'trap'], ['d8', 'd6', 'd4'], ['j12', 'j1']),
  443: deep(4, ['trap', 'shower'], ['d4', 'd2', 'd8'], ['j11', 'j12']),
  // Ember Kiln Valley: Ox Drill Yard, Molten Canal, Great Dragon Kiln
  451: deep(5, ['rush'], ['d10', 'd5', 'd12'], ['j6', 'j5']),
  452: deep(5, ['trap', 'hall'], ['d9', 'd5', 'd10'], ['j3', 'j5']),
  453: deep(5, ['hall', 'trap'], ['d5', 'd9', 'd12'], ['j5', 'j11']),
  // Undawn City: Umbrella Alley, Rib Gallery, Palace of No Dawn
  461: deep(6, ['ambush'], ['d6', 'd7', 'd11'], ['j10', 'j12']),
  462: deep(6, ['shower', 'trap'], ['d7', 'd12', 'd6'], ['j12', 'j9']),
  463: deep(6, ['hall', 'shower'], ['d12', 'd7', 'd6'], ['j10', 'j11']),
};
