import type { Instrument } from './Instrument';
import { oneOf, readNotes } from './notation';
import { Tape } from './Tape';
import type { Samples } from './Wave';

/** A few written notes, played by one instrument, for effects and voices. */
export function melody(player: Instrument, notes: string, { mode = 'C gong', tempo = 240, octave = 0 } = {}): Samples {
  const { tones } = readNotes(notes, { one: oneOf(mode) * 2 ** octave, tempo });
  const tape = new Tape();
  player.play(tones, tape);
  return tape.sound;
}
