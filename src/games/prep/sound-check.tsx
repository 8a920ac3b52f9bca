/*
 * Lets the learner test the sound by ear: a button plays a tone and a spoken greeting, and the
 * question whether it was heard appears from then on. The answer goes up through `change` and
 * comes back as `state`; only the question and the help message are kept here.
 */
import { useState } from 'preact/hooks';
import { Check, type Message } from './check';
import type { Selection } from './rules';
import { say } from './texts';

/** A short tone, then a greeting by the voice of the device. */
function playTest(): void {
  // If audio can't be set up, the greeting below is still scheduled.
  try {
    const graph = new AudioContext();
    const tone = new OscillatorNode(graph, { frequency: 660 });
    tone.connect(new GainNode(graph, { gain: 0.12 })).connect(graph.destination);
    tone.start();
    tone.stop(graph.currentTime + 0.35);
    setTimeout(() => void graph.close(), 800);
  } catch {}
  // The tone ends after 350 ms, so the greeting at 450 ms doesn't overlap it.
  setTimeout(() => {
    try {
      // Pressing the button again replaces a greeting that is still being spoken or waiting.
      speechSynthesis.cancel();
      const greeting = new SpeechSynthesisUtterance('你好');
      speechSynthesis.speak(Object.assign(greeting, { lang: 'zh-CN', rate: 0.9 }));
    } catch {}
  }, 450);
}

type Props = { state: Selection['sound']; change(sound: Selection['sound']): void };

export function SoundCheck({ state, change }: Props) {
  const [asking, setAsking] = useState(false);
  const [message, setMessage] = useState<Message>();
  const answer = (sound: 'ok' | 'fail') => {
    setMessage(sound === 'fail' ? { key: 'soundHelp' } : undefined);
    change(sound);
  };
  const play = () => {
    setMessage(undefined);
    setAsking(true);
    playTest();
  };
  return (
    <Check title="sound" state={state} message={message}>
      <button type="button" class="btn btn-secondary btn-small" onClick={play}>
        {say('soundBtn')}
      </button>
      {asking && (
        <span class="gp-question">
          {say('soundQ')}
          <button type="button" class="tab" aria-pressed={state === 'ok'} onClick={() => answer('ok')}>
            {say('yes')}
          </button>
          <button type="button" class="tab" aria-pressed={state === 'fail'} onClick={() => answer('fail')}>
            {say('no')}
          </button>
        </span>
      )}
    </Check>
  );
}
