import texts from './gk_level_jade';

/** The first ten relics, and the five layers in each. */
const numbers = [...Array.from({ length: 10 }, (_, i) => i + 1), 31, 32, 33, 34, 35];

export default Object.fromEntries(numbers.map((n, i) => [`abyss_${i + 1}`, texts[`gk_level_jade_${n}`]]));
