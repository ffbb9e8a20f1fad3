import type { ParameterText } from '#tables/ColumnForms';
import type { SpellQualityColumns } from '#tables/daoism_skill_info';

/** What each quality adds to a spell. */

/** The word for a state: the description shows it and explains it when pressed. */
const state = (id: number) => `skill_buff_${id}`;
const poison = state(18);
const burning = state(13);
const slow = state(14);
const rooted = state(15);
const vertigo = state(16);
const frozen = state(17);
const coma = state(19);
const blast = state(20);
const oscillation = state(21);
const rejuvenation = state(22);
const earthShield = state(23);
const piercedArmour = state(25);

/** By spell: the values of qualities 2 to 8. */
const effects: Record<number, ParameterText[][]> = {
  // Fire Talisman Technique
  1: [
    [],
    ['20%', '', '2', burning],
    ['60%'],
    ['40%', '', '', burning],
    ['10'],
    ['150%', '1', '', burning],
    ['50%', '', '', burning],
  ],
  // Spirit Sword Technique
  2: [['2'], ['50%', '', '', slow], ['15'], ['10%', '1', '10%'], ['30%'], ['20%'], ['4', '', '', slow]],
  // Juling Fist
  3: [
    ['225%'],
    ['50%', '', '', rooted],
    ['270%', '50'],
    ['5', '', '', rooted],
    ['315%', '70'],
    ['1', '20%', '', rooted],
    ['2', '', '', rooted],
  ],
  // Healing Spell
  4: [
    ['12.5%'],
    ['1', '5%', '3', rejuvenation],
    ['15%'],
    ['8%', '', '', rejuvenation],
    ['20%'],
    ['5', '', '', rejuvenation],
    ['50%', '10%', '', rejuvenation],
  ],
  // Golden Bell Shield
  5: [
    ['22%'],
    ['1', '4%', '3', earthShield],
    ['26%'],
    ['6%', '', '', earthShield],
    ['30%'],
    ['5', '', '', earthShield],
    ['10%'],
  ],
  // Substitution Technique; quality 4 names the Energy it costs from then on
  6: [['5%'], ['10%', '20%'], ['3'], ['', '150', '', vertigo], ['2', '30'], ['15%', '30%'], ['1']],
  // Ice Wall Spell
  7: [
    ['120%'],
    ['20%', '', '', frozen],
    ['30%'],
    ['1', '200', '', frozen],
    ['180%', '75'],
    ['30%', '', '', frozen],
    ['1', '', '', frozen],
  ],
  // Ivy Technique; quality 3 names the width of the thicket, 250 before
  8: [['120%'], ['350'], ['20%'], ['15%', '', '', poison], ['18'], ['50%', '', '', poison], ['10%', '', '', rooted]],
  // Tiancan Foot
  9: [
    ['60%'],
    ['75%', '', '', vertigo],
    ['80%'],
    ['20%'],
    ['3'],
    ['15%', '', '', coma],
    ['10%', vertigo, coma, oscillation],
  ],
  // Heart-Burning Flames
  10: [
    ['60%', '10%'],
    ['9', '15%'],
    ['30%', '', '', burning],
    ['75%', '15%'],
    ['10', '30%'],
    ['20%', '', '', burning],
    ['10%'],
  ],
  // Three Thousand Thunderbolt Movements
  11: [
    ['60%', '78%'],
    ['7', '5%'],
    ['25%', '', '', oscillation],
    ['70%', '80%'],
    ['8', '10%'],
    ['5%', '20%'],
    ['15%', '1'],
  ],
  // Water Phantom
  12: [
    ['80%', '40%'],
    ['12', '40'],
    ['15%', '', '', slow],
    ['85%', '120%'],
    ['14', '40'],
    ['2%', '1%', '', '45%'],
    ['150', '100%', '', slow],
  ],
  // Five Thunder True Technique
  13: [
    ['100%'],
    ['50%', '', '', vertigo],
    ['50%', '', '', piercedArmour],
    ['4'],
    ['50%', '200%'],
    ['50%', '', vertigo, coma],
    ['10%'],
  ],
  // Earth-shattering; quality 6 names the Energy it costs from then on
  14: [['180%'], ['1', '30%'], ['8'], ['1', '15%', '', poison], ['4'], ['20%', '10%'], ['10%']],
  // Divine Dragon's Breath
  15: [
    ['60%'],
    ['25%', '1', '2', burning],
    ['4'],
    ['30%', '', '', burning],
    ['8'],
    ['3', '25%', burning, blast],
    ['10%'],
  ],
};

const rows: Record<number, SpellQualityColumns> = {};

for (const [spell, qualities] of Object.entries(effects)) {
  qualities.forEach((values, index) => {
    const id = (Number(spell) - 1) * 7 + index + 1;
    const [EffectParam1 = '', EffectParam2 = '', EffectParam3 = '', EffectParam4 = ''] = values;
    rows[id] = {
      Type: Number(spell),
      Type_p: index + 2,
      Des: `daoism_skill_${id}`,
      EffectParam1,
      EffectParam2,
      EffectParam3,
      EffectParam4,
      Buff: values
        .filter(value => value.startsWith('skill_buff_'))
        .map(value => Number(value.slice('skill_buff_'.length))),
    };
  });
}

export default rows;
