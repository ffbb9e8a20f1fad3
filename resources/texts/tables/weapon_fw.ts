/** What a weapon learns as it gets better: 54 traits that act in battle, then the stats that others raise. */

type Text = [string, string, string];

/** Several weapons share a trait and differ by the state that it names. */
const hurtMore: Text = ['近战命中{5}状态的妖怪时，伤害+{0}', '近戰命中{5}狀態的妖怪時，傷害+{0}', 'Melee hits on demons marked {5}: damage +{0}'];
const inflict: Text = ['法器命中时，{0}几率使妖怪{5}', '法器命中時，{0}機率使妖怪{5}', 'Artifact hits have a {0} chance to cause {5}'];
const answer: Text = ['格挡后，{0}几率使对方{5}', '格擋後，{0}機率使對方{5}', 'A block has a {0} chance to give the attacker {5}'];
const quickShots: Text = ['每次用法器攻击，急速+{0}，持续{1}秒，最多{2}层', '每次用法器攻擊，急速+{0}，持續{1}秒，最多{2}層', 'Each artifact attack: Speed +{0} for {1} s, up to {2} times'];

export default {
  weapon_fw_1: hurtMore,
  weapon_fw_2: ['近战从背后命中时，暴击+{0}', '近戰從背後命中時，爆擊+{0}', 'Melee hits from behind: Critical Strike +{0}'],
  weapon_fw_3: ['持剑时，每倒下一个妖怪，韧性伤害+{1}，持续{2}秒，最多{3}层', '持劍時，每倒下一個妖怪，韌性傷害+{1}，持續{2}秒，最多{3}層', 'Sword drawn, for every demon felled: toughness damage +{1} for {2} s, up to {3} times'],
  weapon_fw_4: hurtMore,
  weapon_fw_5: ['近战从背后命中时，{0}几率使妖怪{5}，共{2}层', '近戰從背後命中時，{0}機率使妖怪{5}，共{2}層', 'Melee hits from behind: {0} chance of {5} ×{2}'],
  weapon_fw_6: ['持剑时，每倒下一个妖怪，急速+{1}，持续{2}秒，最多{3}层', '持劍時，每倒下一個妖怪，急速+{1}，持續{2}秒，最多{3}層', 'Sword drawn, for every demon felled: Speed +{1} for {2} s, up to {3} times'],
  weapon_fw_7: hurtMore,
  weapon_fw_8: ['近战从背后命中时，{0}几率使妖怪{5}', '近戰從背後命中時，{0}機率使妖怪{5}', 'Melee hits from behind: {0} chance of {5}'],
  weapon_fw_9: ['持剑时，每倒下一个妖怪，闪避+{1}，持续{2}秒，最多{3}层；其间闪开后，下一击伤害+{4}', '持劍時，每倒下一個妖怪，閃避+{1}，持續{2}秒，最多{3}層；其間閃開後，下一擊傷害+{4}', 'Sword drawn, for every demon felled: Dodge +{1} for {2} s, up to {3} times. A dodge meanwhile adds {4} to your next blow'],

  weapon_fw_10: hurtMore,
  weapon_fw_11: ['有护盾时，近战命中使急速+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使急速+{0}，最多{1}層，持續{2}秒', 'Melee hits while shielded: Speed +{0} for {2} s, up to {1} times'],
  weapon_fw_12: ['近战命中{5}状态的妖怪时，{0}几率额外造成{2}韧性伤害', '近戰命中{5}狀態的妖怪時，{0}機率額外造成{2}韌性傷害', 'Melee hits on demons marked {5}: {0} chance of {2} extra toughness damage'],
  weapon_fw_13: hurtMore,
  weapon_fw_14: ['有护盾时，近战命中使防御+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使防禦+{0}，最多{1}層，持續{2}秒', 'Melee hits while shielded: Defense +{0} for {2} s, up to {1} times'],
  weapon_fw_15: ['近战命中{5}状态的妖怪时，{0}几率使其{6}', '近戰命中{5}狀態的妖怪時，{0}機率使其{6}', 'Melee hits on demons marked {5}: {0} chance of {6}'],
  weapon_fw_16: hurtMore,
  weapon_fw_17: ['有护盾时，近战命中使伤害+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使傷害+{0}，最多{1}層，持續{2}秒', 'Melee hits while shielded: damage +{0} for {2} s, up to {1} times'],
  weapon_fw_18: ['近战击杀{5}状态的妖怪时，{0}几率引发一次{6}', '近戰擊殺{5}狀態的妖怪時，{0}機率引發一次{6}', 'Melee kills of demons marked {5}: {0} chance of one {6}'],

  weapon_fw_19: hurtMore,
  weapon_fw_20: ['格挡后，{0}几率进入{5}', '格擋後，{0}機率進入{5}', 'A block has a {0} chance to send you into {5}'],
  weapon_fw_21: ['近战命中倒地的妖怪时，伤害+{0}', '近戰命中倒地的妖怪時，傷害+{0}', 'Melee hits on fallen demons: damage +{0}'],
  weapon_fw_22: hurtMore,
  weapon_fw_23: answer,
  weapon_fw_24: ['生命低于{1}时，伤害+{0}', '生命低於{1}時，傷害+{0}', 'While you are below {1} HP, you deal {0} more damage'],
  weapon_fw_25: hurtMore,
  weapon_fw_26: answer,
  weapon_fw_27: ['近战命中生命低于{1}的妖怪时，伤害+{0}', '近戰命中生命低於{1}的妖怪時，傷害+{0}', 'Melee hits on demons below {1} HP: damage +{0}'],

  weapon_fw_28: inflict,
  weapon_fw_29: quickShots,
  weapon_fw_30: ['法器命中生命高于{0}的妖怪时，韧性伤害+{1}，最多{2}层，持续{3}秒', '法器命中生命高於{0}的妖怪時，韌性傷害+{1}，最多{2}層，持續{3}秒', 'Artifact hits on demons above {0} HP: toughness damage +{1} for {3} s, up to {2} times'],
  weapon_fw_31: inflict,
  weapon_fw_32: ['每次用法器攻击，闪避+{0}，持续{1}秒，最多{2}层；闪避后清空', '每次用法器攻擊，閃避+{0}，持續{1}秒，最多{2}層；閃避後清空', 'Each artifact attack: Dodge +{0} for {1} s, up to {2} times. A dodge uses it up'],
  weapon_fw_33: ['法器每命中同一妖怪{0}次，{2}几率使其{5}，并使周围的妖怪{6}', '法器每命中同一妖怪{0}次，{2}機率使其{5}，並使周圍的妖怪{6}', 'Every {0} artifact hits on one demon: {2} chance of {5} for it and {6} for those around it'],
  weapon_fw_34: inflict,
  weapon_fw_35: quickShots,
  weapon_fw_36: ['法器未暴击时，命中生命高于{0}的妖怪，{1}几率伤害+50%，{2}几率击退', '法器未爆擊時，命中生命高於{0}的妖怪，{1}機率傷害+50%，{2}機率擊退', 'Artifact hits on demons above {0} HP, if not critical: {1} chance of 50% more damage, {2} chance to push back'],

  weapon_fw_37: inflict,
  weapon_fw_38: ['手持法器时，每倒下一个妖怪，爆伤+{0}，持续{1}秒，最多{2}层', '手持法器時，每倒下一個妖怪，爆傷+{0}，持續{1}秒，最多{2}層', 'Artifact in hand, for every demon felled: Critical Damage +{0} for {1} s, up to {2} times'],
  weapon_fw_39: ['{0}几率穿透妖怪，伤害减少{1}；再命中时{2}几率使妖怪{5}', '{0}機率穿透妖怪，傷害減少{1}；再命中時{2}機率使妖怪{5}', 'Shots have a {0} chance to fly on with {1} less damage. The next demon has a {2} chance of {5}'],
  weapon_fw_40: inflict,
  weapon_fw_41: ['手持法器时，每倒下一个妖怪，攻击+{0}，持续{1}秒，最多{2}层', '手持法器時，每倒下一個妖怪，攻擊+{0}，持續{1}秒，最多{2}層', 'Artifact in hand, for every demon felled: Attack +{0} for {1} s, up to {2} times'],
  weapon_fw_42: ['{0}几率穿透妖怪，伤害减少{1}；再命中时{2}几率引发{5}', '{0}機率穿透妖怪，傷害減少{1}；再命中時{2}機率引發{5}', 'Shots have a {0} chance to fly on with {1} less damage. The next demon has a {2} chance of {5}'],
  weapon_fw_43: ['法器命中时，{0}几率留下{5}，持续{3}秒', '法器命中時，{0}機率留下{5}，持續{3}秒', 'Artifact hits have a {0} chance to leave a {5} for {3} s'],
  weapon_fw_44: ['手持法器时，每倒下一个妖怪，获得生命上限{0}的护盾，最多到{2}', '手持法器時，每倒下一個妖怪，獲得生命上限{0}的護盾，最多到{2}', 'Artifact in hand, for every demon felled: a shield worth {0} of full HP, up to {2}'],
  weapon_fw_45: ['{0}几率穿透妖怪，伤害减少{1}；再命中时额外造成{2}韧性伤害', '{0}機率穿透妖怪，傷害減少{1}；再命中時額外造成{2}韌性傷害', 'Shots have a {0} chance to fly on with {1} less damage. The next demon takes {2} extra toughness damage'],

  weapon_fw_46: inflict,
  weapon_fw_47: ['法器命中时，{0}几率击退妖怪', '法器命中時，{0}機率擊退妖怪', 'Artifact hits have a {0} chance to push back'],
  weapon_fw_48: ['法器命中击破韧性后，立刻能再攻击，急速+{0}，持续{2}秒', '法器命中擊破韌性後，立刻能再攻擊，急速+{0}，持續{2}秒', 'Artifact hits that break toughness: attack again at once, Speed +{0} for {2} s'],
  weapon_fw_49: inflict,
  weapon_fw_50: ['用法器攻击时，{0}几率获得生命上限{2}的护盾，每场最多{3}', '用法器攻擊時，{0}機率獲得生命上限{2}的護盾，每場最多{3}', 'Artifact attacks: {0} chance of a shield worth {2} of full HP, up to {3} a battle'],
  weapon_fw_51: ['法器命中{5}状态的妖怪时，{0}几率使其{6}', '法器命中{5}狀態的妖怪時，{0}機率使其{6}', 'Artifact hits on demons marked {5}: {0} chance of {6}'],
  weapon_fw_52: inflict,
  weapon_fw_53: ['法器命中未受伤的妖怪时，{0}几率使其{5}', '法器命中未受傷的妖怪時，{0}機率使其{5}', 'Artifact hits on unhurt demons: {0} chance of {5}'],
  weapon_fw_54: ['手持法器时，{5}的妖怪倒下，{0}几率使周围的妖怪{5}并{6}', '手持法器時，{5}的妖怪倒下，{0}機率使周圍的妖怪{5}並{6}', 'Artifact in hand, when a demon marked {5} falls: {0} chance of {5} and {6} for those around it'],

  weapon_fw_56: ['攻击+{0}', '攻擊+{0}', 'Attack +{0}'],
  weapon_fw_57: ['金系增伤+{0}', '金系增傷+{0}', 'Metal Damage +{0}'],
  weapon_fw_58: ['法器增伤+{0}', '法器增傷+{0}', 'Artifact Damage +{0}'],
  weapon_fw_59: ['近战增伤+{0}', '近戰增傷+{0}', 'Melee Damage +{0}'],
  weapon_fw_60: ['道术增伤+{0}', '道術增傷+{0}', 'Spell Damage +{0}'],
  weapon_fw_61: ['木系增伤+{0}', '木系增傷+{0}', 'Wood Damage +{0}'],
  weapon_fw_62: ['水系增伤+{0}', '水系增傷+{0}', 'Water Damage +{0}'],
  weapon_fw_63: ['土系增伤+{0}', '土系增傷+{0}', 'Earth Damage +{0}'],
  weapon_fw_64: ['火系增伤+{0}', '火系增傷+{0}', 'Fire Damage +{0}'],
};
