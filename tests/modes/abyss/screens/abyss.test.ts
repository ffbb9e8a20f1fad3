import { describe, expect, it } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { GemDataManager } from '#gems/GemDataManager';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import type { UIChasm } from '#modes/abyss/screens/UIChasm';
import { lose } from '#tests/battle/screens/setOut';
import { enterCamp, hubNow } from '#tests/modes/camp/enterCamp';
import { notice } from '#tests/player';

const abyss = () => ChasmDataManager.getInstance();
const chasm = (): UIChasm => vell.gui.get(UIID.UIChasm)!.getComponent('UIChasm');
const tokens = () => held(PropId.AbyssToken);
const gems = () => GemDataManager.getInstance().Data.gemList.reduce((sum, { count }) => sum + count, 0);

let game: HeadlessGame;
/** So many tokens, of which the new day has brought one, and the layer that he has come to. */
async function enter(count: number, layer = 1) {
  game = await enterCamp(() => {
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, PropId.AbyssToken, count - 1));
    abyss().SetLevel(1, layer);
  });
  game.press('sweatPore');
  await game.run(0.5);
}

/** A hero who is far too good for the place fights until somebody has won. */
async function fight() {
  const driver = BattleManager.instance;
  for (let seconds = 0; seconds < 200 && !driver.isGameOver; seconds++) await game.run(1);
  await game.run(1.5);
}

describe('down into the abyss', () => {
  it('and back: the boss speaks, demons fall, gems are won, and the next layer is open', async () => {
    await enter(3);
    Object.assign(RoleDataManager.getInstance(), { GetBattleProperty: strong() });
    game.press('challenge');
    await game.run(1);
    expect(() => game.press('challenge'), 'nothing can be touched while he speaks').toThrow();
    expect(tokens()).toBe(3);
    await game.run(5);
    expect([tokens(), BattleManager.instance.level?.boss, hubNow().open]).toEqual([2, 'b1', []]);
    expect(game.texts()).toContain('Relic No. 1 Layer 1');

    await fight();
    expect(vell.gui.has(UIID.UIBattleWin)).toBe(true);
    const won = gems();
    expect(won).toBeGreaterThanOrEqual(3);
    game.press('continue');
    await game.run(3);
    expect(hubNow()).toEqual({ open: ['UIChasm'], tab: null });
    expect([chasm().tier.text, chasm().sliderLabel.text, gems()]).toEqual(['Relic No. 1 Layer 2', '1/5', won]);
    expect([EnemyManager.instance.getAllEnemies().length, vell.gui.has(UIID.UIBattle)]).toEqual([0, false]);
    game.press('close');
    await game.run(1);
    expect(hubNow()).toEqual({ open: ['UICampsite'], tab: 4 });
  });

  it('to a layer that was beaten before: one token, also on a double tap, and nothing new opens', async () => {
    await enter(3, 3);
    Object.assign(RoleDataManager.getInstance(), { GetBattleProperty: strong() });
    game.press('previousLevel');
    chasm().OnPreviousLevel();
    chasm().OnChallenge();
    await game.run(5);
    expect([tokens(), BattleManager.instance.level?.boss]).toEqual([2, 'b2']);
    await fight();
    game.press('continue');
    await game.run(3);
    expect([chasm().sliderLabel.text, abyss().Data.currentSubLevel]).toEqual(['2/5', 3]);
  });

  it('is impossible without a way: the player hears it, and stands in the hub', async () => {
    await enter(1, 2);
    lose(/SecretLevel/);
    game.press('previousLevel');
    await game.run(1.5);
    expect(notice(game)).toBe('加载秘境预制体失败secre1_1');
    await game.run(2);
    expect(hubNow().open).toEqual(['UIMainPanel']);
    expect([vell.gui.has(UIID.UIMain), vell.gui.has(UIID.UISwitch), vell.gui.has(UIID.UIBattle)]).toEqual([
      true,
      false,
      false,
    ]);
  });
});

describe('without a battle', () => {
  it('two tokens sweep the layer above, once for each look at what they brought', async () => {
    await enter(4, 2);
    game.press('sweep');
    chasm().OnSweep();
    await game.run(0.5);
    expect([tokens(), gems() >= 6, chasm().sweepRed.active]).toEqual([2, true, true]);
  });

  it('a player without enough tokens is offered more, and sees them arrive', async () => {
    await enter(1, 2);
    game.press('sweep');
    await game.run(0.5);
    game.press(vell.gui.get(UIID.UITreasureHunting)!.getComponent('UITreasureHunting').ad.node);
    await game.run(0.5);
    expect([tokens(), vell.gui.has(UIID.UITreasureHunting)]).toEqual([3, false]);
    expect([chasm().residueCount.text, chasm().token.text!.text, chasm().sweepRed.active]).toEqual(['2/3', '3', true]);
  });

  it('the chest of a relic is opened once, however the player hurries', async () => {
    await enter(1, 6);
    expect([chasm().challenge.node.activeInTree, chasm().sliderLabel.text]).toEqual([false, '5/5']);
    game.press('chest');
    game.press('openBox');
    chasm().Hide();
    await game.run(0.2);
    vell.gui.open(UIID.UIChasm);
    await game.run(0.3);
    chasm().OnOpenBox();
    await game.run(2);
    const { currentLevel, currentSubLevel } = abyss().Data;
    expect([held(PropId.SpellToken), currentLevel, currentSubLevel]).toEqual([5, 2, 1]);
    expect(chasm().tier.text).toBe('Relic No. 2 Layer 1');
  });
});

/** Stats that end every fight quickly. */
function strong() {
  const hero = RoleDataManager.getInstance();
  const stats = hero.GetBattleProperty(true);
  return () => Object.assign(Object.create(Object.getPrototypeOf(stats)), stats, { attack: 1e6, hp: 1e7 });
}
