/*
 * Lets the learner test the microphone: record, play back, and show what was recognised. The
 * outcome goes to the caller through `change`, while the recording and the transcript stay here. A
 * bilingual game gets a second check, for English, which opens after the first has succeeded and
 * reports nothing to the caller.
 */
import { useState } from 'preact/hooks';
import { Check, type Message } from './check';
import { canTranscribe, type Refusal, record, whatWasSaid } from './microphone';
import type { Selection } from './rules';
import { type Key, say } from './texts';

type Props = { state: Selection['mic']; bilingual: boolean; change(mic: Selection['mic']): void };

/** What was recognised, under its label; "…" while it is on its way. */
const Transcript = ({ label, text }: { label: Key; text?: string }) =>
  text === undefined ? null : (
    <p class="gp-heard">
      {say(label)} : {text || say('micNothing')}
    </p>
  );

export function MicrophoneCheck({ state, bilingual, change }: Props) {
  const [recording, setRecording] = useState(false);
  const [playback, setPlayback] = useState<string>();
  // Undefined shows no line, "…" means waiting, and an empty string shows that nothing was heard.
  const [heard, setHeard] = useState<string>();
  // After a change of language only the outcome is known.
  const [message, setMessage] = useState<Message | undefined>(
    state === 'fail' ? { key: 'micNone' } : undefined,
  );
  // Starts false even if `state` is already `ok`, so the English check waits for a test made in
  // this window.
  const [hasOutcome, setHasOutcome] = useState(false);

  const finish = (mic: Selection['mic'], outcome: Message) => {
    setMessage(outcome);
    setHasOutcome(mic !== 'fail');
    change(mic);
  };

  async function test() {
    setMessage(undefined);
    setHeard(undefined);
    setHasOutcome(false);
    // An object URL keeps its recording in memory until it is revoked, so the old one goes before
    // its address is lost.
    if (playback) URL.revokeObjectURL(playback);
    setPlayback(undefined);
    setRecording(true);
    try {
      // `finally` sits on the recording alone: the button is freed as soon as that ends, by
      // refusal too, without waiting for the transcript.
      const sound = await record().finally(() => setRecording(false));
      setPlayback(URL.createObjectURL(sound));
      if (canTranscribe()) setHeard('…');
      const text = canTranscribe() ? await whatWasSaid(sound) : undefined;
      setHeard(text);
      // Only undefined means that nobody could listen. An empty transcript still ends as `ok`, so
      // this must not become a test for falsy values.
      if (text === undefined) finish('noasr', { key: 'micNoAsr', good: true });
      else finish('ok', { key: 'micOk', good: true });
    } catch (refusal) {
      // The cast checks nothing; whatever isn't `denied` is told as a missing microphone.
      finish('fail', { key: (refusal as Refusal) === 'denied' ? 'micDenied' : 'micNone' });
    }
  }

  const [idle, busy]: [Key, Key] = bilingual ? ['micBtnZh', 'micRecZh'] : ['micBtn', 'micRec'];
  return (
    <Check title="mic" state={state} message={message}>
      <button type="button" class="btn btn-secondary btn-small" disabled={recording} onClick={test}>
        {say(recording ? busy : idle)}
      </button>
      {playback && (
        <button
          type="button"
          class="btn btn-quiet btn-small"
          onClick={() => void new Audio(playback).play().catch(() => {})}
        >
          {say('micPlay')}
        </button>
      )}
      <Transcript label={bilingual ? 'micAsrZh' : 'micAsr'} text={heard} />
      {bilingual && <EnglishCheck disabled={!hasOutcome} />}
    </Check>
  );
}

/** Shows that English is recognised too; the game doesn't depend on it. */
function EnglishCheck({ disabled }: { disabled: boolean }) {
  const [recording, setRecording] = useState(false);
  const [heard, setHeard] = useState<string>();
  async function test() {
    setHeard(undefined);
    setRecording(true);
    try {
      const sound = await record().finally(() => setRecording(false));
      setHeard('…');
      // No service, a failed request and silence all end as an empty string, shown as nothing
      // heard.
      setHeard((canTranscribe() && (await whatWasSaid(sound))) || '');
    } catch {
      setHeard('');
    }
  }
  return (
    <>
      <button
        type="button"
        class="btn btn-secondary btn-small"
        disabled={disabled || recording}
        onClick={test}
      >
        {say(recording ? 'micRecEn' : 'micBtnEn')}
      </button>
      <Transcript label="micAsrEn" text={heard} />
    </>
  );
}
