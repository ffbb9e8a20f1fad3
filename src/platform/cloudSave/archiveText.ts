import { strFromU8, strToU8, Unzlib, zlibSync } from 'fflate';

/**
 * The form of an archive on its way: a zlib stream whose bytes are written as characters, and those in turn as UTF-8 in
 * Base64 that may stand in an address.
 */

/** Far more than any player has. A few thousand bytes of a hostile text could otherwise fill the memory. */
const MOST_BYTES = 32 * 1024 * 1024;
/** So many bytes at once grow by a factor of a thousand at most. */
const PORTION = 4096;

export const toArchiveText = (text: string): string =>
  toBase64(strToU8(strFromU8(zlibSync(strToU8(text), { level: 6 }), true)));

/** Throws when the text is broken. */
export const fromArchiveText = (text: string): string => strFromU8(inflate(strToU8(strFromU8(fromBase64(text)), true)));

/** Both alphabets, with and without the filling at the end. */
export const fromBase64 = (text: string): Uint8Array =>
  strToU8(atob(text.replaceAll('-', '+').replaceAll('_', '/')), true);

const toBase64 = (bytes: Uint8Array): string =>
  btoa(strFromU8(bytes, true)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

function inflate(bytes: Uint8Array): Uint8Array {
  const chunks: Uint8Array[] = [];
  let size = 0;
  const stream = new Unzlib(chunk => {
    size += chunk.length;
    if (size > MOST_BYTES) throw new Error('The archive is too large');
    chunks.push(chunk);
  });
  for (let from = 0; from < bytes.length; from += PORTION) {
    stream.push(bytes.subarray(from, from + PORTION), from + PORTION >= bytes.length);
  }
  const whole = new Uint8Array(size);
  let at = 0;
  for (const chunk of chunks) {
    whole.set(chunk, at);
    at += chunk.length;
  }
  if (checksum(whole) !== new DataView(bytes.buffer, bytes.byteOffset).getUint32(bytes.length - 4)) {
    throw new Error('The archive is damaged');
  }
  return whole;
}

/** Adler-32, which ends every zlib stream. */
function checksum(bytes: Uint8Array): number {
  let [a, b] = [1, 0];
  for (const byte of bytes) {
    a = (a + byte) % 65521;
    b = (b + a) % 65521;
  }
  return b * 65536 + a;
}
