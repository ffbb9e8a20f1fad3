/** What comes before the first game: the notice, the heading and words of its picture, and the film with a line for each shot. */
export default {
  UIHint_1: ['同意', '同意', 'Agree'],
  UIHint_2: ['跳过剧情 >>', '跳過劇情 >>', 'Skip'],
  UIHint_3: ['温馨提示', '貼心提醒', 'Before You Start'],
  UIHint_4: [
    '本游戏讲的是道士与妖怪的故事，情节纯属虚构。\n游戏进度只保存在这台设备上。清除浏览器数据，进度也会一并清除。\n部分奖励需要看完一段视频才能领取，看不看由你决定。\n请注意休息，合理安排游戏时间。',
    '本遊戲講的是道士與妖怪的故事，情節純屬虛構。\n遊戲進度只儲存在這台裝置上。清除瀏覽器資料，進度也會一併清除。\n部分獎勵要看完一段影片才能領取，看不看由你決定。\n請注意休息，合理安排遊戲時間。',
    "This is a story about Taoists and demons. All of it is invented.\nYour progress is kept on this device only. Clearing the browser's data deletes it.\nSome rewards ask you to watch a video to the end. Whether you do is up to you.\nPlease take breaks and mind your playing time.",
  ],
  UIHint_5: ['朱砂让妖怪睡得很沉。师父把它卖了。', '硃砂讓妖怪睡得很沉。師父把它賣了。', 'Cinnabar kept demons asleep. The Master sold it.'],
  UIHint_6: ['买主拿它漆了伞。天就黑了。', '買主拿它漆了傘。天就黑了。', 'A lady painted her umbrella with it. Night fell.'],
  UIHint_7: ['大家点上灯，等天亮。', '大家點上燈，等天亮。', 'People lit lanterns and waited for morning.'],
  UIHint_8: ['妖怪先醒了，还排了队。', '妖怪先醒了，還排了隊。', 'The demons woke first. They formed a queue.'],
  UIHint_9: ['师姐叫小师弟躺着别动。', '師姐叫小師弟躺著別動。', 'Junior Brother was told to stay in bed.'],
  UIHint_t_1: ['正在加载中，请稍候...', '載入中，請稍候...', 'Loading, please wait...'],
  UIHint_t_2: ['加载失败，请重试', '載入失敗，請重試', 'Loading failed, please try again'],
  UIHint_t_3: ['关卡信息错误，请重试', '關卡資訊錯誤，請重試', 'Level information error, please try again'],
};
