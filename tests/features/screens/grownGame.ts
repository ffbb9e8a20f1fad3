import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { SDKManager } from '#frame/platform/SDKManager';
import type { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { GameItemManager } from '#hub/GameItemManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/LevelAdvanceNoticeDataManager';
import { GameDataManager } from '#modes/GameDataManager';
import { lock_t_info } from '#tables/lock_t_info';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#talents/RoleTaoistMagicDataManager';
import { openGame } from '#tests/hub/screens/hubGame';

/** A player for whom every feature is open, and nothing is news; nothing stands on his screen yet. */
export async function openGrownGame(date?: string): Promise<HeadlessGame> {
  const game = await openGame({ date });
  SDKManager.initSDK();
  GameDataManager.getInstance().Data.level = 80;
  HistoryDataManager.getInstance().Data.battleCount = 200;
  const news = LevelAdvanceNoticeDataManager.getInstance();
  news.Data.shownUnlockHints = lock_t_info.getAll().map(({ FunctionType }) => FunctionType);
  GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(2)!);
  GuideManager.instance.completeAllGuide();
  RoleTaoistMagicDataManager.getInstance().RefreshTaoistMagicActivationByPass();
  RoleSkinDataManager.getInstance().RefreshSkinAcquired();
  vell.gui.clear();
  return game;
}

/** Opens a screen and answers its class; `fill` is what its opener does before it is seen. */
export async function show<T extends Component>(
  game: HeadlessGame,
  id: UIID,
  kind: abstract new () => T,
  fill: (screen: T) => void = () => {},
): Promise<T> {
  vell.gui.open(id, undefined, { onAdded: node => fill(node.getComponent(kind)!) });
  await game.run(0.5);
  return vell.gui.get(id)!.getComponent(kind)!;
}

/** Touches the screen where a node stands, whatever lies there. */
export function tapAt({ engine: { touches } }: HeadlessGame, { worldPosition }: Node): void {
  touches.start(0, worldPosition);
  touches.end(0, worldPosition);
}
