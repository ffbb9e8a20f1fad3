/** The card of a weapon: its effects, its stars, and what is left of it when it is taken apart. */
export default {
  UIWeaponInfoPopup_1: ['【武器分解后，返还全部武器材料】', '【武器分解後，返還全部武器材料】', '[Returns all materials]'],
  WeaponInfoItem_1: ['武器效果', '武器效果', 'Weapon Effects'],
  WeaponInfoItem_2: ['星级属性', '星級屬性', 'Star Attribute'],
  WeaponInfoItem_3: ['（拥有生效）', '（擁有即生效）', '(works while owned)'],
  WeaponInfoItem_4: ['星级觉醒效果', '星級覺醒效果', 'Star Awakenings'],
  WeaponInfoItem_5: ['全局攻击', '全域攻擊', 'Global Attack'],
  WeaponInfoItem_6: ['伤害倍率:', '傷害倍率:', 'Multiplier: '],
  WeaponInfoItem_t_1: ['穿戴中的武器无法分解！', '穿戴中的武器無法分解！', 'Put the weapon down first, then decompose it'],
  WeaponInfoItem_t_2: ['普通品质武器无法分解！', '普通品質的武器無法分解！', 'Weapons of Normal quality cannot be decomposed'],
};
