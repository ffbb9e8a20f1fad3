import { parseArgs } from 'node:util';
import { RoleDataManager } from '#hero/RoleDataManager';
import { fightLevel, type Outcome } from './sim/fightLevel';
import { openBattles } from './sim/openBattles';
import { Wanderer } from './sim/Wanderer';

/** Battles after which a hero who does not get on gives up. */
const PATIENCE = 200;

/** One battle of a level, by a hero whose device holds this. */
interface Order {
  level: number;
  seed: number;
  device: Map<string, string>;
}
type Result = Outcome & { strength: number };

/**
 * Fights the campaign: a hero wanders from level to level, and every level is fought again and again as he was when he came to it.
 *   npm run sim -- --levels 1-30 --runs 20 --seed 1
 */
export default async function sim(
  args: string[],
  onAllCores: (name: string, orders: Order[]) => Promise<Result[]>,
): Promise<void> {
  const { values } = parseArgs({
    args,
    options: {
      levels: { type: 'string', default: '1-10' },
      runs: { type: 'string', default: '20' },
      seed: { type: 'string', default: '1' },
    },
  });
  const [first, last = first] = values.levels.split('-').map(Number);
  const hero = new Wanderer(Number(values.seed));
  do await hero.fight();
  while (hero.level <= last && hero.battles < PATIENCE);

  const runs = Array.from({ length: Number(values.runs) }, (_, run) => run);
  const orders = [...hero.arrivals]
    .filter(([level]) => level >= first && level <= last)
    .flatMap(([level, device]) => runs.map(run => ({ level, device, seed: 1000 * level + run })));
  const results = await onAllCores(fight.name, orders);

  const table: Record<number, object> = {};
  for (let i = 0; i < orders.length; i += runs.length) {
    const fights = results.slice(i, i + runs.length);
    table[orders[i].level] = { 'combat power': fights[0].strength, ...summary(fights) };
  }
  console.table(table);
  console.log(`The wanderer came to level ${hero.level} in ${hero.battles} battles.`);
}

export async function fight({ level, seed, device }: Order): Promise<Result> {
  const game = await openBattles({ seed, device });
  const strength = RoleDataManager.getInstance().GetRoleBattleInfo();
  return { strength, ...(await fightLevel(game, level)) };
}

function summary(outcomes: Outcome[]) {
  const won = outcomes.filter(({ won }) => won);
  const lost = outcomes.filter(({ won }) => !won);
  return {
    'won %': Math.round((100 * won.length) / outcomes.length),
    seconds: average(outcomes, ({ seconds }) => seconds),
    'health left %': average(won, ({ health }) => 100 * health),
    'kills before defeat': average(lost, ({ kills }) => kills),
  };
}

function average(outcomes: Outcome[], value: (outcome: Outcome) => number): number | string {
  if (outcomes.length === 0) return '';
  return Math.round(outcomes.reduce((sum, outcome) => sum + value(outcome), 0) / outcomes.length);
}
