import type { Wave } from '../../engine/sound/Wave';

/** Long pieces take much memory; so many of them are kept. */
const LONG_ONES = 3;
/** Seconds from which a sound is a long one. */
const LONG = 10;

/** The sounds of the game, each made when it is first wanted. */
export class Waves {
  /** The one that was wanted last stands at the end. */
  private readonly made = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, ((wave: Wave | null) => void)[]>();
  private readonly worker = new Worker(new URL('./waveWorker.ts', import.meta.url), { type: 'module' });

  constructor() {
    this.worker.onmessage = ({ data: { path, wave } }) => {
      for (const hear of this.coming.get(path)!) hear(wave);
      this.coming.delete(path);
    };
  }

  /** The sound at a path; nothing when there is none. */
  async get(path: string): Promise<AudioBuffer | null> {
    let buffer = this.made.get(path);
    this.made.delete(path);
    if (!buffer) {
      const wave = await this.make(path);
      if (!wave) return null;
      buffer = bufferOf(wave);
    }
    this.made.set(path, buffer);
    this.forgetLongOnes();
    return buffer;
  }

  private make(path: string): Promise<Wave | null> {
    return new Promise(hear => {
      const waiting = this.coming.get(path);
      if (waiting) waiting.push(hear);
      else {
        this.coming.set(path, [hear]);
        this.worker.postMessage(path);
      }
    });
  }

  private forgetLongOnes(): void {
    const long = [...this.made].filter(([, { duration }]) => duration > LONG);
    for (const [path] of long.slice(0, -LONG_ONES)) this.made.delete(path);
  }
}

function bufferOf({ rate, channels }: Wave): AudioBuffer {
  const buffer = new AudioBuffer({ sampleRate: rate, numberOfChannels: channels.length, length: channels[0].length });
  for (const [i, samples] of channels.entries()) buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, i);
  return buffer;
}
