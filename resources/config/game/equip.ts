import { bestQuality, gearAttack, gearSlots, gearSpread, tiers } from '#config/curves/gear';
import { numbered, rows } from '#config/rows';
import { GameItemType as Item } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { EquipColumns } from '#tables/equip_info';

const all = tiers(9, 55);

/** `EquipEntryType` of the main stats. */
const mainStat = { attack: 1, defence: 2, hitPoints: 3 };

/** How many sockets a piece can have, by tier. */
const sockets = [
  ...[[0], [0], [0], [1], [1], [1, 2], [1, 2], [2], [2, 3], [2, 3]],
  ...[[2, 3], [3], [3], [3, 4], [3, 4], [4], [4], [4, 5], [4, 5]],
];

/** The chance to open the first, second ... socket. */
const opening = ['100%', '85%', '65%', '45%', '25%'];

const strengthening = [5, 5, 8, 10, 12, 14, 16, 18, 20];

export default rows(all.length, (tier): EquipColumns => {
  const Hole = sockets[tier - 1];
  const hasSockets = Hole[0] > 0;
  return {
    ...all[tier - 1],
    LV_max: strengthening[tier - 1] ?? 20,
    Hole_js: !hasSockets ? 0 : tier <= 6 ? 0.3 : tier <= 10 ? 0.25 : 0.2,
    Getprop: hasSockets ? Item.Prop : 0,
    GetType: hasSockets ? PropId.SocketHammer : 0,
    GetCount: hasSockets ? 1 : 0,
    Hole_js_max: 0,
    Enchant: tier <= 8 ? 0 : tier <= 11 ? 1 : 2,
    Money: 25 + 5 * tier,
    ...numbered('Type_zb_', 6, slot => mainStat[gearSlots[slot as 1].stat]),
    ...numbered('Equip_', 6, slot => Math.round(gearAttack(tier) * gearSlots[slot as 1].value)),
    Wave_G: 0.035,
    ...numbered('Wave_', 6, () => (tier === 1 ? 0.3 : 0.2)),
    ...numbered('Type_', 8, quality => (quality <= (bestQuality[tier - 1] ?? 8) ? gearSpread[quality - 1] : 0)),
    Hole,
    Hole_dk: hasSockets ? opening.slice(0, Math.max(...Hole)) : ['0'],
  };
});
