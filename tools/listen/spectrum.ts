/** How loud each frequency is in a stretch of sound: amplitudes from 0 hertz to half the rate. Its length must be a power of 2. */
export function spectrum(stretch: ArrayLike<number>): Float64Array {
  const size = stretch.length;
  const real = Float64Array.from(stretch, (sample, i) => sample * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size)));
  const imaginary = new Float64Array(size);
  for (let i = 1, j = 0; i < size; i++) {
    let bit = size >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) [real[i], real[j]] = [real[j], real[i]];
  }
  for (let length = 2; length <= size; length *= 2) {
    const half = length / 2;
    for (let k = 0; k < half; k++) {
      const cos = Math.cos((2 * Math.PI * k) / length);
      const sin = -Math.sin((2 * Math.PI * k) / length);
      for (let a = k; a < size; a += length) {
        const b = a + half;
        const x = real[b] * cos - imaginary[b] * sin;
        const y = real[b] * sin + imaginary[b] * cos;
        real[b] = real[a] - x;
        imaginary[b] = imaginary[a] - y;
        real[a] += x;
        imaginary[a] += y;
      }
    }
  }
  return Float64Array.from({ length: size / 2 }, (_, i) => (Math.hypot(real[i], imaginary[i]) * 4) / size);
}
