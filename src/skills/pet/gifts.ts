import { BattleManager } from '#battle/BattleManager';
import { tween } from '#engine/time/Tweens';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import type { PetSkillBase } from './PetSkillBase';

/** What a pet does for the hero. */

/** Gives back a share of the hit points that he has lost. */
export function heal(skill: PetSkillBase, share: number): void {
  const { heroRole } = skill.role;
  skill.sound('Pet_2_3_s');
  heroRole.AddHP(Math.ceil(share * (heroRole.maxHp - heroRole.Hp)));
}

/** More defence for some time. */
export function harden({ role: { heroRole } }: PetSkillBase, share: number, seconds: number): void {
  const gain = new AdditionInfo(AdditionType.Defense, share);
  heroRole.addition(gain);
  heroRole.scheduleOnce(() => heroRole.cancelAddition(gain), seconds);
}

/** Over the pet's head. */
const HIGH = 400;
const FALL = 0.2;

/** A great scale falls onto him and shields him. */
export function dropScale(skill: PetSkillBase, share: number): void {
  const { role } = skill;
  const { heroRole } = role;
  skill.sound('Pet_2_5_s');
  const prefab = `${Const.Prefab_Bullet}bullet_petSkill_5`;
  vell.pool.loadAndShow(prefab, BattleManager.level.bulletParent, node => {
    node.worldPosition = { x: heroRole.node.worldPosition.x, y: role.getFiringPos().y + HIGH };
    tween(node)
      .to(FALL, { worldPosition: heroRole.getColliderCenterWorldPos() })
      .call(() => {
        vell.pool.put(node);
        heroRole.addShieldByPercent(share);
      })
      .start();
  });
}
