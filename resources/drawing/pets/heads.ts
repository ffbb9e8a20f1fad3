/*
 * Composes each pet's head as a string of SVG markup. Small helpers turn path data and a colour
 * into shapes, shared pieces such as outlines, ears and manes build on them, and the table of
 * heads joins everything by plain concatenation while the module loads. SVG paints in the order of
 * the markup, so the order of every such sum is the order of the layers. Eyes and gem stay out of
 * the table: petHead sets them between the layers when it is called, and a moving picture can ask
 * for the same pieces one by one.
 */
import { fill, glow, ink, line, type Material, type MaterialName, oval, paint, place } from '#drawing/paint';
import type { Element } from '#drawing/weapons/Weapon';

/**
 * The heads of the 27 pets, looking to the right. The face lies around 0,0 and is about 116 wide; ears and horns stand
 * behind it, gem and fringe before it. Eyes are drawn apart, so that they can close.
 */
export interface PetHead {
  /**
   * Picks the gem and its light through `gems`. It has no influence on the colours of the head
   * itself, which each entry names for itself.
   */
  element: Element;
  /**
   * Painted before the head, so whatever reaches inside the head's outline is covered. Ears, horns
   * and tufts rely on that: their roots end somewhere around y -45 to -20, well below the crown at
   * -58, and no seam shows.
   */
  behind?: string;
  /**
   * The face with nose, mouth and markings, but without eyes. Eyes and gem are painted over it, so
   * a marking at the brow (x 3 to 16, y -50 to -26) disappears under the gem.
   */
  head: string;
  /** Colour of the light in the eyes; the sleeping ones have none. */
  eyes?: string;
  /**
   * Comes last of all, over eyes and gem. Left out, it adds nothing.
   */
  before?: string;
}

/**
 * Either the name of a ready material or a tuple of three colours, written from light to dark.
 * Helpers that take a Tone hand it on to `paint` untouched; helpers that take a plain string want
 * a single colour.
 */
type Tone = MaterialName | Material;

/**
 * For the big shapes: heads, manes, the shell. `inside` is markup that belongs to the surface,
 * such as a muzzle or scales, and several pieces can be joined into one string, the later lying
 * over the earlier.
 */
const solid = (path: string, of: Tone, inside = '', size = 0.8) => paint(path, of, { size, inside });
/**
 * For what is attached to a head: ears, horns, beaks, snouts. It fixes its own outline, a smaller
 * `size` than `solid` and no `moon`, so that small shapes are treated alike everywhere.
 */
const part = (path: string, of: Tone, inside = '') =>
  paint(path, of, { outline: 4.5, size: 0.45, inside, moon: false });
/**
 * Draws the left side (-1) first and the right side (1) after it, so where the two meet the right
 * one lies on top. The callback gets the side because some callers turn the piece (`side * 24`)
 * instead of mirroring it.
 */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);
/** On the far side everything is a little narrower. */
const mirrored = (side: 1 | -1, svg: string, middle = 10) => place(middle, 0, 0, [side === 1 ? 0.9 : -1, 1], svg);

/**
 * The cheeks are centred on x 9 and not on 0, and the right one is smaller, because the face is
 * turned to the right. Being a finished string, it is joined in without a call. It has to follow
 * the head's `solid`, or the head would cover it.
 */
const blush = oval(-30, 13, 10, 6, '#f2705c', 0.5) + oval(48, 11, 8, 5, '#f2705c', 0.5);
/**
 * Two arcs that both start at 17,14, right below the tip of `nose`, and run out to 4,18 and 30,18.
 * If one of the two is moved, the other has to go along.
 */
const smile = line('M17,14C15,22 8,22 4,18M17,14C19,22 26,22 30,18', 3);
/**
 * A triangle with its tip at 17,15, one unit past the start of `smile`, so that nose and mouth
 * join without a gap. It is a function for the sake of its colour: write `nose()` even where ink
 * will do.
 */
const nose = (colour = ink) => fill('M9,6H25L17,15Z', colour);

/**
 * The common outline, from -58 to 58 across and from -58 to 38 down. Ears, muzzle, scales and eyes
 * are placed for this size, so changing it moves the ground under all of them. `tufted` starts at
 * the same point but draws out the cheeks, on the left as far as -74.
 */
const round = 'M-58,-4C-58,-44 -28,-60 4,-58C38,-56 60,-38 58,-6C57,26 36,39 4,38C-32,38 -57,26 -58,-4Z';
const tufted =
  'M-58,-4C-58,-44 -26,-60 4,-58C38,-56 58,-36 56,-8C64,2 60,10 52,12C40,32 22,38 4,36C-20,38 -34,30 -46,18C-60,18 -68,12 -74,6C-66,6 -60,2 -58,-4Z';
/**
 * Reaches from x -16 to about 50, so its middle is 17, the axis of nose and mouth. The rest of the
 * face on the left keeps the colour of the coat. It ends lower than `round` does (38), which is
 * why it is handed to `solid` as `inside` and not laid on top.
 */
const muzzle = (colour: string) => fill('M-16,12C-8,-4 42,-6 50,10C52,30 34,44 14,42C-8,42 -22,30 -16,12Z', colour);
/**
 * Covers the lower face from edge to edge, with two notches in its upper border that leave the
 * bridge of the nose in the colour of the coat. It is drawn wider than the head, from -80 to 70,
 * and therefore also goes in as `inside`.
 */
const bib = (colour: string) =>
  fill('M-80,4C-50,-6 -28,-4 -10,12C-2,4 22,-6 30,6C40,-4 56,-8 70,-2L60,50L-60,50Z', colour);

/**
 * Like the other ears, it is drawn once, at positive x, and `mirrored` sets it on both sides. The
 * tip at x 48 lands at 10 + 0.9 * 48 = 53.2 on the right and at 10 - 48 = -38 on the left. The
 * inner ear is a smaller copy of the outline; whoever changes one path has to follow with the
 * other.
 */
const pointedEar = (of: Tone, inner: string) =>
  both(side =>
    mirrored(
      side,
      part(
        'M12,-46C18,-72 32,-92 48,-98C58,-76 56,-48 44,-22Z',
        of,
        fill('M22,-46C28,-64 36,-76 44,-82C49,-66 46,-46 40,-34Z', inner),
      ),
    ),
  );
/**
 * The inner ear is an oval here, so only its centre at 38,-54 has to fit the outline. On a maned
 * head the ears must be added after the mane, or it hides them.
 */
const roundEar = (of: Tone, inner: string) =>
  both(side =>
    mirrored(side, part('M16,-44C12,-74 40,-88 54,-72C66,-56 54,-32 36,-26Z', of, oval(38, -54, 11, 13, inner))),
  );
/**
 * Reaches up to y -122, close to the upper limit that petHead promises. A longer ear would be cut
 * off in pictures that are framed by those numbers.
 */
const longEar = (of: Tone, inner: string) =>
  both(side =>
    mirrored(
      side,
      part(
        'M8,-46C4,-84 14,-122 30,-122C46,-120 44,-78 34,-40Z',
        of,
        fill('M16,-54C14,-84 20,-106 29,-108C37,-104 34,-76 28,-52Z', inner),
      ),
    ),
  );
/**
 * Starts at the crown and falls beside the cheek down to about y 18. Though painted behind the
 * head it stays visible, because it is wider: x 80 becomes 82 on the right and -70 on the left,
 * while the face ends at 58 and -58. There is no inner colour, since the ear shows its outside.
 */
const hangingEar = (of: Tone) =>
  both(side => mirrored(side, part('M34,-48C58,-62 82,-40 80,-8C78,12 64,18 56,8C54,-10 50,-24 36,-32Z', of)));

/**
 * Straight lines only, so the points stay sharp. It can be nested in `place` to get a second,
 * smaller pair: at scale 0.7, moved by -2, the tips at -106 come to -2 - 0.7 * 106 = -76.2, inside
 * the first pair.
 */
const antlers = (of: Tone = 'horn') =>
  both(side =>
    mirrored(side, part('M10,-48L16,-76L4,-90L14,-96L24,-84L28,-106L38,-104L34,-80L46,-88L50,-80L30,-66L24,-44Z', of)),
  );

/**
 * One closed cloud around the whole head, larger than `round` on every side, so that a rim of it
 * remains when the head covers the middle. Horns and ears are added after it in `behind`. The
 * locks are faint black and not a colour of their own, so that they suit whatever tone is passed.
 */
const mane = (of: Tone) =>
  solid(
    'M-62,18C-84,14 -84,-8 -70,-14C-88,-26 -78,-50 -60,-48C-66,-70 -44,-84 -28,-72C-24,-92 4,-96 12,-78C26,-94 50,-84 48,-66C68,-72 82,-52 70,-36C88,-28 86,-4 70,0C80,18 66,36 48,32C40,54 -34,56 -44,34C-52,36 -62,30 -62,18Z',
    of,
    line(
      'M-66,-10C-56,-12 -52,-6 -56,2M-52,-46C-44,-44 -42,-36 -48,-30M64,-34C56,-34 52,-28 56,-20M66,2C58,2 54,8 58,14',
      4,
      '#000',
      0.22,
    ),
  );

/**
 * The same path twice: 9 wide in ink, then 4 wide in the colour, which leaves 2.5 of ink along
 * each edge as an outline. In the other order the ink would bury the colour, and a change to one
 * path must be made in both. The neck of the tortoise is outlined in the same way, with 17 and 9.
 */
const whiskers = (colour: string) =>
  line('M-22,18C-44,16 -62,28 -72,44M46,16C64,14 78,24 84,40', 9, ink) +
  line('M-22,18C-44,16 -62,28 -72,44M46,16C64,14 78,24 84,40', 4, colour);

/**
 * Sits beside the cheeks at x 44 to about 80, beyond the edge of the face, so it shows although it
 * belongs to `behind`. The root at 44 and 46 is tucked under the head.
 */
export const curls = (of: Tone) =>
  both(side =>
    mirrored(side, part('M44,-20C62,-30 80,-18 76,0C72,14 54,14 54,2C54,-6 64,-8 66,-2C68,-12 58,-16 46,-6Z', of)),
  );

/**
 * Arcs of radius 12 between points about 24 apart, so each is roughly a half circle, and the sweep
 * flag 0 lets them hang downwards. The second row begins at -32 instead of -44, half a scale
 * further on, and lies 12 higher, which makes the rows interlock. They cover only the brow, above
 * the eyes, and are joined after the muzzle or the darker crown so that they lie on it.
 */
const scales = (colour: string) =>
  line(
    'M-44,-34A12,12 0 0 0 -20,-34A12,12 0 0 0 4,-38A12,12 0 0 0 28,-34A12,12 0 0 0 50,-30M-32,-46A12,12 0 0 0 -8,-50A12,12 0 0 0 16,-50A12,12 0 0 0 38,-46',
    3.4,
    colour,
    0.85,
  );

/**
 * `long` moves the tip and draws the curve behind it along by 0.6 of that, so the beak gets longer
 * without growing thicker at the root. With 0 the tip is at 52, still within the face; with the
 * crane's 32 it is at 84, the control point at 59.2, and the line of the mouth ends at 80, always
 * 4 short of the tip.
 */
const beak = (of: Tone, long = 0) =>
  part(
    `M14,0C24,-8 40,-4 ${52 + long},6C${40 + long * 0.6},14 28,20 16,16C8,12 8,4 14,0Z`,
    of,
    line(`M16,8C28,8 38,7 ${48 + long},7`, 2.6, '#8a4a1e'),
  );

/**
 * Drawn upwards from its own root at 0,0, then shrunk and set on the crown. Its top at -92 comes
 * to -50 - 0.62 * 92, about -107, and its root to about -47.5, hidden by the head. The yellow core
 * is added after the flame, or the flame would cover it.
 */
const flameTuft = () =>
  place(
    2,
    -50,
    0,
    0.62,
    part(
      'M0,4C-24,-2 -32,-24 -21,-44C-17,-36 -11,-35 -8,-37C-17,-60 -4,-80 9,-92C7,-74 22,-67 26,-48C43,-40 30,0 0,4Z',
      ['#ffb03a', '#f0502a', '#a01a30'],
    ) + fill('M2,-2C-10,-6 -12,-22 0,-38C4,-26 14,-22 12,-10C10,-4 6,-2 2,-2Z', '#ffe26a'),
  );

/**
 * A plain colour for strokes, not the material 'gold' that horns and beaks take: `whiskers` passes
 * its argument to `line` as a colour.
 */
const gold = '#f0c050';

/**
 * The key is the pet's number, by which petHead, petGem and lightOf look it up. petGem also knows
 * one pet by its number, so renumbering has to be done in both places. The type promises a head
 * for any number, yet one outside 1 to 27 yields undefined, and those three functions then throw.
 * The entries are built at once, so every helper has to be declared above them.
 */
export const petHeads: Record<number, PetHead> = {
  // Needle Hedgehog
  1: {
    element: 'metal',
    behind: solid(
      'M-56,30L-84,24L-70,6L-94,-8L-72,-18L-88,-42L-62,-44L-66,-72L-42,-64L-36,-92L-16,-74L0,-98L12,-74L32,-92L36,-66L60,-74L56,-46L76,-44L56,-20Z',
      ['#ffffff', '#c4d0ea', '#6a78ac'],
      line('M-66,0L-40,0M-60,-36L-38,-26M-36,-62L-24,-42M0,-72V-50M32,-64L24,-46', 3.6, '#6a78ac', 0.8),
    ),
    head:
      solid(
        'M-44,-4C-42,-36 -18,-46 8,-44C34,-42 46,-26 56,-8C70,-2 72,10 62,14C48,32 24,38 0,36C-28,34 -46,22 -44,-4Z',
        ['#fff4e0', '#f2d4b0', '#b98a70'],
      ) +
      blush +
      oval(64, 4, 8, 7, ink) +
      line('M50,20C44,26 34,26 28,20', 3),
    eyes: '#8a5a3c',
  },
  // Three-Tailed Fox
  2: {
    element: 'water',
    behind: pointedEar('fox', '#6d2b4a'),
    head: solid(tufted, 'fox', bib('#fffaea')) + blush + nose() + smile,
    eyes: '#2fb3b0',
  },
  // Medicine Rabbit
  3: {
    element: 'water',
    behind: longEar(['#ffffff', '#f0eefc', '#a9a3d6'], '#ffb4c4'),
    head: solid(round, ['#ffffff', '#f4f2ff', '#a9a3d6']) + blush + nose('#e8708a') + smile,
    eyes: '#d9466a',
  },
  // Fire Rat
  4: {
    element: 'fire',
    behind: roundEar(['#ffb87a', '#e8683a', '#96283a'], '#ffd0b0') + flameTuft(),
    head:
      solid(round, ['#ffb87a', '#e8683a', '#96283a'], muzzle('#ffe2c4')) +
      blush +
      oval(18, 8, 7, 5.5, ink) +
      smile +
      line('M-14,14L-40,10M-14,20L-38,24M46,12L66,8M46,18L64,22', 2.6),
    eyes: '#ffb03a',
  },
  // Pangolin
  5: {
    element: 'earth',
    behind: both(side => mirrored(side, part('M40,-30C52,-44 66,-34 62,-20C58,-10 46,-12 42,-18Z', 'leather'))),
    head:
      solid(
        'M-56,-2C-56,-44 -24,-58 4,-56C38,-54 54,-32 60,-6C78,4 80,18 66,22C46,36 24,36 0,34C-32,34 -56,24 -56,-2Z',
        ['#f0d8b0', '#d2a878', '#8a5a48'],
        fill('M-60,-10C-30,-22 30,-24 62,-12V-70H-60Z', '#a8703e') + scales('#6a3c28'),
      ) +
      blush +
      oval(70, 10, 6, 5, ink) +
      line('M54,24C46,28 38,28 32,24', 3),
    eyes: '#8a5a28',
  },
  // Money Toad
  6: {
    element: 'metal',
    behind: both(side =>
      mirrored(side, part('M10,-40C8,-70 44,-72 46,-46L42,-26H14Z', ['#fff0a8', '#e8b83c', '#96602a'])),
    ),
    head:
      solid(
        'M-66,6C-66,-32 -30,-48 6,-46C44,-44 68,-26 66,6C64,32 36,42 4,42C-34,42 -66,32 -66,6Z',
        ['#fff0a8', '#e8b83c', '#96602a'],
        fill('M-70,16C-30,30 36,30 70,14V50H-70Z', '#fff6d0') +
          oval(-44, -16, 6, 5, '#fff6c0', 0.9) +
          oval(50, -18, 5, 4, '#fff6c0', 0.9),
      ) +
      line('M-46,12C-16,26 28,26 54,10', 4) +
      place(6, 26, 0, 1, part('M0,-12a12,12 0 1 0 .1,0Z', 'gold', `<path d="M-4,-4h8v8h-8z" fill="${ink}"/>`)),
    eyes: '#a0482a',
  },
  // Bluebird
  7: {
    element: 'wood',
    behind: part('M-10,-46C-26,-76 -8,-100 6,-104C4,-88 10,-82 20,-92C30,-84 26,-62 14,-46Z', [
      '#b4ecff',
      '#3f9ae0',
      '#1f3f9a',
    ]),
    head:
      solid(
        round,
        ['#b4ecff', '#3f9ae0', '#1f3f9a'],
        fill('M-30,8C-20,-10 40,-14 54,2C54,26 36,42 8,42C-16,42 -34,30 -30,8Z', '#f4fbff'),
      ) +
      blush +
      beak('gold'),
    eyes: '#2a5ac0',
  },
  // Wenyao, the flying fish
  8: {
    element: 'water',
    behind:
      both(side =>
        mirrored(
          side,
          part(
            'M44,-18L88,-48L80,-22L96,-10L80,2L84,22L48,16Z',
            ['#e8fbff', '#8fd0f0', '#3a6ab8'],
            line('M50,-8L82,-34M52,0L84,-8M50,8L76,14', 3, '#3a6ab8', 0.7),
          ),
        ),
      ) + part('M-22,-46L-10,-88L4,-66L18,-92L30,-46Z', ['#e8fbff', '#8fd0f0', '#3a6ab8']),
    head:
      solid(
        round,
        ['#d4f4ff', '#5fb4ec', '#2a4fa8'],
        fill('M-62,12C-20,22 30,20 62,8V50H-62Z', '#f4feff') +
          line('M-44,-8A10,10 0 0 0 -44,12M-34,-14A14,14 0 0 0 -34,14', 3.4, '#2a4fa8', 0.7),
      ) +
      blush +
      line('M8,18C14,24 24,24 30,17', 3.6),
    eyes: '#2a5ac0',
  },
  // Huodou, the pup that eats fire
  9: {
    element: 'fire',
    behind: hangingEar(['#6a6088', '#35294e', '#181030']),
    head:
      solid(round, ['#7a6f98', '#3d3058', '#1b1232'], muzzle('#8a7aa0')) +
      oval(18, 8, 9, 6.5, ink) +
      line('M18,14V20', 3) +
      part('M6,22C14,26 24,26 32,21C32,32 26,37 19,37C11,37 6,31 6,22Z', ['#ffe26a', '#ff8a2a', '#e8283a']),
    eyes: '#ff8a2a',
  },
  // Dangkang, the harvest piglet
  10: {
    element: 'earth',
    behind:
      both(side =>
        mirrored(side, part('M14,-44C18,-70 44,-84 62,-72C62,-52 52,-34 38,-24Z', ['#ffd0b8', '#e89a84', '#a8505a'])),
      ) +
      place(
        -14,
        -56,
        -20,
        0.9,
        part('M0,8C-6,-12 6,-30 18,-34C20,-18 14,0 0,8Z', 'paper', line('M3,2L14,-24', 2.4, '#c98a3a')),
      ),
    head:
      solid(round, ['#ffe0cc', '#f4ae96', '#b85a62']) +
      blush +
      part(
        'M18,-2C32,-2 42,4 42,13C42,22 32,27 18,27C4,27 -6,22 -6,13C-6,4 4,-2 18,-2Z',
        ['#ffc4b0', '#ea8a7c', '#a8484e'],
        oval(10, 12, 4, 6, ink) + oval(26, 12, 4, 6, ink),
      ) +
      part('M-10,24L-16,12L-4,18ZM46,22L52,10L40,17Z', 'bone'),
    eyes: '#7a3a28',
  },
  // Xiezhi, the judge with one horn
  11: {
    element: 'metal',
    behind:
      mane(['#c8d4f4', '#7f8fc4', '#3f4a86']) +
      part(
        'M-6,-48C-4,-84 6,-106 20,-116C24,-90 24,-66 20,-46Z',
        'steel',
        line('M-3,-62L20,-58M0,-78L21,-74M6,-94L21,-90', 3, '#6d7fae'),
      ),
    head:
      solid(round, ['#ffffff', '#dfe6f8', '#8f9cc8'], muzzle('#ffffff')) +
      blush +
      nose() +
      smile +
      line('M-24,-32L-4,-26M48,-34L30,-27', 5, '#3f4a86'),
    eyes: '#3f6ad0',
  },
  // Willow Snake
  12: {
    element: 'wood',
    behind: both(side =>
      place(
        0,
        0,
        side * 24,
        1,
        part('M-4,-46C-14,-74 -4,-98 8,-108C16,-90 14,-66 8,-44Z', 'green', line('M3,-52L6,-98', 2.6, '#17695a')),
      ),
    ),
    head:
      solid(
        'M-50,-8C-50,-44 -24,-58 6,-56C38,-54 56,-36 56,-8C66,10 52,34 12,36C-30,36 -56,14 -50,-8Z',
        ['#e8ffc0', '#8ad06a', '#2f7a5a'],
        fill('M-44,18C-10,26 34,26 58,14V50H-44Z', '#f8ffe0') + scales('#3f8a5a'),
      ) +
      blush +
      line('M-10,18C8,26 30,26 44,16', 3.6) +
      line('M22,22C24,34 30,38 28,46M26,38C22,42 20,44 18,44', 4, '#e8485a'),
    eyes: '#3f9a3a',
  },
  // Fuzhu, the deer with four horns
  13: {
    element: 'water',
    behind:
      antlers('horn') +
      both(side =>
        mirrored(
          side,
          part(
            'M30,-42C46,-60 68,-60 76,-50C70,-34 54,-26 42,-26Z',
            'white',
            fill('M42,-40C52,-50 62,-52 68,-48C62,-38 54,-34 46,-34Z', '#ffc0c8'),
          ),
        ),
      ) +
      place(8, -2, 0, 0.7, antlers('ghost')),
    head:
      solid(
        'M-50,-8C-50,-44 -24,-58 6,-56C38,-54 54,-36 52,-8C50,26 34,42 14,42C-16,42 -50,26 -50,-8Z',
        ['#ffffff', '#eef4ff', '#9fb0dc'],
        oval(-26, -32, 5, 4, '#bcd4f4') + oval(-10, -42, 4, 3, '#bcd4f4') + oval(34, -38, 4, 3, '#bcd4f4'),
      ) +
      blush +
      oval(18, 12, 9, 6, '#4a4a7a') +
      line('M10,26C15,30 22,30 27,25', 3),
    eyes: '#3a8ad0',
  },
  // Bifang, the crane
  14: {
    element: 'fire',
    behind: part(
      'M-18,-44C-30,-74 -16,-92 -4,-100C-6,-84 0,-80 8,-90C12,-76 16,-76 24,-84C28,-66 22,-52 14,-44Z',
      'red',
    ),
    head:
      solid(
        round,
        ['#ffffff', '#e4ecfa', '#8fa0cc'],
        fill('M-40,-30C-20,-62 40,-62 54,-24C30,-36 -10,-40 -40,-30Z', '#d93a33') +
          fill('M-62,14C-40,30 -10,36 -4,44H-62Z', '#3a4a8a'),
      ) +
      blush +
      beak(['#fff0a8', '#e8a83c', '#96502a'], 32),
    eyes: '#d0482a',
  },
  // Diting, who hears everything
  15: {
    element: 'earth',
    behind:
      both(side =>
        mirrored(
          side,
          part(
            'M14,-40C22,-86 60,-112 86,-96C94,-66 72,-30 44,-14Z',
            ['#f4deb8', '#c89a64', '#7a4e3e'],
            fill('M28,-44C36,-72 58,-90 76,-82C78,-62 62,-40 46,-28Z', '#e8a890'),
          ),
        ),
      ) + part('M-4,-52C-4,-70 4,-84 12,-90C18,-76 18,-62 16,-50Z', 'gold'),
    head:
      solid(round, ['#f8e6c8', '#d8ae7a', '#8a5a48'], muzzle('#fff4e0')) +
      blush +
      oval(18, 8, 9, 6.5, ink) +
      line('M18,14V19', 3) +
      smile,
    eyes: '#a8702a',
  },
  // Pixiu, who eats gold
  16: {
    element: 'metal',
    behind:
      pointedEar(['#fff0a8', '#e8b83c', '#96602a'], '#b8504a') +
      curls('red') +
      part('M-12,-50C-22,-74 -8,-88 6,-92C4,-78 12,-70 20,-50Z', 'steel'),
    head:
      solid(round, ['#fff6c0', '#f0c450', '#a8702e'], muzzle('#fff8dc')) +
      blush +
      oval(18, 4, 10, 6, ink) +
      part('M-6,16C8,22 30,22 44,15C44,32 34,40 20,40C4,40 -6,32 -6,16Z', ['#c2404a', '#8a2038', '#4a1028']) +
      place(19, 29, 0, 0.7, part('M-16,-4C-14,-10 -8,-6 0,-10C8,-6 14,-10 16,-4C14,8 -14,8 -16,-4Z', 'gold')),
    eyes: '#c0502a',
  },
  // Azure Rhino
  17: {
    element: 'wood',
    behind: both(side =>
      mirrored(
        side,
        part('M24,-44C30,-66 50,-74 62,-64C62,-46 50,-32 38,-28Z', 'teal', oval(46, -50, 6, 8, '#ffb4a8')),
      ),
    ),
    head:
      solid(
        'M-58,-6C-58,-44 -28,-58 2,-56C36,-54 62,-34 66,-4C72,26 46,40 10,40C-32,40 -58,26 -58,-6Z',
        'teal',
        line('M-44,-24C-36,-30 -26,-30 -20,-26M-46,-12C-40,-16 -34,-16 -28,-12', 3.6, '#14606f', 0.8) +
          fill('M-2,14C20,4 54,4 72,12V46H-10Z', '#b8f0e4'),
      ) +
      blush +
      part(
        'M44,-4C46,-30 58,-52 76,-62C80,-40 78,-16 66,0Z',
        'bone',
        line('M47,-18L72,-14M53,-34L76,-30', 3, '#a08a8a'),
      ) +
      oval(34, 14, 4, 3, ink) +
      oval(52, 12, 4, 3, ink) +
      line('M16,28C28,34 44,33 54,26', 3.4),
    eyes: '#1a7a5a',
  },
  // Chiwen, the guardian of the roof
  18: {
    element: 'water',
    behind:
      both(side => mirrored(side, part('M40,-36L74,-66L72,-40L92,-34L74,-18L82,0L48,-4Z', 'blue'))) +
      part('M-26,-44C-40,-80 -14,-104 10,-100C24,-96 22,-78 10,-78C2,-78 2,-88 8,-88C-6,-92 -14,-70 4,-46Z', 'indigo'),
    head:
      solid(round, ['#a8c4ff', '#4a66c8', '#232c7a'], muzzle('#d8e6ff') + scales('#232c7a')) +
      blush +
      oval(8, 6, 4, 3, ink) +
      oval(28, 5, 4, 3, ink) +
      line('M-6,20C6,28 30,28 42,18', 3.6),
    eyes: '#2fb3d0',
  },
  // Suanni, the cub that loves incense
  19: {
    element: 'fire',
    behind: mane(['#ffb07a', '#d8563a', '#7a1c3c']) + roundEar(['#ffe0a8', '#f0a858', '#a85030'], '#c8504a'),
    head:
      solid(round, ['#ffe8b8', '#f4b464', '#b05a34'], muzzle('#fff4dc')) +
      blush +
      nose('#5a2030') +
      smile +
      line('M-24,-34C-18,-40 -8,-40 -2,-34M28,-35C34,-41 44,-40 48,-34', 5, '#a84a2a'),
    eyes: '#d0482a',
  },
  // Bixi, who carries a stele and quotes it
  20: {
    element: 'earth',
    behind:
      part('M-30,-40V-100H34V-40Z', 'rock', line('M-16,-88V-50M2,-88V-50M20,-88V-50', 4, '#30346e')) + curls('green'),
    head:
      solid(
        round,
        ['#d8e8a0', '#8aa856', '#3f5f46'],
        muzzle('#f0f4c8') + fill('M-60,-20C-30,-34 40,-36 62,-22V-70H-60Z', '#5a7a46') + scales('#31523c'),
      ) +
      blush +
      oval(10, 6, 3.6, 3, ink) +
      oval(26, 5, 3.6, 3, ink) +
      line('M0,20C10,25 28,25 38,18', 3.6),
    eyes: '#a8702a',
  },
  // White Tiger
  21: {
    element: 'metal',
    behind: roundEar('white', '#ffb4b8'),
    head:
      solid(
        tufted,
        ['#ffffff', '#f0f2fc', '#a0a8d0'],
        fill(
          'M-12,-62L-4,-36L4,-60ZM8,-62L12,-40L20,-60ZM-60,-26L-34,-20L-58,-14ZM-62,-4L-40,-2L-60,6ZM62,-26L42,-20L60,-14ZM64,-4L48,-2L62,6Z',
          '#2b2b52',
        ),
      ) +
      blush +
      nose('#e8708a') +
      smile +
      line('M-14,16L-44,14M-14,22L-42,28M46,13L70,10M46,19L68,24', 2.6),
    eyes: '#3aa0e0',
  },
  // Azure Dragon
  22: {
    element: 'wood',
    behind: antlers('gold') + curls(['#b8fff0', '#2fb8a8', '#12606a']),
    head:
      solid(round, ['#a8ffe0', '#2fb89a', '#12606a'], muzzle('#e0fff0') + scales('#12606a')) +
      blush +
      oval(8, 6, 4, 3, ink) +
      oval(28, 5, 4, 3, ink) +
      line('M-4,20C8,27 28,27 40,18', 3.6) +
      whiskers(gold),
    eyes: '#e8a82a',
  },
  // Black Tortoise
  23: {
    element: 'water',
    behind:
      solid(
        'M-76,22C-84,-30 -44,-74 0,-74C46,-74 84,-30 76,22Z',
        ['#6a80b8', '#34427e', '#1a2050'],
        line('M-30,-60L-18,-34L-46,-6L-72,-8M-18,-34H22L34,-62M22,-34L50,-6L74,-8', 4, '#8fb0e8', 0.8),
      ) +
      line('M44,-40C70,-56 78,-86 50,-92C34,-94 30,-80 40,-74', 17, ink) +
      line('M44,-40C70,-56 78,-86 50,-92C34,-94 30,-80 40,-74', 9, '#5fd0a0') +
      `<circle cx="38" cy="-78" r="2.6" fill="${ink}"/>`,
    head:
      solid(
        'M-46,0C-46,-32 -22,-44 6,-42C36,-40 50,-26 48,2C46,28 30,38 6,38C-24,38 -46,26 -46,0Z',
        ['#c0d8e8', '#6a92b8', '#34527e'],
        muzzle('#e0eef8'),
      ) +
      blush +
      line('M4,18C12,23 26,23 34,16', 3.6),
    eyes: '#3f6ad0',
  },
  // Vermilion Bird
  24: {
    element: 'fire',
    behind:
      place(0, 0, -24, 1, part('M-6,-46C-20,-80 -2,-108 6,-114C18,-94 16,-66 10,-44Z', 'orange')) +
      place(0, 0, 26, 1, part('M-6,-46C-20,-80 -2,-108 6,-114C18,-94 16,-66 10,-44Z', 'orange')) +
      part('M-8,-46C-24,-84 -4,-120 6,-126C20,-104 20,-70 14,-44Z', 'red', line('M3,-56V-104', 4, '#ffd65a')),
    head:
      solid(
        round,
        ['#ffa07a', '#e83a33', '#8a1240'],
        fill('M-30,8C-20,-10 40,-14 54,2C54,26 36,42 8,42C-16,42 -34,30 -30,8Z', '#ffe2a8'),
      ) +
      blush +
      beak('gold') +
      line('M-26,-30L-6,-24M48,-32L32,-25', 5, '#5a0f26'),
    eyes: '#ff9a2a',
  },
  // Yellow Qilin
  25: {
    element: 'earth',
    behind:
      mane(['#ffd0a0', '#e8843a', '#8a3a30']) +
      part(
        'M-4,-48C-8,-78 2,-100 16,-112C24,-90 22,-66 18,-46Z',
        'jade',
        line('M-3,-62L19,-58M0,-78L21,-74', 3, '#14766f'),
      ),
    head:
      solid(round, ['#fff0a8', '#f0c040', '#a8662a'], muzzle('#fff8dc') + scales('#b0702a')) +
      blush +
      oval(8, 6, 4, 3, ink) +
      oval(28, 5, 4, 3, ink) +
      line('M0,18C10,24 28,24 38,16', 3.6),
    eyes: '#c0702a',
  },
  // Baize, who knows 11,520 demons by name
  26: {
    element: 'metal',
    behind:
      mane(['#d8f0ff', '#7fb4e8', '#3a5aa8']) +
      both(side =>
        mirrored(
          side,
          part(
            'M22,-48C30,-80 58,-92 72,-80C62,-76 54,-62 46,-38Z',
            'horn',
            line('M34,-62L46,-54M42,-74L54,-66', 3, '#7c5560'),
          ),
        ),
      ),
    head:
      solid(round, ['#ffffff', '#f0f4ff', '#a0aed8'], muzzle('#ffffff')) +
      blush +
      nose('#4a5690') +
      smile +
      part(
        'M-8,-36C0,-46 18,-46 26,-36C18,-27 0,-27 -8,-36Z',
        'white',
        oval(9, -36, 6, 7, '#d0402a') + oval(9, -36, 2.6, 4, ink),
      ),
    eyes: '#3a6ad0',
  },
  // Little Zhulong: when it opens its eyes, it is day. It sleeps.
  27: {
    element: 'fire',
    behind: glow(0, -10, 92, '#ffb04a', 0.6) + antlers('gold') + curls('orange'),
    head:
      solid(round, ['#ff9a6a', '#d8403a', '#7a1438'], muzzle('#ffe0b8') + scales('#7a1438')) +
      blush +
      oval(8, 6, 4, 3, ink) +
      oval(28, 5, 4, 3, ink) +
      line('M4,20C12,25 24,25 32,18', 3.6) +
      whiskers('#ffd65a'),
  },
};

/** Two eyes that look to the right; closed without a colour. */
export function petEyes(light?: string): string {
  // An empty string closes the eyes just as a missing colour does. The lids sag downwards and lie
  // where the open eyes would be, the right one a little shorter (21 instead of 24). Any pet can
  // thus be shown blinking by calling this without its colour.
  if (!light) return line('M-22,-10C-16,-2 -4,-2 2,-10M26,-11C31,-4 42,-4 47,-11', 5);
  const eye = (x: number, y: number, width: number) =>
    oval(x, y, width, width * 1.42, ink) +
    oval(x + 1, y + 7, width * 0.6, width * 0.4, light) +
    oval(x + 3.4, y - 5, width * 0.42, width * 0.42, '#fff');
  // The right eye is smaller because it is on the far side. For the left one, width 9 gives a
  // height of 9 * 1.42 = 12.78, the coloured light lies at -9,-1 and the white spark at -6.6,-13.
  // Sizes grow with the width but these offsets are fixed, so a much smaller eye would need
  // offsets of its own. The spark is painted last, to lie on the ink.
  return eye(-10, -8, 9) + eye(34, -10, 8);
}

/**
 * Being a Record over Element, it won't compile until a new element has its colours here. The
 * order within a tuple matters: lightOf returns the middle one, so pet 4, a fire pet, shines in
 * '#f0402a'.
 */
const gems: Record<Element, Material> = {
  metal: ['#ffffff', '#c8d4f8', '#6a78b8'],
  wood: ['#d8ffb8', '#4fd070', '#1a6a4a'],
  water: ['#b4ffff', '#49d6e8', '#1a7aa8'],
  fire: ['#ffc0a0', '#f0402a', '#8a1238'],
  earth: ['#fff0a8', '#f0a83a', '#a0562a'],
};

/** The colour in which its gem shines. */
export const lightOf = (pet: number) => gems[petHeads[pet].element][1];

/** The stone on the brow; who has a third eye there needs none. */
export const petGem = (pet: number) =>
  pet === 26
    ? ''
    : paint('M9,-50C16,-41 16,-34 10,-26C3,-34 3,-41 9,-50Z', gems[petHeads[pet].element], { outline: 3, size: 0.3 });

/** The whole head with its gem, for pictures that don't move; from -96 to 96 and -126 to 44. */
export function petHead(pet: number): string {
  // The empty defaults are needed because a missing layer would otherwise enter the picture as the
  // word "undefined". `eyes` gets none on purpose: petEyes reads its absence as asleep.
  const { behind = '', head, eyes, before = '' } = petHeads[pet];
  // From back to front. The eyes must follow the head, which would cover them, and the gem lies
  // over whatever the brow carries. For pet 26 petGem returns an empty string, because the stone
  // would sit right on the third eye at 9,-36.
  return behind + head + petEyes(eyes) + petGem(pet) + before;
}
