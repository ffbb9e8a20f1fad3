import { parseArgs } from 'node:util';
import { RoleDataManager } from '#hero/RoleDataManager';
import { fightLevel, type Outcome } from './sim/fightLevel';
import { openBattles } from './sim/openBattles';
import { Wanderer } from './sim/Wanderer';

/** Battles after which a hero who does not get on gives up. */
const PATIENCE = 200;

/**
 * Fights the campaign: a hero wanders from level to level, and every level is fought again and again as he was when he came to it.
 *   npm run sim -- --levels 1-30 --runs 20 --seed 1
 */
export default async function sim(args: string[]): Promise<void> {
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

  const table: Record<number, object> = {};
  for (const [level, device] of hero.arrivals) {
    if (level < first || level > last) continue;
    const outcomes: Outcome[] = [];
    let strength = 0;
    for (let run = 0; run < Number(values.runs); run++) {
      const game = await openBattles({ seed: 1000 * level + run, device: new Map(device) });
      strength = RoleDataManager.getInstance().GetRoleBattleInfo();
      outcomes.push(await fightLevel(game, level));
    }
    table[level] = { 'combat power': strength, ...summary(outcomes) };
  }
  console.table(table);
  console.log(`The wanderer came to level ${hero.level} in ${hero.battles} battles.`);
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
