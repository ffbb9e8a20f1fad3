/** The eight qualities, from plain to rainbow. */
export default {
  GameItemManager_n_1: ['普通', '普通', 'Normal'],
  GameItemManager_n_2: ['优秀', '優秀', 'Good'],
  GameItemManager_n_3: ['精良', '精良', 'Excellent'],
  GameItemManager_n_4: ['史诗', '史詩', 'Epic'],
  GameItemManager_n_5: ['传说', '傳說', 'Legend'],
  GameItemManager_n_6: ['神话', '神話', 'Mythology'],
  GameItemManager_n_7: ['梦幻', '夢幻', 'Dreamy'],
  GameItemManager_n_8: ['炫彩', '炫彩', 'Colorful'],
};
