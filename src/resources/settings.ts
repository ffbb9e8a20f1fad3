import type { Config } from '#frame/services/Config';

/** Settings of this edition of the game; a build may bring its own in the environment. */
export const settings: Config = {
  loadingTimeoutGui: 1000,
  localDataKey: import.meta.env.VITE_DATA_KEY ?? 'cinnabar',
  localDataIv: import.meta.env.VITE_DATA_IV ?? 'paper-lantern',
  giftCodeListAddress: import.meta.env.VITE_GIFT_CODES ?? '',
  TEST: import.meta.env.MODE !== 'production',
};
