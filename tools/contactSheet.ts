/*
 * Lays out pictures in two passes: places first, because the sheet's height must be known before
 * it is made, then the painting.
 */
import { type Canvas, createCanvas } from '@napi-rs/canvas';

export interface Shown {
  name: string;
  canvas: Canvas;
}

const WIDTH = 1600;
const MARGIN = 14;
const CAPTION = 20;
/** What a short name needs. */
const NARROWEST = 110;

/** Pictures side by side in rows, each under its name. */
export function contactSheet(shown: readonly Shown[]): Canvas {
  let [x, y, rowHeight] = [MARGIN, MARGIN, 0];
  const places = shown.map(({ canvas }) => {
    const width = Math.max(canvas.width, NARROWEST);
    // The first test keeps a picture too wide for the sheet from leaving an empty row. Of pictures
    // 500 wide, three fit (at 14, 528 and 1042) and the fourth starts a new row.
    if (x > MARGIN && x + width + MARGIN > WIDTH) {
      [x, y, rowHeight] = [MARGIN, y + rowHeight + CAPTION + MARGIN, 0];
    }
    const place = { x, y };
    x += width + MARGIN;
    rowHeight = Math.max(rowHeight, canvas.height);
    return place;
  });
  // A picture wider than the usual sheet widens it: 1700 gives 1728.
  const width = Math.max(WIDTH, ...shown.map(({ canvas }) => canvas.width + 2 * MARGIN));
  const sheet = createCanvas(width, y + rowHeight + CAPTION + MARGIN);
  const pen = sheet.getContext('2d');
  pen.fillStyle = '#4a4470';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.fillStyle = '#fff6dc';
  pen.font = '13px sans-serif';
  for (const [i, { name, canvas }] of shown.entries()) {
    pen.fillText(name, places[i].x, places[i].y + 14);
    pen.drawImage(canvas, places[i].x, places[i].y + CAPTION);
  }
  return sheet;
}
