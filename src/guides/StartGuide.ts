import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import type { HeroRole } from '#battle/hero/HeroRole';
import { UIBattleFail } from '#battle/screens/UIBattleFail';
import { tween } from '#engine/time/Tweens';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { UIID } from '#frame/screens/UIID';
import { HeroState } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { GuideBace, type Step } from './GuideBace';
import { dropGlove } from './gloves';

/** The blow that opens the game: from how high he falls, how far he slides, and how long he lies there. */
const FALL = { height: 150, seconds: 0.9 };
const SLIDE = { from: -50, to: 200, seconds: 0.8 };
const LIES = 0.3;
/** Seconds until he is on his feet again; only then does he turn round. */
const RISES = 0.15;
/** Seconds between his defeat and the first word about it. */
const SILENCE = 0.5;

/** The first night: Junior Brother is thrown to the ground, gets up, fights and loses. */
export class StartGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.closeShade(), // the notice shuts the doors and shows its film
    () => this.setTheScene(),
    () => this.throwHim(),
    () => this.standUp(),
    () => this.fight(),
    () => this.after(SILENCE, () => this.showHeroAndTip()),
    () => this.showHeroAndTip(),
    () => this.showHeroAndTip(),
    () => this.waitFor(() => BattleManager.instance.onHeroDead(), UIID.UIBattle),
    () => {}, // he sees what he has found all the same
    () => this.leave(),
  ];

  /** Somebody who wins against all odds has learned enough, too. */
  override update(): void {
    if (vell.gui.get(UIID.UIBattleWin)) this.complete();
    else super.update();
  }

  /** Nobody moves while the film runs before them. */
  private setTheScene(): void {
    dropGlove(1);
    this.hero.switchState(HeroState.Stop);
    for (const demon of EnemyManager.instance.getAllEnemies()) demon.switchState(EnemyStateType.enter);
  }

  private throwHim(): void {
    const { node, anim } = this.hero;
    const body = anim.node;
    const ground = body.y;
    const { x, y } = node.worldPosition;
    this.hero.updateOrientation({ x: -1, y: 0 });
    anim.switchAnimState('die');
    node.worldPosition = { x: x + SLIDE.from, y };
    body.y = ground + FALL.height;
    tween(node)
      .to(SLIDE.seconds, { worldPosition: { x: x + SLIDE.to } })
      .start();
    tween(body).to(FALL.seconds, { y: ground }, { easing: 'bounceOut' }).delay(LIES).call(this.nextStep).start();
  }

  private standUp(): void {
    this.hero.anim.switchAnimState('idle');
    this.after(RISES, () => this.hero.updateOrientation({ x: 1, y: 0 }));
    this.showHeroAndTip();
  }

  private fight(): void {
    for (const demon of EnemyManager.instance.getAllEnemies()) demon.idle();
    this.standBack(UIID.UIBattle);
    if (this.hero.isDie) this.nextStep();
    else this.hero.switchState(HeroState.Idle);
  }

  private leave(): void {
    this.find(UIBattleFail)?.Hide();
    this.complete();
  }

  private complete(): void {
    this.finishGuide();
    QuickSDKManager.completeTutorial();
  }

  private get hero(): HeroRole {
    return BattleManager.level.heroRole!;
  }
}
