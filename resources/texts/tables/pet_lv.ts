/** The stages of a pet's life. */
export default {
  pet_lv_1: ['（50级可进化）', '（50級可進化）', '(Evolvable at Level 50) '],
  pet_lv_2: ['（100级可进化）', '（100級可進化）', '(Evolvable at Level 100) '],
  pet_lv_3: ['（可升至150级）', '（可升至150級）', '(can be upgraded to level 150) '],
  pet_lv_4: ['（已满级）', '（已滿級）', '(Max Level) '],
  pet_lv_5: ['幼年期', '幼年期', 'Infancy'],
  pet_lv_6: ['成长期', '成長期', 'Growth Stage '],
  pet_lv_7: ['巅峰期', '巔峰期', 'Peak Period'],
};
