/*
 * Returns the wood set for the kind that weaponSet calls 'tailsman'.
 */
import { weaponSet } from '#drawing/hero/weaponSet';

export default () => weaponSet('tailsman', 'wood');
