/** The notice before the first game; its last two texts are the heading and the words of its picture. */
export default {
  UIHint_1: ['同意', '同意', 'Agree'],
  UIHint_2: ['跳过剧情 >>', '跳過劇情 >>', 'Skip'],
  UIHint_3: ['温馨提示', '貼心提醒', 'Before You Start'],
  UIHint_4: [
    '本游戏讲的是道士与妖怪的故事，情节纯属虚构。\n游戏进度只保存在这台设备上。清除浏览器数据，进度也会一并清除。\n部分奖励需要看完一段视频才能领取，看不看由你决定。\n请注意休息，合理安排游戏时间。',
    '本遊戲講的是道士與妖怪的故事，情節純屬虛構。\n遊戲進度只儲存在這台裝置上。清除瀏覽器資料，進度也會一併清除。\n部分獎勵要看完一段影片才能領取，看不看由你決定。\n請注意休息，合理安排遊戲時間。',
    "This is a story about Taoists and demons. All of it is invented.\nYour progress is kept on this device only. Clearing the browser's data deletes it.\nSome rewards ask you to watch a video to the end. Whether you do is up to you.\nPlease take breaks and mind your playing time.",
  ],
  UIHint_t_1: ['正在加载中，请稍候...', '載入中，請稍候...', 'Loading, please wait...'],
  UIHint_t_2: ['加载失败，请重试', '載入失敗，請重試', 'Loading failed, please try again'],
  UIHint_t_3: ['关卡信息错误，请重试', '關卡資訊錯誤，請重試', 'Level information error, please try again'],
};
