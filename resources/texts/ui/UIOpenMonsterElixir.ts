/** A Monster Core picked up in battle, to be refined into lasting stats; the level-up popup names its stats alike. */
export default {
  UIOpenMonsterElixir_1: ['炼化妖丹，永久提升属性', '煉化妖丹，永久提升屬性', 'Refine the Monster Core for lasting stats'],
  UIOpenMonsterElixir_2: ['攻击力', '攻擊力', 'Attack'],
  UIOpenMonsterElixir_3: ['攻击', '攻擊', 'Att'],
  UIOpenMonsterElixir_4: ['防御力', '防禦力', 'Defense'],
  UIOpenMonsterElixir_5: ['防御', '防禦', 'Def'],
  UIOpenMonsterElixir_6: ['生命', '生命', 'HP'],
  UIOpenMonsterElixir_7: ['经验值', '經驗值', 'Experience'],
  UIOpenMonsterElixir_8: ['经验', '經驗', 'Exp'],
  UIOpenMonsterElixir_9: ['忍痛放弃', '忍痛放棄', 'Regretfully give up'],
  UIOpenMonsterElixir_10: ['立即炼化', '立即煉化', 'Immediately refine'],
  UIOpenMonsterElixir_n_1: ['今日妖丹掉落上限', '今日妖丹掉落上限', "Today's limit on the number of Monster Cores dropped"],
  UIOpenMonsterElixir_n_2: ['没有可炼化的妖丹', '沒有可煉化的妖丹', 'There are no Monster Cores available for refining'],
  UIOpenMonsterElixir_n_3: ['炼化成功，属性提升已生效', '煉化成功，屬性提升已生效', 'Refining successful, attribute enhancement has taken effect '],
};
