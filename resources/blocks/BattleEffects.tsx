import { BattleSpineEffect, EffectPlayType } from '#battle/BattleSpineEffect';
import { Fire } from '#battle/shots/Fire';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { TianBengDiLieItem } from '#skills/spells/TianBengDiLieItem';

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
