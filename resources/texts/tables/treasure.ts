/** The four treasures of the tomb. */
export default {
  treasure_1: ['七星剑', '七星劍', 'Seven Star Sword '],
  treasure_2: ['千山镜', '千山鏡', 'Qianshan Mirror'],
  treasure_3: ['万魂幡', '萬魂幡', 'Ten Thousand Soul Sails'],
  treasure_4: ['镇魂铃', '鎮魂鈴', 'Zhenhun Bell'],
  treasure_5: ['闪避+{0}', '閃避+{0}', 'Dodge + {0}'],
  treasure_6: ['格挡+{0}', '格擋+{0}', 'Block + {0}'],
  treasure_7: ['急速+{0}', '急速+{0}', 'Speed + {0} '],
  treasure_8: ['充能+{0}', '充能+{0}', 'Charge + {0}'],
};
