import { Label } from '#engine/visuals/Label';
import { vell } from '#frame/vell';
import { Localised } from './Localised';

/** Words that follow the player's language; stands beside a `Label`. */
export class LanguageLabel extends Localised {
  /** Key of the text. */
  dataID = '';
  /** What stands for %{key} in the text. */
  params: { key: string; value: string }[] = [];

  /** The text in the player's language; the key itself when there is none. */
  get string(): string {
    const { dataID } = this;
    if (!vell.language.hasText(dataID)) vell.log.warn(`[LanguageLabel] 未找到语言标识，使用dataID替换 ${dataID}`);
    const text = vell.language.getLangByID(dataID);
    return this.params.reduce((filled, { key, value }) => filled.replace(`%{${key}}`, () => value), text);
  }

  /** Shown from the next refresh on. */
  setVars(key: string, value: string): void {
    const known = this.params.find(param => param.key === key);
    if (known) known.value = value;
    else this.params = [...this.params, { key, value }];
  }

  language(): void {
    const label = this.getComponent(Label);
    if (label && this.dataID !== '') label.text = this.string;
  }
}
