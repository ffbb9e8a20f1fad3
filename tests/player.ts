import type { Component } from '#engine/Component';
import type { Node, Point } from '#engine/Node';
import { idOf } from '#frame/screens/idOf';
import type { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { GameItemManager } from '#items/GameItemManager';

/** What a player has, sees and does, as tests say it. */

export const give = (type: GameItemType, id: number, count: number, quality = 0) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(type, id, count, quality));

export const giveProp = (id: number, count: number) => give(GameItemType.Prop, id, count);

/** An open screen by its class. */
export const screen = <T extends Component>(kind: abstract new () => T): T =>
  vell.gui.get(idOf(kind))!.getComponent(kind)!;

export const isOpen = (id: UIID): boolean => vell.gui.get(id) !== null;

/** Opens a screen; `fill` is what its opener does before it is seen. */
export async function show<T extends Component>(
  game: HeadlessGame,
  kind: abstract new () => T,
  fill: (screen: T) => void = () => {},
): Promise<T> {
  const onAdded = (node: Node) => fill(node.getComponent(kind)!);
  vell.gui.open(idOf(kind), undefined, { onAdded });
  await game.run(0.5);
  return screen(kind);
}

/** The latest short notice. */
export const notice = (game: HeadlessGame): string | undefined => game.texts(game.find('LayerNotify')!).at(-1);

/** What the game answers to the last touch. */
export async function answer(game: HeadlessGame): Promise<string | undefined> {
  await game.run(0.1);
  return notice(game);
}

/** Presses a control and sees what happens. */
export async function press(game: HeadlessGame, { node }: { node: Node }, seconds = 0.5): Promise<void> {
  game.press(node);
  await game.run(seconds);
}

/** Touches the screen beside a popup. */
export const tapBeside = (game: HeadlessGame): void => touch(game, { x: 0, y: 600 });

/** Touches the screen where a node stands, whatever lies there. */
export const tapAt = (game: HeadlessGame, { worldPosition }: Node): void => touch(game, worldPosition);

/** Looks at the rewards until they can be closed, and closes them. */
export async function closeRewards(game: HeadlessGame): Promise<void> {
  await game.run(0.5);
  tapBeside(game);
  await game.run(0.2);
}

function touch({ engine: { touches } }: HeadlessGame, point: Point): void {
  touches.start(0, point);
  touches.end(0, point);
}
