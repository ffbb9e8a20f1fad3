/** The loading screen with its health advice, and the greeting at launch. */
export default {
  Main_t_1: ['天还没亮，进来吧。', '天還沒亮，進來吧。', 'Still dark outside. Come in.'],
  UILoad_1: [
    '<size=26>《健康游戏忠告》</size>\n抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。\n合理安排时间，享受健康生活。',
    '<size=26>《健康遊戲忠告》</size>\n抵制不良遊戲，拒絕盜版遊戲。注意自我保護，謹防受騙上當。\n適度遊戲益腦，沉迷遊戲傷身。\n合理安排時間，享受健康生活。',
    '<size=26>Health Announcement</size>\nResist bad games, reject pirated games. \nPay attention to self-protection and beware of being deceived.\nModerate gaming benefits the brain, \nwhile excessive gaming harms the body.\nReasonably arrange your time and enjoy a healthy life.',
  ],
  // In English the advice needs the room.
  UILoad_2: ['版本：', '版本：', ''],
  UILoad_n_1: ['加载中：', '載入中：', 'Loading:'],
};
