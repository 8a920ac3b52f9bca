import { toInt16 } from '@/lib/speech/wav';
import { dlog } from './log';

/** 200 ms of sound at 16,000 samples a second. */
const CHUNK = 3200;

function open(microphone: MediaStream, options?: AudioContextOptions) {
  const graph = new AudioContext(options);
  try {
    return { graph, source: graph.createMediaStreamSource(microphone) };
  } catch (error) {
    void graph.close();
    throw error;
  }
}

/** Some browsers take a microphone only at its own rate. */
function openAt16k(microphone: MediaStream) {
  try {
    return open(microphone, { sampleRate: 16000 });
  } catch {
    return open(microphone);
  }
}

/** Sends the microphone's sound on in chunks of 16-bit samples, until the returned function is called. */
export function startPcm(microphone: MediaStream, pushChunk: (chunk: ArrayBuffer) => void): () => void {
  const { graph, source } = openAt16k(microphone);
  void graph.resume();
  dlog(`pcm start rate=${graph.sampleRate}`);
  const ratio = graph.sampleRate / 16000;
  const node = graph.createScriptProcessor(1024, 1, 1);
  const chunk = new Int16Array(CHUNK);
  let filled = 0;
  node.onaudioprocess = ({ inputBuffer }) => {
    const samples = inputBuffer.getChannelData(0);
    for (let i = 0; i < Math.floor(samples.length / ratio); i++) {
      chunk[filled++] = toInt16(samples[Math.floor(i * ratio)]!);
      if (filled < CHUNK) continue;
      pushChunk(chunk.slice().buffer);
      filled = 0;
    }
  };
  source.connect(node);
  // The node writes nothing, but it runs only while it leads somewhere.
  node.connect(graph.destination);

  return () => {
    node.onaudioprocess = null;
    node.disconnect();
    source.disconnect();
    void graph.close();
  };
}
