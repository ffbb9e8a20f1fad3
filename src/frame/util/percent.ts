/**
 * 0.25 becomes "25.0%", 2 becomes "200.0%". Rounds the decimal number that the player would work out: 11 x 0.0075 is a hair below
 * 8.25 % and still reads 8.3%.
 */
export const percent = (fraction: number | string, decimals = 1): string =>
  `${(Number(fraction) * 100 * (1 + 1e-12)).toFixed(decimals)}%`;
