/** Weapons: the word of the quality before the name, 伏魔桃木剑, 伏魔桃木劍, Quelling Peachwood Sword; and a line on each. */

const qualities = [
  ['素面', '素面', 'Plain'],
  ['开光', '開光', 'Blessed'],
  ['通灵', '通靈', 'Awakened'],
  ['镇邪', '鎮邪', 'Warding'],
  ['伏魔', '伏魔', 'Quelling'],
  ['天师', '天師', 'Celestial'],
  ['九霄', '九霄', 'Skyborne'],
  ['朱砂', '硃砂', 'Cinnabar'],
];

const weapons = [
  ['铜钱剑', '銅錢劍', 'Coin Sword'],
  ['桃木剑', '桃木劍', 'Peachwood Sword'],
  ['寒泉剑', '寒泉劍', 'Spring Sword'],
  ['竹节枪', '竹節槍', 'Bamboo Spear'],
  ['镇山枪', '鎮山槍', 'Mountain Spear'],
  ['焰缨枪', '焰纓槍', 'Tassel Spear'],
  ['灶门斧', '灶門斧', 'Stove Axe'],
  ['劈山斧', '劈山斧', 'Hill Axe'],
  ['月牙斧', '月牙斧', 'Crescent Axe'],
  ['炎纹黄符', '炎紋黃符', 'Ember Talisman'],
  ['雨纹黄符', '雨紋黃符', 'Rain Talisman'],
  ['藤纹黄符', '藤紋黃符', 'Vine Talisman'],
  ['清心铃', '清心鈴', 'Heart Bell'],
  ['赤铜铃', '赤銅鈴', 'Copper Bell'],
  ['赶尸铃', '趕屍鈴', 'Corpse Bell'],
  ['水银珠', '水銀珠', 'Quicksilver Orb'],
  ['龙涎珠', '龍涎珠', 'Drool Orb'],
  ['沉香珠', '沉香珠', 'Agarwood Orb'],
];

const names = weapons.flatMap(([zh, zh_tw, en], weapon) => qualities.map((quality, i) => [`weapon_${weapon + 1}_${i + 1}`, [quality[0] + zh, quality[1] + zh_tw, `${quality[2]} ${en}`]]));

export default {
  weapon_1: ['一百零八枚铜钱。少一枚，师父知道。', '一百零八枚銅錢。少一枚，師父知道。', 'A hundred and eight coins. If one is missing, the Master knows.'],
  weapon_2: ['桃木辟邪，也辟狗。', '桃木辟邪，也辟狗。', 'Peachwood keeps demons off. Dogs, too.'],
  weapon_3: ['一直在滴水，从没干过。', '一直在滴水，從沒乾過。', 'It drips. It has never been dry.'],
  weapon_4: ['三节竹子。第四节当了晾衣杆。', '三節竹子。第四節當了曬衣竿。', 'Three joints of bamboo. The fourth holds up the washing.'],
  weapon_5: ['枪尖是一座很小的山。', '槍尖是一座很小的山。', 'The tip is a very small mountain.'],
  weapon_6: ['缨子着火，枪杆没事。别问为什么。', '纓子著火，槍桿沒事。別問為什麼。', "The tassel burns, the shaft doesn't. Nobody asks."],
  weapon_7: ['灶门拆下来做的。厨房现在有点冷。', '灶門拆下來做的。廚房現在有點冷。', 'Once the door of the stove. The kitchen is rather cold now.'],
  weapon_8: ['劈山要有耐心。它有。', '劈山要有耐心。它有。', 'Splitting a hill takes patience. It has some.'],
  weapon_9: ['两弯月亮背靠背，谁也不看谁。', '兩彎月亮背靠背，誰也不看誰。', 'Two moons, back to back. They are not speaking.'],
  weapon_10: ['一笔画成的火。先吹干再用。', '一筆畫成的火。先吹乾再用。', 'A flame in one stroke. Let it dry first.'],
  weapon_11: ['墨往上流，雨照样往下。', '墨往上流，雨照樣往下。', 'The ink runs up, the rain comes down.'],
  weapon_12: ['符会长叶子，记得浇水。', '符會長葉子，記得澆水。', 'The sign grows leaves. Remember to water it.'],
  weapon_13: ['听一声，心就静。敌人除外。', '聽一聲，心就靜。敵人除外。', 'One note, and the heart is calm. Not theirs.'],
  weapon_14: ['摸着是热的，冬天抢手。', '摸著是熱的，冬天搶手。', 'Warm to the touch. Popular in winter.'],
  weapon_15: ['摇三下，队伍出发。请勿插队。', '搖三下，隊伍出發。請勿插隊。', 'Three rings and the queue moves on. No pushing in.'],
  weapon_16: ['像镜子，只是不肯站好。', '像鏡子，只是不肯站好。', "A mirror that won't hold still."],
  weapon_17: ['那一滴，三百年没掉下来。', '那一滴，三百年沒掉下來。', 'That drop has been about to fall for 300 years.'],
  weapon_18: ['香得很，也沉得很。', '香得很，也沉得很。', 'Smells like a temple. Weighs like one, too.'],
  ...Object.fromEntries(names),
};
