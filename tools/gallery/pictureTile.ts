import { type Manifest, sheetImage } from '#engine/resources/Manifest';
import { make } from './make';

const largest = 220;

/** A picture at its size in the game, or smaller when it is large, cut out of its sheet as the game does it. */
export function pictureTile(path: string, { pictures, atlases }: Manifest, folder: string): HTMLElement {
  const { width, height, slice, atlas, frame, offset = [0, 0] } = pictures[path];
  const sheet = atlases[atlas];
  const shown = Math.min(1, largest / Math.max(width, height));
  const pixel = shown / sheet.scale;
  const [x, y, frameWidth, frameHeight] = frame;

  const part = make('div');
  Object.assign(part.style, {
    left: `${offset[0] * shown}px`,
    top: `${offset[1] * shown}px`,
    width: `${frameWidth * pixel}px`,
    height: `${frameHeight * pixel}px`,
    backgroundImage: `url(${folder}${sheetImage(atlas)})`,
    backgroundSize: `${sheet.width * pixel}px`,
    backgroundPosition: `${-x * pixel}px ${-y * pixel}px`,
  });
  const picture = make('div', { className: 'picture' }, part);
  Object.assign(picture.style, { width: `${width * shown}px`, height: `${height * shown}px` });

  const facts = [`${width} × ${height}`, `sheet ${atlas}, ${sheet.scale} pixels a unit`];
  if (slice) facts.push(`stretches inside ${slice.join(', ')}`);
  const name = path.slice(path.lastIndexOf('/') + 1);
  return make('figure', { title: [path, ...facts].join('\n') }, picture, make('figcaption', {}, name));
}
