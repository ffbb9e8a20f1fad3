import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { kindle } from '#battle/shots/kindle';
import { BuffType } from '#battle/states/BuffType';
import { StringExtension } from '#frame/util/StringExtension';
import { skill_buff_info } from '#tables/skill_buff_info';

/** A demon sets the ground under somebody alight; the table of states says for how long and how hot. */
export function layFire(enemy: EnemyRole, target: BattleRole, effect: string): void {
  const { Param0, Param1, Param3 } = skill_buff_info.row(BuffType.Burn);
  const [share, interval, seconds] = [Param0, Param1, Param3].map(StringExtension.ToFloat);
  const damage = enemy.getDamageValue(share);
  const { x, y } = target.node.worldPosition;
  kindle(effect, BattleManager.level.bulletParent, { x, y: y - 5 }, fire =>
    fire.init(enemy.collider.group, damage, seconds, interval),
  );
}
