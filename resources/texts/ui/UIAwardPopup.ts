/** The popup that shows what was won. */
export default {
  UIAwardPopup_1: ['获得奖励', '獲得獎勵', 'Rewards'],
};
