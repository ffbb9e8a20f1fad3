import { set, withMark } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import {
  arrowUp,
  bat,
  bolt,
  brokenShield,
  burst,
  cash,
  claws,
  cloud,
  drop,
  eye,
  fist,
  flame,
  gourd,
  heart,
  hourglass,
  leaf,
  mountain,
  palm,
  plus,
  shield,
  skull,
  sun,
  swirl,
  talisman,
  umbrella,
  wave,
} from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { weaponIcon } from '#drawing/weapons/weapons';

/** What the Monster King in the tower can do, `tower_buff_<key>`. */
const guarded = (against: string) => set(shield('purple'), 1) + set(against, 0.56, 0, -2);
const weakTo = (element: string) => set(brokenShield('hide'), 1) + set(element, 0.66, 0, 0);

const pictures: (() => string)[] = [
  // the skills of the six bosses
  () => set(bolt(), 0.7, -16, 20, 8) + set(bolt(), 0.7, 20, 20, -4) + set(cloud('red'), 0.98, 0, -20),
  () => withMark(palm('teal'), brokenShield()),
  () => set(umbrella(), 0.95, 0, -4) + set(bat(), 0.5, -24, 30, -10) + set(bat(), 0.5, 26, 26, 12),
  () => set(flame(), 0.9, -14, -10) + set(weaponIcon(8), 0.98, 4, 2),
  () => set(sun('blue'), 0.98) + set(eye('#39cfc8'), 0.78),
  () => set(gourd('green'), 0.98, -8, 0) + set(drop('green'), 0.56, 28, 16),
  // what strengthens him
  () => set(burst('gold', 12, 0.74), 1.05) + set(shield('gold', 'red'), 0.74),
  () => withMark(weaponIcon(8), arrowUp('red')),
  () => withMark(heart('purple'), arrowUp('red')),
  () => withMark(icon('oni', 'red'), arrowUp('red')),
  () => withMark(hourglass(), arrowUp('red')),
  () => guarded(weaponIcon(1)),
  () => guarded(weaponIcon(13)),
  () => guarded(talisman()),
  () => withMark(icon('fangs', 'bone'), heart()),
  () => withMark(claws(), swirl()),
  () => withMark(heart('green'), plus('green')),
  () => withMark(skull(), flame()),
  // where he can be hurt
  () => weakTo(cash()),
  () => weakTo(leaf()),
  () => weakTo(wave()),
  () => weakTo(flame()),
  () => weakTo(mountain()),
  () => weakTo(fist()),
  () => weakTo(weaponIcon(13)),
  () => weakTo(talisman()),
];

export default Object.fromEntries(
  pictures.map((draw, i) => [`tower_buff_${i + 1}`, () => iconPicture(draw())]),
) as Pictures;
