/** Where the second room of a campaign map begins, ... */
export const ROOM = 4725;
/** ... and how far each goes. */
export const END = 3566;
