import type { Wave } from '../../engine/sound/Wave';
import { makeWave } from '../../resources/sounds';

/** Makes sounds beside the game, so that no picture is late because of one. */
self.onmessage = ({ data: path }: MessageEvent<string>) => {
  const wave = tryToMake(path);
  const samples = wave?.channels.map(channel => channel.buffer) ?? [];
  self.postMessage({ path, wave }, { transfer: samples });
};

function tryToMake(path: string): Wave | null {
  try {
    const wave = makeWave(path);
    if (!wave) console.warn(`There is no sound "${path}"`);
    return wave;
  } catch (error) {
    console.error(error);
    return null;
  }
}
