import { describe, expect, it, vi } from 'vitest';
import { STEP } from '#engine/Engine';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { SaveManager } from '#frame/saving/SaveManager';
import { StorageManager } from '#frame/saving/StorageManager';
import { StorageSecuritySimple } from '#frame/saving/StorageSecuritySimple';
import { vell } from '#frame/vell';
import { startHeadless } from './headless';

class BagData extends IDataBase {
  gold = 10;
  names: string[] = [];
}
class Bag extends DataManagerBase<BagData> {
  constructor() {
    super('BagData', BagData);
  }
}
class PurseData extends IDataBase {
  coins = 0;
}
class Purse extends DataManagerBase<PurseData> {
  constructor() {
    super('PurseData', PurseData);
  }
}

describe('a record', () => {
  it('is written in the next step, once for many changes, also while the battle is paused', () => {
    const game = startHeadless();
    const write = vi.spyOn(game.device, 'set');
    game.scale.hold('pause');
    for (let i = 0; i < 50; i++) {
      Bag.getInstance().Data.gold++;
      Bag.getInstance().Save();
    }
    game.pass(STEP);
    expect(write.mock.calls).toEqual([['BagData', '{"gold":60,"names":[]}']]);
  });

  it('keeps defaults for missing fields and for those of another form, and carries along what it does not know', () => {
    const stored = '{"names":null,"old":1}';
    const game = startHeadless({ device: new Map([['BagData', stored]]) });
    expect(Bag.getInstance().Data).toEqual({ gold: 10, names: [], old: 1 });
    Bag.getInstance().SaveData();
    expect(JSON.parse(game.device.get('BagData')!)).toEqual({ gold: 10, names: [], old: 1 });
    expect(game.device.get('BagData_unreadable')).toBe(stored);
  });

  it('that cannot be read starts afresh, and what stood there is kept', () => {
    const game = startHeadless({ device: new Map([['BagData', '{"gold":99']]) });
    expect(Bag.getInstance().Data).toEqual(new BagData());
    expect(game.logs[0]).toMatch(/^BagData {2}存档读取错误，重置该存档: ./);
    Bag.getInstance().SaveData();
    expect(game.device.get('BagData_unreadable')).toBe('{"gold":99');
  });

  it('belongs to the running game alone', () => {
    startHeadless();
    const earlier = Bag.getInstance();
    earlier.Data.gold = 1;
    startHeadless();
    expect(Bag.getInstance()).not.toBe(earlier);
    expect(Bag.getInstance().Data.gold).toBe(10);
  });

  it('sees each new date once, also an earlier one', () => {
    const game = startHeadless({ date: '2024-05-01 23:59' });
    const asked = () => Bag.getInstance().IsDifferentDay();
    expect([asked(), asked()]).toEqual([true, false]);
    game.sleepUntil('2024-05-02 00:01');
    expect([asked(), asked()]).toEqual([true, false]);
    game.sleepUntil('2024-05-01 12:00');
    expect(asked()).toBe(true);
  });
});

describe('a price is never stored without what it has bought', () => {
  const buy = () => {
    Purse.getInstance().Data.coins -= 5;
    Purse.getInstance().Save();
    Bag.getInstance().Data.names.push('sword');
    Bag.getInstance().Save();
  };
  const stored = (game: ReturnType<typeof startHeadless>) =>
    ['PurseData', 'BagData'].map(key => game.device.get(key) ?? '');

  it('when the game is killed in the middle of a save', () => {
    const { device, pass } = startHeadless();
    const moments: Map<string, string>[] = [];
    const write = device.set.bind(device);
    device.set = (key, text) => {
      write(key, text);
      moments.push(new Map(device));
      return device;
    };
    buy();
    pass(STEP);
    const found = moments.map(moment => {
      const next = startHeadless({ device: moment });
      // As at every start, before it is known who plays.
      vell.storage.set('AccountData', 'he');
      vell.storage.setUser('');
      return stored(next);
    });
    expect(found).toEqual(Array(3).fill(['{"coins":-5}', '{"gold":10,"names":["sword"]}']));
  });

  it('on a full device: the player hears of it once a minute, and both are stored as soon as there is room', () => {
    const game = startHeadless();
    Purse.getInstance().SaveData();
    const write = game.device.set.bind(game.device);
    let isFull = true;
    game.device.set = (key, text) => {
      if (isFull && key === 'BagData') throw new Error('quota');
      return write(key, text);
    };
    buy();
    game.pass(50);
    expect([stored(game), game.toasts]).toEqual([['{"coins":0}', ''], ['StorageManager_1']]);
    game.pass(70);
    expect(game.toasts).toHaveLength(2);
    isFull = false;
    game.pass(3);
    expect(stored(game)).toEqual(['{"coins":-5}', '{"gold":10,"names":["sword"]}']);
  });
});

it('stays empty after a reset, although the old game still runs', () => {
  const game = startHeadless();
  Bag.getInstance().SaveData();
  Purse.getInstance().Save();
  SaveManager.ClearAllStorage();
  Bag.getInstance().Save();
  game.pass(4);
  vell.storage.set('myLanguage', 'en');
  expect(game.device.size).toBe(0);
});

describe('the store', () => {
  it('puts the user before every key once he is known', () => {
    const game = startHeadless();
    vell.storage.set('AccountData', 'before');
    vell.storage.setUser(1);
    vell.storage.set('AccountData', 7);
    expect([...game.device]).toEqual([
      ['AccountData', 'before'],
      ['1_AccountData', '7'],
    ]);
    vell.storage.set('AccountData', null);
    expect(vell.storage.get('AccountData', 'none')).toBe('none');
  });

  it('brings maps back with their keys and values', () => {
    const map = new Map<unknown, unknown>([
      [3, { a: [1] }],
      ['3', 'text'],
      [false, null],
    ]);
    const text = StorageManager.JSONStringify({ map });
    expect(JSON.parse(text).map.value[0]).toEqual([
      { type: 'number', value: 3 },
      { dataType: 'object', value: '{"a":[1]}' },
    ]);
    expect(StorageManager.JSONParse(text)).toEqual({ map });
  });

  it('scrambles and unscrambles every text', () => {
    const security = new StorageSecuritySimple('seed');
    expect(security.generateSecureKey('a')).toBe('000000000000002p');
    expect(atob(security.encrypt('a'))).toBe('51');
    for (const text of ['', 'seventeen letters', '{"name":"见习驱魔师 ~ÿ"}']) {
      expect(security.decrypt(security.encrypt(text))).toBe(text);
    }
  });
});
