/** Online chests. Uncle Chest knows them all by name. */
export default {
  box_weapon_1: ['铜宝箱', '銅寶箱', 'Copper Treasure Chest'],
  box_weapon_2: ['银宝箱', '銀寶箱', 'Silver Treasure Chest'],
  box_weapon_3: ['金宝箱', '金寶箱', 'Golden Treasure Chest'],
  box_weapon_4: ['华丽宝箱', '華麗寶箱', 'Magnificent Treasure Chest '],
  box_weapon_5: ['箱伯的小侄子，有铜钱和一件装备。', '箱伯的小姪子，有銅錢和一件裝備。', "Uncle Chest's youngest nephew. Holds Copper Coins and a piece of equipment."],
  box_weapon_6: ['箱伯的大侄子，铜钱和装备更好。', '箱伯的大姪子，銅錢和裝備更好。', 'An older nephew. Better equipment, more Copper Coins.'],
  box_weapon_7: ['箱伯的堂兄，逢年过节才来。装备很好。', '箱伯的堂兄，逢年過節才來。裝備很好。', 'A cousin who only comes on holidays. Very good equipment.'],
  box_weapon_8: ['箱伯家的族长，出门带着最好的装备。', '箱伯家的族長，出門帶著最好的裝備。', 'The head of the family. Travels with the best equipment of all.'],
};
