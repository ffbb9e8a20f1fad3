import { Component } from '#engine/Component';

/** The place for a map of squares. */
export class GridMapManager extends Component {}
