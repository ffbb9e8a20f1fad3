import { ExtensionType, type GlTexture, type TextureSource } from 'pixi.js';
import type { LetterPage } from '#web/letters/LetterPage';
import type { Sheet } from './Sheet';

/** Ways in which our own kinds of pixels get to the graphics card. */
export const uploaders = [
  {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
    id: 'sheet',
    upload: (source: TextureSource, _: GlTexture, gl: WebGL2RenderingContext) => (source as Sheet).send(gl),
  },
  {
    extension: { type: ExtensionType.TextureUploaderWebGL, name: 'letters' },
    id: 'letters',
    upload(source: TextureSource, known: GlTexture, gl: WebGL2RenderingContext) {
      (source as LetterPage).send(gl, known.width > 0);
      known.width = source.pixelWidth;
    },
  },
];
