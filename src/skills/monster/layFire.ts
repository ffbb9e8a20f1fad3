import { BattleManager } from '../../battle/BattleManager';
import type { BattleRole } from '../../battle/BattleRole';
import { BuffType } from '../../battle/effects/BuffType';
import type { EnemyRole } from '../../battle/enemies/EnemyRole';
import { Fire } from '../../battle/shots/Fire';
import { Const } from '../../frame/types/Const';
import { StringExtension } from '../../frame/util/StringExtension';
import { vell } from '../../frame/vell';
import { skill_buff_info } from '../../tables/skill_buff_info';

/** A demon sets the ground under somebody alight; the table of states says for how long and how hot. */
export function layFire(enemy: EnemyRole, target: BattleRole, effect: string): void {
  const { Param0, Param1, Param3 } = skill_buff_info.get(BuffType.Burn)!;
  const [share, interval, seconds] = [Param0, Param1, Param3].map(StringExtension.ToFloat);
  const damage = enemy.getDamageValue(share);
  const { x, y } = target.node.worldPosition;
  vell.pool.loadAndShow(
    Const.Prefab_BattleEffect + effect,
    BattleManager.instance.level!.bulletParent,
    node => {
      node.worldPosition = { x, y: y - 5 };
      node.getComponent(Fire)!.init(enemy.collider.group, damage, seconds, interval);
    },
    () => vell.log.error('加载火焰特效失败'),
  );
}
