import { fraction } from '#config/curve';
import { abyss, levelFactor } from '#config/curves/demons';
import { qualityWeights } from '#config/curves/drops';
import { numbered, rows } from '#config/rows';
import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { AbyssColumns } from '#tables/gk_level_jade_info';

const relics = 15;
const layers = 5;

/** Who drops in on each of the five layers, and which boss ends it. */
const company = [
  { Boss: 'b1', Monster_d: ['d1', 'd2', 'd4', 'd8'] },
  { Boss: 'b2', Monster_d: ['d1', 'd3', 'd10', 'd2'] },
  { Boss: 'b3', Monster_d: ['d5', 'd6', 'd7', 'd11'] },
  { Boss: 'b4', Monster_d: ['d9', 'd10', 'd12', 'd5'] },
  { Boss: 'b5', Monster_d: ['d2', 'd8', 'd9', 'd11', 'd12'] },
];

/** The chest at the end of a relic: five tokens, for spells and for weapons in turn. */
const chest = (relic: number, layer: number) =>
  layer === layers
    ? { Levelprop_1: Item.Prop, LevelType_1: relic % 2 === 1 ? PropId.SpellToken : PropId.WeaponToken, LevelCount_1: 5 }
    : { Levelprop_1: 0, LevelType_1: 0, LevelCount_1: 0 };

function layerRow(relic: number, layer: number): AbyssColumns {
  const depth = (relic - 1) * layers + layer;
  const NPC_lv = Math.round(abyss.level(depth));
  const hitPoints = fraction(abyss.hitPoints(depth));
  return {
    NPC_lv,
    Name_1: relic,
    Level_1: layer,
    Fight_UP: 0,
    Fight: Math.round(abyss.power(depth) * 10) / 10,
    Name: `gk_level_jade_${relic}`,
    Name_2: `gk_level_jade_${30 + layer}`,
    Map_ID: 0,
    MapPrefab: 'secre1_1',
    ...company[layer - 1],
    Monster_L: 10,
    Monster_R: 10,
    Time_L: [1500, 3000],
    Time_R: [1500, 3000],
    X_L: [200, 500],
    X_R: [200, 500],
    Boss_Hp: 20,
    ...numbered('Attack', 3, () => fraction(abyss.attack(depth))),
    HP1: hitPoints,
    HP2: fraction(hitPoints * levelFactor.elite),
    HP3: hitPoints,
    ...numbered('DEF', 3, () => fraction(abyss.defence(depth))),
    D_g: 0.15,
    D_MAX: 5,
    ...numbered('D_Type', 5, quality => qualityWeights('bronze', abyss.gems(depth), 5)[quality - 1]),
    ...numbered('B_Type', 5, quality => qualityWeights('silver', abyss.gems(depth), 5)[quality - 1]),
    B_MAX: [3, 5],
    Giftprop: [Item.Prop],
    GiftType: [layer % 2 === 1 ? PropId.WashStone : PropId.InfusionStone],
    GiftCount: [1],
    ...chest(relic, layer),
    // A jade of the third or fourth quality, which is still to be drawn.
    Getprop_1: Item.Prop,
    GetType_1: relic <= 2 ? 32 : 33,
    GetCount_1: 1,
    Getprop_2: Item.Prop,
    GetType_2: PropId.InfusionStone,
    GetCount_2: 1,
    Getprop_3: Item.Prop,
    GetType_3: PropId.WashStone,
    GetCount_3: 1,
    Map_1: '',
    Map_2: '',
    Map_3: '',
  };
}

/** The pattern of a layer in the endless relics: its factors, and `Fight_UP`, are what every further layer adds. */
const pattern = (layer: number): AbyssColumns => ({
  ...layerRow(relics, layer),
  Name_1: -1,
  Fight_UP: abyss.endless.power,
  ...numbered('Attack', 3, () => abyss.endless.attack),
  ...numbered('HP', 3, () => abyss.endless.hitPoints),
  ...numbered('DEF', 3, () => abyss.endless.defence),
  ...chest(relics, layer),
});

export default rows((relics + 1) * layers, key => {
  const relic = Math.ceil(key / layers);
  const layer = ((key - 1) % layers) + 1;
  return relic <= relics ? layerRow(relic, layer) : pattern(layer);
});
