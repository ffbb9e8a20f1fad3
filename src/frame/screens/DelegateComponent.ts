import { Component } from '#engine/Component';
import type { Opening } from './Opening';

/** What the components on a screen's own node may have to say; `params` is what the opener handed over. */
export interface ScreenHooks {
  /** The screen is made and not yet shown. Answering false refuses it; the answer may come later. */
  onAdded?(params: any): unknown;
  onBeforeRemove?(params: any): void;
  /** The screen is gone for good; one that is kept for the next time hears this only when it is finally dropped. */
  onRemoved?(params: any): void;
}

/** Speaks for a screen: asks its components and its opener, and tells them what happens to it. */
export class DelegateComponent extends Component {
  opening: Opening | null = null;

  /** Components are asked first, in their order, then the opener. One refusal is enough, and nobody else is asked. */
  add(opening: Opening, answer: (accepted: boolean) => void): void {
    this.opening = opening;
    const { callbacks, params } = opening;
    const questions = this.hooks.map(component => () => component.onAdded?.(params));
    const opener = () => callbacks.onAdded?.(this.node, params) !== false;
    askInTurn([...questions, opener], answer);
  }

  beforeRemove(): void {
    for (const component of this.hooks) component.onBeforeRemove?.(this.opening!.params);
  }

  override onDestroy(): void {
    for (const component of this.hooks) component.onRemoved?.(this.opening?.params);
  }

  private get hooks(): ScreenHooks[] {
    return this.node.components.filter(component => component !== this) as ScreenHooks[];
  }
}

/** Without answers that come later everything happens at once. Whoever fails refuses: nobody could ever open the screen again. */
function askInTurn([question, ...rest]: (() => unknown)[], answer: (accepted: boolean) => void): void {
  if (!question) {
    answer(true);
    return;
  }
  const go = (said: unknown) => (said === false || said === 0 ? answer(false) : askInTurn(rest, answer));
  const failed = (error: unknown) => {
    answer(false);
    throw error;
  };
  let said: unknown;
  try {
    said = question();
  } catch (error) {
    failed(error);
  }
  if (said instanceof Promise) said.then(go, failed);
  else go(said);
}
