import { define, place } from '#drawing/paint';
import { weaponIcon } from './weapons';

/** Turns everything into one violet shadow. */
const shadow = define(
  id =>
    `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">` +
    '<feColorMatrix type="matrix" values=".1 .1 .1 0 .3 .1 .1 .1 0 .25 .1 .1 .1 0 .5 0 0 0 .75 0"/></filter>',
);

/** The shape of a weapon that still has to be found. */
export const unnamed = (key: number) =>
  `${shadow.definition}<g filter="${shadow.url}">${place(0, 0, 0, 0.98, weaponIcon(key))}</g>`;
