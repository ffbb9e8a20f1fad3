import { BattleManager } from '#battle/BattleManager';
import { battleScreen } from '#battle/BattleScreen';
import { happens } from '#battle/happens';
import type { AdditionType } from '#frame/types/AdditionInfo';
import { FlotageType } from '#frame/types/battleKinds';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import type { WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { Bonus } from '#skills/Bonus';
import type { PartnerSkill } from './SkinSkillBace';

/** Partners' skills that give the hero something. */

/** How high over him energy appears, and how much of it. */
const ENERGY = { flame: 150, number: 120 };

/** Some skills need a kind of weapon. */
export const withWeapon =
  (type: WeaponType, begin: PartnerSkill): PartnerSkill =>
  (skill, values) => {
    const { nearWeaponType, farWeaponType } = skill.role;
    if (type === nearWeaponType || type === farWeaponType) begin(skill, values);
  };

/** A stat is better for the whole battle. */
export const better =
  (stat: AdditionType): PartnerSkill =>
  ({ role }, [share]) =>
    new Bonus(role, stat).set(share);

/** A spell may bring back some of the energy that pays for the next ones. */
export const energyAfterSpells: PartnerSkill = (skill, [chance, amount, seconds]) => {
  const { role } = skill;
  role.setUseTaoismCallback(() => {
    if (!skill.acts(chance)) return;
    skill.rest(seconds);
    const { x, y } = role.node.worldPosition;
    battleScreen()?.flyFlame({ x, y: y + ENERGY.flame }, amount);
    role.say(amount, FlotageType.EnergyFont, ENERGY.number, '+');
  });
};

/** Demons may lose a few coins more, so many times a battle. */
export const goldFromKills: PartnerSkill = (_, [chance, least, most, times]) => {
  let count = 0;
  const driver = BattleManager.instance;
  BattleManager.level.setOnEnemyKilledCallback(({ node }) => {
    if (count >= times || !happens(chance)) return;
    count++;
    const gold = [GameItemData.of(GameItemType.Gold, 1, vell.random.getRandomInt(least, most + 1))];
    driver.addItemToBag(gold);
    driver.spawnEquip(node.worldPosition, gold, true);
  });
};

/** Without a shield he may get one as he swings. */
export const shieldWithBlows: PartnerSkill = (skill, [chance, share, seconds]) => {
  const { role } = skill;
  role.setAttackBeforeCallback(() => {
    if (role.shield > 0 || !skill.acts(chance)) return;
    skill.rest(seconds);
    role.addShieldByPercent(share);
  });
};

/** As he swings he may begin to heal, once a second. */
export const healingWithBlows: PartnerSkill = (skill, [chance, share, seconds, times]) => {
  const { role } = skill;
  role.setAttackBeforeCallback(() => {
    if (!skill.acts(chance)) return;
    skill.rest(seconds);
    for (let i = 0; i < times; i++) role.scheduleOnce(() => role.AddHP(role.maxHp * share, 'healingEffect'), i);
  });
};
