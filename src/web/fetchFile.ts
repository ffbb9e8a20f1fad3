/** Milliseconds between two tries. */
const PAUSE = 1500;
/** Data that can't be read after so many tries didn't break off on its way. */
const ENOUGH = 5;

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
  for (let tries = 1; ; tries++) {
    const text = await (await fetchFile(address, tries === 1 ? 'default' : 'reload')).text();
    try {
      return JSON.parse(text);
    } catch (error) {
      // Some hosts answer with a page of their own where a file is missing.
      if (tries === ENOUGH) throw new Error(`${address}: ${(error as Error).message}`);
      await pause();
    }
  }
}

/** Not every browser says so when a file breaks off. */
const isWhole = ({ size }: Blob, { headers }: Response): boolean =>
  headers.has('content-encoding') || size >= Number(headers.get('content-length'));
