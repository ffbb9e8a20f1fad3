/** Being reborn: what it asks for and what it gives. */
export default {
  UIRoleReincarnation_1: ['角色进阶', '角色進階', 'Character Advancement'],
  UIRoleReincarnation_2: ['转生条件：', '轉生條件：', 'You need:'],
  UIRoleReincarnation_3: ['转生增益：', '轉生增益：', 'You gain:'],
  UIRoleReincarnation_4: ['角色装备：', '角色裝備：', 'Equipment rank:'],
  UIRoleReincarnation_5: ['战力提升！', '戰力提升！', 'More Combat Power!'],
  UIRoleReincarnation_n_1: ['已达最高转生等级', '已達最高轉生等級', 'You have reached the last reincarnation'],
  UIRoleReincarnation_n_2: ['当前等级:', '目前等級:', 'Current level: '],
  UIRoleReincarnation_n_3: ['1、等级达到', '1、等級達到', '1. Reach '],
  UIRoleReincarnation_n_4: ['2、修炼进度达到', '2、修煉進度達到', '2. Cultivation Progress at '],
  UIRoleReincarnation_n_5: ['已达最高转生等级:', '已達最高轉生等級:', 'You have reached the last reincarnation'],
  UIRoleReincarnation_n_6: ['没有找到对应的转生等级:', '沒有找到對應的轉生等級:', 'No such reincarnation: '],
  UIRoleReincarnation_n_7: ['角色等级不足，无法转生', '角色等級不足，無法轉生', 'Your level is too low for a reincarnation'],
  UIRoleReincarnation_n_8: ['当前成长值未达标，无法转生', '目前成長值未達標，無法轉生', 'Your Cultivation Progress is too low for a reincarnation'],
  UIRoleReincarnation_n_9: ['材料不足，无法转生', '材料不足，無法轉生', 'Not enough materials for a reincarnation'],
  UIRoleReincarnation_n_10: ['角色转生成功', '角色轉生成功', 'You have been reborn'],
};
