/** The one player of this device; his records lie under this name. */
export const USER = 1;
