/** The privileges of the VIP levels. */
export default {
  vip_qy_1: ['角色获得经验+{0}。', '角色獲得經驗+{0}。', 'The character gains experience +{0}.'],
  vip_qy_2: ['每日赠送{0}灵石。', '每日贈送{0}靈石。', 'Daily gift of {0} Spirit Stones.'],
  vip_qy_3: ['每日赠送洛阳铲x{0}。', '每日贈送洛陽鏟x{0}。', 'Daily gift: Luoyang Spade x{0}.'],
  vip_qy_4: ['每日赠送寻宝令x{0}。', '每日贈送尋寶令x{0}。', 'Daily gift of Treasure Hunt Token x{0}.'],
  vip_qy_5: ['装备打孔成功率+{0}。', '裝備打孔成功率+{0}。', 'Hole punching success rate +{0}.'],
  vip_qy_6: ['装备赋灵重置消耗材料-{0}。', '裝備賦靈重置消耗材料-{0}。', 'Equipment Infusion Reset Consumes Material - {0}.'],
  vip_qy_7: ['每日商城商品价格-{0}。', '每日商城商品價格-{0}。', 'Daily Mall Product Price - {0}.'],
  vip_qy_8: ['分解装备获得材料+{0}。', '分解裝備獲得材料+{0}。', 'Decompose equipment to obtain materials +{0}.'],
};
