import spells from './daoism';

/** The English names of the advancement materials; the Chinese ones follow from the spell. */
const secretArts = ['Fire Talisman', 'Spirit Sword', 'Juling Fist', 'Healing', 'Golden Bell', 'Substitution', 'Ice Wall', 'Ivy', 'Tiancan Foot', 'Heart-Burning', 'Thunderbolt', 'Water Phantom', 'Five Thunder', 'Earth-shattering', "Dragon's Breath"];

/** Fragments and advancement materials of the spells. */
const texts: Record<string, string[]> = {
  daoism_id_31: ['道术秘本撕下的一页。凑够了，道术就升级。', '道術秘本撕下的一頁。湊夠了，道術就升級。', 'A page torn from a spell book. Enough of them raise the spell.'],
  daoism_id_32: ['师父的批注，字很丑，很有用。进阶道术时消耗。', '師父的批註，字很醜，很有用。進階道術時消耗。', "The Master's notes. Ugly writing, useful advice. Spent to advance the spell."],
};

secretArts.forEach((art, index) => {
  const id = index + 1;
  const [zh, zh_tw, en] = spells[`daoism_${id}` as keyof typeof spells];
  texts[`daoism_id_${id}`] = [`${zh}碎片`, `${zh_tw}碎片`, `${en.trim()} Fragment`];
  texts[`daoism_id_${15 + id}`] = [`${zh}秘卷`, `${zh_tw}秘卷`, `${art} Secret Art`];
});

export default texts;
