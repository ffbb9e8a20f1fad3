import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { PetDataManager } from '#pets/PetDataManager';
import { pet_star_gl_info } from '#tables/pet_star_gl_info';
import { WashItem2 } from './WashItem2';

/** How good the passives are that cultivation brings: now, and when the player knows more about it. */
export class UIWash extends Component.links({
  bg: ButtonExt,
  presentLevel: Label,
  nextLevel: Label,
  washGroup: [WashItem2] as const,
}) {
  override onEnable(): void {
    const now = pet_star_gl_info.row(PetDataManager.getInstance().Data.cultivateLevel);
    const next = pet_star_gl_info.get(now.LV + 1);
    this.presentLevel.text = phrase(text('UIWash_n_1'), now.LV);
    this.nextLevel.text = next ? phrase(text('UIWash_n_3'), next.LV) : text('UIWash_n_2');
    this.washGroup.forEach((row, i) => row.UpdateItem(i + 1, [now, next ?? now]));
  }

  override start(): void {
    this.bg.onClick(() => vell.gui.remove(UIID.UIWash));
  }
}
