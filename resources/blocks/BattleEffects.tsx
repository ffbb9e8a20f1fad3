import { BattleSpineEffect, EffectPlayType } from '../../src/battle/BattleSpineEffect';
import { Bullet } from '../../src/battle/shots/Bullet';
import { Explode } from '../../src/battle/shots/Explode';
import { Fire } from '../../src/battle/shots/Fire';
import { Laser } from '../../src/battle/shots/Laser';
import type { Component } from '../../src/engine/Component';
import { BoxSensor } from '../../src/engine/sensors/BoxSensor';
import { CircleSensor } from '../../src/engine/sensors/CircleSensor';
import { Puppet } from '../../src/engine/skeleton/Puppet';
import { TianBengDiLieItem } from '../../src/skills/spells/TianBengDiLieItem';

interface EffectProps {
  /** The figure below `spine/Effect/Battle/`. */
  figure: string;
}

/** Light that plays once and is gone. */
export const Flash = ({ figure }: EffectProps) => (
  <node with={BattleSpineEffect}>
    <Puppet link="anim" skeleton={`spine/Effect/Battle/${figure}`} />
  </node>
);

/** A sign that stays until whoever shows it takes it away. */
export const Sign = ({ figure }: EffectProps) => (
  <node with={[BattleSpineEffect, { playType: EffectPlayType.Loop }]}>
    <Puppet link="anim" skeleton={`spine/Effect/Battle/${figure}`} />
  </node>
);

interface ShotProps {
  /** The figure below `spine/Effect/Shots/`; it points up. */
  figure: string;
  /** Half the width of what it touches. */
  radius: number;
  hitEffect?: string;
  /** Does not lie down to fly; its figure looks to the left. */
  isUpright?: boolean;
  /** More components. */
  with?: (new () => Component)[];
}

const shot = (figure: string) => `spine/Effect/Shots/${figure}`;

/** A shot of the hero that flies straight on. */
export const HeroShot = ({ figure, radius, hitEffect = '', isUpright = false, with: more = [] }: ShotProps) => (
  <node
    link="collider"
    with={[
      [Bullet, { hitEffect, isRotation: !isUpright, isFlipX: isUpright }],
      [CircleSensor, { radius, group: 'HERO' }],
      ...more,
    ]}
  >
    <Puppet skeleton={shot(figure)} idle="fly" />
  </node>
);

interface BeamProps {
  figure: string;
  size: readonly [number, number];
  /** The middle of what it touches. */
  y: number;
  /** Does not lie down to where it is aimed. */
  isUpright?: boolean;
  /** Each of its hits shakes the view. */
  isHeavy?: boolean;
  plays?: string;
}

/** A shot that stands where it was made. */
export const HeroBeam = ({ figure, size, y, isUpright = false, isHeavy = false, plays = 'animation' }: BeamProps) => (
  <node
    link="collider"
    with={[
      [Laser, { isRotation: !isUpright, isShakeCamera: isHeavy, animName: plays }],
      [BoxSensor, { width: size[0], height: size[1], offset: { x: 0, y }, group: 'HERO' }],
    ]}
  >
    <Puppet link="laserEffect" skeleton={shot(figure)} />
  </node>
);

interface GroundBeamProps {
  figure: string;
  /** How far it reaches, and how high. */
  reach: number;
  height: number;
  /** How far away what comes after it appears, if not where it ends. */
  after?: number;
}

/** A shot that runs over the ground; its figure looks to the right. */
export const GroundBeam = ({ figure, reach, height, after = reach }: GroundBeamProps) => (
  <node
    link="collider"
    with={[
      [Laser, { isRotation: false, isFlipX: true, time: 0.1 }],
      [BoxSensor, { width: reach, height, offset: { x: -reach / 2, y: 0 }, group: 'HERO' }],
    ]}
  >
    <Puppet link="laserEffect" skeleton={shot(figure)} scale={[-1, 1]} />
    <node link="effectgeneratePos" x={-after} />
  </node>
);

interface BombProps extends ShotProps {
  /** How far it hurts when it bursts, unless its maker says otherwise. */
  blast: number;
}

/** A shot of the hero that bursts. */
export const HeroBomb = ({ figure, radius, blast, hitEffect = '' }: BombProps) => (
  <node
    link="collider"
    with={[
      [Explode, { hitEffect }],
      [CircleSensor, { radius, group: 'HERO' }],
    ]}
  >
    <Puppet link="build" skeleton={shot(figure)} idle="fly" />
    <node link="harmCollider" with={[CircleSensor, { radius: blast, group: 'HERO' }]} />
    <Puppet link="explodeEffect" skeleton={shot(figure)} active={false} />
  </node>
);

/** Mud in which demons get slower and slower. */
export const Mud = ({ figure, width }: EffectProps & { width: number }) => (
  <node link="collider" with={[TianBengDiLieItem, [BoxSensor, { width, height: 80, offset: { x: 0, y: 40 } }]]}>
    <Puppet link="anim" skeleton={`spine/Effect/Battle/${figure}`} />
  </node>
);

/** Ground that burns, and bursts when its maker wants it to. */
export const BurningGround = ({ figure, width = 260 }: EffectProps & { width?: number }) => (
  <node link="collider" with={[Fire, [BoxSensor, { width, height: 140, offset: { x: 0, y: 70 } }]]}>
    <Puppet link="fireEffects" skeleton={`spine/Effect/Battle/${figure}`} idle="burning" />
    <Puppet link="fireExplode" skeleton={`spine/Effect/Battle/${figure}`} active={false} />
  </node>
);
