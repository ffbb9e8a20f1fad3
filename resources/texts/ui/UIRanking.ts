/** The leaderboard of ways to play. */
export default {
  UIRanking_1: ['流派热度排行榜', '流派熱度排行榜', 'Popular Builds'],
  UIRanking_2: ['天赋预览', '天賦預覽', 'Talents'],
  UIRanking_3: ['一键应用', '一鍵套用', 'Apply'],
  RankingItem_r_1: ['本周热度：', '本週熱度：', 'Popularity this week:'],
  RankingItem_r_2: ['人次', '人次', 'uses'],
  RankingItem_t_1: ['一键应用成功', '一鍵套用成功', 'One-click application successful'],
  UIRankingGenius_t_1: ['当前等级已学习其他天赋，无法学习该天赋', '目前等級已學習其他天賦，無法學習此天賦', 'Other talents have already been learned in the current level, so this talent cannot be learned'],
};
