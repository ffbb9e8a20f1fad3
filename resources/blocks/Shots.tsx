import { Bullet } from '#battle/shots/Bullet';
import { Explode } from '#battle/shots/Explode';
import { Laser } from '#battle/shots/Laser';
import { Parabola } from '#battle/shots/Parabola';
import type { Component } from '#engine/Component';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import type { SensorGroup } from '#engine/sensors/Sensor';
import { Puppet } from '#engine/skeleton/Puppet';

interface SideProps {
  /** On whose side it is: "HERO", or "All" for the demons'. */
  group: SensorGroup;
}

const shot = (figure: string) => `spine/Effect/Shots/${figure}`;

// ---- what flies straight on -------------------------------------------------------------------------------------------

interface ShotProps {
  /** The figure below `spine/Effect/Shots/`; it points up. */
  figure: string;
  /** Half the width of what it touches. */
  radius: number;
  hitEffect?: string;
  /** Does not lie down to fly; its figure looks to the left. */
  isUpright?: boolean;
  /** How it flies. */
  kind?: new () => Bullet;
  /** What the figure plays on its way. */
  flight?: string;
  /** More components. */
  with?: (new () => Component)[];
}

const Shot = ({
  group,
  figure,
  radius,
  hitEffect = '',
  isUpright = false,
  kind = Bullet,
  flight = 'fly',
  with: more = [],
}: ShotProps & SideProps) => (
  <node
    name={figure}
    link="collider"
    with={[
      [kind, { hitEffect, isRotation: !isUpright, isFlipX: isUpright }],
      [CircleSensor, { radius, group }],
      ...more,
    ]}
  >
    <Puppet skeleton={shot(figure)} idle={flight} />
  </node>
);

export const HeroShot = (props: ShotProps) => <Shot group="HERO" {...props} />;
export const DemonShot = (props: ShotProps) => <Shot group="All" {...props} />;

// ---- what stands where it was made ------------------------------------------------------------------------------------

interface BeamProps {
  figure: string;
  size: readonly [width: number, length: number];
  /** The middle of what it touches, if it does not begin where it was made. */
  y?: number;
  hitEffect?: string;
  /** Does not lie down to where it is aimed. */
  isUpright?: boolean;
  /** Each of its hits shakes the view. */
  isHeavy?: boolean;
  plays?: string;
}

const Beam = ({
  group,
  figure,
  size: [width, height],
  y = height / 2,
  hitEffect = '',
  isUpright = false,
  isHeavy = false,
  plays = 'animation',
}: BeamProps & SideProps) => (
  <node
    link="collider"
    with={[
      [Laser, { hitEffect, isRotation: !isUpright, isShakeCamera: isHeavy, animName: plays }],
      [BoxSensor, { width, height, offset: { x: 0, y }, group }],
    ]}
  >
    <Puppet link="laserEffect" skeleton={shot(figure)} />
  </node>
);

export const HeroBeam = (props: BeamProps) => <Beam group="HERO" {...props} />;
export const DemonBeam = (props: BeamProps) => <Beam group="All" {...props} />;

interface GroundBeamProps {
  figure: string;
  /** How far it reaches, and how high. */
  reach: number;
  height: number;
  /** How far away what comes after it appears, if not where it ends. */
  after?: number;
  kind?: new () => Laser;
}

/** A shot of the hero that runs over the ground; its figure looks to the right. */
export const GroundBeam = ({ figure, reach, height, after = reach, kind = Laser }: GroundBeamProps) => (
  <node
    link="collider"
    with={[
      [kind, { isRotation: false, isFlipX: true, time: 0.1 }],
      [BoxSensor, { width: reach, height, offset: { x: -reach / 2, y: 0 }, group: 'HERO' }],
    ]}
  >
    <Puppet link="laserEffect" skeleton={shot(figure)} scale={[-1, 1]} />
    <node link="effectgeneratePos" x={-after} />
  </node>
);

// ---- what bursts ------------------------------------------------------------------------------------------------------

interface BombProps {
  figure: string;
  /** How far it hurts when it bursts, unless its maker says otherwise. */
  blast: number;
  /** Its first hit shakes the view. */
  isHeavy?: boolean;
}

interface FlyingBombProps extends BombProps, SideProps {
  kind: new () => Explode;
  isRotation: boolean;
  /** Half the width of what it touches on its way. */
  radius?: number;
}

const Bomb = ({ group, figure, blast, kind, isRotation, radius, isHeavy = false }: FlyingBombProps) => (
  <node
    link="collider"
    with={[
      [kind, { isRotation, isShakeCamera: isHeavy }],
      [CircleSensor, radius === undefined ? { group } : { group, radius }],
    ]}
  >
    <Puppet link="build" skeleton={shot(figure)} idle="fly" />
    <node link="harmCollider" with={[CircleSensor, { radius: blast, group }]} />
    <Puppet link="explodeEffect" skeleton={shot(figure)} active={false} />
  </node>
);

/** A shot of the hero that bursts at the first one whom it touches. */
export const HeroBomb = (props: BombProps & { radius: number }) => (
  <Bomb group="HERO" kind={Explode} isRotation {...props} />
);

/** Something that is lobbed; it bursts where it lands. */
export const Lob = ({ group = 'All', ...bomb }: BombProps & Partial<SideProps>) => (
  <Bomb group={group} kind={Parabola} isRotation={false} {...bomb} />
);
