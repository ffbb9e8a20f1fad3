/** Names of campaign levels, and what their cells promise. */

const levels = Array.from({ length: 250 }, (_, i) => {
  const level = i + 1;
  const name = level <= 2 ? [`简单${level}`, `簡單${level}`, `Simple ${level}`] : [`普通${level - 2}`, `普通${level - 2}`, `Normal ${level - 2}`];
  return [`gk_level_${level}`, name];
});

const qualities = [
  ['普通', '普通', 'Normal'],
  ['优秀', '優秀', 'Good'],
  ['精良', '精良', 'Excellent'],
  ['史诗', '史詩', 'Epic'],
  ['传说', '傳說', 'Legend'],
  ['神话', '神話', 'Mythology'],
];
const ranks = [
  ['一阶', '一階', '1st Rank'],
  ['二阶', '二階', '2nd Rank'],
  ['三阶', '三階', '3rd Rank'],
  ['四阶', '四階', '4th Rank'],
  ['五阶', '五階', '5th Rank'],
  ['六阶', '六階', '6th Rank'],
  ['七阶', '七階', '7th Rank'],
  ['八阶', '八階', '8th Rank'],
  ['九阶', '九階', '9th Rank'],
];

/** The equipment that a level drops: by hero level in the first life, by rank after it. */
const tiers = [
  ...[1, 5, 10, 15, 20, 25, 30, 40, 50, 55].map(level => ({
    key: `0_${level}`,
    words: [`${level}级`, `${level}級`, `Level ${level}`],
  })),
  ...ranks.map((words, i) => ({ key: `${i + 1}_0`, words })),
];
const drops = tiers.flatMap(({ key, words: [zh, zh_tw, en] }) => qualities.map((quality, i) => [`gk_level_drop_${key}_${i + 1}`, [`【${zh}${quality[0]}】`, `【${zh_tw}${quality[1]}】`, `[${en} ${quality[2]}]`]]));

export default {
  ...Object.fromEntries([...levels, ...drops]),
  gk_level_opens: ['通过本关后开启{0}', '通過本關後開啟{0}', 'Clearing this level opens {0}'],
  gk_level_joins: ['走到这一关，{0}就来同行', '走到這一關，{0}就來同行', 'Get this far and {0} comes along'],
};
