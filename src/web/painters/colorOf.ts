/** "#rrggbb" as the renderer wants it: alpha, blue, green, red. */
export function colorOf(hex: string, alpha = 1): number {
  const value = parseInt(hex.slice(1), 16);
  return packed(value >> 16, (value >> 8) & 255, value & 255, Math.round(alpha * 255));
}

/** A colour on the way from one to another. */
export function blend(first: string, second: string, share: number): number {
  const from = parseInt(first.slice(1), 16);
  const to = parseInt(second.slice(1), 16);
  const channel = (shift: number) => {
    const start = (from >> shift) & 255;
    return Math.round(start + (((to >> shift) & 255) - start) * share);
  };
  return packed(channel(16), channel(8), channel(0), 255);
}

/** Four numbers from 0 to 255 in one. */
export const packed = (red: number, green: number, blue: number, alpha: number): number =>
  ((alpha << 24) | (blue << 16) | (green << 8) | red) >>> 0;
