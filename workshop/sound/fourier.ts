/** The discrete Fourier transform in place; the length is a power of two. */
function transform(re: Float64Array, im: Float64Array, inverse: boolean): void {
  const n = re.length;
  for (let i = 1, j = 0; i < n; i += 1) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j]!, re[i]!];
      [im[i], im[j]] = [im[j]!, im[i]!];
    }
  }
  for (let size = 2; size <= n; size *= 2) {
    const half = size / 2;
    const angle = ((inverse ? 2 : -2) * Math.PI) / size;
    const cos = new Float64Array(half);
    const sin = new Float64Array(half);
    for (let k = 0; k < half; k += 1) {
      cos[k] = Math.cos(angle * k);
      sin[k] = Math.sin(angle * k);
    }
    for (let start = 0; start < n; start += size) {
      for (let k = 0; k < half; k += 1) {
        const [a, b] = [start + k, start + k + half];
        const x = re[b]! * cos[k]! - im[b]! * sin[k]!;
        const y = re[b]! * sin[k]! + im[b]! * cos[k]!;
        re[b] = re[a]! - x;
        im[b] = im[a]! - y;
        re[a] = re[a]! + x;
        im[a] = im[a]! + y;
      }
    }
  }
}

/** A sound heard in a room, as a loop: what still rings at the end is heard at the beginning. */
export function convolveLoop(sound: Float32Array, room: Float32Array): Float32Array {
  let size = 1;
  while (size < sound.length + room.length) size *= 2;
  // Sound and room travel together as the real and the imaginary part of one transform.
  const re = new Float64Array(size);
  const im = new Float64Array(size);
  re.set(sound);
  im.set(room);
  transform(re, im, false);
  const [outRe, outIm] = [new Float64Array(size), new Float64Array(size)];
  for (let k = 0; k < size; k += 1) {
    const m = (size - k) % size;
    const [ar, ai] = [(re[k]! + re[m]!) / 2, (im[k]! - im[m]!) / 2];
    const [br, bi] = [(im[k]! + im[m]!) / 2, (re[m]! - re[k]!) / 2];
    outRe[k] = ar * br - ai * bi;
    outIm[k] = ar * bi + ai * br;
  }
  transform(outRe, outIm, true);
  const loop = new Float32Array(sound.length);
  for (let i = 0; i < sound.length + room.length; i += 1)
    loop[i % sound.length] = loop[i % sound.length]! + outRe[i]! / size;
  return loop;
}
