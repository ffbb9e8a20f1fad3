import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { GiftCodeColumns } from '#tables/giftCode_info';

/** The gift codes that anybody may use, once. */
const gifts: Record<string, [kind: Item, id: number, count: number]> = {
  rain300: [Item.Diamond, 0, 300],
  lamp100: [Item.Diamond, 0, 100],
  NIAN66: [Item.Diamond, 0, 66],
  GHOST60: [Item.Diamond, 0, 60],
  OX5000: [Item.Gold, 0, 5000],
  LION800: [Item.Gold, 0, 8000],
  roof1000: [Item.Gold, 0, 1000],
  sandal22: [Item.Gold, 0, 2200],
  queue108: [Item.Gold, 0, 1080],
  toad25: [Item.vipintegral, 0, 25],
  moon15: [Item.Prop, PropId.AbyssToken, 2],
  chest10: [Item.Prop, PropId.WeaponToken, 10],
  spell10: [Item.Prop, PropId.SpellToken, 10],
  spade30: [Item.Prop, PropId.Spade, 30],
  echo22: [Item.Prop, PropId.SmallMagicStone, 10],
  noodle88: [Item.Prop, PropId.PetSnack, 88],
  fox333: [Item.Prop, PropId.PetSnack, 33],
  seal50: [Item.Prop, PropId.PetPill, 10],
};

const rows: Record<string, GiftCodeColumns> = {};

for (const [code, [kind, id, count]] of Object.entries(gifts)) {
  rows[code] = {
    openid: '',
    startTime: '',
    endTime: '',
    Award_1_1: kind,
    Award_1_2: id,
    Award_1_3: count,
    Award_2_1: 0,
    Award_2_2: 0,
    Award_2_3: 0,
    Award_3_1: 0,
    Award_3_2: 0,
    Award_3_3: 0,
  };
}

export default rows;
