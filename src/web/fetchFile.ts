/** Milliseconds between two tries. */
const PAUSE = 1500;

const pause = () => new Promise(done => setTimeout(done, PAUSE));

/**
 * A file of the game. Without a network it is asked for again until it comes: phones go through tunnels, and no screen may stay half empty
 * because of that. A file that doesn't exist is an error.
 */
export async function fetchFile(address: string, cache: RequestCache = 'default'): Promise<Blob> {
  for (;;) {
    const answer = await fetch(address, { cache }).catch(() => null);
    if (answer && !answer.ok && answer.status < 500)
      throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    // The network may also fail in the middle of the file.
    const file = answer?.ok && (await answer.blob().catch(() => null));
    if (file && isWhole(file, answer)) return file;
    await pause();
    cache = 'reload';
  }
}

/** Data of the game. Where it came compressed, only reading it tells whether it is whole. */
export async function fetchJson(address: string): Promise<any> {
  for (let cache: RequestCache = 'default'; ; cache = 'reload') {
    const text = await (await fetchFile(address, cache)).text();
    try {
      return JSON.parse(text);
    } catch {
      await pause();
    }
  }
}

/** Not every browser says so when a file breaks off. */
const isWhole = ({ size }: Blob, { headers }: Response): boolean =>
  headers.has('content-encoding') || size >= Number(headers.get('content-length'));
