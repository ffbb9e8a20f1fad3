/** Milliseconds between two tries. */
const PAUSE = 1500;

/**
 * A file of the game. Without a network it is asked for again until it comes: phones go through tunnels, and no screen may stay half empty
 * because of that. A file that doesn't exist is an error.
 */
export async function fetchFile(address: string): Promise<Blob> {
  for (;;) {
    const answer = await fetch(address).catch(() => null);
    if (answer && !answer.ok && answer.status < 500)
      throw new Error(`${address}: ${answer.status} ${answer.statusText}`);
    // The network may also fail in the middle of the file.
    const file = answer?.ok && (await answer.blob().catch(() => null));
    if (file) return file;
    await new Promise(done => setTimeout(done, PAUSE));
  }
}
