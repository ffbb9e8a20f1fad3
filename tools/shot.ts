import { parseArgs } from 'node:util';
import { openGame } from '#tests/browser/openGame';

/**
 * Takes a picture of a screen (UISetting), a prefab (Prefab/UI/Common/UIMessage) or a scene of the workbench ("fight&level=12") in the
 * real page, some seconds of game time after it has opened:
 * node tools/run.mjs tools/shot.ts <what> <picture.png> [--size 1080x2400] [--lang zh] [--after 5]
 */
export default async function shot(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      size: { type: 'string', default: '750x1334' },
      lang: { type: 'string', default: 'en' },
      after: { type: 'string', default: '0' },
    },
  });
  const [show, file] = positionals;
  if (!file) throw new Error('Say what to show and where to put the picture');
  const [width, height] = values.size.split('x').map(Number);
  const game = await openGame({ show, language: values.lang as 'en', size: [width, height] });
  await game.inPage(({ bench }, seconds) => bench.play(seconds), Number(values.after));
  await game.screenshot(file);
  for (const complaint of game.complaints) console.warn(complaint);
  await game.close();
}
