/** Number words: the units of large numbers (10^16, 10^12, 10^8, 10^4; in English 10^15, 10^12, 10^9, 10^3), then one to ten. */
export default {
  FloatExtension_1: ['京', '京', 'Q'],
  FloatExtension_2: ['兆', '兆', 'T'],
  FloatExtension_3: ['亿', '億', 'B'],
  FloatExtension_4: ['万', '萬', 'K'],
  FloatExtension_5: ['一', '一', 'One'],
  FloatExtension_6: ['二', '二', 'Two'],
  FloatExtension_7: ['三', '三', 'Three'],
  FloatExtension_8: ['四', '四', 'Four'],
  FloatExtension_9: ['五', '五', 'Five'],
  FloatExtension_10: ['六', '六', 'Six '],
  FloatExtension_11: ['七', '七', 'Seven '],
  FloatExtension_12: ['八', '八', 'Eight'],
  FloatExtension_13: ['九', '九', 'Nine '],
  FloatExtension_14: ['十', '十', 'Ten '],
  // 10^6, a unit in English only.
  FloatExtension_15: ['百万', '百萬', 'M'],
};
