/*
 * Makes three hand bells from one template. `bell` turns a `Casting`, which holds only what
 * differs between them, into a `Weapon` whose `draw` paints the common shape and passes it to
 * `honour` for the parts that come with quality. The drawing is the same in the hand and as an
 * icon, since `draw` takes no notice of the second argument.
 */
import { fill, line, type Material, type MaterialName, oval, paint, place } from '#drawing/paint';
import { type Element, honour, tassel, type Weapon } from './Weapon';

/**
 * Used for the body and again in the silhouette, so the glow follows any change to the dome.
 */
const dome = 'M-9,22C-30,26 -34,52 -36,72C-38,82 -46,88 -48,94H48C46,88 38,82 36,72C34,52 30,26 9,22Z';

interface Casting {
  element: Element;
  metal: MaterialName | Material;
  /** On the wall of the bell, and above everything. */
  wall: string;
  /**
   * Joined to the body after the dome, so it covers the wall. The parts from `honour` that lie
   * above the body still cover it in turn.
   */
  worn?: string;
}

/** A hand bell: the three points of its handle stand for the three pure ones. The hand holds it above the dome. */
const bell = ({ element, metal, wall, worn = '' }: Casting): Weapon => ({
  element,
  reach: [-52, -44, 52, 116],
  draw: quality => {
    // The clapper spans 86 to 108 and is painted first; the dome ends at 94 and hides its upper
    // part. The dome follows the stem and collar to cover their lower ends.
    const body =
      paint('M0,86a11,11 0 1 0 .1,0Z', 'dark', { outline: 4.5, size: 0.35 }) +
      paint('M-5,-18H5V26H-5Z', metal, { outline: 4.5, size: 0.4 }) +
      paint(
        'M-4,-14L-5,-42L0,-50L5,-42L4,-14C10,-16 14,-24 13,-36L20,-40C24,-20 16,-4 0,-4C-16,-4 -24,-20 -20,-40L-13,-36C-14,-24 -10,-16 -4,-14Z',
        metal,
        {
          outline: 4.5,
          size: 0.4,
        },
      ) +
      paint('M-10,14H10V24H-10Z', metal, { outline: 4.2, size: 0.35 }) +
      paint(dome, metal, {
        shade: [9, -8],
        inside: wall + oval(-20, 52, 5, 17, '#fff', 0.45) + line('M-44,84C-20,90 20,90 44,84', 3, '#fff', 0.35),
      }) +
      worn;
    // The silhouette has the dome and the stem but not the side prongs of the handle. The gold rim
    // ends at about 102 in the middle, so the tip of the clapper still shows below it.
    return honour(quality, element, body, {
      silhouette: `${dome}M-5,-18H5V22H-5Z`,
      cord: line('M-7,2H7M-7,9H7', 4.5, '#e8453a') + place(16, 14, -26, 0.8, tassel()),
      vein: 'M-34,74C-12,80 12,80 34,74M-27,40C-10,45 10,45 27,40',
      fittings: paint('M-49,88C-20,95 20,95 49,88L50,98C20,104 -20,104 -50,98Z', 'gold', { outline: 4, size: 0.35 }),
      gem: [0, 30, 1.15],
      signs: [[-20, 60], [20, 60], 1.15],
    });
  },
});

/**
 * Both bands run within about 2 units of the `vein` in `bell`, so from quality 3 the glowing line
 * partly covers them.
 */
const stripes = (colour: string) => line('M-40,76C-14,82 14,82 40,76M-30,38C-10,43 10,43 30,38', 3, colour, 0.8);

export const bells = {
  /** Small and silver. */
  heartBell: bell({
    element: 'metal',
    metal: 'steel',
    wall: stripes('#6d7fae') + fill('M0,50C5,42 16,46 12,56L0,70L-12,56C-16,46 -5,42 0,50Z', '#8fa0c8'),
  }),
  /** Warm to the touch. */
  copperBell: bell({
    element: 'fire',
    metal: ['#ffc48a', '#e0703a', '#8a2c30'],
    wall: stripes('#8a2c30') + fill('M0,74C-12,70 -12,58 -4,50C-2,56 2,52 2,46C12,54 14,70 0,74Z', '#ffd23c'),
  }),
  /** Clay, wrapped in a talisman. */
  corpseBell: bell({
    element: 'earth',
    metal: ['#d8b08a', '#96684e', '#523040'],
    wall: line('M-24,30L-18,44L-26,56M28,70L20,60', 3, '#523040', 0.9),
    worn: place(
      3,
      34,
      -4,
      1,
      paint('M-13,-2H13V46L7,42L0,48L-7,42L-13,46Z', 'paper', {
        outline: 4,
        size: 0.4,
        inside: fill('M-14,-3H14V6H-14Z', '#d93a33'),
      }) + line('M-6,14H6M0,14V22M-6,24C5,21 7,30 -4,32C-5,36 5,35 3,40', 3, '#c42a35'),
    ),
  }),
};
