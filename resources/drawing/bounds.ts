/** The box around an SVG path, control points included: a little too large at worst, never too small. */
export function bounds(path: string): [left: number, top: number, right: number, bottom: number] {
  const known = cache.get(path);
  if (known) return known;
  const xs: number[] = [];
  const ys: number[] = [];
  let x = 0;
  let y = 0;
  let startX = 0;
  let startY = 0;
  const reach = (toX: number, toY: number) => {
    xs.push(toX);
    ys.push(toY);
  };
  for (const [, letter, text] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toLowerCase();
    const relative = letter === command;
    if (command === 'z') {
      x = startX;
      y = startY;
      continue;
    }
    const numbers = command === 'a' ? arcNumbers(text) : (text.match(number) ?? []).map(Number);
    const step = { h: 1, v: 1, m: 2, l: 2, t: 2, q: 4, s: 4, c: 6, a: 7 }[command] ?? 2;
    for (let i = 0; i + step <= numbers.length; i += step) {
      const fromX = relative ? x : 0;
      const fromY = relative ? y : 0;
      if (command === 'h') x = fromX + numbers[i];
      else if (command === 'v') y = fromY + numbers[i];
      else {
        const endX = fromX + numbers[i + step - 2];
        const endY = fromY + numbers[i + step - 1];
        if (command === 'a') arcReach(x, y, endX, endY, numbers.slice(i, i + 5), reach);
        else for (let k = i; k < i + step - 2; k += 2) reach(fromX + numbers[k], fromY + numbers[k + 1]);
        x = endX;
        y = endY;
      }
      if (command === 'm' && i === 0) {
        startX = x;
        startY = y;
      }
      reach(x, y);
    }
  }
  const box: [number, number, number, number] = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  cache.set(path, box);
  return box;
}

const cache = new Map<string, [number, number, number, number]>();
const number = /[-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?/gi;

/** The two flags of an arc may stand without a space before the next number ("0 011.5 2"). */
function arcNumbers(text: string): number[] {
  const value = number.source;
  const arc = new RegExp(
    `(${value})[\\s,]*(${value})[\\s,]*(${value})[\\s,]*([01])[\\s,]*([01])[\\s,]*(${value})[\\s,]*(${value})`,
    'gi',
  );
  return [...text.matchAll(arc)].flatMap(match => match.slice(1).map(Number));
}

/** Reaches the corners of the box around the whole circle on which an arc lies. */
function arcReach(
  x: number,
  y: number,
  endX: number,
  endY: number,
  arc: number[],
  reach: (x: number, y: number) => void,
) {
  const [rx, ry, , large, sweep] = arc;
  const half = Math.hypot(endX - x, endY - y) / 2;
  if (!half) return;
  const radius = Math.max(Math.abs(rx), Math.abs(ry), half);
  const away = Math.sqrt(radius * radius - half * half) * (large === sweep ? -1 : 1);
  const middleX = (x + endX) / 2 - ((endY - y) / 2 / half) * away;
  const middleY = (y + endY) / 2 + ((endX - x) / 2 / half) * away;
  reach(middleX - radius, middleY - radius);
  reach(middleX + radius, middleY + radius);
}
