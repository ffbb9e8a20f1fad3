import { Component } from '../../engine/Component';
import { Label } from '../../engine/visuals/Label';
import { vell } from '../vell';

/** Words that follow the player's language; stands beside a `Label`. */
export class LanguageLabel extends Component {
  /** Key of the text. */
  dataID = '';
  /** What stands for %{key} in the text. */
  params: { key: string; value: string }[] = [];

  /** The text in the player's language; the key itself when there is none. */
  get string(): string {
    const text = vell.language.getLangByID(this.dataID);
    return this.params.reduce((filled, { key, value }) => filled.replace(`%{${key}}`, () => value), text);
  }

  /** Shown from the next refresh on. */
  setVars(key: string, value: string): void {
    const known = this.params.find(param => param.key === key);
    if (known) known.value = value;
    else this.params.push({ key, value });
  }

  override onEnable(): void {
    this.language();
  }

  /** Reads the text anew; called when the player has chosen another language. */
  language(): void {
    const label = this.getComponent(Label);
    if (label && this.dataID !== '') label.text = this.string;
  }
}
