/** The colours of what is enough and of what is too little, on paper and on dark ground. */
const COLOURS = { paper: ['#2A4D00', '#7c0600'], dark: ['#47B548', '#FF5D4D'] } as const;
type Ground = keyof typeof COLOURS;

/** Tells how much the player has of what something takes: "3/5", the first number red while it is too little. */
export function amountWords(owned: number, need: number, ground: Ground = 'paper', blank = ''): string {
  const [enough, tooLittle] = COLOURS[ground];
  return `<color=${owned >= need ? enough : tooLittle}>${owned}${blank}</color>/${need}`;
}

/** The same as the smith, the jeweller and the hero's gear write it: "3 /5". */
export const costWords = (owned: number, need: number, ground?: Ground): string =>
  amountWords(owned, need, ground, ' ');
