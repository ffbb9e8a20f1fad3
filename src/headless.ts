import { FakeHost } from '#frame/loginAndVideos/FakeHost';
import { STEP } from './engine/Engine';
import type { TextMeasure } from './engine/visuals/TextMeasure';
import { SilentSpeakers } from './frame/audio/SilentSpeakers';
import { GameContents } from './frame/GameContents';
import { storeIn } from './frame/saving/DeviceStore';
import { Game } from './game';
import { DiskResources } from './resources/DiskResources';
import { settings } from './resources/settings';

export interface Wishes {
  /** The same seed gives the same game. */
  seed?: number;
  /** The local date on which it starts. */
  date?: string;
  /** What the device holds already. */
  device?: Map<string, string>;
  /** Knows how wide words are; else they are as wide as average letters. */
  measure?: TextMeasure;
}

/** Read once for all games of the process: nothing in there changes. */
let resources: DiskResources | null = null;

/** The whole game without a page: its time moves when it is told to, and what it tells its device is remembered. */
export class HeadlessGame extends Game {
  readonly host: FakeHost;
  readonly speakers: SilentSpeakers;
  readonly device: Map<string, string>;
  /** Warnings and errors. */
  readonly complaints: string[];

  constructor({ seed = 1, date = '2024-05-01 10:00', device = new Map(), measure }: Wishes) {
    let now = new Date(date).getTime();
    const host = new FakeHost();
    const speakers = new SilentSpeakers();
    const complaints: string[] = [];
    const complain = (text: string) => void complaints.push(text);
    resources ??= new DiskResources();
    super({
      resources,
      measure,
      now: () => (now += STEP * 1000),
      seed,
      store: storeIn(device),
      host,
      speakers,
      log: { info() {}, warn: complain, error: complain },
      config: settings,
    });
    this.host = host;
    this.speakers = speakers;
    this.device = device;
    this.complaints = complaints;
  }

  /** Moves on until something has come about. */
  async until<Result>(work: Promise<Result>): Promise<Result> {
    let isOver = false;
    const end = () => {
      isOver = true;
    };
    work.then(end, end);
    while (!isOver) await this.run(STEP);
    return work;
  }
}

/** A game in Node. `run(seconds)` moves it on; `startUp` leads it to its first screen. */
export async function createHeadlessGame(wishes: Wishes = {}): Promise<HeadlessGame> {
  // Its time does not wait for a disk, so that every run is the same.
  await GameContents.fetch();
  return new HeadlessGame(wishes);
}
