import type { ScreenInfo } from './MiniGameHost';

/** What the design is high; all screens are laid out for it. */
export const DESIGN_HEIGHT = 1334;

/** How much of the top of the screen is covered, in units of the design. */
export const safeHeightOf = (screen: ScreenInfo | undefined): number =>
  screen ? (DESIGN_HEIGHT * screen.safeArea.top) / screen.screenHeight : 0;
