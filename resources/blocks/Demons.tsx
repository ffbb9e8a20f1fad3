import { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyRoleAnim } from '#battle/enemies/EnemyRoleAnim';
import { Lane } from '#battle/enemies/Lane';
import { GroundShadow } from '#battle/GroundShadow';
import { Mover } from '#battle/Mover';
import { PriorityControl } from '#battle/PriorityControl';
import { BuffProcessor } from '#battle/states/BuffProcessor';
import type { Child } from '#engine/jsx-runtime';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';

export interface Demon {
  /** Width and height of its body. */
  body: readonly [width: number, height: number];
  /** The spark of its blows. */
  hit?: string;
  /** Where its shots start: how far in front of it, and how high. */
  muzzle?: readonly [forward: number, up: number];
  /** What makes it different from all others. */
  role?: new () => EnemyRole;
  /** More that is mirrored with it. */
  extra?: () => Child;
  /** What its figure calls its movements, where that differs. */
  names?: Partial<Pick<EnemyRoleAnim, 'idleAnim' | 'walkAnim' | 'attackAnim' | 'skillAnim' | 'dieAnim'>>;
}

interface DemonProps extends Demon {
  /** Name of its figure. */
  figure: string;
}

const path = (figure: string) => `spine/Role/Enemy/${figure}`;

const Shadow = ({ width, ...more }: { width: number; with?: typeof GroundShadow }) => (
  <Sprite picture="Texture/Game/Battle/shadow" size={[width * 1.3, width * 0.36]} {...more} />
);

/** A demon that fights. Everything is measured for one that faces left. */
export function FightingDemon({
  figure,
  body: [width, height],
  hit = '',
  muzzle = [width / 2, height / 2],
  role = EnemyRole,
  extra,
  names,
}: DemonProps) {
  return (
    <node
      name="demon"
      link="mover collider buffProcessor priorityControl"
      with={[
        [role, { attackHitEffect: hit }],
        Mover,
        BuffProcessor,
        PriorityControl,
        Lane,
        [BoxSensor, { group: 'All', width, height, offset: { x: 0, y: height / 2 } }],
      ]}
    >
      <Shadow width={width} with={GroundShadow} />
      <Puppet link="anim" skeleton={path(figure)} with={[EnemyRoleAnim, names ?? {}]} />
      <node link="hitEffectPos" y={height / 2} />
      <node link="dizzinessPos" y={height + 12} />
      <node link="hpItemPos" y={height + 50} />
      <node link="front">
        <node link="firingPos" x={-muzzle[0]} y={muzzle[1]} />
        {extra?.()}
      </node>
    </node>
  );
}

/** The same one on the screens outside battle. */
export const ShownDemon = ({ figure, body: [width], names }: DemonProps) => (
  <node name="demon">
    <Shadow width={width} />
    <Puppet link="anim" skeleton={path(figure)} idle={names?.idleAnim ?? 'idle'} with={[EnemyRoleAnim, names ?? {}]} />
  </node>
);
