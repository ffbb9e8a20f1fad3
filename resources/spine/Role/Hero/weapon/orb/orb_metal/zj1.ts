/*
 * Returns the metal orb set straight from weaponSet, without buildFigure here.
 */
import { weaponSet } from '#drawing/hero/weaponSet';

export default () => weaponSet('orb', 'metal');
