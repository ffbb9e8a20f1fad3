import { expect, it } from 'vitest';
import { BattleType } from '#battle/BattleType';
import type { UIBattle } from '#battle/screens/UIBattle';
import type { BuffProcessor } from '#battle/states/BuffProcessor';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { skill_buff_info } from '#tables/skill_buff_info';
import { openMap, setOut } from './setOut';

/** A battle of another kind, on ground that is there already: `level` is what its own level can tell. */
async function fight(type: BattleType, level: object) {
  const game = await openMap();
  const driver = await setOut(game);
  Object.assign(driver, { type });
  Object.assign(driver.level!, level);
  const hud: UIBattle = vell.gui.get(UIID.UIBattle)!.getComponent('UIBattle');
  hud.startBattle();
  await game.run(0.1);
  return { game, driver, hud };
}

it('in the tower time, damage and boxes count', async () => {
  const left = { calm: 12, boxes: 5 };
  const { game, driver, hud } = await fight(BattleType.Tower, {
    getBerserkTime: () => left.calm,
    getRemainingTime: () => 60,
    getRemainingBoxCount: () => left.boxes,
  });
  expect([hud.journey.node.active, hud.tower.boxCount.text]).toEqual([false, 'x5']);
  expect(hud.tower.time.text).toBe('The boss will enter a frenzy state after <color=#ff6a5a>12s</color>');
  const { fightingItem, boxCount, remainingTime, time, towerHint } = hud.tower;
  driver.addAllHarm(585.35 - driver.allHarm);
  expect(fightingItem.fightingLabel.text).toBe('585');
  driver.addAllHarm(123456);
  Object.assign(left, { calm: 0, boxes: 4 });
  vell.message.dispatchEvent(GameEvent.Event_TowerBerserkTimeChange);
  vell.message.dispatchEvent(GameEvent.Event_TowerBoxCountChange);
  expect([fightingItem.fightingLabel.text, boxCount.text]).toEqual(['124K', 'x4']);
  expect([time.node.active, remainingTime.text]).toEqual([false, '[Challenge Countdown: 60 seconds]']);

  const said: boolean[] = [];
  for (const pause of [0, 2.5, 1.5]) {
    await game.run(pause);
    hud.showTowerHint();
    said.push(towerHint.active);
  }
  expect(said, 'two returns at once are told once').toEqual([true, false, true]);
});

it('however much is at work for him, its icons stay on the screen and leave the countdown free', async () => {
  const { game, hud } = await fight(BattleType.Tower, {
    getBerserkTime: () => 12,
    getRemainingTime: () => 60,
    getRemainingBoxCount: () => 5,
  });
  const keeper = { setBuffItem() {} } as unknown as BuffProcessor;
  for (const state of skill_buff_info.getAll().slice(0, 20)) hud.addPassiveBuffItem(state, keeper);
  await game.run(0.5);
  const icons = hud.passiveBuff.node.children.map(icon => icon.worldPosition);
  const countdown = hud.tower.time.node;
  expect(icons.length).toBeGreaterThanOrEqual(20);
  expect(Math.max(...icons.map(({ x }) => Math.abs(x)))).toBeLessThan(350);
  expect(Math.min(...icons.map(({ y }) => y)) - 24).toBeGreaterThan(
    countdown.worldPosition.y + countdown.height / 2 - 6,
  );
});

it('in the abyss demons can be called faster', async () => {
  const paces: number[] = [];
  const { game, hud } = await fight(BattleType.Secret, { setMultiplierSpeed: (pace: number) => paces.push(pace) });
  const { speedUp, adSpeedUp, speedUpNumber, speedUpTime } = hud.spawnSpeed;
  expect([adSpeedUp.active, speedUpTime.node.active]).toEqual([true, false]);
  for (let press = 0; press < 4; press++) {
    game.press(speedUp.node);
    await game.run(0.1);
  }
  expect(paces).toEqual([1, 3, 5, 1, 3]);
  expect([adSpeedUp.active, speedUpNumber.text, speedUpTime.text]).toEqual([false, 'Monster Speed Up ×3', '5m00s']);
});
