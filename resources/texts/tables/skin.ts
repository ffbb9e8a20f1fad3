/** The eight partners, and how each is won. */
export default {
  skin_1: ['阿乾', '阿乾', 'Qian'],
  skin_2: ['离灯', '離燈', 'Li'],
  skin_3: ['巽竹', '巽竹', 'Xun'],
  skin_4: ['艮山', '艮山', 'Gen'],
  skin_5: ['坎舟', '坎舟', 'Kan'],
  skin_6: ['坤铃', '坤鈴', 'Kun'],
  skin_7: ['兑珠', '兌珠', 'Dui'],
  skin_8: ['震鼓', '震鼓', 'Zhen'],

  skin_9: ['漏雨观最小的徒弟。先冲，再想，最后喊饿。', '漏雨觀最小的徒弟。先衝，再想，最後喊餓。', 'The youngest student of the temple. Charges, then thinks, then asks for dinner.'],
  skin_10: ['师姐，什么都会。背师弟回家，也会了。', '師姐，什麼都會。背師弟回家，也會了。', 'Senior Sister. Can do everything. By now that includes carrying her brother home.'],
  skin_11: ['休假中的边防兵。下令的是她，听令的也是她。', '休假中的邊防兵。下令的是她，聽令的也是她。', 'A border guard on leave. She gives the orders. She also takes them.'],
  skin_12: ['道观的厨子。斧头白天劈柴，现在没有白天。', '道觀的廚子。斧頭白天劈柴，現在沒有白天。', "The temple's cook. His axe splits wood by day. There is no day now."],
  skin_13: ['渡口的郎中。方子写得很长，最后一行总是：睡觉。', '渡口的郎中。方子寫得很長，最後一行總是：睡覺。', 'The ferry doctor. Long prescriptions. The last line always says: nap.'],
  skin_14: ['赶尸人的女儿。一路点人头，多出来的也带上。', '趕屍人的女兒。一路點人頭，多出來的也帶上。', "A corpse driver's daughter. Counts heads on the way. Extra ones may come along."],
  skin_15: ['采珠人。海底不怕，妖怪不怕，怕袜子湿。', '採珠人。海底不怕，妖怪不怕，怕襪子濕。', 'A pearl diver. Not afraid of the deep, nor of demons. Of wet socks, yes.'],
  skin_16: ['雷部的文书。章盖下去，雷就下来。', '雷部的文書。章蓋下去，雷就下來。', 'Clerk of thunder. First the stamp comes down, then the lightning.'],

  skin_17: ['默认解锁', '預設解鎖', 'Default Unlock'],
  skin_18: ['【登录第{0}天奖励】', '【登入第{0}天獎勵】', '[Reward for logging in on Day {0}]'],
  skin_19: ['【通过关卡：{0}】', '【通過關卡：{0}】', '[Clear {0}]'],
  skin_20: ['【尊享等级达到{0}】', '【尊享等級達到{0}】', '[VIP level reaches {0}]'],
  skin_21: ['【累计观看{0}次视频】', '【累計觀看{0}次影片】', '[Accumulated viewing of {0} ads]'],
  skin_22: ['【通过关卡：{0}】', '【通過關卡：{0}】', '[Clear {0}]'],
  skin_23: ['【任意伙伴达到{0}星】', '【任意夥伴達到{0}星】', '[Any partner reaches {0} stars]'],
  skin_24: ['【尊享等级达到{0}】', '【尊享等級達到{0}】', '[VIP level reaches {0}]'],
};
