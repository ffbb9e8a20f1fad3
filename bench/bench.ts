/*
 * Measures speed, memory and loading, and prints each figure beside its limit. The measures run
 * strictly one after another, so that none takes time from the next, and each hands back figures
 * that print() turns into lines. Two of them run headless in this process; the other two open the
 * game in a page through inPage(), which closes it again whatever happens. A missed limit shows up
 * only as text in the table.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { BattleManager } from '#battle/BattleManager';
import { createHeadlessGame } from '#headless';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { type OpenGame, openGame } from '#tests/browser/openGame';
import { Life } from '#tools/life/Life';
import { launched } from './launched';
import buildArena from './scenes/arena';

/** Without a graphics card every pixel costs time that is not ours. */
const SMALL = [375, 667] as const;

/** One line of the table. Smaller is better, unless it says "at least". */
interface Figure {
  name: string;
  measured: number;
  limit: number;
  unit: string;
  atLeast?: boolean;
}

/** What must stay fast: npm run bench. Machines differ, so every figure says how it stands to its limit. */
export default async function bench(): Promise<void> {
  for (const measure of [crowd, battles, page, opening]) for (const figure of await measure()) print(figure);
}

function print({ name, measured, limit, unit, atLeast = false }: Figure): void {
  // Above 1 is good in both directions: 0.25 ms against at most 0.5 gives 2.0, and 600 against at
  // least 300 gives 2.0 too. 5 ms against at most 4 gives 0.8 and prints as MISSED: 80 %.
  const reserve = atLeast ? measured / limit : limit / measured;
  const verdict =
    reserve >= 1 ? `${reserve.toFixed(1)} times as good` : `MISSED: ${(reserve * 100).toFixed(0)} % of it`;
  const wish = `${atLeast ? 'at least' : 'at most'} ${limit} ${unit}`;
  console.log(`${name.padEnd(62)} ${`${round(measured)} ${unit}`.padStart(10)}   ${wish.padEnd(16)} ${verdict}`);
}

/**
 * Large values lose their decimals and small ones keep two digits: 612.4 becomes 612, 0.0432
 * becomes 0.043.
 */
const round = (value: number) => (value >= 100 ? value.toFixed(0) : value.toPrecision(2));

/** Battles of the campaign without a page: how fast they are, and what they leave in memory. */
async function battles(): Promise<Figure[]> {
  const game = await createHeadlessGame();
  await game.until(launched(game));
  // Popups would hold the battle until somebody answers them.
  game.services.gui.open = () => {};
  let played = 0;
  let spent = 0;
  const fight = async (count: number) => {
    for (let i = 0; i < count; i++) {
      await game.until(startBattle());
      // The clock runs only while the battle is fought; starting it and the run(5) after it stay
      // outside.
      const start = performance.now();
      while (!BattleManager.instance.isGameOver) {
        await game.run(1);
        played++;
      }
      spent += performance.now() - start;
      await game.run(5);
    }
    return memory();
  };
  // The first ten battles fill whatever is loaded once and then kept, so that the comparison shows
  // only what further battles add. 50 MB early and 52 MB late make 104 %.
  const early = await fight(10);
  const late = await fight(90);
  return [
    {
      name: 'a battle without a page, against its own time',
      measured: (played * 1000) / spent,
      limit: 300,
      unit: '×',
      atLeast: true,
    },
    { name: 'memory after 100 battles, against after 10', measured: (late / early) * 100, limit: 105, unit: '%' },
  ];
}

const startBattle = (): Promise<void> =>
  new Promise((ready, failed) => {
    const plan = LevelSelectionDataManager.getInstance().GetLevelInfoById(1);
    BattleManager.instance.startGame(plan!, ready, reason => failed(new Error(reason)));
  });

function memory(): number {
  setFlagsFromString('--expose_gc');
  // Only a context made after the flag was set has gc as a global. Without this collection
  // heapUsed would also count garbage.
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed;
}

async function crowd(): Promise<Figure[]> {
  const game = await createHeadlessGame();
  game.root.add(buildArena());
  // Lets the scene load and settle, so that this work does not fall into the measured steps.
  await game.run(10);
  const start = performance.now();
  const steps = 3000;
  for (let i = 0; i < steps; i++) game.step();
  const measured = (performance.now() - start) / steps;
  return [{ name: 'a step with 40 actors, 60 projectiles and 20 effects', measured, limit: 0.5, unit: 'ms' }];
}

async function page(): Promise<Figure[]> {
  const { step, picture, renderer } = await inPage('arena', game => game.inPage(game => game.bench.measure(6)));
  return [
    { name: 'script time of a frame of the same scene in the page', measured: step + picture, limit: 4, unit: 'ms' },
    {
      name: 'its picture, against as many sprites by the renderer alone',
      measured: (picture / renderer) * 100,
      limit: 110,
      unit: '%',
    },
  ];
}

/** Somebody who has played for days opens the page on a new phone: first a quick one, then a cheap one with a slow network. */
async function opening(): Promise<Figure[]> {
  const device = afterDays(12);
  const figures: Figure[] = [];
  for (const language of ['en', 'zh'] as const) {
    const [first, hub, slowFirst, slowHub] = await inPage(
      '',
      async game => {
        await game.takeOver(device);
        // The order of the calls is the order of the names above: both quick sights must be taken
        // before slowDown(), and the slow pair after it.
        const quick = [await game.firstSight('UILoad'), await game.firstSight('UIMainPanel')];
        await game.slowDown();
        return [...quick, await game.firstSight('UILoad'), await game.firstSight('UIMainPanel')];
      },
      language,
    );
    const figure = (name: string, measured: number, limit: number, unit: string) =>
      figures.push({ name: `${name}, ${language}`, measured, limit, unit });
    figure('from opening the page to its first picture', first.seconds, 0.5, 's');
    figure('from opening the page to the hub', hub.seconds, 3, 's');
    figure('the first picture on a cheap phone with a slow network', slowFirst.seconds, 5, 's');
    figure('the hub there, with all its pictures', slowHub.seconds, 15, 's');
    figure('loaded until the first picture', slowFirst.megabytes, 0.7, 'MB');
    figure('loaded until the hub', slowHub.megabytes, 2.3, 'MB');
  }
  return figures;
}

function afterDays(days: number): ReadonlyMap<string, string> {
  // Life starts at local midnight that many days ago, so that living through them leads up to
  // today.
  const player = new Life(1, null, new Date().setHours(0, 0, 0, 0) - days * 86_400_000);
  while (player.day < days) player.live();
  return player.leave();
}

async function inPage<Result>(
  show: string,
  work: (game: OpenGame) => Promise<Result>,
  language?: 'en' | 'zh',
): Promise<Result> {
  const game = await openGame({ show, size: SMALL, language });
  try {
    // The await matters: without it the game would be closed while the work is still going on.
    return await work(game);
  } finally {
    await game.close();
  }
}
