import { Component } from '#engine/Component';

/** A row of a `ScrollList`; the same row shows one datum after another. */
export abstract class ScrollListItem extends Component {
  /** `param` is what the list was given for all its rows, mostly the screen. */
  abstract onItemRender(datum: any, param: any): void;
}
