import { fill, ink, line, type Material, oval, paint } from '#drawing/paint';
import type { Dress } from './Dress';

/** What one face has of its own. */
export interface Features {
  /** Dark and bright colour of the eyes. */
  eyes?: readonly [iris: string, spark: string];
  brows?: string;
  /** Thickness of the brows. */
  bold?: number;
  lips?: string;
  /** Long lashes. */
  lashes?: boolean;
  /** Heavier lids: tired, cool or sleepy, 0 to 1. */
  lids?: number;
  /** Drawn below eyes and mouth: a beard. */
  under?: () => string;
  /** Drawn above them: a mark, glasses. */
  over?: () => string;
}

const mouthRed: Material = ['#b8434a', '#8d2638', '#5a1030'];

/** The faces of a partner; the eyes look the way he faces. */
export function faces({
  eyes = ['#c9702c', '#ffdf7a'],
  brows = '#2b2b52',
  bold = 5.5,
  lips = '#7c2b3a',
  lashes = false,
  lids = 0,
  under = () => '',
  over = () => '',
}: Features = {}): Dress['faces'] {
  const eye = (x: number, y: number, rx: number, ry: number) =>
    oval(x, y, rx, ry, ink) +
    oval(x + 1, y + ry * 0.42, rx * 0.62, ry * 0.42, eyes[0]) +
    oval(x + 1, y + ry * 0.6, rx * 0.4, ry * 0.2, eyes[1]) +
    oval(x + rx * 0.25, y - ry * 0.38, rx * 0.4, ry * 0.3, '#fff');
  const blush = oval(-8, -30, 13, 7, '#f2705c', 0.4) + oval(55, -32, 9, 7, '#f2705c', 0.4);
  const nose = line('M33,-33 l3,2', 3, '#c9745f');
  const brow = (near: string, far: string) => line(near, bold, brows) + line(far, bold, brows);
  const lid = 8 * lids;
  const lidded =
    lids &&
    fill(`M-8,-68 H20 V${-64 + lid} C12,${-66 + lid} 0,${-66 + lid} -8,${-62 + lid}Z`, '#fbd0a6') +
      fill(`M35,-68 H58 V${-63 + lid} C50,${-66 + lid} 42,${-66 + lid} 35,${-64 + lid}Z`, '#fbd0a6');
  const upper =
    line(`M-8,${-60 + lid} C-2,${-68 + lid} 12,${-68 + lid} 18,${-61 + lid}`, 5) +
    line(`M37,${-61 + lid} C42,${-68 + lid} 52,${-67 + lid} 56,${-61 + lid}`, 5) +
    line(`M-8,${-60 + lid} L-14,${-64 + lid}`, 4) +
    (lashes ? line(`M-9,${-56 + lid} L-17,${-58 + lid} M56,${-59 + lid} L62,${-63 + lid}`, 3.5) : '');
  const mouth = (path: string, teeth = '') =>
    paint(path, mouthRed, { outline: 3, size: 0.3, moon: false, rim: false, inside: teeth });
  const open = (lipsNow: string) =>
    under() +
    blush +
    eye(6, -48, 10.5, 16) +
    eye(46, -49, 8.5, 15) +
    (lidded || '') +
    upper +
    nose +
    brow('M-10,-76 C0,-82 12,-80 21,-74', 'M36,-74 C44,-81 54,-81 60,-77') +
    lipsNow +
    over();
  return {
    calm: () => open(line('M22,-20 C29,-15 37,-17 42,-23', 4, lips)),
    talk: () => open(mouth('M21,-23 C28,-26 36,-26 42,-24 C42,-15 36,-10 31,-10 C25,-11 21,-16 21,-23Z')),
    blink: () =>
      under() +
      blush +
      line('M-8,-46 C-1,-40 12,-40 19,-46', 5) +
      line('M37,-47 C42,-42 51,-42 56,-47', 5) +
      (lashes ? line('M-8,-46 L-15,-43 M56,-47 L62,-45', 3.5) : '') +
      nose +
      brow('M-10,-74 C0,-79 12,-77 21,-72', 'M36,-72 C44,-78 54,-78 60,-75') +
      line('M22,-20 C29,-15 37,-17 42,-23', 4, lips) +
      over(),
    fierce: () =>
      under() +
      blush +
      eye(7, -46, 10.5, 14) +
      eye(47, -47, 8.5, 13) +
      line('M-10,-62 C0,-62 12,-60 20,-54', 5.5) +
      line('M36,-54 C42,-60 52,-62 58,-62', 5.5) +
      nose +
      brow('M-12,-80 C0,-78 14,-72 24,-64', 'M34,-64 C42,-72 54,-78 62,-80') +
      mouth(
        'M18,-24 C26,-27 38,-28 45,-26 C46,-14 38,-7 30,-8 C22,-9 17,-16 18,-24Z',
        fill('M14,-30 H50 V-21 H14Z', '#fff'),
      ) +
      over(),
    hurt: () =>
      under() +
      blush +
      line('M-8,-58 L14,-48 L-8,-38', 5.5) +
      line('M58,-58 L40,-48 L58,-38', 5.5) +
      brow('M-12,-70 C0,-78 10,-80 18,-80', 'M38,-80 C46,-80 54,-76 62,-70') +
      mouth('M20,-16 C24,-26 38,-27 42,-18 C38,-12 26,-11 20,-16Z') +
      over(),
  };
}
