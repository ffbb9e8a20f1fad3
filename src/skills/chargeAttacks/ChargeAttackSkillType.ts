/** The charge attacks, by the column `ChargeAttack` of `genius_wq`. */
export enum ChargeAttackSkillType {
  Sword_1 = 1,
  Spear_1 = 2,
  Axe_1 = 3,
  Talisman_1 = 4,
  DaoLing_1 = 5,
  FaZhu_1 = 6,
}
