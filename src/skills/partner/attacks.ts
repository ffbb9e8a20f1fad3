import type { BattleRole } from '#battle/BattleRole';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import { BuffType } from '#battle/states/BuffType';
import { ElementType } from '#frame/types/BattleInfo';
import type { PartnerSkill, SkinSkillBace } from './SkinSkillBace';

/** Partners' skills that add to the hero's attacks. */

/** How far the blasts of their shots reach. */
const BLAST = 200;
/** Seconds between two shots of a volley. */
const PACE = 0.25;
/** How far an orb bounces at most. */
const BOUNCE = 1000;

/** A shot's hit that leaves a state. */
const leaving = (state: BuffType) => (_: Bullet, target: BattleRole) => {
  if (target.isEnemy() && !target.isDie) target.addBuff(state);
};

// ---- with the melee weapon -------------------------------------------------------------------------------------------

/** A chance for heavy swings. */
export const heavyStrikes: PartnerSkill = ({ role }, [chance, , multiplier]) =>
  role.setCriticalHitEffect(chance, multiplier);

/** The same; and any hit may break armour. */
export const rendingStrikes: PartnerSkill = ({ role }, [chance, , multiplier, rending]) => {
  role.setCriticalHitEffect(chance, multiplier);
  role.setMeleeDamageCallback(enemy => {
    if (!enemy.isDie && happens(rending)) enemy.addBuff(BuffType.RoleRendArmor);
  });
};

/** The same; and the heavy ones may shake whom they hit. */
export const shakingStrikes: PartnerSkill = ({ role }, [chance, , multiplier, shaking]) =>
  role.setCriticalHitEffect(chance, multiplier, enemy => {
    if (!enemy.isDie && happens(shaking)) enemy.addBuff(BuffType.Shockwave);
  });

/** After a blow he may strike the ground, and it cracks. */
export const splitEarth: PartnerSkill = (skill, [chance, ratio, , hitRepel]) => {
  const { role } = skill;
  const crack = () => {
    const { x, y } = role.firingPos.worldPosition;
    const from = { x: x + 20 * role.forward, y: y - 25 };
    const info = skill.shot(ratio, { speed: 0, bulletPenetrations: 99, hitRepel });
    void role.firebullet({ x: from.x + 100 * role.forward, y: from.y }, 0, 'skinSkillBullet20', { info, from });
  };
  role.setMeleeAttackEndCallback(() => {
    if (role.isFar || !happens(chance)) return;
    role.startAttack();
    role.anim.playAttackAnim(role.meleeMoves.heavy, () => role.idle(), crack);
  });
};

/** As he swings, burning papers may fly at his target, one after the other. */
export const papersWithBlows: PartnerSkill = (skill, [chance, count, ratio]) => {
  const { role } = skill;
  role.setAttackBeforeCallback(() => {
    const target = role.targetEnemy;
    if (!target || !happens(chance)) return;
    volley(skill, count, () => {
      const info = skill.shot(ratio, { bulletExplosionRange: BLAST });
      void role.firebullet(target.node.worldPosition, 0, 'fireTalisman', { info, from: skill.behind() });
    });
  });
};

function volley(skill: SkinSkillBace, count: number, shoot: () => void): void {
  for (let i = 0; i < count; i++) skill.scheduleOnce(() => shoot(), PACE * i);
}

// ---- after any attack ------------------------------------------------------------------------------------------------

/** He may ring his bell once more, and the sound goes through one more demon. */
export const ringOn: PartnerSkill = ({ role }, [chance, penetrations, left]) =>
  role.setMeleeAttackEndCallback(() => {
    if (!role.targetEnemy || role.targetEnemy.isDie || !happens(chance)) return;
    role.setBulletPierceEffect(penetrations, 1 - left, left);
    role.shootAgain();
  });

/** He may throw his orb once more, and it may bounce to somebody else. */
export const bouncingOrb: PartnerSkill = (skill, [chance, , ratio]) => {
  const { role } = skill;
  const bounced = new Set<Bullet>();
  const bounce = (orb: Bullet, target: BattleRole) => {
    if (bounced.has(orb) || !happens(chance)) return;
    bounced.add(orb);
    orb.setRecycleComplete(() => bounced.delete(orb));
    if (!target.isEnemy()) return;
    const next = EnemyManager.instance.getClosestEnemy(role.node.worldPosition, BOUNCE, [target]);
    if (!next) return;
    void role.firebullet(next.node.worldPosition, 0, 'bullet_orb_catapult', {
      info: skill.shot(ratio, { bulletExplosionRange: BLAST }),
      from: orb.node.worldPosition,
      onDamage: () => {},
      onSpawned: small => small.addDamagedTarget(target.node),
    });
  };
  role.setMeleeAttackEndCallback(() => {
    if (role.targetEnemy && !role.targetEnemy.isDie && happens(chance)) role.shootAgain({ onDamage: bounce });
  });
};

// ---- with the artifact -----------------------------------------------------------------------------------------------

/** With a shot of his something else may happen to his target. */
const withShots =
  (act: (skill: SkinSkillBace, target: EnemyRole, values: readonly number[]) => void): PartnerSkill =>
  (skill, values) =>
    skill.role.setRangedAttackCallback(() => {
      const target = skill.role.targetEnemy;
      if (target && happens(values[0])) act(skill, target, values);
    });

/** Three papers, all of them lucky or none; each looks for a target when it flies. */
export const papersWithShots = withShots((skill, _, [, count, ratio]) => {
  const { role } = skill;
  const isCritical = happens(role.battleProperty.crit);
  const info = skill.shot(ratio, { isCritical, bulletExplosionRange: BLAST, element: ElementType.Fire });
  volley(skill, count, () => {
    const aim = role.targetEnemy?.getColliderCenterWorldPos() ?? null;
    void role.firebullet(aim, 0, 'fireTalisman', { info: { ...info }, from: skill.behind() });
  });
});

export const webWithShots = withShots((skill, target, [, ratio]) => {
  const info = skill.shot(ratio, { speed: 1000, element: ElementType.Soil });
  const shot = { info, from: skill.behind(), onDamage: leaving(BuffType.RoleCobweb) };
  void skill.role.firebullet(target.getColliderCenterWorldPos(), 0, 'bullet_heroSkin_22', shot);
});

export const frostWithShots = withShots((skill, target, [, ratio]) => {
  const { x, y } = skill.role.node.worldPosition;
  const info = skill.shot(ratio, { element: ElementType.Water });
  const shot = { info, from: { x, y: y + 200 }, onDamage: leaving(BuffType.Freeze) };
  void skill.role.firebullet(target.getColliderCenterWorldPos(), 0, 'spiritSword', shot);
});

// ---- with spells -----------------------------------------------------------------------------------------------------

/** Lightning strikes his target. */
export const thunderAfterSpells: PartnerSkill = (skill, [chance, ratio]) => {
  const { role } = skill;
  role.setUseTaoismCallback(() => {
    if (!role.targetEnemy || !happens(chance)) return;
    const from = { x: role.targetEnemy.node.worldPosition.x, y: role.node.worldPosition.y };
    void role.firebullet({ x: from.x, y: from.y - 500 }, 0, 'bullet_heroSkin_24', {
      info: skill.shot(ratio, { speed: 0, bulletPenetrations: 99, element: ElementType.Gold }),
      from,
      onDamage: leaving(BuffType.RoleDizziness),
      onSpawned: bolt => bolt instanceof Laser && bolt.setDamageSettings(PACE, 1),
    });
  });
};
