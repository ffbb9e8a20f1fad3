import type { Wave } from '#engine/sound/Wave';
import { fetchFile } from '#web/fetchFile';
import workerFile from './waveWorker?worker&url';

/** A worker that doesn't start although its file has come so often never will. */
const MOST_TRIES = 5;

/** A sound in the form that the page plays. */
export type Take = AudioBuffer & Pick<Wave, 'varies'>;
type Hear = (take: Take | null) => void;

/** The sounds of the game, each made when it is first wanted. Those that were wanted last are kept. */
export class Waves {
  /** The one that was wanted last stands at the end. */
  private readonly made = new Map<string, Take>();
  /** Sounds that have not been made yet, with those who wait for them. The last wish stands at the end. */
  private readonly coming = new Map<string, Hear[]>();
  private worker!: Worker;
  /** What the worker was asked for. */
  private making = '';
  private areUrgentOnesWanted = false;

  /** So many seconds of sound are kept; one second takes 128 kilobytes for each channel. */
  constructor(private readonly seconds: number) {
    this.hire(MOST_TRIES);
  }

  /** The sound at a path; nothing when there is none. */
  get(path: string): Promise<Take | null> {
    const take = this.made.get(path);
    if (take) {
      this.keep(path, take);
      return Promise.resolve(take);
    }
    return new Promise(hear => this.want(path, [hear]));
  }

  /** Makes a sound before anybody waits for it. */
  expect(path: string): void {
    if (!this.made.has(path) && !this.coming.has(path)) this.want(path, []);
  }

  /** Makes all sounds that may not be late, before anybody wants them. */
  makeUrgentOnes(): void {
    this.areUrgentOnesWanted = true;
    this.worker.postMessage('urgent');
  }

  /** The network may lose the worker's file, or a host has something else in its place; then it is asked for until it comes. */
  private hire(tries: number): void {
    this.worker = new Worker(workerFile, { type: 'module' });
    this.worker.onmessage = ({ data: { path, wave } }) => this.receive(path, wave);
    this.worker.onerror = async () => {
      this.worker.terminate();
      if (tries === 1) return;
      await fetchFile(workerFile, isScript, 'reload').catch(() => {});
      this.hire(tries - 1);
    };
    // What the one before was told is lost.
    this.making = '';
    if (this.areUrgentOnesWanted) this.makeUrgentOnes();
    this.makeNext();
  }

  private want(path: string, hear: Hear[]): void {
    const waiting = this.coming.get(path) ?? [];
    this.coming.delete(path);
    this.coming.set(path, [...waiting, ...hear]);
    this.makeNext();
  }

  /** Whoever asked last is served first; what nobody waits for yet comes after all others. */
  private makeNext(): void {
    if (this.making !== '') return;
    const wishes = [...this.coming];
    const [path] = wishes.findLast(([, waiting]) => waiting.length > 0) ?? wishes.at(-1) ?? [''];
    this.making = path;
    if (path !== '') this.worker.postMessage({ path });
  }

  private receive(path: string, wave: Wave | null): void {
    const take = wave && takeOf(wave);
    if (take) this.keep(path, take);
    for (const hear of this.coming.get(path) ?? []) hear(take);
    this.coming.delete(path);
    if (path !== this.making) return;
    this.making = '';
    this.makeNext();
  }

  private keep(path: string, take: Take): void {
    this.made.delete(path);
    this.made.set(path, take);
    let seconds = 0;
    for (const [other, { duration }] of [...this.made].reverse()) {
      seconds += duration;
      if (seconds > this.seconds && other !== path) this.made.delete(other);
    }
  }
}

async function isScript({ type }: Blob): Promise<void> {
  if (!type.includes('javascript')) throw new Error(`it is ${type}`);
}

function takeOf({ rate, channels, varies }: Wave): Take {
  const buffer = new AudioBuffer({ sampleRate: rate, numberOfChannels: channels.length, length: channels[0].length });
  for (const [i, samples] of channels.entries()) buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, i);
  return Object.assign(buffer, { varies });
}
