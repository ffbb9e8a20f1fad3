import type { Component } from '#engine/Component';
import { UIID } from './UIID';

/** The id of the screen that a class belongs to: both have the same name. */
export const idOf = (screen: abstract new () => Component): UIID => UIID[screen.name as keyof typeof UIID];
