export const radians = (degrees: number) => (degrees * Math.PI) / 180;
export const degrees = (radians: number) => (radians * 180) / Math.PI;

/** The same direction, written as close as possible to another one: 350 near 0 is -10. */
export const near = (angle: number, other: number) => angle - 360 * Math.round((angle - other) / 360);

export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));
