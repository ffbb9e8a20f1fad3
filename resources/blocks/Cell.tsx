import type { FallingLevel } from '#battle/levels/FallingLevel';
import { GROUND, Ground, type GroundProps } from './LevelGround';

/** Demons come down up to 600 beside the hero, wherever he is by then. */
const WIDTH = 2400;

interface CellProps extends Omit<GroundProps, 'children'> {
  level: new () => FallingLevel;
}

/** A place that nobody walks through: the hero begins in its middle. */
export const Cell = ({ level, ...ground }: CellProps) => (
  <node with={level}>
    <Ground {...ground} />
    <node link="startPos" x={WIDTH / 2} y={GROUND} />
    <node link="leftBoundary" />
    <node link="rightBoundary" x={WIDTH} />
  </node>
);
