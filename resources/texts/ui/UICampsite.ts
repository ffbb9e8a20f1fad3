/** The camp behind the temple: the names of its buildings. */
export default {
  UICampsite_1: ['镇妖塔', '鎮妖塔', 'Demon Suppression Tower '],
  UICampsite_2: ['百宝冢', '百寶塚', 'Abyss '],
  UICampsite_3: ['封魔墓', '封魔墓', 'Sealed Demon Tomb'],
  UICampsite_4: ['未知之地', '未知之地', 'Unknown Territory'],
  UICampsite_t_1: ['暂未开放，敬请期待！', '尚未開放，敬請期待！', 'Not yet available, please stay tuned!'],
};
