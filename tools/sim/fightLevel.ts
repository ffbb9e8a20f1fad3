import { BattleManager } from '#battle/BattleManager';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { UIBattle } from '#battle/screens/UIBattle';
import { UIID } from '#frame/screens/UIID';
import type { HeadlessGame } from '#headless';
import { levelInfo } from '#modes/campaign/levels';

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

/** What the player does each time he looks at his cards. */
type Player = (screen: UIBattle, hero: HeroRole) => void;

const castAll: Player = ({ skillList }) => {
  for (const card of skillList) card.OnClick();
};

/** Fights a level of the campaign, if nothing else is said as a player does who casts whatever he can pay for. */
export async function fightLevel(game: HeadlessGame, level: number, play = castAll): Promise<Outcome> {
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
    if (screen && !driver.isGameOver) play(screen, hero);
  }
  const won = driver.isGameOver && !hero.isDie;
  const outcome = { won, seconds, health: hero.Hp / hero.maxHp, kills: field.deadEnemies };
  gui.remove(UIID.UIBattle);
  return outcome;
}
