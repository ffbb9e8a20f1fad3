/** What the next stars of a pet bring. */
export default {
  pet_star_1: ['（5星激活新技能）', '（5星啟用新技能）', '(5-star activation of new skill) '],
  pet_star_2: ['（10星激活新技能）', '（10星啟用新技能）', '(10-star activation of new skill) '],
  pet_star_3: ['（15星激活新技能）', '（15星啟用新技能）', '(15-star activation of new skill) '],
  pet_star_4: ['（最高20星）', '（最高20星）', '(20 stars at most) '],
};
