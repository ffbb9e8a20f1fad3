/** Names of equipment: the word of the tier and the word of the slot, 村铁道袍, 村鐵道袍, Village Iron Robe. */

const tiers = [
  ['村铁', '村鐵', 'Village Iron'],
  ['熟铁', '熟鐵', 'Wrought Iron'],
  ['黄铜', '黃銅', 'Brass'],
  ['青铜', '青銅', 'Bronze'],
  ['白铜', '白銅', 'White Copper'],
  ['精钢', '精鋼', 'Fine Steel'],
  ['纹银', '紋銀', 'Sycee Silver'],
  ['赤金', '赤金', 'Red Gold'],
  ['玄铁', '玄鐵', 'Dark Iron'],
  ['墨钢', '墨鋼', 'Ink Steel'],
  ['云钢', '雲鋼', 'Cloud Steel'],
  ['月银', '月銀', 'Moon Silver'],
  ['雷铜', '雷銅', 'Thunder Copper'],
  ['霜金', '霜金', 'Frost Gold'],
  ['星铁', '星鐵', 'Star Iron'],
  ['龙金', '龍金', 'Dragon Gold'],
  ['凤铜', '鳳銅', 'Phoenix Copper'],
  ['日金', '日金', 'Sun Gold'],
  ['天钢', '天鋼', 'Heaven Steel'],
  ['破晓', '破曉', 'Daybreak'],
];

const slots = [
  ['道袍', '道袍', 'Robe'],
  ['长裤', '長褲', 'Trousers'],
  ['护手', '護手', 'Gloves'],
  ['快靴', '快靴', 'Shoes'],
  ['指环', '指環', 'Ring'],
  ['挂坠', '掛墜', 'Pendant'],
];

const pieces = tiers.flatMap(([zh, zh_tw, en]) => slots.map(slot => [zh + slot[0], zh_tw + slot[1], `${en} ${slot[2]}`]));

export default Object.fromEntries([
  ...pieces.map((name, i) => [`equip_icon_${i + 1}`, name]),
  // The rebirth screen names the tiers that a rebirth leaves and opens.
  ...tiers.slice(9, 19).map((name, i) => [`level_${i + 10}`, name]),
]);
