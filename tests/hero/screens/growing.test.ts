import { describe, expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { EquipType } from '#frame/types/EquipData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { UIAttachQuick } from '#gear/screens/UIAttachQuick';
import { UIEquipInfoInformation } from '#gear/screens/UIEquipInfoInformation';
import { UIEquipmentCompound } from '#gear/screens/UIEquipmentCompound';
import { GemDataManager } from '#gems/GemDataManager';
import { UIGemCompound } from '#gems/screens/UIGemCompound';
import { UIGemWash } from '#gems/screens/UIGemWash';
import { UISelectGem } from '#gems/screens/UISelectGem';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GrowUpItem } from '#hero/screens/GrowUpItem';
import { UIFightingPanel } from '#hero/screens/UIFightingPanel';
import { UILawDebris } from '#hero/screens/UILawDebris';
import { UIRoleLevelGrowUp } from '#hero/screens/UIRoleLevelGrowUp';
import { UIRoleLevelUp } from '#hero/screens/UIRoleLevelUp';
import { UIRoleReincarnation } from '#hero/screens/UIRoleReincarnation';
import { LockItem } from '#hub/unlocks/LockItem';
import { held } from '#items/props';
import { UISkip } from '#items/screens/UISkip';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { give, isOpen, notice, press, screen, tapAt, tapBeside } from '#tests/player';
import { enterHeroPage, page, piece, weapon } from './heroPage';

const { Gold, Gem, Prop } = GameItemType;
const hero = () => RoleDataManager.getInstance();
const level = () => page().node.getComponentInChildren('HeroLevel');

describe('levels', () => {
  test('a video that ends after the plain level-up brings its growth, and no level for nothing', async () => {
    const game = await enterHeroPage(() => hero().AddRoleExp(1000));
    await press(game, level().roleLevelUp);
    const popup = screen(UIRoleLevelUp);
    expect([popup.level.text, popup.levelUpItem.gain.text]).toEqual(['2', 'Def +10']);
    game.host.videos = 'unanswered';
    await press(game, popup.adLevel);
    await press(game, popup.levelUp);
    expect(page().levelUpEffect.node.active).toBe(true);
    const left = hero().Data.roleExp;
    await press(game, level().roleLevelUp);
    for (const answer of ['AdRewarded', 'AdClosed'] as const) game.host.answer(answer);
    await game.run(0.2);
    expect([hero().GetRoleLevel(), hero().GetLevelGrowth(2), hero().Data.roleExp]).toEqual([2, true, left]);
    // The popup asks for the next level by now.
    expect([isOpen(UIID.UIRoleLevelUp), popup.level.text]).toEqual([true, '3']);
  });

  test('open what they bring at once', async () => {
    const game = await enterHeroPage(() => {
      hero().SetRoleLevel(4);
      hero().AddRoleExp(5000);
    });
    const lock = page().talentBtn.node.parent!.getComponent(LockItem)!;
    expect(lock.bgBtn!.node.active).toBe(true);
    await press(game, level().roleLevelUp);
    await press(game, screen(UIRoleLevelUp).levelUp);
    expect([hero().GetRoleLevel(), lock.bgBtn!.node.active]).toEqual([5, false]);
  });

  test('are shown as a ladder on which growth can be taken, up to where the hero is', async () => {
    const game = await enterHeroPage(() => {
      hero().SetRoleLevel(3);
      // The twentieth rebirth gives 100 %.
      hero().Data.reincarnationCount = 20;
      hero().SetRoleLevel(3);
    });
    await press(game, level().growthValue);
    const ladder = screen(UIRoleLevelGrowUp);
    expect([ladder.growthLabel.text, ladder.increaseDamage.text]).toEqual(['33.3%', 'Final Damage: 100.0%']);
    const rungs = ladder.infiniteScroll.content.children
      .map(row => row.getComponent('GrowUpItem'))
      .sort((a, b) => a.node.y - b.node.y);
    await press(game, rungs[0].promote);
    expect([rungs[0].accomplish.active, ladder.growthLabel.text]).toEqual([true, '55.6%']);
    await press(game, rungs[3].promote);
    expect(notice(game)).toBe('Reach this level first, then raise your stats');
  });

  test('are shown from the lowest one on that can still be raised', async () => {
    const game = await enterHeroPage(() => {
      hero().SetRoleLevel(60);
      for (let grown = 1; grown <= 60; grown++) if (grown !== 41) hero().SetLevelGrowth(grown);
    });
    await press(game, level().growthValue);
    const rungs = screen(UIRoleLevelGrowUp).infiniteScroll.content.getComponentsInChildren(GrowUpItem);
    const missing = rungs.find(rung => rung.level.text === 'Lv:41')!;
    await press(game, missing.promote);
    expect(missing.accomplish.active).toBe(true);
  });

  test('are climbed: behind each growth the next ones come into sight', async () => {
    const game = await enterHeroPage(() => hero().SetRoleLevel(9));
    await press(game, level().growthValue);
    const rungs = screen(UIRoleLevelGrowUp).infiniteScroll.content.getComponentsInChildren(GrowUpItem);
    for (let step = 1; step <= 9; step++) {
      await press(game, rungs.find(rung => rung.level.text === `Lv:${step}`)!.promote);
    }
    expect(hero().growthRatio()).toBe(1);
  });

  test('end in another life, for which a missing law fragment can be bought', async () => {
    const game = await enterHeroPage(() => {
      hero().SetRoleLevel(60);
      for (let grown = 1; grown <= 20; grown++) hero().SetLevelGrowth(grown);
      PlayerDataManager.getInstance().Data.vipIntegral = 500;
    });
    expect([level().reincarnation.node.active, level().roleLevelUp.node.active]).toEqual([true, false]);
    await press(game, level().reincarnation);
    const rebirth = screen(UIRoleReincarnation);
    expect([rebirth.tick1.active, rebirth.tick2.active, rebirth.useCount.text]).toEqual([
      true,
      true,
      expect.stringContaining('>0 </color>/1'),
    ]);
    await press(game, rebirth.confirm);
    await press(game, screen(UILawDebris).buy);
    await game.run(1);
    tapBeside(game);
    await game.run(0.3);
    expect(rebirth.useCount.text).toContain('>1 </color>/1');
    // For a moment nothing covers the hero in his light, however often the player taps.
    const { fightItem } = screen(UIFightingPanel);
    const seen = () => [rebirth.newLife.node.activeInTree, fightItem.node.active];
    game.press(rebirth.confirm.node);
    for (let tap = 0; tap < 3; tap++) {
      tapAt(game, rebirth.confirm.node);
      await game.run(0.3);
    }
    expect(game.speakers.heard.at(-1)).toMatch(/reborn$/);
    expect([level().level.text, held(PropId.LawFragment), notice(game), ...seen()]).toEqual([
      'Rank\u00a01, Lv\u00a01',
      0,
      undefined,
      true,
      false,
    ]);
    await game.run(0.3);
    tapBeside(game);
    await game.run(0.5);
    expect(seen()).toEqual([false, true]);
  });
});

describe('a worn piece', () => {
  const open = async (prepare: () => void = () => {}) => {
    const game = await enterHeroPage(() => {
      const ring = piece(EquipType.Ring, 50, { level: 50, worn: true });
      ring.equipData.equipSlotList = [false, false].map(isOpen => ({ isOpen, gemData: null }));
      prepare();
    });
    await press(game, page().ringItem);
    return { game, work: screen(UIEquipInfoInformation) };
  };
  const [SOCKETS, SPIRITS] = [1, 2];

  test('is strengthened as long as the gold lasts; the price says so at once', async () => {
    const { game, work } = await open(() => give(Gold, 0, 60));
    const { change, money } = work.equipMessage;
    expect(money.text).toBe('<color=#2A4D00>60 </color>/50');
    for (let tap = 0; tap < 3; tap++) game.press(change.node);
    await game.run(0.1);
    expect(game.speakers.heard).toContainEqual(expect.stringMatching(/temper$/));
    expect([page().ringItem.intensify!.text, money.text]).toEqual(['+1', '<color=#7c0600>10 </color>/150']);
    expect(notice(game)).toBe('Insufficient Copper Coins');
    give(Gold, 0, 140);
    expect(money.text).toBe('<color=#2A4D00>150 </color>/150');
  });

  test('gets a socket, a gem into it, and gives it back', async () => {
    const { game, work } = await open(() => {
      give(Prop, PropId.SocketHammer, 1);
      give(Gem, 1, 2, 3);
    });
    await press(game, work.toggleGroup[SOCKETS]);
    const { holeNumber, holeGroup, change } = work.equipinlay;
    await press(game, change);
    expect([holeNumber.text, held(PropId.SocketHammer)]).toEqual(['1/2', 0]);
    const socket = holeGroup.children[0].getComponent('HoleItem');
    await press(game, socket.inlay);
    const choice = () => screen(UISelectGem).itemGroup.content.children[0].getComponent('SelectGemItem');
    const gems = () => GemDataManager.getInstance().Data.gemList.map(({ count }) => count);
    await press(game, choice().inlay);
    expect(game.speakers.heard.at(-1)).toMatch(/socket$/);
    expect([socket.des.text, gems(), isOpen(UIID.UISelectGem)]).toEqual(['Attack +18.0%', [1], false]);
    await press(game, socket.change);
    await press(game, choice().discharge);
    expect([socket.des.text, gems()]).toEqual(['Unset', [2]]);
  });

  test('is offered the gems that there are, also after a visit to the merging table', async () => {
    const { game, work } = await open(() => {
      give(Prop, PropId.SocketHammer, 1);
      give(Gem, 1, 3, 2);
    });
    await press(game, work.toggleGroup[SOCKETS]);
    await press(game, work.equipinlay.change);
    await press(game, work.equipinlay.holeGroup.children[0].getComponent('HoleItem').inlay);
    const choice = screen(UISelectGem).itemGroup;
    const offered = () => game.texts(choice.content).filter(words => words.startsWith('Attack Jade'));
    expect(offered()).toEqual(['Attack Jade Lv2']);
    await press(game, choice.content.children[0].getComponent('SelectGemItem').awardItem);
    await press(game, screen(UISkip).skipGroup[1].goChallenge);
    await press(game, screen(UIGemCompound).compound);
    screen(UIGemCompound).Hide();
    expect(offered()).toEqual(['Attack Jade Lv3']);
  });

  test('takes spirits; missing stones are offered for a video and count at once', async () => {
    const { game, work } = await open(() => give(Gold, 0, 5000));
    await press(game, work.toggleGroup[SPIRITS]);
    const { attach, propCount, quickGroup } = work.attachQuick;
    await press(game, attach);
    await press(game, screen(UIAttachQuick).ad);
    await game.run(1);
    tapBeside(game);
    await game.run(0.3);
    expect([propCount.text, isOpen(UIID.UIAttachQuick)]).toEqual(['<color=#2A4D00>2 </color>/1', false]);
    await press(game, attach);
    expect([held(PropId.InfusionStone), quickGroup.map(({ spirit }) => spirit !== null)]).toEqual([
      1,
      [true, false, false, false, false],
    ]);
  });

  test('lets the last spirit say what it does, once its flame has been seen', async () => {
    const { game, work } = await open(() => {
      give(Gold, 0, 100_000);
      give(Prop, PropId.InfusionStone, 100);
    });
    await press(game, work.toggleGroup[SPIRITS]);
    for (let place = 1; place <= 5; place++) await press(game, work.attachQuick.attach);
    expect(work.closeSkill.node.active).toBe(false);
    await game.run(0.5);
    expect([work.closeSkill.node.active, work.skillName.text]).toEqual([
      true,
      work.attachQuick.quickGroup[4].quickName.text,
    ]);
  });
});

describe('Auntie Iron', () => {
  const store = () => RoleEquipDataManager.getInstance();
  const qualities = () =>
    store()
      .GetAllWeapons()
      .map(({ quality }) => quality);
  const forge = async () => {
    const game = await enterHeroPage(() => {
      for (let i = 0; i < 4; i++) weapon(3);
    });
    page().toggleGroup[1].checked = true;
    await game.run(0.1);
    await press(game, page().bag.compound);
    const { bag, compound } = screen(UIEquipmentCompound);
    const spares = () => bag.cells.filter(({ info }) => info && !info.weaponData?.isPutOn);
    return { game, compound, spares };
  };

  test('makes one weapon of three, however wildly the player taps while her hammer is up', async () => {
    const { game, compound, spares } = await forge();
    for (let i = 0; i < 3; i++) game.press(spares()[i].node);
    game.press(compound.node);
    await game.run(0.2);
    game.press(spares()[0].node);
    game.press(compound.node);
    await game.run(1.5);
    expect(qualities()).toEqual([4, 3]);
  });

  test('leaves everything as it was when the player goes before her hammer falls', async () => {
    const { game, compound, spares } = await forge();
    for (let i = 0; i < 3; i++) game.press(spares()[i].node);
    game.press(compound.node);
    screen(UIEquipmentCompound).Hide();
    await game.run(2);
    expect([qualities(), page().bag.grid.cells.filter(({ info }) => info).length]).toEqual([[3, 3, 3, 3], 5]);
  });
});

describe('the jeweller', () => {
  const gems = () => GemDataManager.getInstance().Data.gemList.map(({ quality, count }) => [quality, count]);
  const open = async (id: UIID, prepare: () => void) => {
    const game = await enterHeroPage(prepare);
    vell.gui.open(id);
    await game.run(0.4);
    return game;
  };

  test('merges what was put on his table, and gives back what is left there', async () => {
    const game = await open(UIID.UIGemCompound, () => give(Gem, 2, 5, 1));
    const table = screen(UIGemCompound);
    await press(game, table.putIn);
    expect(table.finishGem.gemDes!.text).toBe('Defense +12.0%');
    await press(game, table.materialsGemGroup[2]);
    await press(game, table.compound2);
    expect([notice(game), gems()]).toEqual(['It takes 3 gems', [[1, 3]]]);
    await press(game, table.bag.cells[0]);
    await press(game, table.compound2);
    await game.run(1);
    tapBeside(game);
    await game.run(0.3);
    await press(game, table.bag.cells[0]);
    table.Hide();
    expect(gems()).toEqual([
      [1, 2],
      [2, 1],
    ]);
  });

  test('washes a gem for a stone; a result that nobody takes is gone', async () => {
    const game = await open(UIID.UIGemWash, () => {
      give(Gem, 1, 1, 5);
      give(Gem, 2, 1, 4);
      give(Prop, PropId.WashStone, 1);
    });
    const table = screen(UIGemWash);
    expect(table.bag.cells.filter(({ info }) => info).length).toBe(1);
    await press(game, table.putIn);
    await press(game, table.wash);
    const after = table.washGroup[1].des.text;
    expect([after, after === table.washGroup[0].des.text, table.consume.text]).toEqual([
      expect.stringMatching(/\d%$/),
      false,
      '<color=#FF5D4D>0 </color>/1',
    ]);
    table.Hide();
    expect(GemDataManager.getInstance().Data.gemList.map(({ id, quality }) => [id, quality])).toEqual([
      [2, 4],
      [1, 5],
    ]);
  });

  test('also takes a gem that no table knows; it only says nothing', async () => {
    const game = await open(UIID.UIGemWash, () => give(Gem, 99, 4, 5));
    await press(game, screen(UIGemWash).putIn);
    expect(screen(UIGemWash).washGroup[0].des.text).toBe('');
    screen(UIGemWash).Hide();
    vell.gui.open(UIID.UIGemCompound);
    await game.run(0.4);
    await press(game, screen(UIGemCompound).putIn);
    expect(screen(UIGemCompound).finishGem.gemDes!.text).toBe('');
    await press(game, screen(UIGemCompound).compound2);
    expect(gems()).toEqual([
      [5, 1],
      [6, 1],
    ]);
  });

  test('washes as quickly as the player decides; who taps on in one place does not wait for ever', async () => {
    const game = await open(UIID.UIGemWash, () => {
      give(Gem, 1, 1, 5);
      give(Prop, PropId.WashStone, 9);
    });
    const { putIn, wash, retain } = screen(UIGemWash);
    await press(game, putIn, 0.25);
    await press(game, wash, 0.25);
    expect(held(PropId.WashStone), 'a second tap on the first button').toBe(9);
    for (let taps = 0; taps < 4; taps++) {
      tapAt(game, wash.node);
      await game.run(0.25);
    }
    expect(held(PropId.WashStone)).toBe(8);
    await press(game, retain, 0.25);
    await press(game, wash, 0.25);
    await press(game, retain, 0.25);
    expect([held(PropId.WashStone), wash.node.active]).toEqual([7, true]);
  });
});
