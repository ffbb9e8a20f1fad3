/** What each quality adds to a spell: seven lines for each, qualities 2 to 8. */
export default {
  // Fire Talisman Technique
  daoism_skill_1: ['火里多了符文，烧得更宽。', '火裡多了符文，燒得更寬。', 'Runes in the fire. It burns wider.'],
  daoism_skill_2: ['火场每{2}秒有{0}几率附加{3}。', '火場每{2}秒有{0}機率附加{3}。', 'The fire has a {0} chance of {3} every {2} s.'],
  daoism_skill_3: ['火场每次伤害提高到{0}。', '火場每次傷害提高到{0}。', 'The fire deals {0} each time.'],
  daoism_skill_4: ['火场附加{3}的几率提高到{0}。', '火場附加{3}的機率提高到{0}。', 'The chance of {3} rises to {0}.'],
  daoism_skill_5: ['火场持续时间延长到{0}秒。', '火場持續時間延長到{0}秒。', 'The fire lasts {0} s.'],
  daoism_skill_6: ['火灭时炸开，造成{0}伤害并附加{3}。', '火滅時炸開，造成{0}傷害並附加{3}。', 'The fire ends with a bang: {0} damage and {3}.'],
  daoism_skill_7: ['所有{3}每次多造成攻击{0}的伤害（解锁后永久生效）', '所有{3}每次多造成攻擊{0}的傷害（解鎖後永久生效）', 'All {3} deals an extra {0} of your Attack each time (Unlocked and Permanently Effective)'],

  // Spirit Sword Technique
  daoism_skill_8: ['每把飞剑能再穿的妖怪增加到{0}个。', '每把飛劍能再穿的妖怪增加到{0}個。', 'Each sword flies on into {0} more demons, not just 1.'],
  daoism_skill_9: ['飞剑命中有{0}几率附加{3}。', '飛劍命中有{0}機率附加{3}。', 'Each hit has a {0} chance of {3}.'],
  daoism_skill_10: ['飞剑增加到{0}把。', '飛劍增加到{0}把。', 'Now {0} swords.'],
  daoism_skill_11: ['命中有{0}几率再分出{1}把剑，造成{2}伤害。', '命中有{0}機率再分出{1}把劍，造成{2}傷害。', 'Each hit has a {0} chance to split off {1} sword for {2} damage.'],
  daoism_skill_12: ['每把飞剑的伤害提高到{0}。', '每把飛劍的傷害提高到{0}。', 'Each sword deals {0} damage.'],
  daoism_skill_13: ['分剑的几率提高到{0}。', '分劍的機率提高到{0}。', 'The chance to split rises to {0}.'],
  daoism_skill_14: ['所有{3}延长{0}秒（解锁后永久生效）', '所有{3}延長{0}秒（解鎖後永久生效）', 'All {3} lasts {0} s longer (Unlocked and Permanently Effective)'],

  // Juling Fist
  daoism_skill_15: ['每拳伤害提高到{0}。', '每拳傷害提高到{0}。', 'Each fist deals {0} damage.'],
  daoism_skill_16: ['每拳有{0}几率附加{3}。', '每拳有{0}機率附加{3}。', 'Each fist has a {0} chance of {3}.'],
  daoism_skill_17: ['每拳伤害提高到{0}，推得更远。', '每拳傷害提高到{0}，推得更遠。', 'Each fist deals {0} damage and shoves harder.'],
  daoism_skill_18: ['巨拳的{3}持续{0}秒。', '巨拳的{3}持續{0}秒。', '{3} from a fist lasts {0} s.'],
  daoism_skill_19: ['每拳伤害提高到{0}，推得更远。', '每拳傷害提高到{0}，推得更遠。', 'Each fist deals {0} damage and shoves harder.'],
  daoism_skill_20: ['{3}期间，每{0}秒受到{1}伤害，一次一个妖怪。', '{3}期間，每{0}秒受到{1}傷害，一次一個妖怪。', 'While {3}, one demon at a time takes {1} every {0} s.'],
  daoism_skill_21: ['所有{3}延长{0}秒（解锁后永久生效）', '所有{3}延長{0}秒（解鎖後永久生效）', 'All {3} lasts {0} s longer (Unlocked and Permanently Effective)'],

  // Healing Spell
  daoism_skill_22: ['每次恢复提高到{0}生命。', '每次恢復提高到{0}生命。', 'Heals {0} each time.'],
  daoism_skill_23: ['施放后{3}{2}秒：每{0}秒恢复{1}生命。', '施放後{3}{2}秒：每{0}秒恢復{1}生命。', 'Then {3} for {2} s: {1} of full HP every {0} s.'],
  daoism_skill_24: ['每次恢复提高到{0}生命。', '每次恢復提高到{0}生命。', 'Heals {0} each time.'],
  daoism_skill_25: ['{3}每次恢复提高到{0}生命。', '{3}每次恢復提高到{0}生命。', '{3} heals {0} each time.'],
  daoism_skill_26: ['每次恢复提高到{0}生命。', '每次恢復提高到{0}生命。', 'Heals {0} each time.'],
  daoism_skill_27: ['{3}延长到{0}秒。', '{3}延長到{0}秒。', '{3} lasts {0} s.'],
  daoism_skill_28: ['生命不高于{0}时，{3}每次恢复{1}生命（解锁后永久生效）', '生命不高於{0}時，{3}每次恢復{1}生命（解鎖後永久生效）', 'At {0} HP or less, {3} heals {1} each time (Unlocked and Permanently Effective)'],

  // Golden Bell Shield
  daoism_skill_29: ['护盾提高到生命上限的{0}。', '護盾提高到生命上限的{0}。', 'The shield is worth {0} of full HP.'],
  daoism_skill_30: ['施放后{3}{2}秒：每{0}秒获得生命上限{1}的护盾。', '施放後{3}{2}秒：每{0}秒獲得生命上限{1}的護盾。', 'Then {3} for {2} s: {1} of full HP every {0} s.'],
  daoism_skill_31: ['护盾提高到生命上限的{0}。', '護盾提高到生命上限的{0}。', 'The shield is worth {0} of full HP.'],
  daoism_skill_32: ['{3}每次提高到生命上限的{0}。', '{3}每次提高到生命上限的{0}。', '{3} gives {0} of full HP each time.'],
  daoism_skill_33: ['护盾提高到生命上限的{0}。', '護盾提高到生命上限的{0}。', 'The shield is worth {0} of full HP.'],
  daoism_skill_34: ['{3}延长到{0}秒。', '{3}延長到{0}秒。', '{3} lasts {0} s.'],
  daoism_skill_35: ['受到的伤害-{0}（解锁后永久生效）', '受到的傷害-{0}（解鎖後永久生效）', 'Damage taken -{0} (Unlocked and Permanently Effective)'],

  // Substitution Technique
  daoism_skill_36: ['达到生命{0}的一击，替身就肯挨。', '達到生命{0}的一擊，替身就肯挨。', 'The double now takes any blow of {0} HP or more.'],
  daoism_skill_37: ['替身离开时，你得到生命上限{0}的护盾，最多{1}。', '替身離開時，你得到生命上限{0}的護盾，最多{1}。', 'When the double leaves, you get a shield of {0} of full HP, up to {1}.'],
  daoism_skill_38: ['替身术消耗的能量降低到{0}点', '替身術消耗的能量降低到{0}點', 'The energy consumed by the Substitution Technique is reduced to {0} points '],
  daoism_skill_39: ['替身挨打后爆炸，附近的妖怪{3}。', '替身挨打後爆炸，附近的妖怪{3}。', 'A struck double explodes: {3} for demons nearby.'],
  daoism_skill_40: ['替身能挨{0}下，陪你{1}秒。', '替身能挨{0}下，陪你{1}秒。', 'The double takes {0} blows and stays {1} s.'],
  daoism_skill_41: ['替身留下的护盾提高到{0}，最多{1}。', '替身留下的護盾提高到{0}，最多{1}。', 'The shield it leaves is worth {0}, up to {1}.'],
  daoism_skill_42: ['每场战斗，替身自己来挡{0}次致命一击（解锁后永久生效）', '每場戰鬥，替身自己來擋{0}次致命一擊（解鎖後永久生效）', 'Each battle, a double takes {0} deadly blow unasked (Unlocked and Permanently Effective)'],

  // Ice Wall Spell
  daoism_skill_43: ['寒浪伤害提高到{0}。', '寒浪傷害提高到{0}。', 'The wave deals {0} damage.'],
  daoism_skill_44: ['谁打冰墙，{0}几率{3}。', '誰打冰牆，{0}機率{3}。', 'Whoever hits the wall: {0} chance of {3}.'],
  daoism_skill_45: ['冰墙有你{0}的生命。', '冰牆有你{0}的生命。', 'The wall has {0} of your HP.'],
  daoism_skill_46: ['冰墙碎时炸开，附近的妖怪{3}。', '冰牆碎時炸開，附近的妖怪{3}。', 'The wall bursts at its end: {3} for demons nearby.'],
  daoism_skill_47: ['寒浪伤害提高到{0}，推得更远。', '寒浪傷害提高到{0}，推得更遠。', 'The wave deals {0} damage and pushes farther.'],
  daoism_skill_48: ['打冰墙的下场：{3}几率提高到{0}。', '打冰牆的下場：{3}機率提高到{0}。', 'For hitting the wall: {3} at a {0} chance.'],
  daoism_skill_49: ['所有{3}延长{0}秒（解锁后永久生效）', '所有{3}延長{0}秒（解鎖後永久生效）', 'All {3} lasts {0} s longer (Unlocked and Permanently Effective)'],

  // Ivy Technique
  daoism_skill_50: ['青藤每下伤害提高到{0}。', '青藤每下傷害提高到{0}。', 'Each lash deals {0} damage.'],
  daoism_skill_51: ['藤丛长得更宽。', '藤叢長得更寬。', 'The thicket grows wider.'],
  daoism_skill_52: ['藤丛每秒伤害提高到{0}。', '藤叢每秒傷害提高到{0}。', 'The thicket deals {0} a second.'],
  daoism_skill_53: ['藤丛每秒有{0}几率附加{3}。', '藤叢每秒有{0}機率附加{3}。', 'The thicket has a {0} chance of {3} each second.'],
  daoism_skill_54: ['藤丛持续时间延长到{0}秒。', '藤叢持續時間延長到{0}秒。', 'The thicket lasts {0} s.'],
  daoism_skill_55: ['藤丛附加{3}的几率提高到{0}。', '藤叢附加{3}的機率提高到{0}。', 'The chance of {3} rises to {0}.'],
  daoism_skill_56: ['{3}的妖怪受到的伤害+{0}（解锁后永久生效）', '{3}的妖怪受到的傷害+{0}（解鎖後永久生效）', 'Demons that are {3} take {0} more damage (Unlocked and Permanently Effective)'],

  // Tiancan Foot
  daoism_skill_57: ['每座山伤害提高到{0}。', '每座山傷害提高到{0}。', 'Each mountain deals {0} damage.'],
  daoism_skill_58: ['{3}的几率提高到{0}。', '{3}的機率提高到{0}。', 'The chance of {3} rises to {0}.'],
  daoism_skill_59: ['每座山伤害提高到{0}。', '每座山傷害提高到{0}。', 'Each mountain deals {0} damage.'],
  daoism_skill_60: ['砸中时有{0}几率再来一座。', '砸中時有{0}機率再來一座。', 'A hit has a {0} chance to bring one more.'],
  daoism_skill_61: ['增加到{0}座山。', '增加到{0}座山。', 'Now {0} mountains.'],
  daoism_skill_62: ['砸晕的妖怪有{0}几率直接{3}。', '砸暈的妖怪有{0}機率直接{3}。', 'A stunned demon has a {0} chance of {3} instead.'],
  daoism_skill_63: ['{1}、{2}和{3}的妖怪受到的伤害+{0}（解锁后永久生效）', '{1}、{2}和{3}的妖怪受到的傷害+{0}（解鎖後永久生效）', 'Demons in {1}, {2} or {3} take {0} more damage (Unlocked and Permanently Effective)'],

  // Heart-Burning Flames
  daoism_skill_64: ['急速提高到+{0}，但防御-{1}。', '急速提高到+{0}，但防禦-{1}。', 'Speed rises to +{0}, but Defense -{1}.'],
  daoism_skill_65: ['延长到{0}秒，暴击+{1}。', '延長到{0}秒，爆擊+{1}。', 'Lasts {0} s. Critical Strike +{1}.'],
  daoism_skill_66: ['近战附加{3}的几率提高到{0}。', '近戰附加{3}的機率提高到{0}。', 'Melee hits: {3} at a {0} chance.'],
  daoism_skill_67: ['急速提高到+{0}，但防御-{1}。', '急速提高到+{0}，但防禦-{1}。', 'Speed rises to +{0}, but Defense -{1}.'],
  daoism_skill_68: ['延长到{0}秒，暴击提高到+{1}。', '延長到{0}秒，爆擊提高到+{1}。', 'Lasts {0} s. Critical Strike rises to +{1}.'],
  daoism_skill_69: ['谁打你，{0}几率{3}。', '誰打你，{0}機率{3}。', 'Whoever hits you: {0} chance of {3}.'],
  daoism_skill_70: ['燃烧期间，造成的伤害+{0}。', '燃燒期間，造成的傷害+{0}。', 'While aflame, you deal {0} more damage.'],

  // Three Thousand Thunderbolt Movements
  daoism_skill_71: ['充能效率提高到+{0}，格挡提高到+{1}。', '充能效率提高到+{0}，格擋提高到+{1}。', 'Charge rises to +{0}, Block to +{1}.'],
  daoism_skill_72: ['延长到{0}秒，格挡再+{1}。', '延長到{0}秒，格擋再+{1}。', 'Lasts {0} s. Another {1} Block.'],
  daoism_skill_73: ['挡下攻击时，{0}几率让对方{3}。', '擋下攻擊時，{0}機率讓對方{3}。', 'A block has a {0} chance of {3} for the attacker.'],
  daoism_skill_74: ['充能效率提高到+{0}，格挡提高到+{1}。', '充能效率提高到+{0}，格擋提高到+{1}。', 'Charge rises to +{0}, Block to +{1}.'],
  daoism_skill_75: ['延长到{0}秒，再加的格挡提高到+{1}。', '延長到{0}秒，再加的格擋提高到+{1}。', 'Lasts {0} s. The extra Block rises to {1}.'],
  daoism_skill_76: ['每挡一次，获得生命上限{0}的护盾，最多{1}。', '每擋一次，獲得生命上限{0}的護盾，最多{1}。', 'Each block gives a shield of {0} of full HP, up to {1}.'],
  daoism_skill_77: ['用道术打倒妖怪，{0}几率得到{1}点能量（解锁后永久生效）', '用道術打倒妖怪，{0}機率得到{1}點能量（解鎖後永久生效）', 'Demons felled by spells: {0} chance of {1} Energy (Unlocked and Permanently Effective)'],

  // Water Phantom
  daoism_skill_78: ['闪避提高到+{0}，法器增伤+{1}。', '閃避提高到+{0}，法器增傷+{1}。', 'Dodge rises to +{0}. Artifact Damage +{1}.'],
  daoism_skill_79: ['延长到{0}秒。', '延長到{0}秒。', 'Lasts {0} s.'],
  daoism_skill_80: ['期间命中有{0}几率附加{3}。', '期間命中有{0}機率附加{3}。', 'Meanwhile your hits have a {0} chance of {3}.'],
  daoism_skill_81: ['闪避提高到+{0}，法器增伤提高到+{1}。', '閃避提高到+{0}，法器增傷提高到+{1}。', 'Dodge rises to +{0}, Artifact Damage to +{1}.'],
  daoism_skill_82: ['延长到{0}秒。', '延長到{0}秒。', 'Lasts {0} s.'],
  daoism_skill_83: ['期间每损失{0}生命，法器增伤+{1}，最多{3}。', '期間每損失{0}生命，法器增傷+{1}，最多{3}。', 'Meanwhile every {0} HP lost gives {1} Artifact Damage, up to {3}.'],
  daoism_skill_84: ['结束时水花四溅，附近的妖怪{3}。', '結束時水花四濺，附近的妖怪{3}。', 'Ends with a splash: {3} for demons nearby.'],

  // Five Thunder True Technique
  daoism_skill_85: ['每道雷伤害提高到{0}。', '每道雷傷害提高到{0}。', 'Each bolt deals {0} damage.'],
  daoism_skill_86: ['{3}的几率提高到{0}。', '{3}的機率提高到{0}。', 'The chance of {3} rises to {0}.'],
  daoism_skill_87: ['从第二道雷起，{0}几率附加{3}。', '從第二道雷起，{0}機率附加{3}。', 'From the second bolt on, {0} chance of {3}.'],
  daoism_skill_88: ['增加到{0}道雷。', '增加到{0}道雷。', 'Now {0} bolts.'],
  daoism_skill_89: ['每道雷比前一道多造成攻击{0}的伤害。', '每道雷比前一道多造成攻擊{0}的傷害。', 'Each bolt deals {0} of your Attack more than the last.'],
  daoism_skill_90: ['{2}的妖怪有{0}几率直接{3}。', '{2}的妖怪有{0}機率直接{3}。', '{2} has a {0} chance to become {3}.'],
  daoism_skill_91: ['道术增伤+{0}（解锁后永久生效）', '道術增傷+{0}（解鎖後永久生效）', 'Spell Damage +{0} (Unlocked and Permanently Effective)'],

  // Earth-shattering
  daoism_skill_92: ['裂地伤害提高到{0}。', '裂地傷害提高到{0}。', 'The split deals {0} damage.'],
  daoism_skill_93: ['泥潭每{0}秒造成{1}伤害。', '泥潭每{0}秒造成{1}傷害。', 'The quagmire deals {1} every {0} s.'],
  daoism_skill_94: ['泥潭持续时间延长到{0}秒。', '泥潭持續時間延長到{0}秒。', 'The quagmire stays {0} s.'],
  daoism_skill_95: ['泥潭每{0}秒有{1}几率附加{3}。', '泥潭每{0}秒有{1}機率附加{3}。', 'The quagmire has a {1} chance of {3} every {0} s.'],
  daoism_skill_96: ['天崩地裂消耗的能量降低到{0}点', '天崩地裂消耗的能量降低到{0}點', 'The energy consumed by the Earth-shattering skill is reduced to {0} '],
  daoism_skill_97: ['泥潭里的妖怪攻速-{0}，防御-{1}。', '泥潭裡的妖怪攻速-{0}，防禦-{1}。', 'In the quagmire: attack speed -{0}, Defense -{1}.'],
  daoism_skill_98: ['道术增伤+{0}（解锁后永久生效）', '道術增傷+{0}（解鎖後永久生效）', 'Spell Damage +{0} (Unlocked and Permanently Effective)'],

  // Divine Dragon's Breath
  daoism_skill_99: ['每口龙息伤害提高到{0}。', '每口龍息傷害提高到{0}。', 'The breath deals {0} each time.'],
  daoism_skill_100: ['地火每{1}秒有{0}几率附加{3}。', '地火每{1}秒有{0}機率附加{3}。', 'The ground fire has a {0} chance of {3} every {1} s.'],
  daoism_skill_101: ['龙息延长到{0}秒。', '龍息延長到{0}秒。', 'The breath lasts {0} s.'],
  daoism_skill_102: ['每口龙息有{0}几率附加{3}。', '每口龍息有{0}機率附加{3}。', 'The breath has a {0} chance of {3} each time.'],
  daoism_skill_103: ['地火持续时间延长到{0}秒。', '地火持續時間延長到{0}秒。', 'The ground fire lasts {0} s.'],
  daoism_skill_104: ['地火的{2}有{1}几率变成{3}。', '地火的{2}有{1}機率變成{3}。', 'Its {2} has a {1} chance to turn into {3}.'],
  daoism_skill_105: ['道术增伤+{0}（解锁后永久生效）', '道術增傷+{0}（解鎖後永久生效）', 'Spell Damage +{0} (Unlocked and Permanently Effective)'],
};
