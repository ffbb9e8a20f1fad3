/** The abyss: one layer after the other, for one token each. */
export default {
  UIChasm_1: ['战力：', '戰力：', 'Combat Power:'],
  UIChasm_2: ['本层奖励', '本層獎勵', 'Level Rewards'],
  UIChasm_3: ['挑战上层', '挑戰上層', 'Challenge the Upper Level'],
  UIChasm_4: ['挑战', '挑戰', 'Challenge'],
  UIChasm_5: ['扫荡上层', '掃蕩上層', 'Sweep the Upper Level'],
  UIChasm_6: ['通关奖励', '通關獎勵', 'Level Clear Reward'],
  UIChasm_7: ['打开宝箱', '打開寶箱', 'Open the treasure chest'],
  UIChasm_8: ['寻宝令', '尋寶令', 'Treasure Hunt Token'],
  UIChasm_t_1: ['今日次数已用完，明日可免费获得挑战机会', '今日次數已用完，明日可免費獲得挑戰機會', "Today's opportunities have been exhausted, and you can get a free challenge opportunity tomorrow"],
  UIChasm_t_2: ['已经是第一层，无法挑战', '已經是第一層，無法挑戰', 'is already the first level and cannot be challenged '],
  UIChasm_t_4: ['关卡信息错误', '關卡資訊錯誤', 'Level information error'],
  UIChasm_t_5: ['今日观看视频次数已达上限', '今日觀看影片的次數已達上限', 'You have reached the daily limit for watching ads'],
};
