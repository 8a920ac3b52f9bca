import { byId } from '@/lib/page/by-id';
import { type DeviceFailure, findFailures, release } from './devices';

/** Points to the browser's question about the devices, which is easily overlooked. */
export function whileAsking<T>(work: Promise<T>): Promise<T> {
  const hint = byId('allow');
  const timer = setTimeout(() => (hint.hidden = false), 1_000);
  return work.finally(() => {
    clearTimeout(timer);
    hint.hidden = true;
  });
}

/** Shows the learner their own picture before they enter. */
export function deviceTest() {
  let tested: MediaStream | undefined;
  let tests = 0;

  function end(): void {
    tests++;
    release(tested);
    tested = undefined;
    byId('testOk').hidden = true;
    byId('preview')?.remove();
  }

  /** Gives what doesn't work, or nothing if all is well. */
  async function run(): Promise<DeviceFailure[] | undefined> {
    end();
    const own = tests;
    let stream: MediaStream;
    try {
      stream = await whileAsking(navigator.mediaDevices.getUserMedia({ audio: true, video: true }));
    } catch {
      return findFailures();
    }
    if (own === tests) show(stream);
    else release(stream);
    return undefined;
  }

  function show(stream: MediaStream): void {
    tested = stream;
    const preview = document.createElement('video');
    Object.assign(preview, { id: 'preview', muted: true, autoplay: true, playsInline: true });
    preview.srcObject = stream;
    byId('testOk').before(preview);
    byId('testOk').hidden = false;
    preview.scrollIntoView({ block: 'center' });
  }

  return { run, end };
}
