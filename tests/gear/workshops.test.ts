import { beforeEach, describe, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { EquipType } from '#frame/types/EquipData';
import type { Equipment } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { stonesForVideo } from '#gear/infusionStones';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { gemsForSocket, openSocket, setGem } from '#gear/sockets';
import { infuseSpirit, rerollSpirit } from '#gear/spirits';
import { isFullyStrengthened, strengthen } from '#gear/strengthening';
import { WeaponSynthesis } from '#gear/WeaponSynthesis';
import { GemDataManager } from '#gems/GemDataManager';
import { GemMerging } from '#gems/GemMerging';
import { GemWashing } from '#gems/GemWashing';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { give } from '#tests/player';

const store = () => RoleEquipDataManager.getInstance();
const gems = () => GemDataManager.getInstance();
const items = () => GameItemManager.instance;
const gold = () => PlayerDataManager.getInstance().Data.gold;

/** Id, quality and count of every stack. */
const bag = () => gems().Data.gemList.map(({ id, quality, count }) => [id, quality, count]);

function piece(stage = 0, level = 1): Equipment {
  const made = items().GetEquipByQualityTypeStageLevel(2, EquipType.Glove, stage, level);
  store().AddRoleEquip(made);
  return made;
}

let game: ReturnType<typeof startHeadless>;
const start = (...chance: number[]) => {
  game = startHeadless({ tables, chance });
};
beforeEach(() => start(0.5));

describe('strengthening', () => {
  it('costs gold each time; bad luck costs a level', () => {
    // The second level succeeds with 98 %.
    start(0.99);
    const glove = piece();
    give(GameItemType.Gold, 0, 200);
    expect([strengthen(glove), strengthen(glove), strengthen(glove)]).toEqual(['stronger', 'weaker', 'refused']);
    expect([glove.equipData.equipEnhanceLevel, gold(), game.toasts]).toEqual([0, 0, ['EquipMessage_n_4']]);
  });

  it('ends with the tier', () => {
    const glove = piece();
    give(GameItemType.Gold, 0, 1e6);
    while (!isFullyStrengthened(glove)) strengthen(glove);
    const spent = 1e6 - gold();
    expect([strengthen(glove), 1e6 - gold()]).toEqual(['refused', spent]);
    expect(glove.equipData.equipEnhanceLevel).toBe(tables.equip[1].LV_max);
  });
});

describe('sockets', () => {
  it('open in their order, with a chance that the tools pay for', () => {
    start(0.9);
    const glove = piece(3, 0);
    glove.equipData.equipSlotList = [1, 2].map(() => ({ isOpen: false, gemData: null }));
    give(GameItemType.Prop, PropId.SocketHammer, 2);
    expect([openSocket(glove), openSocket(glove), openSocket(glove)]).toEqual([true, false, false]);
    expect(game.toasts).toEqual(['Equipinlay_n_4', 'Equipinlay_n_5', 'Equipinlay_n_3']);
    expect([glove.equipData.equipSlotList.map(({ isOpen }) => isOpen), held(PropId.SocketHammer)]).toEqual([
      [true, false],
      0,
    ]);
  });

  it('hold one gem of a kind; a replaced gem returns to the bag', () => {
    const glove = piece();
    glove.equipData.equipSlotList = [1, 2].map(() => ({ isOpen: true, gemData: null }));
    for (const [id, quality] of [
      [1, 3],
      [1, 5],
      [2, 4],
    ])
      give(GameItemType.Gem, id, 1, quality);
    const offered = (socket: number) => gemsForSocket(glove, socket).map(({ id, quality }) => [id, quality]);
    const choose = (socket: number, n: number) => setGem(glove, socket, gemsForSocket(glove, socket)[n]);
    expect(offered(0)).toEqual([
      [1, 5],
      [2, 4],
      [1, 3],
    ]);
    choose(0, 2);
    expect([offered(0), offered(1)]).toEqual([
      [
        [1, 3],
        [1, 5],
        [2, 4],
      ],
      [[2, 4]],
    ]);
    choose(0, 1);
    expect([glove.equipData.equipSlotList[0].gemData?.quality, bag()]).toEqual([
      5,
      [
        [1, 3, 1],
        [2, 4, 1],
      ],
    ]);
  });
});

describe('spirits', () => {
  it('come in the order of their places and are paid with gold and stones', () => {
    const glove = piece(3, 0);
    const outcomes = [infuseSpirit(glove)];
    give(GameItemType.Prop, PropId.InfusionStone, 4);
    outcomes.push(infuseSpirit(glove));
    give(GameItemType.Gold, 0, 4000);
    outcomes.push(infuseSpirit(glove), rerollSpirit(glove, glove.equipData.equipSpiritDataList[0]));
    expect(outcomes).toEqual(['needs stones', 'needs gold', 'done', 'done']);
    expect([
      gold(),
      held(PropId.InfusionStone),
      glove.equipData.equipSpiritDataList.map(({ spiritPos }) => spiritPos),
    ]).toEqual([0, 0, [1]]);
  });

  it('cost nothing where none can live', () => {
    const glove = piece(0, 1);
    give(GameItemType.Prop, PropId.InfusionStone, 4);
    give(GameItemType.Gold, 0, 4000);
    expect([infuseSpirit(glove), gold(), held(PropId.InfusionStone)]).toEqual(['refused', 4000, 4]);
  });

  it('take stones that a video brings', () => {
    SDKManager.initSDK();
    stonesForVideo(null, () => {});
    game.pass(0.1);
    expect(held(PropId.InfusionStone)).toBe(2);
  });
});

describe('the smith', () => {
  const weapon = (quality: number, id = 1) => {
    const made = items().GetWeaponOrMagicByQualityAndTypeAndId(quality, id)!;
    store().AddRoleWeapon(made);
    return made;
  };
  const qualities = () =>
    store()
      .GetCurrentWeapons()
      .map(({ quality }) => quality)
      .sort();

  it.each([
    [
      'common ones take any of their quality',
      [3, 1],
      [
        [3, 4],
        [3, 7],
      ],
      [],
    ],
    [
      'better ones take their twins',
      [6, 1],
      [
        [6, 4],
        [7, 1],
        [6, 1],
        [6, 1],
      ],
      ['t_5', 't_6'],
    ],
    [
      'starred ones take a twin with no more stars',
      [10, 1],
      [
        [11, 1],
        [9, 4],
        [9, 1],
        [8, 1],
      ],
      ['t_6', 't_5', 't_4'],
    ],
    ['the best takes none', [17, 1], [], ['t_1']],
  ])('knows what fits: %s', (_, main, others, refusals) => {
    const anvil = new WeaponSynthesis();
    anvil.pick(weapon(main[0], main[1]));
    for (const [quality, id] of others) anvil.pick(weapon(quality, id));
    expect(game.toasts).toEqual(refusals.map(key => `UIEquipmentCompound_${key}`));
    expect(anvil.isComplete).toBe(main[0] < 17);
  });

  it('makes a worn weapon better where the hero wears it, and leaves its twins alone', () => {
    const [worn, twin, ...materials] = [4, 4, 4, 4].map(quality => weapon(quality));
    store().PutOnWeapon(worn);
    const anvil = new WeaponSynthesis();
    for (const picked of [worn, ...materials]) anvil.pick(picked);
    expect([anvil.make(), anvil.make()]).toEqual([true, false]);
    const [better] = store().GetCurrentPutOnWeapons();
    expect([qualities(), better.quality, store().GetAllWeapons()]).toEqual([[4, 5], 5, [twin]]);
  });

  it('needs orbs of fusing for stars', () => {
    const anvil = new WeaponSynthesis();
    for (const picked of [weapon(10), weapon(9)]) anvil.pick(picked);
    give(GameItemType.Prop, PropId.FusionOrb, 2);
    expect([anvil.make(), game.toasts]).toEqual([false, ['UIEquipmentCompound_n_7']]);
    give(GameItemType.Prop, PropId.FusionOrb, 2);
    expect([anvil.make(), held(PropId.FusionOrb), qualities()]).toEqual([true, 1, [11]]);
  });

  it('merges all free common weapons at once, but not what comes of it', () => {
    for (let i = 0; i < 7; i++) weapon(2);
    const locked = weapon(2);
    store().AddLockedWeapon(locked);
    const anvil = new WeaponSynthesis();
    expect([anvil.makeAll(), qualities(), store().GetCurrentWeapons().includes(locked)]).toEqual([
      true,
      [2, 2, 3, 3],
      true,
    ]);
    expect([anvil.makeAll(), game.toasts]).toEqual([false, ['UIEquipmentCompound_n_9']]);
  });
});

describe('the jeweller', () => {
  const gem = (id: number, quality: number, count: number) => give(GameItemType.Gem, id, count, quality);

  it('keeps gems in order', () => {
    for (const [id, quality, count] of [
      [9, 1, 1],
      [2, 5, 1],
      [2, 1, 2],
      [9, 1, 4],
    ])
      gem(id, quality, count);
    gems().ReduceGem(2, 2, 1);
    gems().ReduceGem(3, 1, 1);
    expect(bag()).toEqual([
      [9, 1, 5],
      [2, 5, 1],
    ]);
  });

  it('merges three equal gems from his table and gives back what lies there at the next start', () => {
    gem(2, 3, 6);
    gem(2, 4, 1);
    gem(5, 3, 1);
    const table = new GemMerging();
    const stack = (id: number, quality: number) =>
      gems().Data.gemList.find(other => other.id === id && other.quality === quality)!;
    table.putIn(stack(2, 3));
    for (const other of [stack(5, 3), stack(2, 4)]) table.putIn(other);
    table.merge();
    for (let i = 0; i < 3; i++) table.putIn(stack(2, 3));
    expect(game.toasts.map(key => key.slice(-3))).toEqual(['t_2', 't_3', 't_8', 't_4']);
    table.merge();
    table.putIn(stack(2, 3));
    expect(bag()).toEqual([
      [2, 3, 2],
      [5, 3, 1],
      [2, 4, 2],
    ]);
    game.restart();
    gems().PlaceGemToGemList();
    expect([bag()[0], gems().Data.placeGem]).toEqual([[2, 3, 3], null]);
  });

  it('merges every stack at once, but not what comes of it', () => {
    for (const [id, quality, count] of [
      [1, 4, 7],
      [1, 5, 2],
      [3, 5, 3],
      [4, 8, 9],
    ])
      gem(id, quality, count);
    const table = new GemMerging();
    table.mergeAll();
    expect(bag()).toEqual([
      [1, 4, 1],
      [1, 5, 4],
      [3, 6, 1],
      [4, 8, 9],
    ]);
    expect(gems().isShowRedPoint()).toBe(true);
    table.mergeAll();
    expect([table.mergeAll(), gems().isShowRedPoint()]).toEqual([false, false]);
  });

  it('washes a good gem into another kind, which the player takes or leaves', () => {
    gem(1, 4, 1);
    gem(1, 6, 1);
    give(GameItemType.Prop, PropId.WashStone, 2);
    const table = new GemWashing();
    expect(table.choice.length).toBe(1);
    table.putInBest();
    table.wash();
    table.retain();
    expect([table.replace(), gems().Data.washGem?.id]).toEqual([false, 1]);
    table.wash();
    const { id, quality } = table.result!;
    expect([id === 1, quality, table.wash()]).toEqual([false, 6, false]);
    table.replace();
    table.clear();
    expect(bag()).toEqual([
      [1, 4, 1],
      [id, 6, 1],
    ]);
  });
});
