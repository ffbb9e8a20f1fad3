import { strToU8, zlibSync } from 'fflate';
import { beforeEach, describe, expect, it } from 'vitest';
import { GiftCodeDataManager } from '#features/giftCodes/GiftCodeDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { Archive, type ArchiveData } from '#platform/cloudSave/Archive';
import { CloudSaveManager } from '#platform/cloudSave/CloudSaveManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const wallet = () => PlayerDataManager.getInstance();
const pack = () => CloudSaveManager.compressObjectToString(Archive.GetData());
const read = (text: string) => CloudSaveManager.decompressStringToObject2(text) as ArchiveData;
const receive = (text: string) => CloudSaveManager.downLoadArchiveSuccess({ code: 0, data: text });
/** An archive text around any bytes. */
const wrap = (bytes: Uint8Array) => btoa(String.fromCharCode(...new TextEncoder().encode(latin(bytes))));
const latin = (bytes: Uint8Array) => Array.from(bytes, byte => String.fromCharCode(byte)).join('');

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  wallet().addGold(500);
  TaskDataManager.getInstance().AddTaskDayProgress(TaskType.WatchAds, 3);
  RoleDataManager.getInstance().SetRoleLevel(12);
});

describe('an archive', () => {
  it('holds 34 records, and brings them to another device', () => {
    const text = pack();
    const packed = structuredClone(Archive.GetData());
    expect(Object.keys(read(text))).toHaveLength(34);
    expect(text).toMatch(/^[\w-]+$/);
    // The head of a zlib stream, as UTF-8.
    expect(atob(text.slice(0, 4))).toBe('\x78\xc2\x9c');

    game = startHeadless({ tables });
    GiftCodeDataManager.getInstance().addGiftCode('LANTERN');
    receive(text);
    expect(JSON.parse(JSON.stringify(Archive.GetData()))).toEqual(JSON.parse(JSON.stringify(packed)));
    game = game.restart();
    expect([wallet().Data.gold, RoleDataManager.getInstance().GetRoleLevel()]).toEqual([500, 12]);
    expect(GiftCodeDataManager.getInstance().canUseGiftCode('LANTERN')).toBe(false);
  });

  it('is read in either alphabet of Base64, and when it was not compressed', () => {
    const text = pack();
    const usual = text
      .replaceAll('-', '+')
      .replaceAll('_', '/')
      .padEnd(Math.ceil(text.length / 4) * 4, '=');
    const plain = btoa(String.fromCharCode(...new TextEncoder().encode('{"player":{"PlayerId":"道士"}}')));
    expect(read(usual)).toEqual(read(text));
    expect(read(plain).player.PlayerId).toBe('道士');
  });

  it('of a new player, or one that lacks a record, lets records begin anew', () => {
    receive(CloudSaveManager.compressObjectToString({ player: { gold: 7 } }));
    expect([wallet().Data.gold, TaskDataManager.getInstance().Data.taskDayprogress]).toEqual([7, {}]);
    receive(CloudSaveManager.compressObjectToString(''));
    expect(game.restart() && wallet().Data.gold).toBe(0);
  });
});

it('is empty when something can not be packed', () => {
  expect(CloudSaveManager.compressObjectToString({ gold: 7n })).toBe('');
});

it('can travel in pieces', () => {
  expect(CloudSaveManager.splitStringByLength('abcdefgh', 3)).toEqual(['abc', 'def', 'gh']);
});

it('can be looked at before anything changes', () => {
  const heard: unknown[] = [];
  const note = (what: unknown) => heard.push(what);
  CloudSaveManager.downLoadAndGetArchive(note, note);
  const text = CloudSaveManager.compressObjectToString({ player: { gold: 7 } });
  const replies = [{ code: 0, data: text }, { code: 0, data: '' }, { code: 0 }, { code: 5 }, { code: 0, data: '道士' }];
  for (const reply of [...replies, undefined]) CloudSaveManager.downLoadAndGetArchiveSuccess(reply);
  const [none, broken] = ['云存档为空', '云存档数据解析错误'];
  const answers = [{ player: { gold: 7 } }, none, none, '云存档下载失败', broken, broken];
  expect(heard).toEqual(['当前平台下载云存档失败', ...answers]);
  expect(wallet().Data.gold).toBe(500);
});

describe('a text changes nothing', () => {
  const bytes = zlibSync(strToU8(JSON.stringify({ player: { gold: 999_999 } })));
  const damaged = Uint8Array.from(bytes, (byte, i) => (i === bytes.length - 1 ? byte ^ 1 : byte));
  const bomb = zlibSync(new Uint8Array(40 * 1024 * 1024));

  it.each([
    ['that is no Base64', '道士'],
    ['that is cut off', wrap(bytes.subarray(0, 20))],
    ['that was changed on its way', wrap(damaged), 'damaged'],
    ['that would fill the memory', wrap(bomb), 'too large'],
    ['that holds something else', CloudSaveManager.compressObjectToString([1, 2])],
  ])('%s', (_, text, reason = '') => {
    receive(text);
    expect(game.logs.join()).toContain(reason);
    expect(wallet().Data.gold).toBe(500);
    expect(game.toasts).toEqual([' 下载存档错误： 读取云存档错误！']);
  });
});

it('what an archive has in a form that no record has is left out', () => {
  const hostile =
    '{"player":{"gold":"much","diamond":5,"__proto__":{"vipIntegral":9}},"sign":[1],"task":{"getTaskDayIds":{}}}';
  receive(btoa(hostile));
  expect(wallet().Data).toMatchObject({ gold: 0, diamond: 5, vipIntegral: 0 });
  expect(Object.getPrototypeOf(wallet().Data).vipIntegral).toBeUndefined();
  expect(TaskDataManager.getInstance().Data.getTaskDayIds).toEqual([]);
});
