/** What can be worn: six pieces of equipment, then six kinds of weapon. */
export default {
  RoleEquipDataManager_n_1: ['道袍', '道袍', 'Robe'],
  RoleEquipDataManager_n_2: ['长裤', '長褲', 'Trousers'],
  RoleEquipDataManager_n_3: ['护手', '護手', 'Gloves'],
  RoleEquipDataManager_n_4: ['快靴', '快靴', 'Shoes'],
  RoleEquipDataManager_n_5: ['指环', '指環', 'Ring'],
  RoleEquipDataManager_n_6: ['挂坠', '掛墜', 'Pendant'],
  RoleEquipDataManager_n_7: ['长剑', '長劍', 'Long Sword'],
  RoleEquipDataManager_n_8: ['长枪', '長槍', 'Long Spear'],
  RoleEquipDataManager_n_9: ['斧头', '斧頭', 'Axe'],
  RoleEquipDataManager_n_10: ['黄符', '黃符', 'Yellow Talisman'],
  RoleEquipDataManager_n_11: ['道铃', '道鈴', 'Dao Bell'],
  RoleEquipDataManager_n_12: ['法珠', '法珠', 'Orb'],
};
