import { beforeEach, expect, it, vi } from 'vitest';
import { PageMusic } from '#web/sound/PageMusic';

/** What can be heard now. */
let heard: string[];
let music: PageMusic;
/** Pieces that are being made. */
let making: Map<string, (buffer: unknown) => void>;

/**
 * The gain methods do nothing, so a fade has no effect here; what counts is which sources are
 * started and stopped.
 */
class Part {
  context = { currentTime: 0 };
  gain = { cancelScheduledValues() {}, setValueAtTime() {}, linearRampToValueAtTime() {} };
  connect() {}
}
class Source extends Part {
  constructor(
    _: unknown,
    private readonly options: { buffer: { piece: string } },
  ) {
    super();
  }
  start = () => void heard.push(this.options.buffer.piece);
  stop = () => void heard.splice(heard.indexOf(this.options.buffer.piece), 1);
}

beforeEach(async () => {
  vi.stubGlobal('GainNode', Part);
  vi.stubGlobal('AudioBufferSourceNode', Source);
  heard = [];
  making = new Map();
  const made = new Map<string, Promise<any>>();
  const get = (piece: string) => {
    // Asking again for a piece gives the same promise, so one call of finish answers everybody who
    // waits for it.
    if (!made.has(piece)) made.set(piece, new Promise(done => making.set(piece, done)));
    return made.get(piece)!;
  };
  music = new PageMusic({ get, expect() {} }, Promise.resolve(new Part() as unknown as AudioNode));
  music.play('home');
  await finish('home');
});

/**
 * A buffer of null stands for a piece that could not be had. The pause afterwards lets the music
 * act on the answer before heard is read.
 */
async function finish(piece: string, buffer: object | null = { piece, duration: 60 }): Promise<void> {
  making.get(piece)!(buffer);
  await new Promise(setImmediate);
}

it('goes on until the next piece is ready', async () => {
  music.play('shop');
  expect(heard).toEqual(['home']);
  await finish('shop');
  expect(heard).toEqual(['shop']);
  music.play('broken');
  await finish('broken', null);
  expect(heard, 'a piece that does not exist is silent').toEqual([]);
});

it.each<[string, () => void, string[]]>([
  ['has gone on to another page', () => music.play('camp'), ['home']],
  ['is back already', () => music.play('home'), ['home']],
  ['has switched the music off', () => music.play(''), []],
  ['watches a video', () => (music.paused = true), []],
])('a piece that is ready when the player %s does not disturb him', async (_, act, expected) => {
  music.play('shop');
  act();
  await finish('shop');
  expect(heard).toEqual(expected);
});
