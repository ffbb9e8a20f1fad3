import { describe, expect, test } from 'vitest';
import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { UIFightingPanel } from '#hero/screens/UIFightingPanel';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { SkinItem } from '#partners/screens/SkinItem';
import { UINewSkin } from '#partners/screens/UINewSkin';
import { UISkin } from '#partners/screens/UISkin';
import { UISkinSkill } from '#partners/screens/UISkinSkill';
import { enterHub, goToPage, HERO } from '#tests/hub/screens/hubGame';
import { giveProp, notice, screen, show, tapBeside } from '#tests/player';

const CRYSTAL = 46;
const BOOK = 47;

let game: HeadlessGame;
const partners = () => screen(UISkin);
const cells = () => partners().itemGroup.getComponentsInChildren(SkinItem);
const names = () => cells().map(({ goodsName }) => goodsName!.text);
const words = (text: string) => text.replaceAll(/<.*?>/g, '');

/** A player with two partners goes to them by the hero's page. */
async function openPartners(findings = () => {}): Promise<void> {
  game = await enterHub({
    earlier() {
      const partners = RoleSkinDataManager.getInstance();
      partners.RefreshDefaultSkin();
      partners.AddSkin(GameItemManager.instance.SkinToSkinFragment(2, true));
      HistoryDataManager.getInstance().AddLookAdCount(7);
      findings();
    },
  });
  await goToPage(game, HERO);
  game.press(screen(UIRoleEquip).skinBtn.node);
  await game.run(0.5);
}

async function choose(name: string): Promise<void> {
  cells()[names().indexOf(name)].showInfo();
  await game.run(0.1);
}

test('the partners stand in their order, and those who are still to come say what they wait for', async () => {
  await openPartners();
  expect(names()).toEqual(['Qian', 'Li', 'Kan', 'Kun', 'Xun', 'Dui', 'Zhen', 'Gen']);
  expect(game.texts(cells()[2].node)).toEqual(['[Accumulated viewing of 20 ads]', '7/20', 'Kan']);
  expect(cells().map(({ shader }) => shader.active)).toEqual([false, false, ...Array(6).fill(true)]);

  await choose('Gen');
  for (const [button, refusal] of [
    [partners().levelUp, 'The partner is not activated and cannot be upgraded '],
    [partners().levelStar, 'The partner is not activated and cannot be upgraded to a higher star level '],
    [partners().equip, 'The partner is not activated and cannot be equipped '],
  ] as const) {
    game.press(button.node);
    await game.run(0.2);
    expect(notice(game)).toBe(refusal);
  }

  await choose('Li');
  await game.run(0.6);
  game.press(partners().equip.node);
  expect([names().slice(0, 2), partners().alreadyEquip.active]).toEqual([['Li', 'Qian'], true]);
  game.press(partners().close.node);
  await game.run(0.3);
  expect([UIID.UIMain, UIID.UIRoleEquip, UIID.UISkin].map(part => vell.gui.has(part))).toEqual([true, true, false]);
});

test('only the partner who was called last steps forward', async () => {
  await openPartners();
  for (const name of ['Kan', 'Li', 'Xun', 'Li']) cells()[names().indexOf(name)].showInfo();
  await game.run(1);
  const figures = partners().rolePos.node.getComponentsInChildren(HeroShowRole);
  const stances = figures.map(({ node, heroAnim }) => [node.x, heroAnim.anim.skeleton, heroAnim.animType]);
  expect(stances).toEqual([[0, 'spine/Role/Hero/hero_2', 'idle']]);
});

test('a new partner whose skill no table knows introduces himself without it', async () => {
  await openPartners();
  const partner = GameItemManager.instance.SkinToSkinFragment(3, true);
  partner.skinData.skinSkillDataList[0].skillId = 999;
  const popup = await show(game, UINewSkin, popup => popup.UpdateItem(partner));
  expect([popup.node.activeInTree, popup.roleName.text]).toEqual([true, 'Xun']);
});

describe('a partner', () => {
  test('rises as long as the crystals last, however fast the button is tapped, and can be reset for a video', async () => {
    await openPartners(() => giveProp(CRYSTAL, 5));
    const state = () => [
      partners().roleLevel.text,
      words(partners().materialsCount.text),
      partners().levelUpRed.active,
    ];
    expect(state()).toEqual(['Lv.1', '5/2', true]);
    for (let tap = 0; tap < 4; tap++) game.press(partners().levelUp.node);
    expect(state()).toEqual(['Lv.3', '1/2', false]);
    await game.run(0.3);
    expect(vell.gui.has(UIID.UIBuyProp)).toBe(true);
    vell.gui.remove(UIID.UIBuyProp);

    game.host.videos = 'left';
    game.press(partners().reset.node);
    await game.run(0.3);
    expect(state()[0]).toBe('Lv.3');
    game.host.videos = 'watched';
    game.press(partners().reset.node);
    // The reward goes to the partner for whom the video was asked.
    await choose('Li');
    await game.run(0.3);
    expect([held(CRYSTAL), RoleSkinDataManager.getInstance().GetSkinById(1)!.skinData.skinLevel]).toEqual([5, 1]);
  });

  test('with five stars brings another one, and stays the one who is looked at', async () => {
    await openPartners(() => {
      RoleSkinDataManager.getInstance().GetSkinById(2)!.skinData.skinStar = 4;
      giveProp(39, 60);
    });
    const marked = () => names().filter((_, i) => cells()[i].red.active);
    expect(marked()).toEqual(['Li']);
    await choose('Li');
    const { unlockCondition2, levelStar, levelStarDes, levelStarRed, starCost } = partners();
    expect([unlockCondition2.text, levelStarRed.active]).toEqual(['(5 Star Activation)', true]);
    const strength = screen(UIFightingPanel).fightItem.node;
    RoleDataManager.getInstance().SetRoleLevel(3);
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    expect(strength.active).toBe(true);
    for (let tap = 0; tap < 3; tap++) game.press(levelStar.node);
    expect([unlockCondition2.text, levelStarDes.text, levelStarRed.active, starCost.active, held(39)]).toEqual([
      '(Activated) ',
      'Full stars',
      false,
      false,
      10,
    ]);
    expect(game.speakers.heard).toContainEqual(expect.stringMatching(/column$/));
    expect(marked()).toEqual([]);
    expect([partners().roleName.text, names().slice(0, 3)]).toEqual(['Li', ['Qian', 'Dui', 'Li']]);
    await game.run(0.5);
    expect(screen(UINewSkin).roleName.text).toBe('Dui');
    // Neither what has just been said nor the hero's new strength stands in front of him; the number comes again afterwards.
    expect([notice(game), strength.active]).toEqual([undefined, false]);
    tapBeside(game);
    expect(vell.gui.has(UIID.UINewSkin)).toBe(false);
    await game.run(0.5);
    expect(strength.active).toBe(true);
  });

  test('learns from skill books, which come back when that is undone', async () => {
    await openPartners(() => giveProp(BOOK, 4));
    game.press(partners().roleSkinSkillItem.bg.node);
    await game.run(0.4);
    const { levelUp, reset, materialsCount } = screen(UISkinSkill);
    const levels = () => [partners(), screen(UISkinSkill)].map(at => at.roleSkinSkillItem.skillLevel.text);
    expect(words(materialsCount.text)).toBe('4/1');
    game.press(levelUp.node);
    game.press(levelUp.node);
    expect([levels(), words(materialsCount.text)]).toEqual([['Lv.3', 'Lv.3'], '0/5']);
    game.press(reset.node);
    await game.run(0.3);
    expect([levels(), held(BOOK)]).toEqual([['Lv.1', 'Lv.1'], 4]);
  });
});
