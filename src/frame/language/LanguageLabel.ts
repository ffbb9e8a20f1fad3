import { Label } from '../../engine/visuals/Label';
import { vell } from '../vell';
import { Localised } from './Localised';

/** Writes a text of the game on the label beside it: `<Label with={[LanguageLabel, { dataID: 'UIMessage_1' }]} />`. */
export class LanguageLabel extends Localised {
  dataID = '';
  /** Values for the places marked %{key} in the text. */
  params: { key: string; value: string }[] = [];

  /** The text as it is shown. */
  get string(): string {
    if (!vell.language.hasText(this.dataID)) {
      vell.log.warn(`[LanguageLabel] 未找到语言标识，使用dataID替换 ${this.dataID}`);
    }
    return this.params.reduce(
      (text, { key, value }) => text.replace(`%{${key}}`, () => value),
      vell.language.getLangByID(this.dataID),
    );
  }

  /** Shown with the next refresh. */
  setVars(key: string, value: string): void {
    const known = this.params.filter(param => param.key === key);
    for (const param of known) param.value = value;
    if (known.length === 0) this.params = [...this.params, { key, value }];
  }

  language(): void {
    if (this.dataID === '') return;
    const label = this.getComponent(Label);
    if (label) label.text = this.string;
    else vell.log.warn(`"${this.node.name}" has a text but nothing to write it on`);
  }
}
