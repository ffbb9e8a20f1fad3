import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { peakOf } from '#engine/sound/levels';
import type { Samples, Wave } from '#engine/sound/Wave';
import { contactSheet } from '#tools/contactSheet';
import { spectrum } from './spectrum';

const waveHeight = 60;
const spectrumHeight = 220;
const [lowest, highest] = [40, 16000];
/** Decibels below the loudest that are still seen. */
const depth = 75;

/** Sounds side by side: their shape, and below it which frequencies are heard when. */
export const soundSheet = (sounds: { name: string; wave: Wave }[], pixelsPerSecond: number): Canvas =>
  contactSheet(sounds.map(({ name, wave }) => ({ name, canvas: drawSound(wave, pixelsPerSecond) })));

function drawSound({ rate, channels: [samples] }: Wave, pixelsPerSecond: number): Canvas {
  const width = Math.max(8, Math.ceil((samples.length / rate) * pixelsPerSecond));
  const canvas = createCanvas(width, waveHeight + spectrumHeight);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#000000';
  pen.fillRect(0, 0, width, canvas.height);
  pen.fillStyle = '#f0b940';
  for (let x = 0; x < width; x++) {
    const part = samples.subarray((x * samples.length) / width, ((x + 1) * samples.length) / width);
    const half = (peakOf(part) * waveHeight) / 2;
    pen.fillRect(x, waveHeight / 2 - half, 1, 2 * half + 0.5);
  }
  drawSpectrum(samples, rate, width, (x, row, shade) => {
    pen.fillStyle = `hsl(${260 - 220 * shade} 90% ${shade * 70}%)`;
    pen.fillRect(x, waveHeight + spectrumHeight - row, 1, 1);
  });
  pen.fillStyle = '#ffffff60';
  for (const line of [100, 1000, 5000]) {
    pen.fillRect(0, waveHeight + spectrumHeight * (1 - Math.log(line / lowest) / Math.log(highest / lowest)), width, 1);
  }
  for (let x = 0; x < width; x += pixelsPerSecond / 10) pen.fillRect(x, waveHeight, 1, 4);
  return canvas;
}

function drawSpectrum(
  samples: Samples,
  rate: number,
  width: number,
  dot: (x: number, row: number, shade: number) => void,
): void {
  const size = 1024;
  const columns = Array.from({ length: width }, (_, x) => {
    const start = Math.round((x / width) * samples.length) - size / 2;
    return spectrum(Float64Array.from({ length: size }, (_, i) => samples[start + i] ?? 0));
  });
  const loudest = columns.reduce((most, column) => Math.max(most, ...column), 1e-9);
  for (const [x, column] of columns.entries()) {
    for (let row = 1; row <= spectrumHeight; row++) {
      const frequency = lowest * (highest / lowest) ** (row / spectrumHeight);
      const decibels = 20 * Math.log10(column[Math.round((frequency / rate) * size)] / loudest + 1e-9);
      const shade = 1 + decibels / depth;
      if (shade > 0) dot(x, row, shade);
    }
  }
}
