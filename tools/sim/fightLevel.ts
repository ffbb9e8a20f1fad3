import { BattleManager } from '#battle/BattleManager';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { UIBattle } from '#battle/screens/UIBattle';
import { UIID } from '#frame/screens/UIID';
import type { HeadlessGame } from '#headless';
import { levelInfo } from '#modes/levels';

export interface Outcome {
  won: boolean;
  seconds: number;
  /** Share of his hit points that the hero has left. */
  health: number;
  kills: number;
}

/** After this long somebody is stuck, which counts as a defeat. */
const LONGEST = 300;
/** Seconds between two looks at the cards. */
const ATTENTION = 0.5;

/** Fights a level of the campaign as a player does who casts whatever he can pay for; `help` comes each time before he looks at his cards. */
export async function fightLevel(
  game: HeadlessGame,
  level: number,
  help: (hero: HeroRole, screen: UIBattle) => void = () => {},
): Promise<Outcome> {
  const driver = BattleManager.instance;
  const { gui } = game.services;
  gui.open(UIID.UIBattle);
  await game.run(0.1);
  let refusal = '';
  driver.startGame(
    levelInfo(level),
    () => {},
    reason => {
      refusal = reason;
    },
  );
  await game.run(0.2);
  if (refusal) throw new Error(refusal);

  const field = driver.level!;
  const hero = field.heroRole!;
  let seconds = 0;
  for (; seconds < LONGEST && !driver.isGameOver; seconds += ATTENTION) {
    await game.run(ATTENTION);
    const screen = gui.get(UIID.UIBattle)?.getComponent('UIBattle');
    if (!screen || driver.isGameOver) continue;
    help(hero, screen);
    for (const card of screen.skillList) card.OnClick();
  }
  const won = driver.isGameOver && !hero.isDie;
  const outcome = { won, seconds, health: hero.Hp / hero.maxHp, kills: field.deadEnemies };
  gui.remove(UIID.UIBattle);
  return outcome;
}
