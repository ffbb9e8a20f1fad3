import { makeWave } from '../../resources/sounds';

/** Makes sounds beside the game, so that no picture is late because of one. */
self.onmessage = ({ data: path }: MessageEvent<string>) => {
  const wave = makeWave(path);
  const samples = wave?.channels.map(channel => channel.buffer) ?? [];
  self.postMessage({ path, wave }, { transfer: samples });
};
