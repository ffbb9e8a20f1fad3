import { fill, line, type Material, materials, paint, place } from '#drawing/paint';
import type { Dress } from './Dress';

export interface HairColour {
  hair: Material;
  /** The light on it. */
  streak: string;
}
export const black: HairColour = { hair: materials.hair, streak: '#7d86d6' };

/** Face and ear without hair. */
export const bareHead: Pick<Dress, 'head' | 'ear'> = {
  head: () =>
    paint('M-46,-84 C-56,-44 -38,-8 10,-4 C50,-6 72,-36 68,-78 C64,-128 -38,-132 -46,-84Z', 'skin', {
      shade: [8, -6],
      inside: fill('M-60,-92 C-20,-70 40,-66 80,-88 L80,-140 L-60,-140Z', '#c9745f', 0.55),
    }),
  ear: () =>
    place(
      -44,
      -46,
      0,
      1,
      paint('M-10,-14 C-22,-22 -30,-8 -22,4 C-16,12 -8,8 -6,2Z', 'skin', { size: 0.5 }) +
        line('M-12,-8 C-18,-10 -20,-2 -16,2', 2.5, '#d98f78'),
    ),
};

/** The shine that runs round every head of hair. */
export const shine = ({ streak }: HairColour) =>
  fill('M-40,-104 C-26,-134 30,-142 58,-116 C34,-128 -10,-124 -40,-104Z', streak, 0.75) +
  fill('M-30,-94 C-20,-108 -4,-114 8,-116 C-8,-108 -20,-100 -30,-94Z', streak, 0.45);

/** The head from behind. */
export const behind = (colour: HairColour) => () =>
  paint(
    'M-58,-62 C-74,-118 -30,-160 18,-156 C66,-154 86,-118 78,-66 C76,-40 66,-18 44,-6 C20,4 -10,4 -34,-8 C-52,-22 -58,-44 -58,-62Z',
    colour.hair,
    {
      shade: [5, -10],
      inside:
        shine(colour) +
        line(
          'M-30,-70 C-26,-40 -18,-22 -8,-8 M10,-74 C12,-44 12,-24 12,-6 M48,-70 C46,-44 40,-24 32,-10',
          3,
          colour.streak,
          0.5,
        ),
    },
  );

/** A high ponytail. */
export function ponytail({ hair, streak }: HairColour): Pick<Dress, 'tail1' | 'tail2' | 'tail3'> {
  const strand: Material = [hair[1], hair[1], hair[2]];
  const look = { joined: true, size: 0.6, moon: false as const };
  return {
    tail1: () =>
      paint('M8,-9 C-12,-22 -38,-18 -52,-4 C-62,8 -60,30 -46,34 C-32,36 -24,24 -14,16 C-6,11 4,12 9,9Z', hair, {
        ...look,
        inside:
          line('M0,-6 C-20,-12 -40,-4 -46,14', 3, streak, 0.7) + line('M2,2 C-14,2 -26,10 -34,26', 2.5, streak, 0.5),
      }),
    tail2: () =>
      paint('M-18,-10 C-12,-24 14,-24 20,-6 C24,10 14,34 4,52 C-8,58 -26,54 -32,44 C-24,26 -22,8 -18,-10Z', strand, {
        ...look,
        shade: false,
        inside: line('M-4,-8 C-6,12 -12,28 -20,42', 3, streak, 0.6) + line('M8,-4 C6,16 2,28 -6,44', 2.5, streak, 0.4),
      }),
    tail3: () =>
      paint(
        'M-19,-8 C-14,-22 14,-20 18,-4 C16,20 6,44 -26,60 C-16,46 -14,40 -12,32 C-26,46 -46,48 -62,40 C-40,38 -26,20 -19,-8Z',
        strand,
        {
          ...look,
          inside: line('M-4,-6 C-8,14 -22,30 -40,38', 3, streak, 0.6),
        },
      ),
  };
}
