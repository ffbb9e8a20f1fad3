import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

interface Question {
  mes: string;
  title?: string;
  click?: () => void;
  cancel?: () => void;
  /** Shows the button for a video in place of the plain one; it does the same. */
  isAd?: boolean;
}

/** The message box: `UIMessage.ask(question)`. */
export class UIMessage extends Component.links({
  title: Label,
  des: Label,
  confirm: ButtonExt,
  ad: ButtonExt,
  cancel: ButtonExt,
  close: ButtonExt,
}) {
  private question: Question | null = null;

  static ask(question: Question): void {
    vell.gui.open(UIID.UIMessage, undefined, { onAdded: node => node.getComponent(UIMessage)!.Init(question) });
  }

  Init(question?: Question): void {
    if (!question?.mes) {
      vell.log.warn(`UIMessage Init: 无效的配置参数 ${JSON.stringify(question)}`);
      return;
    }
    const { mes, title = '', isAd = false } = question;
    this.question = question;
    this.des.text = mes;
    this.title.text = title;
    this.title.node.active = title.trim() !== '';
    this.ad.node.active = isAd;
    this.confirm.node.active = !isAd;
  }

  SetClose(visible: boolean): void {
    this.close.node.active = visible;
  }

  override start(): void {
    this.confirm.onClick(() => this.Confirm());
    this.ad.onClick(() => this.Confirm());
    this.cancel.onClick(() => this.Cancel());
    this.close.onClick(() => this.Close());
  }

  Confirm(): void {
    this.question?.click?.();
    this.Close();
  }

  Cancel(): void {
    this.question?.cancel?.();
    this.Close();
  }

  Close(): void {
    vell.gui.remove(UIID.UIMessage);
  }
}
