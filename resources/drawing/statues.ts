/*
 * Builds three statues as SVG strings by joining painted shapes from back to front, starting with
 * the plinth. Each figure has its own coordinates with the origin at the top left, and returns
 * bare markup without a frame, so the sizes noted above the figures have to be kept in step with
 * the paths by hand. `stone` gives the shapes a common look, and `eyes` goes on after the head,
 * since anything painted later would hide it.
 */
import { fill, ink, line, type Material, oval, paint } from './paint';

/** The three statues that wait in the walls of the Sealed Demon Tomb. */

const granite: Material = ['#b4b9e4', '#7d82ba', '#454a84'];
/**
 * A darker set than `granite`. Plinths, mane, hat and helmet use it, so that they stand apart from
 * the faces and bodies they touch.
 */
const worn: Material = ['#9fa4d4', '#686da6', '#3a3f78'];

/**
 * One place for the outline and the missing moon of all three statues. The arguments go by
 * position, so a shape that only wants another `size` still has to pass an empty `inside`, as the
 * lion's face does with 0.5.
 */
const stone = (path: string, of: Material = granite, inside = '', size = 0.7) =>
  paint(path, of, { outline: 5, size, inside, moon: false });
/**
 * `gap` is the distance from the middle to one eye, not between the two: the lion's 40 and 9 put
 * the eyes at 31 and 49. Both glints are shifted the same way, right and up, as if lit from one
 * side; they follow the ink because they lie on top of it.
 */
const eyes = (x: number, y: number, gap: number) =>
  oval(x - gap, y, 4, 5, ink) +
  oval(x + gap, y, 4, 5, ink) +
  oval(x - gap + 1, y - 2, 1.4, 1.6, '#ffd65a') +
  oval(x + gap + 1, y - 2, 1.4, 1.6, '#ffd65a');

/** A small lion with its paw on a ball. 80 by 108. */
export const lion = () =>
  stone('M6,92H74V104H6Z', worn) +
  stone('M16,94C8,64 18,46 40,46C62,46 72,64 64,94Z', granite, line('M30,70V92M50,70V92', 3, '#454a84')) +
  stone('M48,80a12,12 0 1 0 .1,0Z', ['#ffd6a0', '#d08a52', '#7a4040']) +
  stone(
    'M40,6C50,2 60,8 62,16C72,20 74,32 68,40C70,52 58,60 50,56C44,62 36,62 30,56C22,60 10,52 12,40C6,32 8,20 18,16C20,8 30,2 40,6Z',
    worn,
  ) +
  stone('M40,16C54,16 60,26 58,38C56,50 48,54 40,54C32,54 24,50 22,38C20,26 26,16 40,16Z', granite, '', 0.5) +
  eyes(40, 32, 9) +
  fill('M35,38H45L40,43Z', ink) +
  line('M32,46C36,50 44,50 48,46', 3);

/** A clerk on his knees with a tablet, still waiting for his turn to speak. 187 by 222. */
export const clerk = () =>
  stone('M16,196H172V216H16Z', worn) +
  stone(
    'M30,200C20,170 40,150 62,146L126,146C150,150 168,170 158,200Z',
    granite,
    line('M60,166C84,176 104,176 128,166', 5, '#454a84'),
  ) +
  stone(
    'M58,92C44,110 34,140 44,158C70,172 118,172 144,158C154,140 144,110 130,92Z',
    granite,
    line('M94,96L76,150M94,96L112,150', 5, '#454a84'),
  ) +
  stone('M60,116C76,124 112,124 128,116L134,142C112,152 76,152 54,142Z', worn) +
  stone('M82,84H106V146H82Z', ['#ffe9b8', '#d8a860', '#8a5a40'], line('M94,94V134', 4, '#8a5a40')) +
  stone('M94,30C120,30 128,50 126,68C124,88 110,98 94,98C78,98 64,88 62,68C60,50 68,30 94,30Z', granite) +
  stone('M56,44C60,34 128,34 132,44L128,52H60ZM74,36L80,10H108L114,36Z', worn) +
  eyes(94, 66, 14) +
  line('M84,82C90,86 98,86 104,82M94,92V104', 4);

/** The general who was buried standing. 231 by 356. */
export const general = () =>
  stone('M24,322H206V350H24Z', worn) +
  stone('M72,246L60,328H104L112,258L122,328H168L156,246Z', worn) +
  stone(
    'M54,150C46,190 44,232 52,264C92,278 140,278 178,264C186,232 184,190 176,150Z',
    granite,
    line('M62,186H170M58,210H174M56,234H176M86,164V262M115,164V268M144,164V262', 4, '#454a84', 0.85),
  ) +
  stone(
    'M40,132C24,150 20,196 34,216L62,206C56,184 58,164 68,148ZM190,132C206,150 210,196 196,216L168,206C174,184 172,164 162,148Z',
    granite,
  ) +
  stone(
    'M34,128C44,108 66,104 84,110L74,152C58,148 44,146 34,150ZM196,128C186,108 164,104 146,110L156,152C172,148 186,146 196,150Z',
    worn,
  ) +
  stone('M108,176H122V322L115,336L108,322Z', ['#dfe6ff', '#a8b4dc', '#5a659c']) +
  stone('M92,168H138V182H92ZM106,138H124V170H106Z', ['#ffe9b8', '#d8a860', '#8a5a40']) +
  stone('M96,150C90,140 104,134 115,136C126,134 140,140 134,150C130,160 100,160 96,150Z', granite, '', 0.4) +
  stone('M115,48C142,48 152,68 150,88C148,108 134,120 115,120C96,120 82,108 80,88C78,68 88,48 115,48Z', granite) +
  stone('M76,78C72,50 92,36 115,36C138,36 158,50 154,78C140,66 90,66 76,78ZM108,38L115,8L122,38Z', worn) +
  eyes(115, 86, 15) +
  line('M94,76L108,80M136,76L122,80', 5) +
  line('M100,104C108,98 122,98 130,104M115,106V126', 5);
