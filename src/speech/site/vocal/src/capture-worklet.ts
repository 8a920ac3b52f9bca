/** What the audio thread knows and pages don't. */
declare const sampleRate: number;
declare const AudioWorkletProcessor: new () => { readonly port: MessagePort };
declare function registerProcessor(name: string, processor: new () => object): void;

/** Hands the sound of the microphone to the page in blocks of 20 ms with their loudness, and keeps none of it. */
class ParoleCaptureProcessor extends AudioWorkletProcessor {
  private readonly block = new Float32Array(Math.round(sampleRate * 0.02));
  private filled = 0;

  process([input]: Float32Array[][]): boolean {
    for (const sample of input?.[0] ?? []) {
      this.block[this.filled++] = sample;
      if (this.filled === this.block.length) this.post();
    }
    return true;
  }

  private post(): void {
    let squares = 0;
    for (const sample of this.block) squares += sample * sample;
    const pcm = this.block.slice();
    this.port.postMessage({ pcm, rms: Math.sqrt(squares / pcm.length) }, [pcm.buffer]);
    this.filled = 0;
  }
}

registerProcessor('parole-capture', ParoleCaptureProcessor);
