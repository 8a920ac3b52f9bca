const VAD_THR = 0.02;
const SILENCE_MS = 220;
const MIN_CUT = 700;
const SEG_MAX = 750;

/** The pauses in one segment of a recording. */
export type Pauses = { startedAt: number; spoke?: boolean; silentSince?: number | undefined };

/** Notes how loud it is now; 1 is as loud as it gets. */
export function noteLevel(pauses: Pauses, level: number, now: number): void {
  if (level > VAD_THR) {
    pauses.spoke = true;
    pauses.silentSince = undefined;
  } else if (pauses.spoke) pauses.silentSince ??= now;
}

/** Whether the segment ends here: in a pause after speech, else when it has grown long enough. */
export function isDue({ startedAt, silentSince = Infinity }: Pauses, now: number): boolean {
  const age = now - startedAt;
  return age > SEG_MAX || (now - silentSince > SILENCE_MS && age > MIN_CUT);
}

/** Reports the loudness of the microphone with every frame, until the returned function is called. */
export function startVAD(microphone: MediaStream, onLevel: (level: number) => void): () => void {
  const graph = new AudioContext();
  const analyser = graph.createAnalyser();
  analyser.fftSize = 1024;
  graph.createMediaStreamSource(microphone).connect(analyser);
  const samples = new Float32Array(analyser.fftSize);
  let frame = requestAnimationFrame(function measure() {
    if (graph.state === 'suspended') void graph.resume();
    analyser.getFloatTimeDomainData(samples);
    onLevel(Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length));
    frame = requestAnimationFrame(measure);
  });
  return () => {
    cancelAnimationFrame(frame);
    void graph.close();
  };
}
