/** The one form of sound that speech recognition takes: mono, 16,000 samples a second, 16 bits each. */
const rate = 16000;

export const toInt16 = (sample: number) => {
  const value = Math.max(-1, Math.min(1, sample));
  return Math.trunc(value * (value < 0 ? 32768 : 32767));
};

export function wavFile(samples: Int16Array): ArrayBuffer {
  const file = new DataView(new ArrayBuffer(44 + 2 * samples.length));
  const letters = (at: number, text: string) =>
    [...text].forEach((letter, i) => void file.setUint8(at + i, letter.charCodeAt(0)));
  letters(0, 'RIFF');
  file.setUint32(4, 36 + 2 * samples.length, true);
  letters(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, rate, true);
  file.setUint32(28, 2 * rate, true);
  file.setUint16(32, 2, true);
  file.setUint16(34, 16, true);
  letters(36, 'data');
  file.setUint32(40, 2 * samples.length, true);
  samples.forEach((sample, i) => void file.setInt16(44 + 2 * i, sample, true));
  return file.buffer;
}

/** Turns a recording of any kind that the browser can play into a WAV file for speech recognition. */
export async function toWav16k(recording: ArrayBuffer): Promise<ArrayBuffer> {
  const decoder = new AudioContext();
  const sound = await decoder.decodeAudioData(recording).finally(() => decoder.close());
  const graph = new OfflineAudioContext(1, Math.max(1, Math.ceil(sound.duration * rate)), rate);
  const source = graph.createBufferSource();
  source.buffer = sound;
  source.connect(graph.destination);
  source.start();
  return wavFile(Int16Array.from((await graph.startRendering()).getChannelData(0), toInt16));
}
