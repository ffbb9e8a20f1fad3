import { BoxOffer } from '#features/shop/BoxOffer';
import { buy, priceOf, purchasesLeft } from '#features/shop/offers';
import { BOX_TOKENS, ShopBox } from '#features/shop/ShoppingMallDataManager';
import { PropId } from '#frame/types/PropId';
import { RoleDataManager } from '#hero/RoleDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import type { Player } from '#tools/life/Life';

const nothing = () => {};

/** Rows of the shops by what a player needs most: tokens for boxes, and materials for partners, pets and spells. */
const FOR_DIAMONDS = [12, 13, 211, 102, 11, 212, 101, 213];
const FOR_POINTS = [19, 303, 221, 227, 242, 16];
const FOR_SOUL_STONES = [76, 109, 74, 73, 78, 231, 232];

/** Takes what is free, buys what he needs, and opens boxes: all tokens, and some for a video each time. */
export function goShopping(player: Player): void {
  if (!isUnlocked(FunctionType.Store)) return;
  const offers = prop_dj_info.getAll().filter(({ shop }) => shop > 1);
  for (const offer of offers) if (priceOf(offer)?.amount === 0 && purchasesLeft(offer) > 0) buy(offer);
  buyAll(FOR_DIAMONDS);
  saveForTheNextLife();
  buyAll(FOR_SOUL_STONES);

  for (const box of isUnlocked(FunctionType.TaoistMagicBox) ? [ShopBox.Weapon, ShopBox.Spell] : [ShopBox.Weapon]) {
    while (held(BOX_TOKENS[box]) > 0) new BoxOffer(box, held(BOX_TOKENS[box]) >= 10 ? 'ten' : 'one').open(nothing);
    player.watch(() => new BoxOffer(box, 'video').open(nothing));
  }
}

/** A law fragment is dear; a hero who is near the end of his life spends his points on nothing else. */
function saveForTheNextLife(): void {
  const hero = RoleDataManager.getInstance();
  const isOld = hero.GetRoleLevel() >= hero.levelCap()! - 10;
  if (!isOld || held(PropId.LawFragment) > 0) buyAll(FOR_POINTS);
  else if (PlayerDataManager.getInstance().hasSufficientVIPIntegral(prop_dj_info.row(PropId.LawFragment).VIP)) {
    buy(prop_dj_info.row(PropId.LawFragment));
  }
}

function buyAll(rows: readonly number[]): void {
  for (const row of rows) {
    const offer = prop_dj_info.row(row);
    while (purchasesLeft(offer) > 0 && buy(offer));
  }
}
