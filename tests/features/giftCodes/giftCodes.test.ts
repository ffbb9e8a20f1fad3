import { expect, it, vi } from 'vitest';
import { GiftCodes } from '#features/giftCodes/GiftCodes';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { vell } from '#frame/vell';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { tables as rows } from '#resources/tables';
import { startHeadless } from '#tests/frame/headless';

const row = (fields: object) => ({
  openid: '',
  startTime: '',
  endTime: '',
  Award_1_1: 1,
  Award_1_2: 0,
  Award_1_3: 50,
  ...fields,
});
const tables = { ...rows, Language: {}, giftCode: { moon24: row({}) } };
const gold = () => PlayerDataManager.getInstance().Data.gold;

/** A game that finds this list on the web; null for none. */
function withList(answer: string | null) {
  const game = startHeadless({ tables, date: '2024-05-01 12:00' });
  vell.config.giftCodeListAddress = answer === null ? '' : 'https://example.org/codes';
  vi.stubGlobal('fetch', async () => new Response(answer));
  AccountDataManager.getInstance().Data.openId = 'me';
  const codes = new GiftCodes();
  const redeem = async (code: string) => {
    let accepted = false;
    codes.redeem(code, () => (accepted = true));
    for (let i = 0; i < 5; i++) {
      await new Promise(done => setImmediate(done));
      game.pass(0.02);
    }
    return [game.toasts.at(-1), accepted];
  };
  return { game, redeem };
}

it('brings its gift once, letter by letter, and remembers both at once', async () => {
  const { game, redeem } = withList(null);
  const answers = [await redeem('Moon24'), await redeem('moon24'), await redeem('moon24')];
  expect(answers).toEqual([
    ['UISetting_n_8', false],
    ['UISetting_n_3', true],
    ['UISetting_n_7', false],
  ]);
  expect(JSON.parse(game.device.get('PlayerData')!).gold).toBe(50);
  expect(JSON.parse(game.device.get('GiftCodeData')!).giftCodeList).toEqual(['moon24']);
});

it.each([
  ['for others', { openid: 'you,them' }, 'UISetting_n_5', 0],
  ['for him among others', { openid: 'you,me' }, 'UISetting_n_3', 50],
  ['from tomorrow on', { startTime: '2024,4,2,12,0,0' }, 'UISetting_n_6', 0],
  ['for one more minute', { endTime: '2024,4,1,12,1,0' }, 'UISetting_n_3', 50],
  ['with a time that is none', { startTime: '2030,1,1' }, 'UISetting_n_3', 50],
  ['that takes gold', { Award_1_3: -50 }, 'UISetting_n_4', 0],
  ['for half a coin', { Award_1_3: 0.5 }, 'UISetting_n_4', 0],
  ['for a prop that is none', { Award_1_1: 10, Award_1_2: 9999 }, 'UISetting_n_4', 0],
  ['for a weapon without any detail', { Award_1_1: 13, Award_1_2: 1 }, 'UISetting_n_4', 0],
])('from the web can be a code %s', async (_, fields, toast, expected) => {
  const { redeem } = withList(JSON.stringify({ star: row(fields) }));
  expect([(await redeem('star'))[0], gold()]).toEqual([toast, expected]);
});

it('counts when it stands before a broken one', async () => {
  const { redeem } = withList(JSON.stringify({ star: row({}), sun: 5 }));
  expect([(await redeem('star'))[0], (await redeem('moon24'))[0]]).toEqual(['UISetting_n_3', 'UISetting_n_3']);
});

it.each([
  ['', 'UISetting_t_1'],
  ['<html>', 'UISetting_n_3'],
  ['{"star": 5}', 'UISetting_n_3'],
])('comes from the game itself when the web answers %j', async (answer, toast) => {
  const { redeem } = withList(answer);
  expect((await redeem('moon24'))[0]).toBe(toast);
});
