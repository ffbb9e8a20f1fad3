import { Bullet } from './Bullet';

/** A spurt of flame that flies like any other shot. No ability uses it yet. */
export class FlameThrower extends Bullet {}
