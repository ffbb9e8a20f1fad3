/*
 * Paints a plain image whose picture has borders as a bar in three parts, growing from the left;
 * any other image goes to `paintSprite`.
 */
import type { FilledImage } from '#engine/visuals/FilledImage';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { paintSprite } from './paintSprite';
import { stamp } from './stamp';

export function paintFilledImage(view: View, image: FilledImage, brushes: Brushes): void {
  const piece = brushes.piece(image.picture);
  if (!piece?.info.slice || image.kind !== 'plain') {
    paintSprite(view, image, brushes);
    return;
  }
  const { info, sheet, cut } = piece;
  const box = boxOf(image.node);
  const filled = (box.right - box.left) * image.fillAmount;
  // Its upper border serves for the ends, too; they are cut off when there is no room for both.
  const end = Math.min(info.slice![1], filled / 2);
  // With a border of 16 and 20 units filled, `end` is 10: the ends meet, the middle is empty and
  // `stamp` drops it. In a picture 40 wide, 10 is a quarter of the cut.
  const share = (end / info.width) * (cut.right - cut.left);
  const xs = [box.left, box.left + end, box.left + filled - end, box.left + filled];
  const us = [cut.left, cut.left + share, cut.right - share, cut.right];
  for (let i = 0; i < 3; i++) {
    const part = { ...cut, left: us[i], right: us[i + 1] };
    stamp(view, sheet.texture, part, { ...box, left: xs[i], right: xs[i + 1] }, box, image.glow);
  }
}
