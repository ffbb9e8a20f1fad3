import { BattleManager } from '#battle/BattleManager';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';
import { HpItem } from './HpItem';

/** How the bubble wobbles: degrees, and seconds to get there. */
const WOBBLE = [
  [15, 0.4],
  [-8, 0.35],
  [8, 0.3],
  [-4, 0.25],
  [4, 0.2],
  [0, 0.1],
] as const;
const REST = 3;

/** How much of the level is done; at its end the boss waits and makes faces until he is engaged. */
export class LevelProgress extends GameComponent.links({
  levelProgress: HpItem,
  levelProgressText: Label,
  dialogBox: Node,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_LevelProgress, () => this.updateLevelProgress());
  }

  override onEnable(): void {
    this.updateLevelProgress();
    this.tease();
  }

  override onDisable(): void {
    Engine.running.tweens.stop(this.dialogBox);
  }

  private tease(): void {
    const { dialogBox } = this;
    dialogBox.angle = 0;
    const wobble = tween(dialogBox);
    for (const [angle, seconds] of WOBBLE) wobble.to(seconds, { angle }, { easing: 'sineInOut' });
    wobble.delay(REST).repeat().start();
  }

  private updateLevelProgress(): void {
    const part = BattleManager.instance.level?.getLevelParam() ?? 0;
    this.levelProgressText.text = `${Math.floor(100 * part)}%`;
    this.levelProgress.updateUI(part, 1);
  }
}
