/** What an item is, and where more of it can be had. */
export default {
  UISkip_1: ['获取途径', '取得方式', 'Where to Get It'],
  UISkip_2: ['暂时没有可前往的地方', '目前沒有可前往的地方', 'There is currently nowhere to go for this'],
  UISkip_3: ['拥有：', '擁有：', 'Owns: '],
  SkipItem_t_1: ['请先结束战斗', '請先結束戰鬥', 'Please end the battle first'],
};
