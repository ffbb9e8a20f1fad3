import { BattleManager } from '#battle/BattleManager';
import { BattleType } from '#battle/BattleType';
import type { Secret } from '#battle/levels/Secret';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { SPAWN_SPEEDS, switchSpawnSpeed } from '#features/battleSpeed/speeds';
import { GameComponent } from '#frame/GameComponent';
import { text } from '#frame/language/text';
import { SpeedType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { timeLeft } from './timeLeft';

const WORDS = {
  [SpeedType.Speed_One]: 'UIBattle_n_1',
  [SpeedType.Speed_OneDotFive]: 'UIBattle_n_2',
  [SpeedType.Speed_Two]: 'UIBattle_n_3',
};

/** In the abyss the player can call the demons faster, for as long as a video has lent him that. */
export class SpawnSpeedButton extends GameComponent.links({
  speedUp: ButtonExt,
  speedUpNumber: Label,
  speedUpTime: Label,
  /** Seen while nothing is lent. */
  adSpeedUp: Node,
  /** Seen while it is. */
  speedUpSprite: Node,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_MonsterSpawnSpeedChange, () => this.UpdateMonsterSpeedUI());
    this.speedUp.onClick(() => {
      if (!BattleManager.instance.isGameOver) switchSpawnSpeed(() => this.UpdateMonsterSpeedUI());
    });
  }

  /** A battle begins, or the pace has changed. */
  UpdateMonsterSpeedUI(): void {
    const { type, level } = BattleManager.instance;
    const isAbyss = type === BattleType.Secret && level !== null;
    this.speedUp.node.active = isAbyss;
    this.unschedule(this.UpdateMonsterSpeedTime);
    if (!isAbyss) return;
    const speeds = OpenMultiplierSpeedDataManager.getInstance();
    const { isMonsterSpawnAdSpeedActive: isLent, monsterSpawnSpeedType } = speeds.Data;
    for (const { node } of [this.speedUpTime, this.speedUpNumber]) node.active = isLent;
    this.speedUpSprite.active = isLent;
    this.adSpeedUp.active = !isLent;
    this.speedUpNumber.text = text(WORDS[monsterSpawnSpeedType]);
    (level as Secret).setMultiplierSpeed(SPAWN_SPEEDS[monsterSpawnSpeedType]);
    if (!isLent) return;
    speeds.StartMonsterSpeedTimeAccumulation();
    this.UpdateMonsterSpeedTime();
    this.schedule(this.UpdateMonsterSpeedTime, 1);
  }

  private readonly UpdateMonsterSpeedTime = (): void => {
    this.speedUpTime.text = timeLeft(OpenMultiplierSpeedDataManager.getInstance().Data.monsterSpawnSpeedTime);
  };
}
