import { BattleSpineEffect, EffectPlayType } from '#battle/BattleSpineEffect';
import { Puppet } from '#engine/skeleton/Puppet';

/** It lies on the ground until it bursts. */
export default () => (
  <node with={[BattleSpineEffect, { playType: EffectPlayType.Loop, endDefaultName: 'burst' }]}>
    <Puppet link="anim endAnim" skeleton="spine/Effect/Battle/daoism_16" />
  </node>
);
