import { describe, expect, test, vi } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { UIMain } from '#hub/screens/UIMain';
import { TaoistMagicFlyItem } from '#items/flights/TaoistMagicFlyItem';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { UIGetNewProp } from '#spells/screens/UIGetNewProp';
import { UIPropPopup } from '#spells/screens/UIPropPopup';
import { UIPropProperty } from '#spells/screens/UIPropProperty';
import { enterHub, goToPage, SPELLS } from '#tests/hub/screens/hubGame';
import { notice, screen, tapBeside } from '#tests/player';

let game: HeadlessGame;
const cells = () => screen(UIPropPopup).PropTypeGroup.flatMap(({ propGroup }) => propGroup);
const card = () => screen(UIPropProperty);
const magic = () => RoleTaoistMagicDataManager.getInstance();

/** A player who has won some levels, with the fragments and materials that he has found, looks at his spells. */
async function openSpells(level: number, findings = () => {}): Promise<void> {
  game = await enterHub({
    earlier() {
      GameDataManager.getInstance().JumpLevel(level);
      magic().SetIsOpenNewTaoist();
      magic().RefreshTaoistMagicActivationByPass();
      GuideManager.instance.completeAllGuide();
      findings();
    },
  });
  await goToPage(game, SPELLS);
}

async function open(id: number): Promise<void> {
  game.press(cells()[id - 1].node);
  await game.run(0.4);
}

test('a new spell is announced, flies to its page, and waits there with a red dot until the player has looked at it', async () => {
  game = await enterHub({
    earlier() {
      magic().SetIsOpenNewTaoist();
      GuideManager.instance.completeAllGuide();
      GameDataManager.getInstance().JumpLevel(2);
    },
  });
  expect(screen(UIGetNewProp).propName.text).toBe('Fire Talisman Technique');
  expect(screen(UIGetNewProp).des.text).toMatch(/%.* damage/);
  tapBeside(game);
  await game.run(0.99);
  const tab = screen(UIMain).toggleGroup[SPELLS].node;
  const { x, y } = game.root.getComponentInChildren(TaoistMagicFlyItem)!.node.worldPosition;
  expect(Math.hypot(x - tab.worldPosition.x, y - tab.worldPosition.y)).toBeLessThan(60);

  game.press(tab);
  await game.run(0.5);
  const waiting = () => cells().filter(({ red }) => red.active).length;
  expect(waiting()).toBe(2);
  await open(1);
  expect(waiting()).toBe(1);
});

test('spells that the hero does not know are locked, and the next one says what it waits for', async () => {
  await openSpells(2);
  expect(game.texts(cells()[6].node)).toEqual(['[Normal 1]', 'Ice Wall Spell']);
  expect(cells().filter(({ lockCondition }) => lockCondition!.node.active)).toHaveLength(1);
  await open(7);
  expect([notice(game), vell.gui.has(UIID.UIPropProperty)]).toEqual([
    'The technique has not been activated, so details cannot be viewed ',
    false,
  ]);
  vi.spyOn(GuideManager, 'isDoing', 'get').mockReturnValue(true);
  await open(1);
  expect([notice(game), vell.gui.has(UIID.UIPropProperty)]).toEqual(['Please complete the current guide first', false]);
});

describe('on its card a spell', () => {
  test('rises for fragments, as long as they last, however fast the button is tapped', async () => {
    await openSpells(2, () => magic().AddTaoistMagicMaterial(1, 25));
    await open(1);
    const state = () => [
      card().propItem.level!.text,
      card().money.text.replaceAll(/<.*?>/g, ''),
      card().levelUpRed.active,
    ];
    expect(state()).toEqual(['Lv\u00a01', '25/10', true]);
    for (let tap = 0; tap < 5; tap++) game.press(card().levelUp.node);
    expect(state()).toEqual(['Lv\u00a03', '5/10', false]);
    expect(game.texts(vell.gui.get(UIID.UIPropPopup)!)).toContain('Att +4.0%');
    expect([cells()[0].red.active, cells()[3].red.active]).toEqual([false, true]);
    await game.run(0.1);
    expect(notice(game)).toBe('Insufficient Spell Fragments, unable to upgrade');
  });

  test('becomes as good as its material, and shows what that has opened', async () => {
    const found = { id: 1, quality: 5, count: 1 };
    await openSpells(2, () => magic().AddAdvancementMaterial({ ...magic().GenerateBaseTaoistMagicById(1)!, ...found }));
    await open(1);
    const locks = () =>
      card().propertyGroup.map(({ lock, des }) => (des.text === '???????' ? '?' : lock.active ? 'next' : 'on'));
    const buttons = () => [card().advance.node.activeInTree, card().levelUp.node.activeInTree];
    expect([locks(), buttons()]).toEqual([
      ['next', '?', '?', '?', '?', '?', '?'],
      [true, false],
    ]);
    game.press(card().advance.node);
    expect(card().cheer.node.worldPosition).toEqual(card().propertyGroup[3].node.worldPosition);
    expect([locks(), buttons()]).toEqual([
      ['on', 'on', 'on', 'on', 'next', '?', '?'],
      [false, true],
    ]);
  });

  test('goes into battle in place of the other one of its group', async () => {
    await openSpells(13);
    for (const id of [4, 5]) {
      await open(id);
      game.press(card().equip.node);
      expect([card().equip.node.active, card().propItem.putOn.active]).toEqual([false, true]);
      card().onClickEquip();
      card().Hide();
      await game.run(0.2);
      expect(notice(game)).toBe('Spell has been equipped');
    }
    expect(cells().filter(({ putOn }) => putOn.active)).toEqual([cells()[4]]);
  });

  test('explains the states that it names, until the next touch', async () => {
    await openSpells(17);
    await open(8);
    const { notes } = card();
    game.press(card().desBtn.node);
    expect(game.texts(notes.box.node)).toEqual(['【Wrap】\nVines round the ankles. No walking for 4 s.']);
    tapBeside(game);
    expect(notes.box.node.active).toBe(false);
    // The touch has closed the card as well.
    expect(vell.gui.has(UIID.UIPropProperty)).toBe(false);
    await open(1);
    game.press(card().desBtn.node);
    expect(card().notes.box.node.active).toBe(false);
  });
});
