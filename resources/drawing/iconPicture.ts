import type { Picture } from './Picture';

/** A drawing around 0,0 as the picture of an item or an ability; `reach` is how far it may go to each side. */
export const iconPicture = (svg: string, reach = 52): Picture => ({
  width: 100,
  height: 100,
  box: [-reach, -reach, 2 * reach, 2 * reach],
  svg,
  // Sharp on every phone, and a whole family fits on one sheet.
  density: 1.6,
});
