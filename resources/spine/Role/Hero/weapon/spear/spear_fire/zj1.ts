/*
 * Returns the fire spear set, chosen by the two words passed.
 */
import { weaponSet } from '#drawing/hero/weaponSet';

export default () => weaponSet('spear', 'fire');
