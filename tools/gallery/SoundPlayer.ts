import { Waves } from '#web/sound/Waves';
import { make } from './make';

/** Plays sounds and shows their shape, so that clicks, silence and clipping are seen as well as heard. */
export class SoundPlayer {
  private readonly waves = new Waves(100);
  private context: AudioContext | null = null;
  private playing: AudioBufferSourceNode | null = null;

  /** The sound at once, and what belongs beside it. Stops the one before. */
  async play(path: string): Promise<HTMLElement[]> {
    this.stop();
    const buffer = await this.waves.get(path);
    if (!buffer) return [make('p', {}, 'There is no such sound.')];
    this.context ??= new AudioContext();
    const source = new AudioBufferSourceNode(this.context, { buffer });
    source.connect(this.context.destination);
    source.start();
    this.playing = source;
    const peak = Math.max(...peaksOf(buffer, 1000));
    const facts = `${buffer.duration.toFixed(2)} s, ${buffer.numberOfChannels > 1 ? 'stereo' : 'mono'}, loudest ${peak.toFixed(2)}`;
    return [shapeOf(buffer), make('p', {}, facts)];
  }

  stop(): void {
    this.playing?.stop();
    this.playing = null;
  }
}

/** The loudest sample in each of `count` equal parts. */
function peaksOf(buffer: AudioBuffer, count: number): number[] {
  const samples = buffer.getChannelData(0);
  const length = Math.ceil(samples.length / count);
  return Array.from({ length: count }, (_, i) => {
    let peak = 0;
    for (const sample of samples.subarray(i * length, (i + 1) * length)) peak = Math.max(peak, Math.abs(sample));
    return peak;
  });
}

function shapeOf(buffer: AudioBuffer): HTMLCanvasElement {
  const canvas = make('canvas', { width: 600, height: 200 });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f0b940';
  for (const [x, peak] of peaksOf(buffer, canvas.width).entries()) pen.fillRect(x, 100 - peak * 100, 1, peak * 200 + 1);
  return canvas;
}
