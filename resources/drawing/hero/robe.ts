/*
 * Draws the clothes that the partners share, coloured by what each of them passes in. One call
 * fixes the colours and the sign and gives back twelve functions without arguments; they keep no
 * state, so they can be called in any order and as often as needed. Belt and hem are helpers for
 * what several of them have in common, and the badge is placed on the torso alone. A dress may
 * spread the result, replace single entries, or call one and add to its text.
 */
import { fill, ink, line, materials, oval, paint, place } from '#drawing/paint';
import type { Colours, Dress } from './Dress';

/**
 * The names a robe has to deliver, taken from Dress so that the signatures stay the same. Leaving
 * one out of the object below is a type error; hair, face and headgear are up to the dress.
 */
type Robe = Pick<
  Dress,
  | 'torso'
  | 'back'
  | 'arm'
  | 'sleeve'
  | 'hand'
  | 'skirtBack'
  | 'skirtFront'
  | 'skirt'
  | 'sash'
  | 'thigh'
  | 'shin'
  | 'foot'
>;

/** The eight signs of the temple's students, worn on the belt: whole lines 1, broken lines 0, from the top. */
export type Trigram = readonly [0 | 1, 0 | 1, 0 | 1];

/** The school's robe: wide sleeves, and a skirt open at the side so that the legs can run. */
export function robe({ robe, trim, thread, lining, sash, trousers, boots }: Colours, sign: Trigram): Robe {
  // The edge is used twice: closed by `below` it becomes the fill, and alone it is the seam. So
  // `below` has to carry on from the edge's end and close the path. For the skirt the edge ends at
  // 20,40, and `below` goes down to 20,80, across to -62,80 and back up to the start. The fill
  // reaches past the cloth and counts on `inside` being cut off at the outline.
  const hem = (edge: string, below: string) => fill(`${edge} ${below}`, trim[1]) + line(edge, 2.5, thread);
  // Shared by front and back, so that the belt sits at the same height from both sides.
  const belt = () =>
    paint('M-40,-8 C-16,0 18,0 44,-10 L46,10 C20,20 -18,20 -42,10Z', sash, {
      outline: 4.5,
      size: 0.6,
      inside: line('M-42,2 C-16,10 18,10 46,0', 2, sash[0], 0.7),
    });
  return {
    torso: () =>
      paint('M-32,-74 C-18,-84 24,-84 38,-74 C50,-54 46,-22 40,8 L-36,8 C-46,-22 -44,-56 -32,-74Z', robe, {
        inside:
          fill('M-14,-90 L-2,-90 L22,-42 L14,-24Z', lining[0]) +
          fill('M40,-90 L22,-90 L10,-38 L22,-30Z', lining[0]) +
          fill('M-30,-90 L-13,-90 L22,-26 L44,10 L24,10 C18,-14 -8,-50 -30,-90Z', trim[1]) +
          fill('M50,-84 L33,-86 L20,-40 L27,-28Z', trim[1]) +
          line('M-14,-88 L22,-24 L42,8', 2.5, thread) +
          line('M-31,-88 C-8,-48 16,-16 24,8', 2.5, thread),
      }) +
      belt() +
      place(22, 2, -4, 1, badge(sign)),
    // Has the same outline as the torso, so the two should be changed together. Collar and back
    // seam replace the crossed front, and the belt carries no badge here.
    back: () =>
      paint('M-32,-74 C-18,-84 24,-84 38,-74 C50,-54 46,-22 40,8 L-36,8 C-46,-22 -44,-56 -32,-74Z', robe, {
        inside:
          fill('M-30,-90 H40 V-72 C20,-64 -12,-64 -30,-72Z', trim[1]) +
          line('M-32,-71 C-12,-63 20,-63 42,-71', 2.5, thread) +
          line('M4,-60 V4', 3, robe[2], 0.8),
      }) + belt(),
    // The darkest tone is given three times, so this part has no lighter side and falls back
    // behind the other skirt pieces.
    skirtBack: () =>
      paint('M-36,-6 L36,-6 C46,16 50,36 48,48 C20,58 -34,58 -58,44 C-48,32 -40,14 -36,-6Z', [
        robe[2],
        robe[2],
        robe[2],
      ]),
    // before the far leg, behind the near one
    skirtFront: () =>
      paint('M-26,-8 L14,-8 C25,10 31,28 31,42 C16,52 -12,52 -30,46 C-24,28 -24,10 -26,-8Z', robe, {
        inside: hem('M-36,36 C-10,42 14,40 38,30', 'L38,80 L-36,80Z') + line('M-2,0 C4,14 6,26 4,36', 3, robe[2], 0.8),
      }),
    // over the near leg, open in front
    skirt: () =>
      paint('M-30,-6 L18,-6 C20,12 18,32 12,50 C-8,58 -36,56 -56,42 C-43,30 -34,12 -30,-6Z', robe, {
        inside:
          hem('M-62,31 C-36,48 -8,50 20,40', 'L20,80 L-62,80Z') +
          line('M-8,4 C-10,18 -16,30 -24,40', 3, robe[2], 0.8) +
          line('M6,6 C7,18 4,30 0,40', 3, robe[2], 0.8),
      }),
    sash: () =>
      paint('M-8,-4 L8,-6 L14,36 L4,46 L-8,38Z', sash, {
        outline: 4,
        size: 0.5,
        inside: line('M2,4 L3,32', 2, thread),
      }),
    // The dark fill covers the upper part, down to about y 15, and leaves the cloth below in its
    // normal tones.
    thigh: () =>
      paint('M-18,-10 C-8,-16 9,-16 18,-10 C24,8 23,30 19,46 C9,54 -9,54 -18,46 C-23,28 -23,8 -18,-10Z', trousers, {
        size: 0.7,
        inside: fill('M-26,-20 H26 V10 C8,18 -10,16 -26,8Z', trousers[2], 0.6),
      }),
    // Trouser and boot are one shape: from about y 18 down the boot's middle tone is filled over
    // the cloth, and the thread line hides the border. The foot uses the same boots, so the two
    // match in colour.
    shin: () =>
      paint(
        'M-19,-6 C-8,-14 9,-14 19,-6 C22,6 20,14 17,22 L15,42 C8,48 -9,48 -16,42 L-17,22 C-22,12 -22,2 -19,-6Z',
        trousers,
        {
          joined: true,
          size: 0.7,
          shade: [5, -3],
          inside:
            fill('M-26,18 C-8,24 8,24 26,17 L26,60 L-26,60Z', boots[1]) + line('M-24,18 C-8,24 8,24 24,17', 4, thread),
        },
      ),
    // The pale sole is a fill from y 8 down that rises to y 2 beyond the toe, so it curves up with
    // the tip of the boot.
    foot: () =>
      paint('M-17,-12 C-8,-18 8,-18 16,-11 L17,-4 C29,-3 39,3 44,8 L43,16 L-18,16 C-21,8 -20,-3 -17,-12Z', boots, {
        joined: true,
        size: 0.7,
        shade: false,
        inside: fill('M-30,8 H36 L50,2 V24 H-30Z', materials.cream[0]),
      }),
    arm: () =>
      paint('M-18,-12 C-6,-24 16,-22 20,-6 C26,12 24,30 18,46 L-18,46 C-26,28 -26,4 -18,-12Z', robe, { size: 0.8 }),
    sleeve: () =>
      paint('M-19,-14 C-8,-22 12,-22 20,-10 C26,10 32,28 32,44 C14,54 -18,54 -34,42 C-26,24 -22,4 -19,-14Z', robe, {
        size: 0.8,
        inside: hem('M-40,31 C-18,43 14,43 40,31', 'L40,60 L-40,60Z'),
      }),
    // The path is drawn from y 38 to about 70 and moved up by 56, which brings the wrist to about
    // -18 and the fingers to about 14, around the hand's own 0,0.
    hand: () =>
      place(
        0,
        -56,
        0,
        1,
        paint('M-10,38 L12,38 C16,52 14,63 7,69 C-5,73 -16,65 -15,54Z', 'skin', {
          size: 0.5,
          outline: 4.5,
          inside: line('M-4,56 L-2,67 M4,56 L5,66', 2, '#b7654f'),
        }),
      ),
  };
}

function badge(sign: Trigram): string {
  // The three lines lie at y -4, 0 and 4, the first at the top. A whole one is 12 long; a broken
  // one is two pieces of 4.4 with a gap of 3.2, from -1.6 to 1.6, so both kinds end at -6 and 6.
  // For the sign 1, 0, 1 the middle line is the broken one.
  const lines = sign.map((whole, i) => (whole ? `M-6,${i * 4 - 4}h12` : `M-6,${i * 4 - 4}h4.4 M1.6,${i * 4 - 4}h4.4`));
  return (
    paint('M-10,-5 L-5,-11 L5,-11 L10,-5 L10,5 L5,11 L-5,11 L-10,5Z', 'gold', { outline: 4, size: 0.4 }) +
    oval(0, 0, 8, 8, materials.cream[0]) +
    line(lines.join(' '), 2.2, ink)
  );
}
