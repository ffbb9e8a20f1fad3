/** What a weapon learns as it gets better: 54 traits that act in battle, then the stats that others raise. */

type Text = [string, string, string];

/** Several weapons share a trait and differ by the state that it names. */
const hurtMore: Text = ['攻击{5}的敌人时，伤害+{0}', '攻擊{5}的敵人時，傷害+{0}', 'Enemies under {5} take {0} more damage'];
const inflict: Text = ['命中时，{0}几率使敌人{5}', '命中時，{0}機率使敵人{5}', 'Hits have a {0} chance to cause {5}'];
const answer: Text = ['格挡后，{0}几率使对方{5}', '格擋後，{0}機率使對方{5}', 'A block has a {0} chance to cause {5} to the attacker'];
const quickShots: Text = ['每次远程攻击，攻速+{0}，持续{1}秒，最多{2}层', '每次遠程攻擊，攻速+{0}，持續{1}秒，最多{2}層', 'Each ranged attack: {0} more attack speed for {1} s, up to {2} times'];

export default {
  weapon_fw_1: hurtMore,
  weapon_fw_2: ['从背后攻击时，暴击+{0}', '從背後攻擊時，爆擊+{0}', 'From behind: {0} more Critical Strike'],
  weapon_fw_3: ['近战每击杀{0}个敌人，削韧+{1}，持续{2}秒，最多{3}层', '近戰每擊殺{0}個敵人，削韌+{1}，持續{2}秒，最多{3}層', 'Every {0} melee kills: {1} more toughness damage for {2} s, up to {3} times'],
  weapon_fw_4: hurtMore,
  weapon_fw_5: ['从背后攻击时，{0}几率使敌人{5}，共{2}层', '從背後攻擊時，{0}機率使敵人{5}，共{2}層', 'From behind: a {0} chance to cause {5}, {2} times over'],
  weapon_fw_6: ['近战每击杀{0}个敌人，攻速+{1}，持续{2}秒，最多{3}层', '近戰每擊殺{0}個敵人，攻速+{1}，持續{2}秒，最多{3}層', 'Every {0} melee kills: {1} more attack speed for {2} s, up to {3} times'],
  weapon_fw_7: hurtMore,
  weapon_fw_8: ['从背后攻击时，{0}几率使敌人{5}', '從背後攻擊時，{0}機率使敵人{5}', 'From behind: a {0} chance to cause {5}'],
  weapon_fw_9: ['近战每击杀{0}个敌人，闪避+{1}，持续{2}秒，最多{3}层；其间闪避后，下一击伤害+{4}', '近戰每擊殺{0}個敵人，閃避+{1}，持續{2}秒，最多{3}層；其間閃避後，下一擊傷害+{4}', 'Every {0} melee kills: {1} more Dodge for {2} s, up to {3} times. After a dodge the next blow does {4} more'],

  weapon_fw_10: hurtMore,
  weapon_fw_11: ['有护盾时，近战命中使攻速+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使攻速+{0}，最多{1}層，持續{2}秒', 'Melee hits behind a shield: {0} more attack speed, up to {1} times, for {2} s'],
  weapon_fw_12: ['命中{5}的敌人时，{0}几率额外造成{2}削韧', '命中{5}的敵人時，{0}機率額外造成{2}削韌', 'Hits on enemies under {5}: a {0} chance of {2} toughness damage on top'],
  weapon_fw_13: hurtMore,
  weapon_fw_14: ['有护盾时，近战命中使防御+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使防禦+{0}，最多{1}層，持續{2}秒', 'Melee hits behind a shield: {0} more Defense, up to {1} times, for {2} s'],
  weapon_fw_15: ['攻击{5}的敌人时，{0}几率使其{6}，共{3}层', '攻擊{5}的敵人時，{0}機率使其{6}，共{3}層', 'Hits on enemies under {5}: a {0} chance to cause {6}, {3} time over'],
  weapon_fw_16: hurtMore,
  weapon_fw_17: ['有护盾时，近战命中使伤害+{0}，最多{1}层，持续{2}秒', '有護盾時，近戰命中使傷害+{0}，最多{1}層，持續{2}秒', 'Melee hits behind a shield: {0} more damage, up to {1} times, for {2} s'],
  weapon_fw_18: ['近战击杀{5}的敌人时，{0}几率引发{6}', '近戰擊殺{5}的敵人時，{0}機率引發{6}', 'Melee kills of enemies under {5}: a {0} chance of {6}'],

  weapon_fw_19: hurtMore,
  weapon_fw_20: ['格挡后，{0}几率进入{5}，共{2}层', '格擋後，{0}機率進入{5}，共{2}層', 'A block has a {0} chance to bring you {5}'],
  weapon_fw_21: ['攻击倒地的敌人时，伤害+{0}', '攻擊倒地的敵人時，傷害+{0}', 'Enemies on the ground take {0} more damage'],
  weapon_fw_22: hurtMore,
  weapon_fw_23: answer,
  weapon_fw_24: ['生命低于{1}时，伤害+{0}', '生命低於{1}時，傷害+{0}', 'Below {1} HP: {0} more damage'],
  weapon_fw_25: hurtMore,
  weapon_fw_26: answer,
  weapon_fw_27: ['攻击生命低于{1}的敌人时，伤害+{0}', '攻擊生命低於{1}的敵人時，傷害+{0}', 'Enemies below {1} HP take {0} more damage'],

  weapon_fw_28: inflict,
  weapon_fw_29: quickShots,
  weapon_fw_30: ['命中生命高于{0}的敌人时，削韧+{1}，最多{2}层，持续{3}秒', '命中生命高於{0}的敵人時，削韌+{1}，最多{2}層，持續{3}秒', 'Hits on enemies above {0} HP: {1} more toughness damage, up to {2} times, for {3} s'],
  weapon_fw_31: inflict,
  weapon_fw_32: ['每次远程攻击，闪避+{0}，持续{1}秒，最多{2}层；闪避后清空', '每次遠程攻擊，閃避+{0}，持續{1}秒，最多{2}層；閃避後清空', 'Each ranged attack: {0} more Dodge for {1} s, up to {2} times. A dodge uses it up'],
  weapon_fw_33: ['每命中同一敌人{0}次，{2}几率使其{5}，并使{3}范围内的敌人{6}', '每命中同一敵人{0}次，{2}機率使其{5}，並使{3}範圍內的敵人{6}', 'Every {0} hits on one enemy: a {2} chance to cause {5}, and {6} to all within {3}'],
  weapon_fw_34: inflict,
  weapon_fw_35: quickShots,
  weapon_fw_36: ['攻击生命高于{0}的敌人时，{1}几率暴击；暴击时{2}几率击退', '攻擊生命高於{0}的敵人時，{1}機率爆擊；爆擊時{2}機率擊退', 'Enemies above {0} HP: a {1} chance to crit, and with it a {2} chance to push back'],

  weapon_fw_37: inflict,
  weapon_fw_38: ['法器击杀敌人后，爆伤+{0}，持续{1}秒，最多{2}层', '法器擊殺敵人後，爆傷+{0}，持續{1}秒，最多{2}層', 'Artifact kills: {0} more Critical Damage for {1} s, up to {2} times'],
  weapon_fw_39: ['{0}几率穿透敌人，伤害减少{1}；再命中时{2}几率使敌人{5}', '{0}機率穿透敵人，傷害減少{1}；再命中時{2}機率使敵人{5}', 'A {0} chance to fly on with {1} less damage. The next enemy has a {2} chance of {5}'],
  weapon_fw_40: inflict,
  weapon_fw_41: ['法器击杀敌人后，攻击+{0}，持续{1}秒，最多{2}层', '法器擊殺敵人後，攻擊+{0}，持續{1}秒，最多{2}層', 'Artifact kills: {0} more Attack for {1} s, up to {2} times'],
  weapon_fw_42: ['{0}几率穿透敌人，伤害减少{1}；再命中时{2}几率引发{5}', '{0}機率穿透敵人，傷害減少{1}；再命中時{2}機率引發{5}', 'A {0} chance to fly on with {1} less damage. The next enemy has a {2} chance of {5}'],
  weapon_fw_43: ['命中时，{0}几率留下{5}，持续{3}秒', '命中時，{0}機率留下{5}，持續{3}秒', 'Hits have a {0} chance to leave {5} for {3} s'],
  weapon_fw_44: ['法器击杀敌人后，获得生命{0}的护盾，最多到{2}', '法器擊殺敵人後，獲得生命{0}的護盾，最多到{2}', 'Artifact kills: a shield of {0} of your HP, up to {2}'],
  weapon_fw_45: ['{0}几率穿透敌人，伤害减少{1}；再命中时额外造成{2}削韧', '{0}機率穿透敵人，傷害減少{1}；再命中時額外造成{2}削韌', 'A {0} chance to fly on with {1} less damage. The next enemy takes {2} toughness damage on top'],

  weapon_fw_46: inflict,
  weapon_fw_47: ['命中时，{0}几率击退敌人', '命中時，{0}機率擊退敵人', 'Hits have a {0} chance to push back'],
  weapon_fw_48: ['击破韧性后，攻速+{0}，持续{2}秒', '擊破韌性後，攻速+{0}，持續{2}秒', 'Breaking toughness: {0} more attack speed for {2} s'],
  weapon_fw_49: inflict,
  weapon_fw_50: ['远程攻击时，{0}几率获得生命{2}的护盾，每场最多{3}', '遠程攻擊時，{0}機率獲得生命{2}的護盾，每場最多{3}', 'Ranged attacks: a {0} chance of a shield of {2} of your HP, {3} in a battle'],
  weapon_fw_51: ['命中{5}的敌人时，{0}几率使其{6}', '命中{5}的敵人時，{0}機率使其{6}', 'Hits on enemies under {5}: a {0} chance to cause {6}'],
  weapon_fw_52: inflict,
  weapon_fw_53: ['命中未受伤的敌人时，{0}几率使其{5}', '命中未受傷的敵人時，{0}機率使其{5}', 'Hits on unhurt enemies: a {0} chance to cause {5}'],
  weapon_fw_54: ['法器击杀{5}的敌人时，{0}几率使{2}范围内的敌人{5}、{6}', '法器擊殺{5}的敵人時，{0}機率使{2}範圍內的敵人{5}、{6}', 'Artifact kills of enemies under {5}: a {0} chance to cause {5} and {6} to all within {2}'],

  weapon_fw_56: ['攻击+{0}', '攻擊+{0}', 'Attack +{0}'],
  weapon_fw_57: ['金系伤害+{0}', '金系傷害+{0}', 'Metal Damage +{0}'],
  weapon_fw_58: ['法器增伤+{0}', '法器增傷+{0}', 'Artifact Damage +{0}'],
  weapon_fw_59: ['近战增伤+{0}', '近戰增傷+{0}', 'Melee Damage +{0}'],
  weapon_fw_60: ['道术增伤+{0}', '道術增傷+{0}', 'Spell Damage +{0}'],
  weapon_fw_61: ['木系伤害+{0}', '木系傷害+{0}', 'Wood Damage +{0}'],
  weapon_fw_62: ['水系伤害+{0}', '水系傷害+{0}', 'Water Damage +{0}'],
  weapon_fw_63: ['土系伤害+{0}', '土系傷害+{0}', 'Earth Damage +{0}'],
  weapon_fw_64: ['火系伤害+{0}', '火系傷害+{0}', 'Fire Damage +{0}'],
};
