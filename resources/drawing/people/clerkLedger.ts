/*
 * Draws the clerk as a set of vector pieces and bundles them with the skeleton and idle motion
 * from the motions folder into one rig. Each part names the bone it hangs from and gives a
 * function that draws around that bone's own origin, so a piece moves without its path being
 * touched. Several pieces can share a bone: shine and robe both ride on body, head and hat on
 * head. The keys under eyes are the names that the idle motion's show track switches between, so a
 * picture renamed here must be renamed there too. The order string lists the parts from the glow
 * at the back to the hand in front.
 */
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle } from './motions/clerkLedger';

/**
 * Returns a drawing function rather than a drawing, because part takes a function to call. The
 * path starts near the joint at 0,0 and reaches left to x = -62; a flip of -1 negates only the
 * horizontal scale, so the right wing runs to +62 with the same height. Keep the root near 0,0, or
 * the wing will swing about a point outside itself when its bone turns.
 */
const wing = (flip: 1 | -1) => () =>
  place(
    0,
    0,
    0,
    [flip, 1],
    paint('M6,-6C-20,-18 -48,-14 -62,-2C-50,12 -20,12 6,8Z', 'dark', { outline: 4.5, size: 0.4 }),
  );

/** A ghost of the civil service, with a brush behind his ear and a book on a chain. */
export const clerkLedger: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    shine: part('body', () => glow(0, -60, 150, '#7de8ff', 0.35)),
    hem: part('hem', () =>
      paint(
        'M-62,-60C-76,-20 -84,10 -96,40L-70,28L-58,52L-34,30L-14,56L6,32L28,54L44,30L70,44L74,20C76,-10 70,-40 60,-60Z',
        'ghost',
        {
          inside: line(
            'M-40,-50C-46,-20 -52,0 -58,22M0,-50C0,-20 -4,10 -8,28M38,-50C42,-20 44,0 44,18',
            3,
            '#6a8fbd',
            0.7,
          ),
        },
      ),
    ),
    robe: part('body', () =>
      paint(
        'M-46,-112C-20,-124 26,-124 52,-112C72,-80 78,-44 74,-8C40,6 -40,6 -76,-8C-78,-44 -70,-80 -46,-112Z',
        'indigo',
        {
          inside:
            fill('M-22,-122L4,-70L30,-122Z', '#fffaea') +
            line('M-28,-122L4,-64L36,-122M4,-64V4', 6, '#bfe6ea') +
            line('M-84,-16C-40,0 40,0 84,-16', 6, '#bfe6ea'),
        },
      ),
    ),
    wingL: part('wingL', wing(1)),
    head: part(
      'head',
      () =>
        paint('M-50,-46C-56,-8 -30,16 6,16C44,16 66,-10 60,-48C52,-84 -40,-84 -50,-46Z', 'ghost', {
          inside: oval(-26, -8, 12, 6, '#7de8ff', 0.5) + oval(44, -10, 9, 6, '#7de8ff', 0.5),
        }) +
        line('M10,2C16,-2 24,-2 30,3', 4, '#36486e') +
        line('M-14,14C-16,30 -20,42 -26,52M34,12C38,28 40,38 46,48M10,16C10,34 8,46 6,60', 3.5, '#8fb0c8'),
    ),
    eyes: {
      bone: 'eyes',
      show: 'read',
      pictures: {
        // The resting picture, with eyes lowered to the book: the lids are strokes that sag in the
        // middle, and the inner brow ends sit lower (y = -34) than the outer ones (-40).
        read: () =>
          line('M-16,-22C-8,-16 4,-16 10,-21M28,-21C34,-16 44,-16 50,-22', 5.5, '#1a1230') +
          line('M-16,-40L10,-34M28,-34L50,-40', 5, '#36486e'),
        // The open eyes are stacked from dark to light: ink, blue iris, white glint. The iris is
        // shifted by 2 and has radius 6, so it ends at x + 8, inside the ink's x + 10. Both eyes
        // come from one recipe at x = -3 and 39, and join('') keeps the array's commas out of the
        // markup.
        look: () =>
          [-3, 39]
            .map(
              x => oval(x, -24, 10, 13, ink) + oval(x + 2, -19, 6, 6, '#4fb4ff') + oval(x + 3, -30, 3.4, 3.4, '#fff'),
            )
            .join('') + line('M-16,-46L10,-42M28,-42L50,-48', 5, '#36486e'),
        // Used for a blink of 100 ms in the middle of the look. The brows stay nearly as high as
        // in that picture, so only the lids seem to move.
        shut: () =>
          line('M-14,-22C-6,-17 2,-17 8,-22M30,-22C36,-17 44,-17 50,-22', 5.5, '#1a1230') +
          line('M-16,-44L10,-40M28,-40L50,-45', 5, '#36486e'),
      },
    },
    hat: part(
      'head',
      () =>
        paint(
          'M-56,-52C-62,-88 -40,-96 -26,-96C-24,-128 44,-128 44,-96C58,-96 72,-84 66,-52C34,-70 -22,-70 -56,-52Z',
          'dark',
          {
            inside: line('M-58,-60C-20,-78 32,-78 68,-60', 5, '#bfe6ea'),
          },
        ) +
        line('M-44,-34L-66,-58', 9) +
        line('M-44,-34L-66,-58', 5, '#b9774a') +
        paint('M-66,-52L-78,-78L-58,-64Z', 'hair', { outline: 4, size: 0.2 }),
    ),
    wingR: part('wingR', wing(-1)),
    book: part(
      'book',
      () =>
        line('M-86,20C-60,44 -30,40 -14,24', 7) +
        line('M-86,20C-60,44 -30,40 -14,24', 3, '#bfd4ea') +
        place(
          0,
          0,
          -10,
          1,
          paint('M-42,-6L34,-14L46,28L-34,36Z', 'red', { outline: 5, size: 0.6 }) +
            paint('M-36,-12L30,-19L40,20L-28,27Z', 'cream', {
              outline: 4,
              size: 0.5,
              inside: line('M-24,-4L24,-9M-22,4L18,0M-20,12L26,7M-17,19L10,16', 2.5, '#6a8fbd'),
            }),
        ),
    ),
    brush: part('brush', () =>
      place(
        0,
        0,
        24,
        1,
        paint('M-3,-44H3V10H-3Z', 'wood', { outline: 4, size: 0.2 }) +
          paint('M-5,8H5L0,28Z', 'hair', { outline: 3.5, size: 0.2 }),
      ),
    ),
    hand: part(
      'hand',
      () =>
        paint('M-34,-22C-10,-32 22,-22 34,-4C30,16 18,24 2,20C-16,14 -30,0 -34,-22Z', 'indigo', {
          inside: line('M34,-8C28,6 20,14 8,20', 6, '#bfe6ea'),
        }) + paint('M22,-2C34,-6 42,0 42,10C40,20 28,22 20,16Z', 'ghost', { outline: 4.5, size: 0.4 }),
    ),
  },
  order: 'shine hem robe wingL head eyes hat wingR book brush hand',
  motions: { idle },
};
