import { Component } from '#engine/Component';

/** One picture of a `Film`, with what moves in it. */
export class Shot extends Component {
  seconds = 4;
}
