/** An item's cell, on every screen. */
export default {
  AwardItem_1: ['极品', '極品', 'Perfect'],
  AwardItem_t_1: ['请先完成当前引导', '請先完成目前的引導', 'Please complete the current guide first'],
};
