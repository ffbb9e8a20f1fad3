import { GameItemType } from '#frame/types/GameItemType';
import { PropDataManager } from './PropDataManager';

/** What nearly every price asks of the bag of props. */

export const held = (prop: number) => PropDataManager.getInstance().GetPropCount(prop);

/** Answers false, and takes nothing, when there are not enough. */
export const spend = (prop: number, count: number) =>
  PropDataManager.getInstance().UseProp({ id: prop, type: GameItemType.Prop }, count);
