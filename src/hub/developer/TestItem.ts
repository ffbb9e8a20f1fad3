import { Component } from '#engine/Component';
import { EditBox } from '#engine/controls/EditBox';
import { maybe } from '#engine/links';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** One row of the developers' panel: a button, and up to three fields for what it needs to know. */
export class TestItem extends Component.links({
  button: ButtonExt,
  inputField: maybe(EditBox),
  inputField2: maybe(EditBox),
  inputField3: maybe(EditBox),
}) {
  /** `action` gets what stands in the fields. */
  addClickAction(action: (...typed: string[]) => void): void {
    this.button.onClick(() => {
      const fields = [this.inputField, this.inputField2, this.inputField3];
      action(...fields.filter(field => field !== null).map(field => field.text));
    });
  }
}
