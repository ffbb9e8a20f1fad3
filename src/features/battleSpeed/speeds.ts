import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { SpeedType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { OpenMultiplierSpeedDataManager } from './OpenMultiplierSpeedDataManager';

/** Choosing how fast battles go, and how fast demons fall into the abyss. */

const { Speed_One, Speed_OneDotFive, Speed_Two } = SpeedType;

/** What each speed makes of game time in a battle, and of the demons' pace in the abyss. */
export const BATTLE_SPEEDS = { [Speed_One]: 1, [Speed_OneDotFive]: 1.25, [Speed_Two]: 1.5 };
export const SPAWN_SPEEDS = { [Speed_One]: 1, [Speed_OneDotFive]: 3, [Speed_Two]: 5 };

/** Lets the chosen speed count: at the start of a battle and after every change. A battle that stands still stays so. */
export function applyBattleSpeed(): void {
  const speeds = OpenMultiplierSpeedDataManager.getInstance();
  vell.game.target = BATTLE_SPEEDS[speeds.Data.CurrentSpeedType];
  speeds.StartSpeedTimeAccumulation();
}

/** Goes to the next speed. A locked one has to be lent first: `offer` tells the player how. */
export function switchBattleSpeed(offer: (speed: SpeedType) => void): void {
  const speeds = OpenMultiplierSpeedDataManager.getInstance();
  const fastest = speeds.IsSpeedTypeUnlocked(Speed_OneDotFive) ? Speed_Two : Speed_OneDotFive;
  const { CurrentSpeedType, isAdSpeedActive } = speeds.Data;
  const next = CurrentSpeedType < fastest ? CurrentSpeedType + 1 : Speed_One;
  if (!isAdSpeedActive && !speeds.IsSpeedTypeUnlocked(next)) {
    offer(next);
    return;
  }
  speeds.SetCurrentSpeedType(next);
  applyBattleSpeed();
}

/** Lends a battle speed for a video. */
export function lendBattleSpeed(speed: SpeedType, done: () => void): void {
  SDKManager.showVideo(VideoType.activate_multiplier_speed, () => {
    const speeds = OpenMultiplierSpeedDataManager.getInstance();
    speeds.AddLookAdCount(speed);
    speeds.SetCurrentSpeedType(speed);
    speeds.SetAdSpeedActive(true);
    applyBattleSpeed();
    vell.message.dispatchEvent(GameEvent.Event_SpeedChange);
    done();
  });
}

/** Goes to the next pace of the demons, or lends the first one for a video. */
export function switchSpawnSpeed(done: () => void): void {
  const speeds = OpenMultiplierSpeedDataManager.getInstance();
  const { isMonsterSpawnAdSpeedActive, monsterSpawnSpeedType } = speeds.Data;
  if (isMonsterSpawnAdSpeedActive) {
    speeds.SetMonsterCurrentSpeedType(monsterSpawnSpeedType < Speed_Two ? monsterSpawnSpeedType + 1 : Speed_One);
    done();
    return;
  }
  SDKManager.showVideo(VideoType.monster_spawn_multiplier_speed, () => {
    speeds.SetMonsterCurrentSpeedType(Speed_OneDotFive);
    speeds.SetMonsterAdSpeedActive(true);
    speeds.StartMonsterSpeedTimeAccumulation();
    done();
  });
}
