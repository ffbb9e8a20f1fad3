declare module 'subset-font' {
  interface Options {
    targetFormat?: 'truetype' | 'woff' | 'woff2';
    /** Only changes the format; `text` is then null. */
    keepAllGlyphs?: boolean;
    noHinting?: boolean;
    /** Four-letter tags of the layout features that stay; all of them when not given. */
    keepFeatures?: string[];
  }
  export default function subsetFont(font: Buffer, text: string | null, options?: Options): Promise<Buffer>;
}
