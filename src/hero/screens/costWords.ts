/** The colours of what is enough and of what is too little, on paper and on dark ground. */
const COLOURS = { paper: ['#2A4D00', '#7c0600'], dark: ['#47B548', '#FF5D4D'] } as const;

/** Tells how much the hero has of what something takes: "3 /5", the first number red while it is too little. */
export function costWords(owned: number, need: number, ground: keyof typeof COLOURS = 'paper'): string {
  const [enough, tooLittle] = COLOURS[ground];
  return `<color=${owned >= need ? enough : tooLittle}>${owned} </color>/${need}`;
}
