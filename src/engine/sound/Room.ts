import { RATE, type Samples } from './Wave';

/** Lengths of the ways that sound takes from wall to wall, in samples. No two share a divisor, so no echo lines up with another. */
const WAYS = [853, 1039, 1259, 1511, 1801, 2129, 2503, 2909];
/** Small obstacles that turn a single echo into many. */
const OBSTACLES = [97, 173, 307, 547];

/** The echo of a room: sound runs along eight ways at once, and at the end of each it spreads over all of them. */
export class Room {
  private readonly ways = WAYS.map(length => new Float32Array(length));
  private readonly places = new Int32Array(8);
  private readonly lows = new Float64Array(8);
  private readonly losses: number[];
  private readonly obstacles = OBSTACLES.map(length => ({ line: new Float32Array(length), place: 0 }));

  /** Seconds until its echo is gone, and how much its walls swallow of what is high, from 0 to 1. */
  constructor(
    seconds: number,
    private readonly softness = 0.35,
  ) {
    this.losses = WAYS.map(length => 10 ** ((-3 * length) / (seconds * RATE)));
  }

  /** Sends a sound into the room and adds its echo to left and right. */
  echo(sound: Samples, left: Samples, right: Samples, loudness: number): void {
    const { ways, places, lows, losses, softness } = this;
    const v = new Float64Array(8);
    for (let i = 0; i < sound.length; i++) {
      const input = this.scatter(sound[i]);
      for (let way = 0; way < 8; way++) {
        lows[way] += (ways[way][places[way]] - lows[way]) * (1 - softness);
        v[way] = lows[way] * losses[way];
      }
      left[i] += (v[0] - v[2] + v[4] - v[6]) * loudness;
      right[i] += (v[1] - v[3] + v[5] - v[7]) * loudness;
      spread(v);
      for (let way = 0; way < 8; way++) {
        ways[way][places[way]] = v[way] + input;
        if (++places[way] === ways[way].length) places[way] = 0;
      }
    }
  }

  private scatter(sample: number): number {
    let value = sample;
    for (const obstacle of this.obstacles) {
      const { line, place } = obstacle;
      const passed = line[place] - 0.65 * value;
      line[place] = value + 0.65 * passed;
      obstacle.place = place + 1 === line.length ? 0 : place + 1;
      value = passed;
    }
    return value;
  }
}

/** Every way gets an equal part of all, with changing signs; nothing is lost. */
function spread(v: Float64Array): void {
  for (let span = 1; span < 8; span *= 2) {
    for (let i = 0; i < 8; i++) {
      if (i & span) continue;
      const [a, b] = [v[i], v[i + span]];
      v[i] = a + b;
      v[i + span] = a - b;
    }
  }
  for (let i = 0; i < 8; i++) v[i] *= Math.SQRT1_2 / 2;
}
