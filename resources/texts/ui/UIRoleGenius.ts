/** The talent tower. */
export default {
  UIRoleGenius_1: ['学习', '學習', 'Learning'],
  UIRoleGenius_2: ['重置', '重置', 'Reset'],
  UIRoleGenius_3: ['天赋成长', '天賦成長', 'Talent Growth '],
  geniusLevelItem_1: ['等级', '等級', 'Level'],
  UIRoleGenius_n_1: ['当前层已学习其他天赋，无法学习该天赋', '這一層已學習其他天賦，無法學習此天賦', 'Other talents have already been learned in the current tier, so this talent cannot be learned'],
  UIRoleGenius_n_2: ['天赋学习成功', '天賦學習成功', 'Learning Talent Success'],
  UIRoleGenius_n_3: ['天赋重置成功', '天賦重置成功', 'Resetting talents was successful'],
  RoleGeniusDataManager_t_1: ['天赋点不足，无法学习该天赋', '天賦點數不足，無法學習此天賦', 'Insufficient talent points, unable to learn this talent'],
  RoleGeniusDataManager_t_2: ['前置天赋未学习，无法学习该天赋', '尚未學習前置天賦，無法學習此天賦', 'Prerequisite talent not learned, unable to learn this talent'],
  RoleGeniusDataManager_t_3: ['当前等级已学习其他天赋，无法学习该天赋', '目前等級已學習其他天賦，無法學習此天賦', 'Other talents have already been learned in the current level, so this talent cannot be learned'],
};
