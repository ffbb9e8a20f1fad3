import type { Wave } from '../../../src/engine/sound/Wave';

const RATE = 44100;

/** A fingertip on a small wooden block. */
export default (): Wave => {
  const samples = new Float32Array(RATE * 0.09);
  for (let i = 0; i < samples.length; i++) {
    const time = i / RATE;
    const wood = Math.sin(2 * Math.PI * 940 * time) * Math.exp(-time * 70);
    const hollow = Math.sin(2 * Math.PI * 410 * time) * Math.exp(-time * 45);
    samples[i] = (wood * 0.35 + hollow * 0.3) * Math.min(1, time * 2000);
  }
  return { rate: RATE, channels: [samples] };
};
