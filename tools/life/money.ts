import { BOX_TOKENS } from '#features/shop/ShoppingMallDataManager';
import { held, spend } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';

const wallet = () => PlayerDataManager.getInstance().Data;

/** How a player gets rid of all that he has of a money. */
const WASTE = {
  gold: () => {
    wallet().gold = 0;
  },
  'spirit stones': () => {
    wallet().diamond = 0;
  },
  tokens: () => {
    for (const token of Object.values(BOX_TOKENS)) if (held(token) > 0) spend(token, held(token));
  },
};

export type Money = keyof typeof WASTE;
export const MONEY = Object.keys(WASTE) as Money[];

/** What a player lacks who never spends it shows what a money is worth. */
export const waste = (money: Money) => WASTE[money]();
