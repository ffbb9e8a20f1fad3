import { makeWave, urgentSounds } from '#resources/sounds';

/** Makes sounds beside the game, so that no picture is late because of one. */
self.onmessage = async ({ data: wish }: MessageEvent<{ path: string } | 'urgent'>) => {
  if (wish !== 'urgent') return hand(wish.path);
  for (const path of urgentSounds()) {
    hand(path);
    // What is wanted now goes first.
    await new Promise(resolve => setTimeout(resolve));
  }
};

function hand(path: string): void {
  const wave = makeWave(path);
  const samples = wave?.channels.map(channel => channel.buffer) ?? [];
  self.postMessage({ path, wave }, { transfer: samples });
}
