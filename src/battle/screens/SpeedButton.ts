import { BattleManager } from '#battle/BattleManager';
import { Label } from '#engine/visuals/Label';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { applyBattleSpeed, switchBattleSpeed } from '#features/battleSpeed/speeds';
import { GameComponent } from '#frame/GameComponent';
import { openScreen } from '#frame/screens/openScreen';
import { SpeedType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { timeLeft } from './timeLeft';

const WORDS = { [SpeedType.Speed_One]: 'x1', [SpeedType.Speed_OneDotFive]: 'x1.5', [SpeedType.Speed_Two]: 'x2' };

/** Chooses how fast the battle goes, and shows how long a lent speed still lasts. */
export class SpeedButton extends GameComponent.links({ speed: ButtonExt, speedText: Label, speedCountDown: Label }) {
  override onLoad(): void {
    this.on(GameEvent.Event_SpeedChange, () => this.UpdateTimeScale());
    this.speed.onClick(() => this.OnSpeedClick());
  }

  /** A battle begins, or a loan has begun or ended. */
  UpdateTimeScale(): void {
    applyBattleSpeed();
    this.refresh();
  }

  private refresh(): void {
    const { CurrentSpeedType, isAdSpeedActive } = OpenMultiplierSpeedDataManager.getInstance().Data;
    this.speedText.text = WORDS[CurrentSpeedType];
    this.speedCountDown.node.active = isAdSpeedActive;
    this.unschedule(this.UpdateTime);
    if (!isAdSpeedActive) return;
    this.UpdateTime();
    this.schedule(this.UpdateTime, 1);
  }

  /** Two taps in a row on the last window of a battle come through to here. */
  private OnSpeedClick(): void {
    if (BattleManager.instance.isGameOver) return;
    switchBattleSpeed(speed => openScreen('UIOpenMultiplierSpeed', screen => screen.UpdateItem(speed)));
    this.refresh();
  }

  private readonly UpdateTime = (): void => {
    this.speedCountDown.text = timeLeft(OpenMultiplierSpeedDataManager.getInstance().Data.speedTime);
  };
}
