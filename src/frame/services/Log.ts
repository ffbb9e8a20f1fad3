/** One line of text for each thing worth knowing. */
export interface Log {
  info(text: string): void;
  warn(text: string): void;
  error(text: string): void;
}
