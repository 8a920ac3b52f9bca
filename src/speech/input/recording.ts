/*
 * Runs a recording from the press of the button to its end. `startRecord` gets the microphone and
 * hands it to `record`, which records a first segment and offers the sound to live recognition. If
 * that can't be had or gives up, `goSegmented` has the recording cut into segments, and the end of
 * one starts the next on the same microphone. `stopRecord` is set only while a recording runs,
 * which tells a press to start from a press to stop.
 */
import { recordSound, release } from '@/lib/speech/recording';
import type { VoiceBar } from './bar';
import type { SpeechCloud } from './cloud';
import { dlog } from './log';
import { msg } from './messages';
import { isDue, noteLevel, type Pauses, startVAD } from './segments';
import { type Stream, startStream } from './stream';
import type { Segment, Take } from './transcription';

const MAX_MS = 60000;

type Owner = { bar: VoiceBar; cloud: SpeechCloud; transcribe(segment: Segment): void };
type Running = Pauses & { recorder: MediaRecorder; endedAt?: number };

/**
 * In order of preference: the first type that the browser supports is taken, and `undefined` is
 * passed on when it supports none.
 */
const types = ['audio/webm;codecs=opus', 'audio/webm', 'audio/ogg;codecs=opus', 'audio/mp4'];
const pickMime = () => types.find((type) => MediaRecorder.isTypeSupported(type));

/** The microphone button: one recording at a time, at most a minute long. */
export function recorder({ bar, cloud, transcribe }: Owner) {
  // True while the microphone is being asked for. `stopRecord` is not set yet then, so a second
  // press would otherwise start a second recording.
  let asking = false;
  let stopRecord: (() => void) | undefined;

  async function startRecord(): Promise<void> {
    if (asking) return;
    dlog('startRecord');
    if (!navigator.mediaDevices?.getUserMedia || !window.MediaRecorder) return bar.toast(msg('nosup'));
    asking = true;
    try {
      const microphone = await navigator.mediaDevices.getUserMedia({
        audio: { echoCancellation: true, noiseSuppression: true, channelCount: 1 },
      });
      try {
        record(microphone);
      } catch (error) {
        release(microphone);
        throw error;
      }
    } catch (error) {
      const refused = ['NotAllowedError', 'SecurityError'].includes((error as Error).name);
      bar.toast(msg(refused ? 'denied' : 'nosup'));
    } finally {
      asking = false;
    }
  }

  /**
   * One recording. The sound goes to live recognition; where there is none, it is cut into segments that are transcribed
   * one by one.
   */
  function record(microphone: MediaStream): void {
    const startedAt = performance.now();
    let running = true;
    let segmented = false;
    let stream: Stream | undefined;
    const take: Take = { endLiveText: () => stream?.endLiveText() };
    let stopVAD: (() => void) | undefined;
    // Recorded from the start even while live text is tried, so that the first words are still
    // there if it turns out to be unavailable.
    let segment = startSegment();

    function startSegment(): Running {
      const ended = (audio: Blob) => {
        // The microphone was unplugged or taken back.
        if (!own.endedAt) stop();
        dlog(`stop ${audio.size} bytes ${running ? 'cut' : 'end'}`);
        // A cut notes its time in `endedAt`, so the wait for this callback does not count.
        const duration = (own.endedAt ?? performance.now()) - own.startedAt;
        if (segmented) transcribe({ audio, duration, field: bar.field(), take });
        if (running) restartSegment();
        else release(microphone);
      };
      const own: Running = {
        recorder: recordSound(microphone, ended, pickMime()),
        startedAt: performance.now(),
      };
      return own;
    }

    function restartSegment(): void {
      dlog('next segment');
      try {
        segment = startSegment();
      } catch {
        // `segment` is still the finished one here, so `stop` finds its recorder inactive and
        // releases the microphone itself.
        stop();
      }
    }

    function flushSegment(): void {
      dlog(`cut ${segment.recorder.state}`);
      // Set before the recorder stops: it tells `ended` that the stop was meant, and keeps
      // `cutWhenDue` from cutting the same segment twice.
      segment.endedAt = performance.now();
      segment.recorder.stop();
    }

    function cutWhenDue(): void {
      if (segmented && !segment.endedAt && isDue(segment, performance.now())) flushSegment();
    }

    // This may come seconds into the recording. The first segment is then overdue, so what was
    // said so far, 3 seconds of it for instance, goes off as one piece before the short ones
    // follow.
    function goSegmented(): void {
      segmented = true;
      try {
        stopVAD = startVAD(microphone, (level) => {
          noteLevel(segment, level, performance.now());
          cutWhenDue();
        });
      } catch (error) {
        // The recording goes on without loudness: `watchdog` then cuts by length alone, once a
        // segment is older than 750 ms.
        dlog(`vad fail ${(error as Error).message}`);
      }
    }

    function stop(): void {
      if (!running) return;
      running = false;
      clearTimeout(cap);
      clearInterval(clock);
      clearInterval(watchdog);
      stopVAD?.();
      stopRecord = undefined;
      bar.showRecording(false);
      // What was said before the server could be reached is transcribed from the recording.
      segmented ||= !stream?.streamStop();
      // Flushing an inactive recorder would bring no further `ended`, so the microphone is
      // released here. Otherwise `ended` does it after the last segment.
      if (segment.recorder.state === 'inactive') release(microphone);
      else flushSegment();
    }

    stopRecord = stop;
    dlog('gum ok');
    bar.showRecording(true);
    bar.setLabel(msg('listening'));
    const cap = setTimeout(stop, MAX_MS);
    const clock = setInterval(() => {
      const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
      bar.setLabel(`● ${msg('listening')} ${seconds}s`);
    }, 120);
    // Frames, which measure the loudness, stand still while the page is in the background.
    const watchdog = setInterval(cutWhenDue, 200);

    const field = bar.field();
    stream = field && startStream(microphone, field, cloud, bar, goSegmented);
    if (stream) bar.setLabel(msg('live'));
    else goSegmented();
  }

  return {
    toggleRecord: () => (stopRecord ?? startRecord)(),
    stopRecord: () => stopRecord?.(),
    isRecording: () => !!stopRecord,
  };
}
