import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { layerCount, stageInfo } from './stages';

export class ChasmData extends IDataBase {
  /** The relic that the player explores, and the layer he has come to; behind the last layer its chest waits. */
  currentLevel = 1;
  currentSubLevel = 1;
  /** Relics whose chest was opened. */
  receivedBoxRewards: number[] = [];
  /** Videos watched for tokens today. */
  adChallengeCount = 0;
  override lastDay = 0;
}

/** A new day brings a token to players who have fewer. */
const ENOUGH = 5;

/** How deep the player has come in the abyss. */
export class ChasmDataManager extends DataManagerBase<ChasmData> {
  readonly maxAdChallengeCount = 3;

  constructor() {
    super('ChasmData', ChasmData);
  }

  readonly GetAbyssInfo = stageInfo;

  /** After a win on the current stage. */
  AddLevel(): void {
    this.SetLevel(this.Data.currentLevel, this.Data.currentSubLevel + 1);
  }

  /** After the relic's chest was opened. */
  AddMainLevel(): void {
    this.SetLevel(this.Data.currentLevel + 1, 1);
  }

  SetLevel(relic: number, layer: number): void {
    fill(this.Data, { currentLevel: relic, currentSubLevel: layer });
    this.Save();
  }

  /** The stage before a stage; the first one has none but itself. */
  GetPreviousLevel(relic: number, layer: number): [relic: number, layer: number] {
    if (layer > 1) return [relic, layer - 1];
    return relic > 1 ? [relic - 1, layerCount()] : [1, 1];
  }

  AddReceivedBoxReward(relic: number): void {
    if (this.IsBoxRewardReceived(relic)) return;
    this.Data.receivedBoxRewards.push(relic);
    this.Save();
  }

  IsBoxRewardReceived(relic: number): boolean {
    return this.Data.receivedBoxRewards.includes(relic);
  }

  AddAdChallengeCount(): void {
    this.Data.adChallengeCount++;
    this.Save();
  }

  ClearAdChallengeCount(): void {
    this.Data.adChallengeCount = 0;
    this.Save();
  }

  AddToken(): void {
    if (held(PropId.AbyssToken) >= ENOUGH) return;
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, PropId.AbyssToken, 1));
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (!this.IsDifferentDay()) return;
    this.ClearAdChallengeCount();
    this.AddToken();
  }

  isShowRedPoint(): boolean {
    return isUnlocked(FunctionType.TreasureHunt) && held(PropId.AbyssToken) > 0;
  }
}
