import { Component } from '#engine/Component';
import { EditBox } from '#engine/controls/EditBox';
import { Node } from '#engine/Node';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';

/** A form for complaints. It thanks the player; there is nobody yet to send them to. */
export class UIComplainPopup extends Component.links({
  toggleFather: Node,
  feedback: EditBox,
  submit: ButtonExt,
  close: ButtonExt,
}) {
  override onEnable(): void {
    for (const toggle of this.toggleFather.getComponentsInChildren(ToggleExt)) toggle.checked = false;
    this.feedback.text = '';
  }

  override start(): void {
    this.submit.onClick(() => {
      vell.gui.toast('感谢您的反馈，我们将持续优化。');
      this.Hide();
    });
    this.close.onClick(() => this.Hide());
  }

  /** The form is no screen of its own: it stays where it was put, and is switched on again. */
  private Hide(): void {
    this.node.active = false;
  }
}
