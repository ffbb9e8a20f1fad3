import { openGame } from '../tests/browser/openGame';

/**
 * Takes a picture of a prefab, or of a scene of the benchmark, in the real page:
 * node tools/run.mjs tools/shot.ts <path> <picture.png> [--size 1080x2400] [--lang zh]
 */
export default async function shot(args: string[]) {
  const option = (name: string) => (args.includes(name) ? args.splice(args.indexOf(name), 2)[1] : undefined);
  const [width, height] = (option('--size') ?? '750x1334').split('x').map(Number);
  const language = (option('--lang') ?? 'en') as 'en';
  const [show, file] = args;
  if (!file) throw new Error('Say what to show and where to put the picture');
  const game = await openGame({ show, language, size: [width, height] });
  await game.screenshot(file);
  for (const complaint of game.complaints) console.warn(complaint);
  await game.close();
}
