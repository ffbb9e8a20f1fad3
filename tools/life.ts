import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { growth } from './life/growth';
import { Life } from './life/Life';

/**
 * Follows a sensible player through his days and prints how he grows:
 *   npm run life -- --days 30 --seed 1
 * With `--save FILE` his game is kept, as the device holds it; see `tests/saves`.
 */
export default function life(args: string[]): void {
  const { values } = parseArgs({
    args,
    options: {
      days: { type: 'string', default: '30' },
      seed: { type: 'string', default: '1' },
      save: { type: 'string' },
    },
  });
  const player = new Life(Number(values.seed));
  const days = Array.from({ length: Number(values.days) }, () => {
    player.live();
    return [player.day, growth()] as const;
  });
  console.table(Object.fromEntries(days));
  if (values.save) writeFileSync(values.save, JSON.stringify(Object.fromEntries(player.leave()), null, 1));
  for (const error of new Set(player.errors)) console.error(error);
}
