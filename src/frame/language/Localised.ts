import { Component } from '#engine/Component';

/** Something on the screen that looks different in another language. */
export abstract class Localised extends Component {
  /** Shows itself in the current language. */
  abstract language(): void;

  override onEnable(): void {
    this.language();
  }
}
