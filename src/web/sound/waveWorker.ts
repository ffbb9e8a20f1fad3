import type { Wave } from '#engine/sound/Wave';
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

/** Whoever waits gets an answer, also when there is no memory left for the sound. */
function hand(path: string): void {
  let wave: Wave | null = null;
  try {
    wave = makeWave(path);
  } finally {
    const samples = wave?.channels.map(channel => channel.buffer) ?? [];
    self.postMessage({ path, wave }, { transfer: samples });
  }
}
