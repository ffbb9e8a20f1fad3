/** The helps on the level map: names, then what they give. */
export default {
  gk_buff_1: ['攻击提升', '攻擊提升', 'Attack Increase'],
  gk_buff_2: ['防御提升', '防禦提升', 'Defense Increase'],
  gk_buff_3: ['经验提升', '經驗提升', 'Experience Enhancement '],
  gk_buff_4: ['攻击+{0}', '攻擊+{0}', 'Att + {0}'],
  gk_buff_5: ['防御+{0}', '防禦+{0}', 'Def + {0}'],
  gk_buff_6: ['经验+{0}', '經驗+{0}', 'Exp + {0}'],

  gk_buff_7: ['生命提升', '生命提升', 'HP Increase'],
  gk_buff_8: ['治疗提升', '治療提升', 'Healing Increase'],
  gk_buff_9: ['充能提升', '充能提升', 'Charge Increase'],
  gk_buff_10: ['暴击提升', '爆擊提升', 'Critical Increase'],
  gk_buff_11: ['吸血', '吸血', 'Life Steal'],
  gk_buff_12: ['闪避提升', '閃避提升', 'Dodge Increase'],
  gk_buff_13: ['生命+{0}', '生命+{0}', 'HP + {0}'],
  gk_buff_14: ['治疗+{0}', '治療+{0}', 'Healing + {0}'],
  gk_buff_15: ['充能+{0}', '充能+{0}', 'Charge + {0}'],
  gk_buff_16: ['暴击+{0}', '爆擊+{0}', 'Crit + {0}'],
  gk_buff_17: ['吸血+{0}', '吸血+{0}', 'Life Steal + {0}'],
  gk_buff_18: ['闪避+{0}', '閃避+{0}', 'Dodge + {0}'],
};
