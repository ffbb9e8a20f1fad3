/** Milliseconds between two tries. */
const PAUSE = 1500;
/** What is still wrong after so many tries is no whim of the network or of a host. */
const ENOUGH = 5;
/** "RIFF": so begin the packer's pictures, and then comes the number of bytes that follow. */
const RIFF = 0x46464952;

/**
 * A file of the game, as `read` makes it out. Without a network it is asked for again until it comes: phones go through tunnels, and no
 * screen may stay half empty because of that. Hosts also answer with something else, such as a page that says sorry. Browsers may keep
 * that for good, so all further tries go past their memory.
 */
export async function fetchFile<Form>(
  address: string,
  read: (file: Blob) => Promise<Form>,
  cache: RequestCache = 'default',
): Promise<Form> {
  for (let mistakes = 0; ; cache = 'reload') {
    const answer = await fetch(address, { cache }).catch(() => null);
    // The network may also fail in the middle of the file.
    const file = answer && answer.status < 500 && (await answer.blob().catch(() => null));
    if (file && isWhole(file, answer)) {
      try {
        if (answer.ok) return await read(file);
        throw new Error(`${answer.status} ${answer.statusText}`);
      } catch (error) {
        if (++mistakes === ENOUGH) throw new Error(`${address}: ${(error as Error).message}`);
      }
    }
    await new Promise(done => setTimeout(done, PAUSE));
  }
}

export const fetchJson = (address: string): Promise<any> =>
  fetchFile(address, async file => JSON.parse(await file.text()));

/** Pixels for the graphics card. Safari makes some of half a picture, too, and says nothing. */
export const fetchPicture = (address: string): Promise<ImageBitmap> =>
  fetchFile(address, async file => {
    const [kind, length] = new Uint32Array(await file.slice(0, 8).arrayBuffer());
    if (kind === RIFF && file.size < length + 8) throw new Error('Only a part of it has come');
    return createImageBitmap(file, { premultiplyAlpha: 'premultiply' });
  });

/** Not every browser says so when a file breaks off. Where it came compressed, only reading it tells. */
const isWhole = ({ size }: Blob, { headers }: Response): boolean =>
  headers.has('content-encoding') || size >= Number(headers.get('content-length'));
