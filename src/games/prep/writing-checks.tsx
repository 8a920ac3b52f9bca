/*
 * Checks that the learner can write, by drawing on a canvas or by typing letters. Passing either
 * marks both panels as ok, because they share one `passed` flag, while the message appears only in
 * the panel used last. `Drawing` and `Typing` each call `pass` when their own measure is met, and
 * neither reports a failure.
 */
import { useRef, useState } from 'preact/hooks';
import { asTyped } from '@/ui/as-typed';
import { Check } from './check';
import type { Check as CheckName } from './contract';
import { type Key, say } from './texts';

type Props = { tests: readonly CheckName[]; passed: boolean; pass(): void };

/** Drawing and typing prove the same: that the learner can write. */
export function WritingChecks({ tests, passed, pass }: Props) {
  const [message, setMessage] = useState<Key>();
  const passWith = (key: Key) => () => {
    setMessage(key);
    pass();
  };
  const shown = message && { key: message, good: true };
  const state = passed ? 'ok' : 'untested';
  return (
    <>
      {tests.includes('write') && (
        <Check title="writeT" state={state} message={message === 'writeOk' ? shown : undefined}>
          <Drawing pass={passWith('writeOk')} />
        </Check>
      )}
      {tests.includes('type') && (
        <Check title="typeT" state={state} message={message === 'typeOk' ? shown : undefined}>
          <Typing pass={passWith('typeOk')} />
        </Check>
      )}
    </>
  );
}

const size = { width: 320, height: 240 };
/** Lines of this length together are a stroke, and no slip of the finger. */
const enough = 40;

function Drawing({ pass }: { pass(): void }) {
  const area = useRef<HTMLCanvasElement>(null);
  const drawn = useRef(0);
  const pen = useRef<[x: number, y: number] | undefined>(undefined);

  // Turns a position on the screen into units of the canvas, which may be shown at another size.
  // On a canvas shown 160px wide, a pointer 40px from its left edge is at 40 × 320 / 160 = 80.
  const place = (event: PointerEvent): [number, number] => {
    const box = area.current!.getBoundingClientRect();
    return [
      ((event.clientX - box.left) * size.width) / box.width,
      ((event.clientY - box.top) * size.height) / box.height,
    ];
  };
  const draw = (event: PointerEvent) => {
    const canvas = area.current?.getContext('2d');
    // A mouse that moves without being pressed has no pen down and draws nothing.
    if (!pen.current || !canvas) return;
    const to = place(event);
    Object.assign(canvas, { lineWidth: 10, lineCap: 'round', strokeStyle: '#0f2a3a' });
    canvas.beginPath();
    canvas.moveTo(...pen.current);
    canvas.lineTo(...to);
    canvas.stroke();
    // The length adds up over several strokes until it is cleared: two lines of 25 make 50 and
    // pass when the second is lifted. A mere tap adds nothing.
    drawn.current += Math.hypot(to[0] - pen.current[0], to[1] - pen.current[1]);
    pen.current = to;
  };
  // One stroke can end in more than one of these events, such as up and then leave; the later ones
  // find no pen and do nothing.
  const lift = () => {
    if (pen.current && drawn.current > enough) pass();
    pen.current = undefined;
  };
  // Clearing starts the measure again but doesn't take back a check already passed.
  const clear = () => {
    area.current?.getContext('2d')?.clearRect(0, 0, size.width, size.height);
    drawn.current = 0;
  };
  return (
    <>
      <span>{say('writeHint')}</span>
      <canvas
        ref={area}
        class="gp-pad"
        {...size}
        onPointerDown={(event) => {
          pen.current = place(event);
        }}
        onPointerMove={draw}
        onPointerUp={lift}
        onPointerCancel={lift}
        onPointerLeave={lift}
      />
      <button type="button" class="btn btn-quiet btn-small" onClick={clear}>
        {say('clear')}
      </button>
    </>
  );
}

function Typing({ pass }: { pass(): void }) {
  const field = useRef<HTMLInputElement>(null);
  const test = (event: Event) => {
    event.preventDefault();
    // Only plain Latin letters count: "Ni3" leaves "ni" and passes, while "nǐ" leaves "n" and 你好
    // leaves nothing.
    const letters = field.current!.value.toLowerCase().replace(/[^a-z]/g, '');
    if (letters.length >= 2) pass();
  };
  return (
    <form onSubmit={test}>
      <label for="gpTyped">{say('typeHint')}</label>
      <input ref={field} id="gpTyped" class="input" type="text" {...asTyped} />
      <button type="submit" class="btn btn-secondary btn-small">
        {say('ok')}
      </button>
    </form>
  );
}
