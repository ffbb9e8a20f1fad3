import { talisman } from './motifs';
import { clip, fill, glow, line, type Material, paint, place, radial } from './paint';
import { cloud } from './scenery';

/** The talent tower, storey by storey; 0,0 is the middle of each part's foot. */

/** From one floor to the next. */
export const storeyHeight = 236;

const tiles: Material = ['#8ea2f0', '#4f62bc', '#2a3272'];
const lacquer: Material = ['#f07a55', '#bc3f3c', '#6d1a36'];
const stone: Material = ['#a9b0e0', '#7078b4', '#3d4382'];

const lantern = () =>
  glow(0, 24, 62, '#ffb04a', 0.7) +
  line('M0,-8V4', 4, '#5a3f6f') +
  paint('M-14,6C-24,16 -24,34 -14,44H14C24,34 24,16 14,6Z', ['#ffd27a', '#ff8f36', '#c9402f'], {
    outline: 4,
    size: 0.4,
    moon: false,
    inside: line('M-6,6C-10,18 -10,32 -6,44M6,6C10,18 10,32 6,44', 2.5, '#a83528', 0.6),
  }) +
  paint('M-11,2H11V9H-11ZM-11,41H11V48H-11Z', 'gold', { outline: 3, size: 0.2 }) +
  line('M0,48V62', 4, '#e8453a');

/** Rows of tiles that run down a roof from its ridge, `ridge` wide, to its eaves. */
function tiling(top: number, bottom: number, ridge: number, eaves: number): string {
  const rows = Array.from({ length: 25 }, (_, i) => {
    const side = (i - 12) / 12;
    return `M${side * ridge},${top}Q${side * (ridge + eaves) * 0.48},${(top + bottom) / 2} ${side * eaves},${bottom}`;
  });
  return line(rows.join(''), 4, tiles[2], 0.75);
}

const roof = () => {
  const shape =
    'M-226,-236H226C254,-212 296,-200 338,-212L334,-184C286,-166 180,-166 0,-166C-180,-166 -286,-166 -334,-184L-338,-212C-296,-200 -254,-212 -226,-236Z';
  return (
    paint(shape, tiles, { outline: 5, size: 0.8, inside: tiling(-240, -160, 226, 330) }) +
    line('M-331,-184C-286,-168 -180,-168 0,-168C180,-168 286,-168 331,-184', 6, '#f0b940') +
    line('M-331,-186C-286,-170 -180,-170 0,-170C180,-170 286,-170 331,-186', 2, '#fff3b8')
  );
};

/** Columns, a wide window on the warm dark inside, and the roof with its lanterns. */
export function storey(): string {
  const inside = radial(
    [
      [0, '#5a3f96'],
      [0.6, '#32246e'],
      [1, '#1b1446'],
    ],
    [0.5, 0.45, 0.62],
  );
  const room = 'M-252,-14V-172H252V-14Z';
  const lattice = Array.from({ length: 15 }, (_, i) => `M${-238 + i * 34},-172V-14`).join('');
  const column = (x: number) =>
    paint(`M${x - 14},-14V-172H${x + 14}V-14Z`, lacquer, { outline: 4.5, size: 0.5 }) +
    paint(`M${x - 18},-14V-30H${x + 18}V-14ZM${x - 18},-158V-172H${x + 18}V-158Z`, 'gold', { outline: 3.5, size: 0.3 });
  return (
    inside.definition +
    fill(room, '#1a1230') +
    clip(
      room,
      `<path d="${room}" fill="${inside.url}"/>` +
        line(`${lattice}M-252,-128H252M-252,-58H252`, 3, '#8f7ae0', 0.16) +
        glow(-252, -96, 150, '#ffb04a', 0.4) +
        glow(252, -96, 150, '#ffb04a', 0.4),
    ) +
    column(-262) +
    column(262) +
    roof() +
    place(-318, -182, 0, 0.8, lantern()) +
    place(318, -182, 0, 0.8, lantern()) +
    paint('M-292,0V-16H292V0Z', 'wood', { outline: 4.5, size: 0.4 }) +
    line('M-288,-13H288', 3, '#f0b940')
  );
}

/** The top of the tower: a steep roof, and a pearl that catches the first light. */
export const spire = () =>
  glow(0, -206, 120, '#ffe9a0', 0.8) +
  paint('M-236,0C-150,-14 -58,-58 -16,-130H16C58,-58 150,-14 236,0Z', tiles, {
    outline: 5,
    size: 0.9,
    inside: tiling(-134, 4, 16, 232),
  }) +
  line('M-232,-1C-120,-8 120,-8 232,-1', 6, '#f0b940') +
  paint('M-24,-126H24L18,-142H-18ZM-14,-142H14V-152H-14Z', 'gold', { outline: 4, size: 0.3 }) +
  paint(
    'M0,-194C20,-194 26,-176 16,-164C10,-156 10,-152 10,-150H-10C-10,-152 -10,-156 -16,-164C-26,-176 -20,-194 0,-194Z',
    'gold',
    {
      outline: 4,
      size: 0.4,
    },
  ) +
  paint('M0,-222a15,15 0 1 1 -.1,0Z', 'jade', { outline: 4, size: 0.3 });

/** Steps up to the first floor, out of the clouds. */
export const stairs = () =>
  [0, 1, 2]
    .map(i => {
      const half = 316 + i * 24;
      const top = i * 26;
      return paint(`M${-half},${top}H${half}V${top + 28}H${-half}Z`, stone, { outline: 4.5, size: 0.5 });
    })
    .join('') +
  paint('M-74,0H74L92,82H-92Z', ['#c9cdf2', '#8c93cc', '#4a5094'], {
    outline: 4.5,
    size: 0.5,
    inside: line('M-90,28H90M-94,54H94', 4, '#4a5094'),
  }) +
  [-300, -120, 110, 300].map((x, i) => place(x, 118, 0, i % 2 ? 1.15 : 1.35, cloud('#c3ccff', 0.95))).join('');

/** Keeps a talent closed until the hero has come far enough. */
export const seal = () => place(0, 0, -8, 1.18, talisman());
