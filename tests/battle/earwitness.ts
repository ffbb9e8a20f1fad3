import type { SpineAnim } from '#battle/SpineAnim';
import type { HeadlessGame } from '#headless';

/** No effect of a battle takes more seconds. */
const LONGEST = 2.5;
/** Two steps: nobody notices that a blow and its sound are so far apart. */
const SAME = 2 / 60 + 0.001;

/** An effect as it reaches the ear. */
interface Heard {
  name: string;
  begun: number;
  /** Where in the sound it began, and when it was broken off. */
  from: number;
  until: number;
}

/** Writes down what is heard, from where on and how long, and when figures strike; in seconds as the player lives them. */
export function earwitness({ speakers, services }: HeadlessGame) {
  const heard: Heard[] = [];
  const now = () => services.timer.getClientTime() / 1000;
  speakers.play = (path, _volume, ended, from = 0) => {
    const effect = { name: path.slice(path.lastIndexOf('/') + 1), begun: now(), from, until: Number.POSITIVE_INFINITY };
    heard.push(effect);
    services.timer.scheduleOnce(ended, LONGEST, 'real');
    return {
      volume: 1,
      paused: false,
      stop() {
        effect.until = now();
        services.timer.unschedule(ended);
      },
    };
  };

  return {
    /** All blows of a figure from now on that count. */
    blowsOf({ anim }: SpineAnim, counts: () => boolean): number[] {
      const blows: number[] = [];
      const act = anim.onEvent!;
      anim.onEvent = (event, int) => {
        if (event === 'attack' && counts()) blows.push(now());
        act(event, int);
      };
      return blows;
    },
    /** Where in a sound, as it was heard last, blows fall. */
    placesIn(name: string, blows: readonly number[]): number[] {
      const { begun, from } = heard.findLast(sound => sound.name === name)!;
      return blows.map(at => at - begun + from);
    },
    /** How often a moment of a sound is heard, and how often that is at none of the blows, or a blow without it. */
    compare(name: string, place: number, blows: readonly number[]) {
      const strikes = heard
        .filter(sound => sound.name === name && sound.from <= place + SAME)
        .map(({ begun, from, until }) => ({ at: begun + place - from, until }))
        .filter(({ at, until }) => at < until)
        .map(({ at }) => at);
      const lonely = (some: readonly number[], others: readonly number[]) =>
        some.filter(at => !others.some(other => Math.abs(at - other) < SAME)).length;
      return { strikes: strikes.length, withoutBlow: lonely(strikes, blows), silentBlows: lonely(blows, strikes) };
    },
  };
}
