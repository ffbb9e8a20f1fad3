import type { Wave } from '#engine/sound/Wave';

/** A sound as a file that every player of sounds can open. */
export function wavFile({ rate, channels }: Wave): Buffer {
  const frame = 2 * channels.length;
  const length = channels[0].length * frame;
  const file = Buffer.alloc(44 + length);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(channels.length, 22);
  file.writeUInt32LE(rate, 24);
  file.writeUInt32LE(rate * frame, 28);
  file.writeUInt16LE(frame, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(length, 40);
  for (const [c, channel] of channels.entries()) {
    for (const [i, sample] of channel.entries()) {
      file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), 44 + i * frame + c * 2);
    }
  }
  return file;
}
