/** Levelling up, and the ladder of lasting growth that comes with it. */
export default {
  UIRoleLevelUp_1: ['荣耀升级', '榮耀升級', 'Upgrade Plus'],
  UIRoleLevelUp_2: ['添加桌面', '加到桌面', 'Add Desktop'],
  UIRoleLevelUp_3: ['选择升级属性', '選擇升級屬性', 'Choose your upgrade'],
  UIRoleLevelUp_t_1: ['升级成功', '升級成功', 'Level up'],
  UIRoleLevelUp_t_2: ['升级成功，属性提升完成', '升級成功，屬性提升完成', 'Level up, and your stats have grown'],
  UIRoleLevelGrowUp_1: ['等级成长', '等級成長', 'Level Growth'],
  UIRoleLevelGrowUp_2: ['等级总加成', '等級總加成', 'Total from levels'],
  UIRoleLevelGrowUp_3: ['转生总加成', '轉生總加成', 'Total from reincarnations'],
  UIRoleLevelGrowUp_n_1: ['最终增伤:', '最終增傷:', 'Final Damage: '],
  UIRoleLevelGrowUp_n_2: ['最终减伤:', '最終減傷:', 'Final Reduction: '],
  GrowUpItem_1: ['提升', '提升', 'Raise'],
  GrowUpItem_2: ['分享', '分享', 'Share'],
  GrowUpItem_3: ['添加桌面', '加到桌面', 'Add Desktop'],
  GrowUpItem_t_1: ['该等级已提升过属性', '此等級已提升過屬性', 'This level has already raised your stats'],
  GrowUpItem_t_2: ['当前等级未达到，无法提升属性', '尚未達到此等級，無法提升屬性', 'Reach this level first, then raise your stats'],
};
