import { Bullet } from '../../src/battle/shots/Bullet';
import { Laser } from '../../src/battle/shots/Laser';
import { Parabola } from '../../src/battle/shots/Parabola';
import { BoxSensor } from '../../src/engine/sensors/BoxSensor';
import { CircleSensor } from '../../src/engine/sensors/CircleSensor';
import { Puppet } from '../../src/engine/skeleton/Puppet';

interface ShotProps {
  /** The figure below `spine/Effect/Shots/`; it points up. */
  figure: string;
  /** Half the width of what it touches. */
  radius: number;
  hitEffect?: string;
  /** How it flies. */
  kind?: new () => Bullet;
  /** Turns to where it flies; what turns by itself does not. */
  isRotation?: boolean;
  /** What the figure plays on its way. */
  flight?: string;
}

const shot = (figure: string) => `spine/Effect/Shots/${figure}`;

/** Something that a demon shoots, spits or throws. */
export const DemonShot = ({
  figure,
  radius,
  hitEffect = '',
  kind = Bullet,
  isRotation = true,
  flight = 'fly',
}: ShotProps) => (
  <node
    name={figure}
    link="collider"
    with={[
      [kind, { hitEffect, isRotation, isFlipX: !isRotation }],
      [CircleSensor, { radius, group: 'All' }],
    ]}
  >
    <Puppet skeleton={shot(figure)} idle={flight} />
  </node>
);

interface LobProps {
  figure: string;
  /** How far it hurts when it bursts. */
  blast: number;
  /** On whose side it is. */
  group?: 'All' | 'HERO';
}

/** Something that is lobbed; it bursts where it lands. */
export const Lob = ({ figure, blast, group = 'All' }: LobProps) => (
  <node
    link="collider"
    with={[
      [Parabola, { isRotation: false }],
      [CircleSensor, { group }],
    ]}
  >
    <Puppet link="build" skeleton={shot(figure)} idle="fly" />
    <node link="harmCollider" with={[CircleSensor, { radius: blast, group }]} />
    <Puppet link="explodeEffect" skeleton={shot(figure)} active={false} />
  </node>
);

interface BeamProps {
  figure: string;
  length: number;
  width: number;
  hitEffect?: string;
}

/** Something that comes out of a demon without a break. */
export const DemonBeam = ({ figure, length, width, hitEffect = '' }: BeamProps) => (
  <node
    link="collider"
    with={[
      [Laser, { hitEffect }],
      [BoxSensor, { width, height: length, offset: { x: 0, y: length / 2 }, group: 'All' }],
    ]}
  >
    <Puppet link="laserEffect" skeleton={shot(figure)} />
  </node>
);
