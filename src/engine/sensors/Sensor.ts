import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';

/** Who meets whom: neither "HERO" nor "All" meets itself; each meets the other, and everybody meets "default". */
export type SensorGroup = 'HERO' | 'All' | 'default';
export type Contact = (self: Sensor, other: Sensor) => void;

/** A shape that notices others; it turns and scales with its node, and nothing is pushed. See `BoxSensor`, `CircleSensor`. */
export abstract class Sensor extends Component {
  group: SensorGroup = 'default';
  /** Middle of the shape, from the node's origin. */
  offset = { x: 0, y: 0 };
  /** Called in the step after two shapes have met, once for each meeting. */
  onBegin: Contact | null = null;
  /** Called when they part, also because one of them was switched off or is gone. */
  onEnd: Contact | null = null;

  override onEnable(): void {
    Engine.running.sensors.add(this);
  }

  /** Brings `bounds` and the outline up to date with the node. */
  abstract measure(): void;
  /** Left, bottom, right, top in the world, as last measured. */
  readonly bounds = { left: 0, bottom: 0, right: 0, top: 0 };
  /** The outline in the world for exact tests, as last measured. */
  abstract readonly outline: SAT.Polygon | SAT.Circle;
}
