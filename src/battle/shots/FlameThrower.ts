import { Bullet } from './Bullet';

/** A spurt of flame that flies like any other shot. */
export class FlameThrower extends Bullet {}
