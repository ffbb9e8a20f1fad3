/** The end of a battle: the spoils of a victory, and the advice after a defeat. */
export default {
  UIBattleWin_1: ['继续', '繼續', 'Continue Game'],
  UIBattleWin_2: ['双倍奖励', '雙倍獎勵', 'Double Rewards'],
  UIBattleWin_3: ['已领取', '已領取', 'Claimed'],
  UIBattleWin_4: ['大获全胜', '大獲全勝', 'Victory'],
  UIBattleWin_t_1: ['已领取双倍奖励', '已領取雙倍獎勵', 'has received double rewards '],
  UIBattleFail_1: ['你可以通过以下途径变强！', '你可以用以下方式變強！', 'You can become stronger through the following channels! '],
  UIBattleFail_2: ['强化角色', '強化角色', 'Strengthened Role '],
  UIBattleFail_3: [
    '提升<color=#ff8f7a>等级</color>、<color=#ff8f7a>装备</color>、<color=#ff8f7a>天赋</color>和<color=#ff8f7a>修炼进度</color>',
    '提升<color=#ff8f7a>等級</color>、<color=#ff8f7a>裝備</color>、<color=#ff8f7a>天賦</color>和<color=#ff8f7a>修煉進度</color>',
    'Raise <color=#ff8f7a>level</color>, <color=#ff8f7a>equipment</color>, <color=#ff8f7a>talents</color> and <color=#ff8f7a>Cultivation</color>',
  ],
  UIBattleFail_4: ['打开宝箱', '打開寶箱', 'Open the treasure chest'],
  UIBattleFail_5: [
    '提升宝箱<color=#ff8f7a>等级</color>，获得更好的<color=#ff8f7a>装备</color>和<color=#ff8f7a>新道术</color>',
    '提升寶箱<color=#ff8f7a>等級</color>，獲得更好的<color=#ff8f7a>裝備</color>和<color=#ff8f7a>新道術</color>',
    'Higher chest <color=#ff8f7a>level</color>: better <color=#ff8f7a>equipment</color> and <color=#ff8f7a>new spells</color>',
  ],
  UIBattleFail_6: ['培养宠物', '培養寵物', 'Raise Pets '],
  UIBattleFail_7: [
    '孵化<color=#ff8f7a>新宠物</color>，提升<color=#ff8f7a>品质</color>和<color=#ff8f7a>星级</color>',
    '孵化<color=#ff8f7a>新寵物</color>，提升<color=#ff8f7a>品質</color>和<color=#ff8f7a>星級</color>',
    'Hatch <color=#ff8f7a>new pets</color>, better in <color=#ff8f7a>quality</color> and <color=#ff8f7a>stars</color>',
  ],
  UIBattleFail_8: ['这次不行', '這次不行', 'Not This Time'],
  UIBattleFail_t_1: ['请先完成当前引导', '請先完成目前的引導', 'Please complete the current guide first'],
};
