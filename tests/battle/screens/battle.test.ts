import { describe, expect, it, vi } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { offerCore } from '#battle/drops/offerCore';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { UIBattle } from '#battle/screens/UIBattle';
import { BuffType } from '#battle/states/BuffType';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { notice, tapAt, tapBeside } from '#tests/player';
import { learnSpell } from '#tests/skills/learnSpell';
import { killEverybody, lose, openMap, setOut } from './setOut';

const screen = (id: UIID) => vell.gui.get(id);
const hud = (): UIBattle => screen(UIID.UIBattle)!.getComponent('UIBattle');
const gold = () => PlayerDataManager.getInstance().Data.gold;
const coins = GameItemData.of(GameItemType.Gold, 0, 100);

/** He knows the Fire Talisman and wears it. */
function knowsFire(): void {
  learnSpell(HeroSkillType.FireTalisman, 1);
  const book = RoleTaoistMagicDataManager.getInstance();
  book.SetPutOnTaoistMagic(1, book.GetTaoistMagicById(HeroSkillType.FireTalisman)!);
}

describe('a battle from the map', () => {
  it('is paid once, also on a double tap, and left for the main panel', async () => {
    const game = await openMap();
    const stamina = () => PhysicalPowerDataManager.getInstance().Data.physicalPower;
    const before = stamina();
    game.press('beginAdventure');
    game.press('beginAdventure');
    await game.run(3);
    expect(before - stamina()).toBe(5);
    expect([screen(UIID.UIMainPanel), screen(UIID.UILevelSelection), screen(UIID.UISwitch)]).toEqual([
      null,
      null,
      null,
    ]);
    expect(game.texts()).toContain('1. Village Gate');

    const driver = BattleManager.instance;
    driver.addItemToBag([coins]);
    game.press('pause');
    await game.run(0.5);
    game.press('exit');
    game.press('exit');
    await game.run(3);
    expect([driver.level, screen(UIID.UIBattle), screen(UIID.UIBattleBackpack), gold()]).toEqual([null, null, null, 0]);
    expect(screen(UIID.UIMainPanel)!.activeInTree).toBe(true);
  });

  it('a tap on a card casts its spell as soon as there is energy for it', async () => {
    const game = await openMap(knowsFire);
    await setOut(game);
    const [card, ...others] = hud().skillList;
    expect(others.every(({ bg }) => !bg.active)).toBe(true);
    const cast = vi.spyOn(BattleManager.instance.level!.heroRole as HeroRole, 'useSkill').mockReturnValue(true);
    hud().updateEnergy(-10);
    await game.run(0.1);
    game.press(card.btn.node);
    expect(cast).not.toHaveBeenCalled();
    hud().updateEnergy(4);
    await game.run(0.1);
    expect(card.useEffect.active, 'energy that did not grow by itself shows, too').toBe(true);
    game.press(card.btn.node);
    game.press(card.btn.node);
    await game.run(0.1);
    expect(cast).toHaveBeenCalledOnce();
    expect([hud().energyRow.energyCount.text, card.useEffect.active]).toEqual(['1', false]);
  });

  it('stands still while somebody looks into his bag or at an offer', async () => {
    const game = await openMap();
    const driver = await setOut(game);
    driver.addItemToBag([coins]);
    game.press('pause');
    offerCore();
    await game.run(0.5);
    expect(vell.game.value).toBe(0);
    expect(game.texts(screen(UIID.UIBattleBackpack)!)).toContain('x100');
    vell.gui.remove(UIID.UIOpenMonsterElixir);
    expect(vell.game.value, 'the other popup is still there').toBe(0);
    game.press('continue');
    expect(vell.game.value).toBe(1);
  });

  it('hears no tap after its end, not even the second one on its last window', async () => {
    const game = await openMap();
    const driver = await setOut(game);
    driver.onBattleFail();
    await game.run(2.5);
    for (let tap = 0; tap < 2; tap++) tapAt(game, hud().speedButton.speed.node);
    await game.run(3);
    expect([vell.gui.has(UIID.UIMainPanel), vell.gui.has(UIID.UIOpenMultiplierSpeed)]).toEqual([true, false]);
  });

  it('explains the icons of what is at work', async () => {
    const game = await openMap();
    const driver = await setOut(game);
    driver.level!.heroRole!.addBuff(BuffType.Rejuvenate);
    await game.run(0.2);
    const icon = hud().getPassiveBuffItem(BuffType.Rejuvenate)!;
    game.press(icon.node);
    expect(hud().description.skillName.text).toBe('【Rejuvenation】');
    expect(hud().description.skillDescNode.active).toBe(true);
    tapBeside(game);
    expect(hud().description.skillDescNode.active).toBe(false);
  });
});

describe('the boss', () => {
  async function meetBoss(game: HeadlessGame): Promise<void> {
    const { level } = await setOut(game);
    const hero = level!.heroRole!.node;
    const place = level!.node.getComponent('GameLevel').endPos1.worldPosition;
    hero.worldPosition = { x: place.x - 450, y: hero.worldPosition.y };
    await game.run(0.5);
  }

  it('is heard once, and has nothing to say to a player who knows it', async () => {
    const game = await openMap(() => HistoryDataManager.getInstance().addHintedBossId('b2'));
    await meetBoss(game);
    expect(game.speakers.heard.filter(sound => sound.endsWith('/boss'))).toHaveLength(1);
    expect(vell.gui.has(UIID.UIBattleHint)).toBe(false);
  });

  it('shows itself once; nobody pauses meanwhile, and the battle goes on by itself', async () => {
    const game = await openMap();
    await meetBoss(game);
    const hint = screen(UIID.UIBattleHint)!;
    expect([BattleManager.level.boss, game.texts(hint)]).toEqual(['b2', expect.arrayContaining(['Stiff Abbot'])]);
    expect(vell.game.value).toBe(0.01);
    tapAt(game, hud().pause.node);
    await game.run(0.1);
    const reason = 'The boss is about to appear, and the game cannot be paused!';
    expect([vell.gui.has(UIID.UIBattleBackpack), notice(game)]).toEqual([false, reason]);
    await game.run(5);
    expect([vell.gui.has(UIID.UIBattleHint), vell.game.value]).toEqual([false, 1]);
    await game.run(5);
    expect(vell.gui.has(UIID.UIBattleHint)).toBe(false);
    expect([hud().bossHpItem.node.active, hud().journey.node.active]).toEqual([true, false]);
  });
});

describe('the victory', () => {
  /** Wins with some coins and experience. */
  async function win() {
    const game = await openMap();
    const driver = await setOut(game);
    // Nobody has to walk to the boss's box.
    vi.spyOn(driver, 'spawnBox').mockReturnValue();
    driver.awardList = [{ ...coins }];
    driver.expAward = GameItemData.of(GameItemType.Prop, PropId.Experience, 40);
    killEverybody();
    driver.onBattleWin();
    expect(gold(), 'before he sees it').toBe(100);
    await game.run(1.2);
    return game;
  }

  it('belongs to the player at once, and once, however often he taps', async () => {
    const game = await win();
    const experience = RoleDataManager.getInstance().Data.roleExp;
    expect(gold()).toBe(100);
    const leave = vi.spyOn(LevelSelectionDataManager.getInstance(), 'RefreshBuffAfterLevelEnd');
    game.press('continue');
    screen(UIID.UIBattleWin)?.getComponent('UIBattleWin').Hide();
    await game.run(3);
    expect(leave).toHaveBeenCalledOnce();
    expect([gold(), RoleDataManager.getInstance().Data.roleExp]).toEqual([100, experience]);
    expect([screen(UIID.UIBattle), screen(UIID.UIMainPanel)!.activeInTree]).toEqual([null, true]);
  });

  it('lets every find spring open at its own place', async () => {
    await win();
    const victory = screen(UIID.UIBattleWin)!.getComponent('UIBattleWin');
    const { awardGroup } = victory.loot;
    const places = () => {
      awardGroup.arrange();
      return awardGroup.node.children.map(({ x }) => Math.round(x));
    };
    const settled = places();
    const { awardList, expAward, type } = BattleManager.instance;
    victory.UpdateItem(awardList, 0, expAward, type);
    expect(awardGroup.node.children[0].scaleX).toBe(0);
    expect(places()).toEqual(settled);
  });

  it('leaves none of nine finds out of sight', async () => {
    const game = await win();
    const victory = screen(UIID.UIBattleWin)!.getComponent('UIBattleWin');
    const finds = Array.from({ length: 9 }, () => ({ ...coins }));
    victory.UpdateItem(finds, 0, null, BattleManager.instance.type);
    await game.run(2);
    game.press(victory.loot.awardGroup.node.children[8]);
  });

  it('is doubled by a video, also when the player has gone on meanwhile', async () => {
    const game = await win();
    game.press('doubleAward');
    game.press('continue');
    await game.run(3);
    expect(gold()).toBe(200);
  });

  it('is doubled as it was shown, whoever falls behind the screen meanwhile', async () => {
    const game = await win();
    const driver = BattleManager.instance;
    const experience = driver.expAward!.count;
    driver.addItemToBag([{ ...coins }]);
    driver.addExpAward(20);
    game.press('doubleAward');
    await game.run(6);
    expect(gold()).toBe(200);
    expect(game.texts(screen(UIID.UIBattleWin)!)).toEqual(expect.arrayContaining(['x200', `x${2 * experience}`]));
  });
});

describe('the defeat', () => {
  async function fall() {
    const game = await openMap();
    const driver = await setOut(game);
    driver.awardList = [{ ...coins }];
    driver.level!.heroRole!.Hp = 0;
    await game.run(1.5);
    return game;
  }

  it('gives what was found, and leads back; taps that were meant for spells do not close it', async () => {
    const game = await fall();
    expect([gold(), game.texts(screen(UIID.UIBattleFail)!)]).toEqual([100, expect.arrayContaining(['x100'])]);
    tapBeside(game);
    expect(screen(UIID.UIBattleFail)).not.toBeNull();
    await game.run(1);
    tapBeside(game);
    tapBeside(game);
    await game.run(3);
    expect([screen(UIID.UIBattleFail), screen(UIID.UIBattle), gold()]).toEqual([null, null, 100]);
    expect(screen(UIID.UIMainPanel)!.activeInTree).toBe(true);
  });

  it('shows ways to grow, and says how the closed ones open', async () => {
    const game = await fall();
    const leave = vi.spyOn(BattleManager.instance, 'exitGame').mockReturnValue();
    game.press('goPet');
    await game.run(0.1);
    expect([leave.mock.calls, notice(game)]).toEqual([[], expect.stringMatching(/\d/)]);
    game.press('roleTo');
    expect(leave).toHaveBeenCalledWith(1);
  });
});

describe('when something is missing', () => {
  it.each([
    ['the level', /Prefab\/Level/],
    ['the battle screen', /UIBattle$/],
  ])('%s: the player stands in the hub again', async (_, missing) => {
    const game = await openMap();
    lose(missing);
    await setOut(game);
    await game.run(1);
    expect([screen(UIID.UIBattle), screen(UIID.UISwitch), screen(UIID.UIMainPanel)!.activeInTree]).toEqual([
      null,
      null,
      true,
    ]);
  });
});
