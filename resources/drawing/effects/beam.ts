/*
 * Draws a beam of light as three nested shapes and animates it: it shoots up thin, snaps wide at
 * 230, trembles in width and narrows away by ms. A shine at its foot keeps similar time, and the
 * caller's extra pieces come last.
 */
import { fill, linear } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { type Light, shine } from './sparks';

/** A beam that stands on 0,0 and reaches `length` up; it comes, trembles and goes. */
export const beam = (light: Light, length: number, width: number, ms: number, extra: Piece[] = []) => {
  const [bright, middle, dark] = light;
  const ray: Drawing = () => {
    // The rounded top ends at about -length for any width, as its control points overshoot by 0.4
    // of half. Keep half under 0.7 of length, or the straight sides would run backwards.
    const path = (half: number) =>
      `M${-half * 0.3},0C${-half},${-length * 0.1} ${-half},${-length * 0.2} ${-half},${-length * 0.3}V${-length + half}` +
      `C${-half},${-length - half * 0.4} ${half},${-length - half * 0.4} ${half},${-length + half}V${-length * 0.3}` +
      `C${half},${-length * 0.2} ${half},${-length * 0.1} ${half * 0.3},0Z`;
    const fading = (colour: string, opacity: number) =>
      linear([
        [0, colour, 0],
        [0.16, colour, opacity],
        [1, colour, opacity],
      ]);
    const [halo, body, core] = [fading(dark, 0.35), fading(middle, 0.95), fading(bright, 1)];
    // The definitions must go out with the fills that use their urls. The widest shape comes
    // first, so the bright core ends on top.
    return (
      halo.definition +
      body.definition +
      core.definition +
      fill(path(width * 1.6), halo.url) +
      fill(path(width), body.url) +
      fill(path(width * 0.45), core.url)
    );
  };
  // For ms 900 this gives 4 beats, at 240, 360, 480 and 600, well before the closing moment at ms
  // - 100. Under 480 there are none.
  const beats = Math.floor((ms - 360) / 120);
  const trembling = Object.fromEntries(
    Array.from({ length: beats }, (_, i) => [240 + i * 120, { size: [i % 2 ? 0.86 : 1.08, 1] as const }]),
  );
  return glimmer(
    {
      animation: {
        ms,
        pieces: [
          [
            ray,
            {
              0: { size: [0.1, 0.3], alpha: 0.4 },
              180: { size: [0.2, 1], alpha: 0.7, ease: 'in' },
              230: { size: [1.25, 1], alpha: 1 },
              ...trembling,
              [ms - 100]: { size: [0.9, 1] },
              [ms]: { size: [0.05, 1], alpha: 0 },
            },
          ],
          [
            shine(light, width * 2.6),
            { 0: { size: 0.3 }, 230: { size: 1.2 }, [ms - 80]: { size: 1 }, [ms]: { alpha: 0 } },
          ],
          ...extra,
        ],
      },
    },
    1,
  );
};
