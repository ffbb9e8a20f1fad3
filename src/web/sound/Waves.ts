import type { Wave } from '#engine/sound/Wave';

/** The sounds of the game, each made when it is first wanted. Those that were wanted last are kept. */
export class Waves {
  /** The one that was wanted last stands at the end. */
  private readonly made = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, ((buffer: AudioBuffer | null) => void)[]>();
  private readonly worker = new Worker(new URL('./waveWorker.ts', import.meta.url), { type: 'module' });

  /** So many seconds of sound are kept; one second takes 128 kilobytes for each channel. */
  constructor(private readonly seconds: number) {
    this.worker.onmessage = ({ data: { path, wave } }) => this.receive(path, wave);
  }

  /** The sound at a path; nothing when there is none. */
  get(path: string): Promise<AudioBuffer | null> {
    const buffer = this.made.get(path);
    if (buffer) {
      this.keep(path, buffer);
      return Promise.resolve(buffer);
    }
    return new Promise(hear => {
      const waiting = this.coming.get(path);
      if (waiting) waiting.push(hear);
      else {
        this.coming.set(path, [hear]);
        if (this.coming.size === 1) this.worker.postMessage({ path });
      }
    });
  }

  /** Makes all sounds that may not be late, before anybody wants them. */
  makeUrgentOnes(): void {
    this.worker.postMessage('urgent');
  }

  private receive(path: string, wave: Wave | null): void {
    const buffer = wave && bufferOf(wave);
    if (buffer) this.keep(path, buffer);
    for (const hear of this.coming.get(path) ?? []) hear(buffer);
    if (!this.coming.delete(path)) return;
    // Whoever asked last is served first.
    const next = [...this.coming.keys()].at(-1);
    if (next) this.worker.postMessage({ path: next });
  }

  private keep(path: string, buffer: AudioBuffer): void {
    this.made.delete(path);
    this.made.set(path, buffer);
    let seconds = 0;
    for (const [other, { duration }] of [...this.made].reverse()) {
      seconds += duration;
      if (seconds > this.seconds && other !== path) this.made.delete(other);
    }
  }
}

function bufferOf({ rate, channels }: Wave): AudioBuffer {
  const buffer = new AudioBuffer({ sampleRate: rate, numberOfChannels: channels.length, length: channels[0].length });
  for (const [i, samples] of channels.entries()) buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, i);
  return buffer;
}
