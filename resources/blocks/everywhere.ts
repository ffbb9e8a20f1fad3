/** The edges of what fills its parent, whatever the window's shape. */
export const everywhere = { left: 0, right: 0, top: 0, bottom: 0 };
