import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { refuse, tell } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { daoism_info } from '#tables/daoism_info';
import { giftCode_info } from '#tables/giftCode_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { GiftCodeDataManager } from './GiftCodeDataManager';
import { GiftCodeInfo } from './GiftCodeInfo';

/** Milliseconds after which a list that doesn't come is given up. */
const PATIENCE = 10_000;

/** What a code can bring, and which ids there are. All else would need more than a kind, an id and a count. */
const GIFTS: Partial<Record<GameItemType, (id: number) => boolean>> = {
  [GameItemType.Gold]: () => true,
  [GameItemType.Diamond]: () => true,
  [GameItemType.vipintegral]: () => true,
  [GameItemType.BronzeBox]: () => true,
  [GameItemType.SilverBox]: () => true,
  [GameItemType.GoldBox]: () => true,
  [GameItemType.DiamondBox]: () => true,
  [GameItemType.PhysicalPower]: () => true,
  [GameItemType.TownTowerSoulStone]: () => true,
  [GameItemType.Vitality]: id => id === 1 || id === 2,
  [GameItemType.TaoistMagicFragment]: id => daoism_info.get(id) !== null,
  [GameItemType.Prop]: id => prop_dj_info.get(id)?.Bag === 1,
};

/** The gift codes that are known, from a list on the web if there is one, else from the game itself. */
export class GiftCodes {
  private known: GiftCodeInfo[] = [];

  /** Redeems what the player typed, letter by letter. `accepted` runs when the code is good. */
  redeem(typed: string, accepted: () => void): void {
    const { giftCodeListAddress } = vell.config;
    const check = () => this.check(typed, accepted);
    const useBuiltIn = () => {
      this.known.push(...builtIn());
      check();
    };
    const useListed = (text: string) => {
      if (text === '') return refuse('UISetting_t_1');
      try {
        // One by one: those that stand before a broken one count.
        for (const [ID, fields] of Object.entries(JSON.parse(text))) this.known.push(codeOf(ID, fields));
      } catch {
        return useBuiltIn();
      }
      check();
    };
    if (this.known.length > 0) check();
    else if (giftCodeListAddress) Engine.running.loads.ask(() => fetchText(giftCodeListAddress), useListed, useBuiltIn);
    else useBuiltIn();
  }

  private check(typed: string, accepted: () => void): boolean {
    const code = this.known.find(({ ID }) => ID === typed);
    const used = GiftCodeDataManager.getInstance();
    if (!code) return refuse('UISetting_n_8');
    if (!used.canUseGiftCode(code.ID)) return refuse('UISetting_n_7');
    if (!isInTime(code)) return refuse('UISetting_n_6');
    if (!isFor(code, AccountDataManager.getInstance().Data.openId)) return refuse('UISetting_n_5');
    accepted();
    const gifts = giftsOf(code);
    if (gifts.length === 0) return refuse('UISetting_n_4');
    GameItemManager.instance.AddGameItems(gifts, true);
    used.addGiftCode(code.ID);
    tell('UISetting_n_3');
    return true;
  }
}

const fetchText = async (address: string) => (await fetch(address, { signal: AbortSignal.timeout(PATIENCE) })).text();

const builtIn = () => giftCode_info.getAll().map(row => codeOf(String(row.ID), row));

/** Takes over what a code can have and nothing else. */
function codeOf(ID: string, fields: unknown): GiftCodeInfo {
  if (typeof fields !== 'object' || fields === null) throw new Error(`"${ID}" is no gift`);
  const code = new GiftCodeInfo();
  for (const name of Object.keys(code)) {
    if (Object.hasOwn(fields, name)) fill(code, { [name]: (fields as Record<string, unknown>)[name] });
  }
  return fill(code, { ID });
}

function isInTime({ startTime, endTime }: GiftCodeInfo): boolean {
  const now = vell.timer.getClientTime();
  const start = moment(startTime);
  const end = moment(endTime);
  if (start !== null) vell.log.info(`startTime:${new Date(start)}`);
  if (end !== null) vell.log.info(`endTime:${new Date(end)}`);
  return (start === null || now >= start) && (end === null || now <= end);
}

/** "2024,0,31,12,0,0" is the 31st of January, noon; anything else sets no bound. */
function moment(text: unknown): number | null {
  const parts = String(text ?? '').split(',');
  if (parts.length !== 6 || !parts.every(part => /^\s*\d+\s*$/.test(part))) return null;
  const [year, month, day, hour, minute, second] = parts.map(Number);
  return new Date(year, month, day, hour, minute, second).getTime();
}

function isFor({ openid }: GiftCodeInfo, player: string): boolean {
  const players = String(openid ?? '').split(',');
  return players[0] === '' || players.includes(player);
}

function giftsOf(code: GiftCodeInfo): GameItemData[] {
  return ([1, 2, 3] as const).flatMap(n => {
    const [kind, id, count] = [code[`Award_${n}_1`], code[`Award_${n}_2`], code[`Award_${n}_3`]];
    const isGift =
      Object.hasOwn(GIFTS, kind) && GIFTS[kind as GameItemType]!(id) && Number.isInteger(count) && count > 0;
    return isGift ? GameItemData.of(kind, id, count) : [];
  });
}
