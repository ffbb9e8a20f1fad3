import { expect, it } from 'vitest';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { SaveManager } from '#frame/saving/SaveManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

type Manager = new () => DataManagerBase<any>;

const modules = import.meta.glob<Record<string, unknown>>('/src/**/*DataManager.ts', { eager: true });
const managers = Object.values(modules)
  .flatMap(module => Object.values(module))
  .filter((part): part is Manager => typeof part === 'function' && part.prototype instanceof DataManagerBase);

it('all 36 records are kept, and a reset makes all of them new', () => {
  const records = () => managers.map(manager => DataManagerBase.getInstance.call(manager) as DataManagerBase<any>);
  const marks = () => records().filter(({ Data }) => Data.mark === 'old').length;
  let game = startHeadless({ tables });
  expect(new Set(records().map(({ dat }) => dat)).size).toBe(36);
  for (const record of records()) {
    record.Data.mark = 'old';
    record.Save();
  }
  game = game.restart();
  expect(marks()).toBe(36);
  SaveManager.ClearAllStorage();
  for (const record of records()) record.Save();
  game = game.restart();
  expect([marks(), game.device.size]).toEqual([0, 0]);
});
