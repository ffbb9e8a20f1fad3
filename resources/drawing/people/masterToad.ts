/*
 * Draws the toad's pieces and joins them to the skeleton and idle motion imported from the motions
 * folder. Every part is drawn around the origin of the bone it names, and the motion then moves
 * those bones. Hat, head and lids share the head bone, so they nod together, while the throat has
 * a bone of its own that can swell separately. The order string puts the hat before the head, so
 * the skull overlaps its brim, and the lids after it, so they can cover the eyes.
 */
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle } from './motions/masterToad';

/**
 * Builds the drawing function for one arm, sleeve first and golden hand over its end. The path is
 * drawn for the right arm, from the shoulder near 0,0 down to y = 88, and a flip of -1 mirrors it
 * for the left. Sleeve and hand sit inside the same place call, so they can't come apart when the
 * bone turns.
 */
const arm = (flip: 1 | -1) => () =>
  place(
    0,
    0,
    0,
    [flip, 1],
    paint('M-18,-20C4,-30 30,-16 34,10C38,34 36,52 30,66L2,62C0,36 -14,10 -18,-20Z', 'purple', {
      inside: line('M4,58C14,62 24,62 32,60', 5, '#f0b940'),
    }) +
      paint('M2,58C12,52 26,54 34,62C38,74 30,88 18,88C6,88 -2,72 2,58Z', 'gold', {
        size: 0.5,
        inside: line('M10,74V86M18,74V87M26,72V84', 2.5, '#a65a22'),
      }),
  );

/** The three-legged golden toad in a silk jacket. He never pushes. */
export const masterToad: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    leg: part('leg', () =>
      paint('M-34,-40C-46,-16 -50,-2 -44,4H-8C-2,8 4,8 8,4H44C50,-2 46,-16 34,-40Z', 'gold', {
        inside: line('M-26,4V-8M-8,4V-10M10,4V-10M28,4V-8', 3, '#a65a22'),
      }),
    ),
    armL: part('armL', arm(-1)),
    body: part(
      'body',
      () =>
        paint('M-92,-22C-112,-66 -98,-122 0,-128C98,-122 112,-66 92,-22C62,-4 -62,-4 -92,-22Z', 'purple', {
          inside:
            fill('M-30,-130L0,-60L30,-130Z', '#fffaea') +
            line('M-40,-128L0,-52L40,-128M0,-52V0', 8, '#f0b940') +
            [-62, 62].map(x => oval(x, -52, 15, 15, '#f0b940', 0.7) + oval(x, -52, 5, 5, '#48268a')).join('') +
            oval(-36, -24, 9, 9, '#f0b940', 0.6) +
            oval(38, -24, 9, 9, '#f0b940', 0.6),
        }) + [-34, -16].map(y => oval(0, y, 7, 6, ink) + oval(0, y, 4.5, 4, '#3fcf9a')).join(''),
    ),
    throat: part('throat', () =>
      paint('M-58,-26C-54,10 54,10 58,-26Z', 'cream', { outline: 5, size: 0.6, shade: [0, -10] }),
    ),
    head: part('head', () => {
      // One bulging eye around the centre line x: dome, ink ring, yellow iris, a flat bar as pupil
      // and a glint. For x = -42 the dome's foot runs from -72 to -12. The glint is offset by +6
      // for both eyes instead of being mirrored, so the light comes from one side.
      const dome = (x: number) =>
        paint(`M${x - 30},-66C${x - 32},-110 ${x + 32},-110 ${x + 30},-66Z`, 'gold', { size: 0.6 }) +
        oval(x, -80, 19, 18, ink) +
        oval(x, -80, 15, 14, '#ffcf5a') +
        fill(`M${x - 13},-83H${x + 13}V-77H${x - 13}Z`, ink) +
        oval(x + 6, -87, 4, 3.4, '#fff');
      // The domes come first because the face is painted over their lower edge, which makes them
      // grow out of the skull. Mouth and nostrils follow last, or the gold face would hide them.
      return (
        dome(-42) +
        dome(46) +
        paint(
          'M-86,-26C-92,-62 -56,-80 0,-80C58,-80 94,-60 88,-26C74,-6 48,-12 0,-12C-48,-12 -72,-6 -86,-26Z',
          'gold',
          {
            inside:
              oval(-60, -56, 7, 5, '#a65a22', 0.5) +
              oval(-20, -68, 6, 4, '#a65a22', 0.5) +
              oval(64, -54, 7, 5, '#a65a22', 0.5),
          },
        ) +
        line('M-72,-34C-40,-22 44,-22 76,-36', 5.5) +
        line('M-76,-38l-6,-5M80,-40l6,-5', 4) +
        line('M-8,-56v3M10,-56v3', 4)
      );
    }),
    lids: {
      bone: 'head',
      show: null,
      pictures: {
        // Closed lids for a blink, hidden at rest since show is null. They must use the same
        // centres as the domes, -42 and 46, and their ink is 20 by 19 against the eye's 19 by 18,
        // so no rim of the open eye peeps out.
        is: () =>
          [-42, 46]
            .map(
              x =>
                oval(x, -80, 20, 19, ink) +
                oval(x, -80, 16, 15, '#f0b940') +
                line(`M${x - 15},-76C${x - 6},-70 ${x + 6},-70 ${x + 15},-76`, 4),
            )
            .join(''),
      },
    },
    hat: part('head', () =>
      place(
        2,
        -96,
        -4,
        1,
        paint('M-40,4C-40,-34 40,-34 40,4C20,12 -20,12 -40,4Z', 'dark', {
          size: 0.6,
          inside: line('M-44,-2C-20,8 20,8 44,-2', 6, '#8c4fd6'),
        }) + paint('M0,-38a8,8 0 1 0 .1,0Z', 'red', { outline: 4, size: 0.3 }),
      ),
    ),
    armR: part('armR', arm(1)),
    coin: part(
      'coin',
      () =>
        glow(0, 0, 44, '#ffd65a', 0.7) +
        paint('M0,-24a24,24 0 1 0 .1,0Z', 'gold', { outline: 5, size: 0.5 }) +
        `<circle r="17" fill="none" stroke="#a65a22" stroke-width="3"/>` +
        fill('M-7,-7H7V7H-7Z', ink),
    ),
  },
  order: 'leg armL body throat hat head lids armR coin',
  motions: { idle },
};
