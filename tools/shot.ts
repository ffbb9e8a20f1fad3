import { openGame } from '#tests/browser/openGame';

/**
 * Takes a picture of a screen (UISetting), a prefab (Prefab/UI/Common/UIMessage) or a scene of the workbench ("fight&level=12") in the
 * real page, some seconds of game time after it has opened:
 * node tools/run.mjs tools/shot.ts <what> <picture.png> [--size 1080x2400] [--lang zh] [--after 5]
 */
export default async function shot(args: string[]) {
  const option = (name: string) => (args.includes(name) ? args.splice(args.indexOf(name), 2)[1] : undefined);
  const [width, height] = (option('--size') ?? '750x1334').split('x').map(Number);
  const language = (option('--lang') ?? 'en') as 'en';
  const after = Number(option('--after') ?? 0);
  const [show, file] = args;
  if (!file) throw new Error('Say what to show and where to put the picture');
  const game = await openGame({ show, language, size: [width, height] });
  await game.inPage(({ bench }, seconds) => bench.play(seconds), after);
  await game.screenshot(file);
  for (const complaint of game.complaints) console.warn(complaint);
  await game.close();
}
