import { Component } from '#engine/Component';

/** Something that flies to where it lives from now on. */
export class FairyBase extends Component {
  /** Called before it flies, with the values that its launcher was given. */
  setData(_data: readonly any[]): void {}
}
