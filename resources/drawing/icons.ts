import gameIcons from '@iconify-json/game-icons/icons.json';
import { clip, crescent, define, ink, linear, type Material, type MaterialName, material, place } from './paint';

/**
 * Rich icons from one-colour silhouettes, in a box of 512 by 512. Most silhouettes are from game-icons.net (CC BY 3.0,
 * see CREDITS.md); things that would look foreign here are our own.
 */

const own: Record<string, string> = {
  cash: 'M256,24a232,232 0 1 0 .1,0ZM256,66a190,190 0 1 1 -.1,0ZM256,84a172,172 0 1 0 .1,0ZM190,190h132v132h-132Z',
  gourd:
    'M226,20h60l-6,62C352,96 366,196 312,236C420,268 440,410 356,474C304,508 208,508 156,474C72,410 92,268 200,236C146,196 160,96 232,82Z',
  jian: 'M256,-70L290,-14L284,318H228L222,-14ZM252,4V296H260V4ZM160,322C196,300 316,300 352,322L338,366H174ZM236,372h40v92h-40ZM256,470a26,26 0 1 0 .1,0Z',
  bolt: 'M300,10L96,290H220L160,502L416,196H286L372,10Z',
};

export function silhouette(name: string): string {
  if (own[name]) return own[name];
  const found = (gameIcons.icons as Record<string, { body: string }>)[name];
  if (!found) throw new Error(`There is no silhouette "${name}"`);
  return [...found.body.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join(' ');
}

export interface IconLook {
  /** Parts in another material, each cut out by a path: a grip, a gem, a ribbon. */
  zones?: readonly (readonly [of: MaterialName | Material, area: string])[];
  turn?: number;
  scale?: number | readonly [number, number];
  /** A soft edge in this colour. */
  glow?: string;
  outline?: number;
}

/** Light falls from the top left on a raised surface. */
const bevel = define(
  id =>
    `<filter id="${id}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">` +
    '<feGaussianBlur in="SourceAlpha" stdDeviation="9" result="blur"/>' +
    '<feSpecularLighting in="blur" surfaceScale="7" specularConstant="1.1" specularExponent="38" lighting-color="#fff" result="light">' +
    '<feDistantLight azimuth="235" elevation="44"/></feSpecularLighting><feComposite in="light" in2="SourceAlpha" operator="in"/></filter>',
);

/** Turns a silhouette into a solid, lit thing. Massive shapes with few holes work best; thin lines look like wire. */
export function icon(name: string, of: MaterialName | Material, look: IconLook = {}): string {
  const { zones = [], turn = 0, scale = 1, outline = 17 } = look;
  const path = silhouette(name);
  const [, , dark] = material(of);
  const tone = (which: MaterialName | Material) => {
    const [light, base, shade] = material(which);
    return linear(
      [
        [0, light],
        [0.45, base],
        [1, shade],
      ],
      [0.25, 0, 0.75, 1],
    );
  };
  const body = tone(of);
  const drawn =
    (look.glow
      ? `<path d="${path}" fill="${look.glow}" stroke="${look.glow}" stroke-width="${outline * 2 + 26}" stroke-linejoin="round" opacity=".4"/>`
      : '') +
    `<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="${outline * 2}" stroke-linejoin="round"/>` +
    // closes the small gaps of the silhouette
    `<path d="${path}" fill="${dark}" stroke="${dark}" stroke-width="12" stroke-linejoin="round"/>` +
    zones
      .map(([which, area]) => {
        const shade = material(which)[2];
        return clip(
          area,
          `<path d="${path}" fill="${shade}" stroke="${shade}" stroke-width="12" stroke-linejoin="round"/>`,
        );
      })
      .join('') +
    `${body.definition}<path d="${path}" fill="${body.url}"/>` +
    zones
      .map(([which, area]) => {
        const part = tone(which);
        return clip(area, `<path d="${path}" fill="${part.url}"/>`, part.definition);
      })
      .join('') +
    clip(path, crescent(path, [-9, -11], ink, 0.32) + crescent(path, [5, 6], '#ffffff', 0.75)) +
    `${bevel.definition}<path d="${path}" filter="${bevel.url}" opacity=".7"/>`;
  if (!turn && scale === 1) return drawn;
  return place(256, 256, turn, scale, place(-256, -256, 0, 1, drawn));
}
