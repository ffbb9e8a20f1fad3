/** The daily and weekly tasks. */
export default {
  task_1: ['完成每日签到{0}次', '完成每日簽到{0}次', 'Complete daily check-in {0} times'],
  task_2: ['累计在线{0}分钟', '累計線上{0}分鐘', 'Accumulated {0} minutes online'],
  task_3: ['消耗{0}铜钱', '消耗{0}銅錢', 'Consume {0} copper coins'],
  task_4: ['挑战百宝冢{0}次', '挑戰百寶塚{0}次', 'Challenge the Abyss {0} times '],
  task_5: ['消耗{0}把洛阳铲', '消耗{0}把洛陽鏟', 'Consume {0} Luoyang Spades'],
  task_6: ['消耗{0}点体力', '消耗{0}點體力', 'Consume {0} Stamina Points'],
  task_7: ['开启{0}个武器宝箱', '開啟{0}個武器寶箱', 'Open {0} Weapon Treasure Chest'],
  task_8: ['开启{0}个道术宝箱', '開啟{0}個道術寶箱', 'Open {0} Spell Treasure Chest'],
  task_9: ['观看任意视频{0}次', '觀看任意影片{0}次', 'Watch any advertisement {0} times'],
  task_10: ['观看任意视频{0}次', '觀看任意影片{0}次', 'Watch any advertisement {0} times'],
};
