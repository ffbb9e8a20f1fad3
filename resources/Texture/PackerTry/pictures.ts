/*
 * Holds an ordinary picture with text beside an unclosed tag, an empty drawing, a 1500 wide sheet
 * and a function that throws only when it is called.
 */
import type { Pictures } from '../../drawing/Picture';
export default {
  a: () => ({
    width: 100,
    height: 60,
    svg: '<rect x="10" y="10" width="50" height="30" fill="red"/><text x="5" y="40" font-family="Ma Shan Zheng" font-size="30">斩妖 A</text>',
  }),
  bad: () => ({ width: 100, height: 60, svg: '<rect x="10" y="10" width="50"' }),
  empty: () => ({ width: 100, height: 60, svg: '' }),
  thrower: () => {
    throw new Error('oops');
  },
  big: () => ({ width: 1500, height: 600, svg: '<circle cx="700" cy="300" r="100" fill="#8ff"/>' }),
} satisfies Pictures;
