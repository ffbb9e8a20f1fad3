/** Some hosts forbid scripts and styles inside a page; what a script of its own does counts. */

declare global {
  /** The page itself has it, since it needs it before anything else is there. */
  function startAnew(isWhole?: boolean): void;
}

/** Loads the page anew; where nothing in it can wait for the network, at once. */
export function loadAnew(isWhole = false): void {
  if ('startAnew' in globalThis) startAnew(isWhole);
  else location.reload();
}

/** Gives the page the style that stands in it, if the host has refused it. */
export function allowStyle(): void {
  const { sheet, textContent } = document.querySelector('style')!;
  // Safari before 16.4 can't.
  if (sheet || !('adoptedStyleSheets' in document)) return;
  const style = new CSSStyleSheet();
  style.replaceSync(textContent);
  document.adoptedStyleSheets = [style];
}
