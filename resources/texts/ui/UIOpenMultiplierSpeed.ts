/** Borrowing a faster battle for a video. */
export default {
  UIOpenMultiplierSpeed_1: ['提示', '提示', 'Prompt'],
  UIOpenMultiplierSpeed_2: ['当前已使用：', '目前已使用：', 'Currently used:'],
  UIOpenMultiplierSpeed_3: ['暂不使用', '暫不使用', 'Not now'],
  UIOpenMultiplierSpeed_4: ['立即使用', '立即使用', 'Use immediately'],
  UIOpenMultiplierSpeed_5: ['使用<color=#DE4746>10</color>次后，永久解锁该倍速。现在使用吗？', '使用<color=#DE4746>10</color>次後，永久解鎖此倍速。現在要使用嗎？', 'After <color=#DE4746>10</color> uses this speed is yours for good. Use it now?'],
  UIOpenMultiplierSpeed_n_1: ['获得5分钟1.5倍速', '獲得5分鐘1.5倍速', 'Get 5 minutes at 1.5x speed'],
  UIOpenMultiplierSpeed_n_2: ['获得5分钟2倍速', '獲得5分鐘2倍速', 'Get 5 minutes at 2x speed'],
};
