import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { lastEndlessLevel } from '#config/journey';
import { growth } from './life/growth';
import { Life } from './life/Life';
import { MONEY, type Money } from './life/money';
import { News } from './life/News';
import type { OnAllCores } from './sim';
import { wholeNumbers } from './wholeNumbers';

interface Day {
  growth: Record<string, number>;
  news: Record<string, number>;
}

interface Plan {
  days: number;
  seed: number;
  despised: Money | null;
  /** The file that keeps what his device holds in the end. */
  save?: string;
}

/** So many lives with and without each money are compared: a lucky find weighs more than a week of saving. */
const LIVES = 4;

/**
 * Follows a sensible player through his days and prints how he grows, what is new to him, where he stands still, and how much
 * weaker he would be without each money:
 *   npm run life -- --days 60 --seed 1
 * With `--save FILE` his game is kept, as the device holds it; see `tests/saves`.
 */
export default async function life(args: string[], onAllCores: OnAllCores): Promise<void> {
  const { values } = parseArgs({
    args,
    options: {
      days: { type: 'string', default: '30' },
      seed: { type: 'string', default: '1' },
      save: { type: 'string' },
    },
  });
  const numbers = wholeNumbers({ days: values.days, seed: values.seed });
  const seeds = Array.from({ length: LIVES }, (_, i) => numbers.seed + i);
  const plans = [null, ...MONEY].flatMap(despised =>
    seeds.map((seed, i) => ({
      days: numbers.days,
      seed,
      despised,
      save: despised || i > 0 ? undefined : values.save,
    })),
  );
  console.log(`${plans.length} lives of ${numbers.days} days …`);
  const lives = await onAllCores<Plan, Day[]>(live.name, plans, 1);
  const [days] = lives;

  const shown = days.map((_, i) => i + 1).filter(day => day <= 7 || day % 7 === 0 || day === days.length);
  console.table(Object.fromEntries(shown.map(day => [day, days[day - 1].growth])));

  console.log('New since the row before:');
  const heard = (day: number, i: number) => {
    const since = days.slice(shown[i - 1] ?? 0, day).map(({ news }) => news);
    return Object.fromEntries(
      Object.keys(since[0]).map(kind => [kind, since.reduce((sum, news) => sum + news[kind], 0)]),
    );
  };
  console.table(Object.fromEntries(shown.map((day, i) => [day, heard(day, i)])));

  console.log('How much weaker he is who never spends ..., in per cent:');
  const power = (lives: Day[][], day: number) =>
    lives.reduce((sum, days) => sum + days[day - 1].growth['fight number'], 0);
  const lack = (money: number, day: number) => {
    const poor = lives.slice((money + 1) * LIVES, (money + 2) * LIVES);
    return Math.round(100 * (1 - power(poor, day) / power(lives.slice(0, LIVES), day)));
  };
  console.table(
    Object.fromEntries(MONEY.map((name, i) => [name, Object.fromEntries(shown.map(day => [day, lack(i, day)]))])),
  );
  console.log(standstills(days.map(({ growth }) => growth['campaign level'])));
}

export function live({ days, seed, despised, save }: Plan): Day[] {
  const player = new Life(seed, despised);
  const news = new News();
  const diary = Array.from({ length: days }, () => {
    player.live();
    return { growth: growth(), news: news.hear() };
  });
  for (const error of new Set(player.errors)) console.error(error);
  if (save) writeFileSync(save, JSON.stringify(Object.fromEntries(player.leave()), null, 1));
  return diary;
}

/** The levels at which he stayed longest, and when he came to the end of the road. */
function standstills(levels: number[]): string {
  const stays = [...new Set(levels)]
    .filter(level => level < lastEndlessLevel)
    .map(level => ({ level, days: levels.filter(other => other === level).length, since: levels.indexOf(level) + 1 }))
    .sort((a, b) => b.days - a.days)
    .slice(0, 4);
  const end = levels.indexOf(lastEndlessLevel) + 1;
  return [
    `Stood still at ${stays.map(({ level, days, since }) => `${level} for ${days} days from day ${since}`).join(', ')}.`,
    end > 0 ? `Came to the end of the road on day ${end}.` : `Has come to level ${levels.at(-1)}.`,
  ].join('\n');
}
