/** The list of what opens next, with a small reward each. */
export default {
  UIAdvanceNotice_1: ['通关奖励', '通關獎勵', 'Clearance Reward'],
  UIAdvanceNotice_2: ['前往', '前往', 'Go to'],
  AdvanceNoticeItem_t_1: ['功能未解锁，无法领取奖励', '功能尚未解鎖，無法領取獎勵', 'The function is not unlocked, so the reward cannot be claimed'],
};
