/*
 * Builds one table that holds both props and shop offers. First `props` is completed with jades
 * and with the fragments of partners and pets, then each prop gets a row that is not for sale, and
 * last the offers are laid over these rows or added as new ones. The order matters: `look` and
 * `linksTo` need the finished `props`, and an offer takes over `Bag` and the links from a row
 * already standing under its number. `linksTo` reads the shops directly, so props know their
 * sellers before the offers are laid down.
 */
import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { GoToType as GoTo } from '#items/GoToContent';
import type { PropColumns } from '#tables/prop_dj_info';
import pets from './pet_tj';
import kinds, { labelOf } from './prop';
import roles from './role';
import partners from './skin.json';

/**
 * The props and the goods of the four shops. An offer that sells a prop under the prop's own number shares its row; name,
 * picture, quality and description of an offer are always those of what it sells.
 */

/** Number of the name's text, picture, quality, where it is found besides the shops, and the prop it is described like. */
type Prop = [name: number, icon: number | string, quality: number, sources?: GoTo[], like?: number];

const { SealedTomb, TreasureVault, DemonTower, GemSynthesis, StageChallenge, Pet } = GoTo;

/**
 * Keys are prop numbers, while the first value is a text number that follows a count of its own. A
 * numeric picture is completed to `icon_prop_dj_…` in `look`; a string is taken as it stands.
 */
const props: Record<number, Prop> = {
  [PropId.AbyssToken]: [11, 6, 4],
  [PropId.WeaponToken]: [13, 1, 4, [StageChallenge, TreasureVault]],
  [PropId.SpellToken]: [14, 2, 4, [StageChallenge, TreasureVault]],
  [PropId.SocketHammer]: [24, 7, 4, [SealedTomb]],
  [PropId.Spade]: [25, 8, 3, [SealedTomb]],
  [PropId.TowerTicket]: [27, 9, 4],
  [PropId.InfusionStone]: [28, 10, 6, [TreasureVault]],
  [PropId.FusionOrb]: [29, 11, 6],
  [PropId.WashStone]: [30, 12, 6, [TreasureVault]],
  [PropId.LawFragment]: [36, 13, 6],
  [PropId.SmallMagicStone]: [49, 14, 2, [SealedTomb]],
  [PropId.MagicStone]: [50, 15, 4, [SealedTomb]],
  [PropId.LargeMagicStone]: [51, 16, 6, [SealedTomb]],
  [PropId.PetLock]: [52, 22, 5],
  [PropId.PetPearl]: [53, 23, 6],
  [PropId.PetSnack]: [54, 24, 3, [DemonTower]],
  [PropId.PetPill]: [55, 21, 4, [DemonTower]],
  [PropId.SoulCrystal]: [72, 17, 5],
  [PropId.SkillBook]: [73, 18, 5],
  [PropId.PetDamageBook]: [109, 19, 4],
  [PropId.PetAssistBook]: [110, 20, 5],
  [PropId.PetSpecialBook]: [111, 25, 6],
  [PropId.Experience]: [112, 42, 4],
  [PropId.AnyPetEgg]: [113, 43, 6, [DemonTower]],
  [PropId.AnyPetBook]: [114, 44, 6, [DemonTower]],
  [PropId.SmallPetEgg]: [125, 45, 2, [DemonTower]],
  [PropId.PetEgg]: [126, 46, 4, [DemonTower]],
  [PropId.LargePetEgg]: [127, 47, 6, [DemonTower]],
};

// A jade that is still to be drawn, by its quality. Never in the bag.
const firstJade = 30;
/**
 * Both bounds are included and give eight qualities: 30 becomes quality 1 and 37 becomes 8.
 * `isHeld` uses the same bounds to keep jades out of the bag.
 */
const lastJade = 37;
for (let id = firstJade; id <= lastJade; id++) {
  // The eight share name 56, picture 48 and, through the last value, the description of number 30;
  // they differ in quality alone.
  props[id] = [56, 48, id - firstJade + 1, [TreasureVault, GemSynthesis], firstJade];
}

// Fragments look like the partner or the pet they belong to.
const portraits: Record<string, { Icon: string }> = roles;
// The prop number comes from `Start_ID`, and the offers that sell props 38 to 45 by bare number
// depend on finding an entry here or above. Each partner key must also exist in `role`, or reading
// its icon throws while the module loads.
for (const [key, partner] of Object.entries(partners)) {
  props[partner.Start_ID] = [63 + Number(key), portraits[key].Icon, partner.Type, [], 38];
}
// The pet's number sets the name, so pet 1 is called by text 74, while its `Chip_ID` sets the key.
// The fragments share the description of prop 48.
for (const [key, pet] of Object.entries(pets)) {
  props[pet.Chip_ID] = [73 + Number(key), pet.Icon, pet.Type, [Pet], 48];
}

/** What is shown only, and never held. */
const shownOnly = [PropId.Experience, PropId.AnyPetEgg, PropId.AnyPetBook];

/**
 * A price names just the currency it uses. The others keep the values of `notForSale`, which is -1
 * for a currency that can't pay, as 0 already means free.
 */
type Price = Partial<Pick<PropColumns, 'AD' | 'BuyPrice' | 'VIP' | 'Tower'>>;
/**
 * Money has no prop number, so its offers carry 0 as `id`; `count` is how much one purchase gives.
 */
type Offer = [kind: Item, id: number, count: number, aDay: number, price: Price];

const free = 0;
const unlimited = -1;
const video: Price = { AD: 1 };
const diamonds = (price: number): Price => ({ BuyPrice: price });
const vip = (price: number): Price => ({ VIP: price });
const soulStones = (price: number): Price => ({ Tower: price });

/** The goods of each shop in the order shown, by row. */
const shops: Record<number, [row: number, ...Offer][]> = {
  // Box shop: what is sold is the opening of a chest, in place of its token.
  1: [
    [1, Item.Prop, PropId.WeaponToken, 1, unlimited, diamonds(30)],
    [2, Item.Prop, PropId.WeaponToken, 10, unlimited, diamonds(270)],
    [3, Item.Prop, PropId.WeaponToken, 5, 10, video],
    [4, Item.Prop, PropId.SpellToken, 1, unlimited, diamonds(30)],
    [5, Item.Prop, PropId.SpellToken, 10, unlimited, diamonds(270)],
    [6, Item.Prop, PropId.SpellToken, 5, 10, video],
  ],
  // Daily shop
  2: [
    [7, Item.Diamond, 0, 50, 1, diamonds(free)],
    [8, Item.Diamond, 0, 100, 30, video],
    [9, Item.Gold, 0, 1000, 50, diamonds(50)],
    [10, Item.PhysicalPower, 0, 25, 5, diamonds(100)],
    [11, Item.Prop, PropId.AbyssToken, 1, 3, diamonds(50)],
    [101, Item.Prop, PropId.TowerTicket, 1, 2, diamonds(100)],
    [12, Item.Prop, PropId.WeaponToken, 10, 1, diamonds(200)],
    [13, Item.Prop, PropId.SpellToken, 10, 1, diamonds(200)],
    [102, Item.Prop, PropId.PetSnack, 50, 3, diamonds(100)],
    [211, Item.Prop, PropId.SoulCrystal, 10, 10, diamonds(100)],
    [212, Item.Prop, PropId.SkillBook, 1, 10, diamonds(200)],
    [213, Item.Prop, 38, 1, 10, diamonds(100)],
    [214, Item.Prop, 42, 1, 10, diamonds(100)],
    [215, Item.Prop, 39, 1, 10, diamonds(100)],
    [216, Item.Prop, 43, 1, 10, diamonds(100)],
  ],
  // VIP shop
  3: [
    [14, Item.Diamond, 0, 50, 1, vip(free)],
    [89, Item.vipintegral, 0, 25, 20, video],
    [301, Item.Gold, 0, 1000, 50, vip(25)],
    [16, Item.Prop, PropId.Spade, 30, 1, vip(60)],
    [103, Item.Prop, PropId.AbyssToken, 1, 3, vip(25)],
    [17, Item.Prop, PropId.TowerTicket, 1, 2, vip(50)],
    [18, Item.Prop, PropId.InfusionStone, 1, 25, vip(15)],
    [20, Item.Prop, PropId.WashStone, 1, 30, vip(10)],
    [19, Item.Prop, PropId.FusionOrb, 1, 3, vip(50)],
    [105, Item.Prop, PropId.SmallPetEgg, 3, 5, vip(25)],
    [302, Item.Prop, PropId.PetEgg, 1, 10, vip(30)],
    [303, Item.Prop, PropId.LargePetEgg, 1, 10, vip(50)],
    [15, Item.Prop, PropId.SocketHammer, 1, 30, vip(10)],
    [104, Item.Prop, PropId.PetLock, 1, 30, vip(10)],
    [21, Item.Prop, PropId.LawFragment, 1, 1, vip(500)],
    [221, Item.Prop, PropId.SoulCrystal, 10, 10, vip(25)],
    [222, Item.Prop, PropId.SkillBook, 1, 10, vip(50)],
    [223, Item.Prop, 40, 1, 10, vip(25)],
    [224, Item.Prop, 44, 1, 10, vip(25)],
    [225, Item.Prop, 45, 1, 10, vip(25)],
    [226, Item.Prop, 41, 1, 10, vip(25)],
    [227, Item.Prop, PropId.PetDamageBook, 1, 10, vip(50)],
    [228, Item.Prop, PropId.PetAssistBook, 1, 10, vip(100)],
    [229, Item.Prop, PropId.PetSpecialBook, 1, 10, vip(150)],
    [241, Item.Prop, PropId.PetSnack, 50, 10, vip(25)],
    [242, Item.Prop, PropId.PetPearl, 1, 10, vip(150)],
    [243, Item.Prop, PropId.PetPill, 10, 20, vip(25)],
  ],
  // Tower shop
  4: [
    [107, Item.TownTowerSoulStone, 0, 100, 10, video],
    [74, Item.Prop, PropId.PetSnack, 50, 10, soulStones(50)],
    [76, Item.Prop, PropId.PetPearl, 1, 10, soulStones(300)],
    [73, Item.Prop, PropId.PetPill, 10, 20, soulStones(50)],
    [77, Item.Prop, PropId.PetLock, 5, 10, soulStones(50)],
    [108, Item.Prop, PropId.SmallPetEgg, 1, 20, soulStones(50)],
    [106, Item.Prop, PropId.PetEgg, 1, 10, soulStones(100)],
    [109, Item.Prop, PropId.LargePetEgg, 1, 10, soulStones(150)],
    [78, Item.Prop, PropId.PetDamageBook, 1, 10, soulStones(100)],
    [79, Item.Prop, PropId.PetAssistBook, 1, 10, soulStones(200)],
    [80, Item.Prop, PropId.PetSpecialBook, 1, 10, soulStones(300)],
    [231, Item.Prop, PropId.SoulCrystal, 1, 10, soulStones(50)],
    [232, Item.Prop, PropId.SkillBook, 1, 10, soulStones(100)],
    [233, Item.Prop, 38, 1, 10, soulStones(50)],
    [234, Item.Prop, 42, 1, 10, soulStones(50)],
    [235, Item.Prop, 39, 1, 10, soulStones(50)],
    [236, Item.Prop, 43, 1, 10, soulStones(50)],
    [237, Item.Prop, 40, 1, 10, soulStones(50)],
    [238, Item.Prop, 44, 1, 10, soulStones(50)],
    [239, Item.Prop, 45, 1, 10, soulStones(50)],
    [240, Item.Prop, 41, 1, 10, soulStones(50)],
  ],
};

/** How money shows as an item: picture and quality. Soul stones have their picture in `prop`. */
const money: Partial<Record<Item, [icon: string, quality: number]>> = {
  [Item.Gold]: ['icon_prop_dj_4', 3],
  [Item.Diamond]: ['icon_prop_dj_3', 4],
  [Item.vipintegral]: ['icon_prop_dj_49', 6],
  [Item.PhysicalPower]: ['icon_prop_dj_5', 4],
  [Item.TownTowerSoulStone]: ['', 5],
};

/**
 * The box shop has no entry, so its offers add no link to the tokens they name.
 */
const linkToShop: Record<number, GoTo> = { 2: GoTo.DailyShop, 3: GoTo.VIPShop, 4: GoTo.DemonTowerShop };

/** The item information popup has room for three links. */
const mostLinks = 3;

/** An item that no shop sells. */
const notForSale = {
  Order: 0,
  shop: 0,
  Box_qf: 0,
  Type: 0,
  Type_n: 0,
  time: -1,
  AD: 0,
  BuyPrice: -1,
  VIP: -1,
  Tower: -1,
};

const rows: Record<number, PropColumns> = {};

// This pass must come before the offers, which would otherwise find no `Bag` or links to keep and
// would be overwritten by the plain rows.
for (const key of Object.keys(props)) {
  const id = Number(key);
  // The later spreads complete what `look` returns, and the prop starts with no shop and no price.
  rows[id] = { ...look(Item.Prop, id), ...notForSale, Bag: isHeld(id) ? 1 : 0, ...linksTo(id) };
}

for (const [key, offers] of Object.entries(shops)) {
  const shop = Number(key);
  offers.forEach(([row, kind, id, Type_n, time, price], index) => {
    // Read this before the row is replaced. An offer under a prop's own number keeps that prop in
    // the bag and its links; an offer under a new number gets neither.
    const { Bag, Jump, Jump_name } = rows[row] ?? { Bag: 0, Jump: [], Jump_name: [] };
    // Later spreads win: `notForSale` resets the shop columns, then the offer fills its own. Row
    // 102 becomes ninth in shop 2, with 50 snacks, three a day, `BuyPrice` 100, and `VIP` and
    // `Tower` left at -1. `Order` follows the place in the list, not the row number, so moving a
    // line moves the goods. Row numbers must stay unique across the shops, as a second use would
    // replace the first offer.
    rows[row] = {
      ...look(kind, id),
      ...notForSale,
      Order: index + 1,
      shop,
      Box_qf: shop === 1 ? id - 11 : 0,
      Type: kind,
      Type_n,
      time,
      ...price,
      Bag,
      Jump,
      Jump_name,
    };
  });
}

export default rows;

function look(kind: Item, id: number) {
  if (kind !== Item.Prop) {
    // A kind other than props needs an entry in `money` before a shop can offer it; without one
    // this destructuring throws at load.
    const [Icon, Quality] = money[kind]!;
    const { Name, Des } = kinds[kind];
    return { Type_ID: 0, Name, Icon_Tyoe: 0, Des, Icon, Quality };
  }
  // The gap skips the sources. A prop without `like` is described by its own number plus 200,
  // whereas a jade such as 33 uses 230, the text of the first jade.
  const [name, icon, Quality, , like = id] = props[id];
  return {
    Type_ID: id,
    Name: `prop_dj_${name}`,
    Icon_Tyoe: 0,
    Des: `prop_dj_${200 + like}`,
    Icon: typeof icon === 'number' ? `icon_prop_dj_${icon}` : icon,
    Quality,
  };
}

function isHeld(id: number): boolean {
  // An offer for such a prop isn't affected: this is asked for the rows of props, and offers copy
  // the result or fall back to 0.
  return !shownOnly.includes(id) && !(id >= firstJade && id <= lastJade);
}

/** First where it is found, then the shops that sell it. */
function linksTo(id: number) {
  const [, , , sources = []] = props[id];
  // The kind is checked as well as the number, because `id` counts as a prop number for props
  // alone. `some` makes a shop count once, however many offers it has for the prop.
  const sellers = Object.keys(linkToShop)
    .filter(shop => shops[Number(shop)].some(([, kind, sold]) => kind === Item.Prop && sold === id))
    .map(shop => linkToShop[Number(shop)]);
  // The cut falls on the end, so sources outrank shops and shops rank by number. Pet snacks come
  // from the Demon Tower and are sold in shops 2, 3 and 4: the first three links stay and the
  // tower shop is dropped.
  const Jump = [...sources, ...sellers].slice(0, mostLinks);
  return { Jump, Jump_name: Jump.map(labelOf) };
}
