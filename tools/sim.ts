import { parseArgs } from 'node:util';
import spells from '#config/game/daoism.json';
import { spellTable } from './sim/spellTable';
import { stretchTable } from './sim/stretchTable';
import { type SpellResult, type SpellTrial, trySpell } from './sim/trySpell';
import { type Fight, type Style, Wanderer } from './sim/Wanderer';
import { wholeNumbers } from './wholeNumbers';

export { trySpell };

interface Journey {
  seed: number;
  style: Style;
  last: number;
  /** Where his device is copied when he comes there first. */
  camp: number;
}

interface Diary {
  style: Style;
  fights: Fight[];
  device: Map<string, string> | null;
}

/** Battles after which a hero who does not get on gives up. */
const PATIENCE = 1000;
/** Those who leave something out show at the beginning what it costs them. */
const UNTIL = { plain: 20, careless: 10 };

/** `worthwhile`: so many orders make up for the start of another thread. */
export type OnAllCores = <Order, Result>(name: string, orders: Order[], worthwhile?: number) => Promise<Result[]>;

/**
 * Sends heroes through the campaign and prints what its balance aims at: how often they lose, where they need most tries, how
 * long a battle lasts; then, from `--runs` battles each on the levels from `--camp` on, what every spell is worth.
 *   npm run sim -- --heroes 3 --levels 130 --camp 60 --runs 4 --seed 1
 */
export default async function sim(args: string[], onAllCores: OnAllCores): Promise<void> {
  const { values } = parseArgs({
    args,
    options: {
      heroes: { type: 'string', default: '3' },
      levels: { type: 'string', default: '130' },
      camp: { type: 'string', default: '60' },
      runs: { type: 'string', default: '4' },
      seed: { type: 'string', default: '1' },
    },
  });
  const { heroes, levels: last, camp, runs, seed } = wholeNumbers(values);
  const seeds = Array.from({ length: heroes }, (_, i) => seed + i);
  const journeys = [
    ...seeds.map(seed => ({ seed, style: 'keen' as const, last, camp })),
    ...(['plain', 'careless'] as const).flatMap(style =>
      seeds.map(seed => ({ seed, style, last: Math.min(last, UNTIL[style]), camp: 0 })),
    ),
  ];
  const diaries = await onAllCores<Journey, Diary>(travel.name, journeys, 1);
  console.table(stretchTable(diaries));

  const trials = diaries.flatMap(({ device }) => (device ? trialsOf(device, camp, runs) : []));
  if (trials.length > 0) console.table(spellTable(await onAllCores<SpellTrial, SpellResult>(trySpell.name, trials)));
}

/** Each spell at its first and at its best quality, and a battle without any: first on this level, then on those behind it. */
function trialsOf(device: Map<string, string>, level: number, runs: number): SpellTrial[] {
  const kinds = [0, ...Object.keys(spells).map(Number)].flatMap(spell =>
    (spell === 0 ? [1] : [1, 8]).map(quality => ({ spell, quality })),
  );
  return Array.from({ length: runs }, (_, seed) =>
    kinds.map(kind => ({ ...kind, level: level + seed, device, seed })),
  ).flat();
}

export async function travel({ seed, style, last, camp }: Journey): Promise<Diary> {
  const hero = new Wanderer(seed, style);
  let device: Diary['device'] = null;
  do {
    await hero.fight();
    if (hero.level === camp) device ??= hero.remember();
  } while (hero.level <= last && hero.fights.length < PATIENCE);
  return { style, fights: hero.fights, device };
}
