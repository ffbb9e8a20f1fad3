import { fraction } from '#config/curve';
import { rows } from '#config/rows';
import { GameItemType } from '#frame/types/GameItemType';
import type { HelpColumns } from '#tables/help_info';

const LAST = 12;
const { Gold, Diamond, PhysicalPower } = GameItemType;
/** What the ways bring, in turn. */
const brings = [Gold, Diamond, PhysicalPower];

export default rows(LAST, (way): HelpColumns => {
  const Getprop_1 = brings[(way - 1) % brings.length];
  return {
    Name: `help_${way}`,
    GK: way,
    Progress: way,
    Progress_b: fraction(way / LAST),
    Getprop_1,
    GetCount_1: Getprop_1 === Gold ? 100 * way : 1,
    Botton: [0, 4, 5][way % 3],
    GetType_1: [0],
  };
});
