import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** Tells the player one thing, which he can only take note of: `vell.gui.open(UIID.Alert, text)`. */
export class Alert extends Component.links({ text: Label, confirm: ButtonExt, close: ButtonExt }) {
  onAdded(text: string): void {
    this.text.text = text;
  }

  override start(): void {
    for (const button of [this.confirm, this.close]) button.onClick(() => vell.gui.remove(UIID.Alert));
  }
}
