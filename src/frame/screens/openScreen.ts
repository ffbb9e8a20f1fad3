import type { NamedComponents } from '#engine/Node';
import { vell } from '#frame/vell';
import { UIID } from './UIID';

/** Screens whose classes `src/named.ts` knows. */
type ScreenName = keyof typeof UIID & keyof NamedComponents;

/** Opens a screen for whoever can't import it; `fill` says what it shows, before it is seen. */
export function openScreen<Name extends ScreenName>(
  name: Name,
  fill: (screen: NamedComponents[Name]) => void,
  onLoadFailure?: () => void,
): void {
  vell.gui.open(UIID[name], undefined, {
    onAdded(node) {
      fill(node.getComponent(name));
    },
    onLoadFailure,
  });
}

/** An open screen; undefined while it is closed or loading. */
export const openedScreen = <Name extends ScreenName>(name: Name): NamedComponents[Name] | undefined =>
  vell.gui.get(UIID[name])?.getComponent(name);

/** Speaks to a screen at once when it is open, else as soon as it has opened for that. */
export function reachScreen<Name extends ScreenName>(name: Name, act: (screen: NamedComponents[Name]) => void): void {
  const screen = openedScreen(name);
  if (screen) act(screen);
  else openScreen(name, act);
}
