/** An answer that is said. Where the device can hear, it judges what was to be repeated; otherwise the learner compares. */
import mic from 'icon:lucide/mic';
import { Component } from 'preact';
import { isRecord } from '@/lib/device/storage';
import { hush } from '@/lib/speech/chinese-voice';
import { heardMatches } from '@/lib/speech/match';
import type { RawAnswer } from '@/questions/record';
import type {} from '@/speech/voice/service';
import { Icon } from '@/ui/icon';
import { Told } from '@/ui/told';
import { say } from '../run/texts';
import type { AnswerWay, WayProps } from './way';

/**
 * `tries` is a count kept as text, so it has to go through `Number` before it is compared or
 * raised.
 */
type Said = { heard: string; tries: string };

/**
 * The answer `silent` is a plain string and gives undefined here, which tells it from an answer
 * that was heard.
 */
const saidOf = (answer: RawAnswer) => (isRecord(answer) ? (answer as Said) : undefined);

/** The answer of somebody whom the device can't hear. */
const silent = 'said';

/** Recognisers mishear: a second try counts as much as the first. */
const tries = 2;

/** Only what was to be repeated can be right or wrong. */
const isRepeated = (type: string) => type.startsWith('shadow');

/**
 * `heard` is what has come in so far during a try. `deaf` replaces the microphone by a button with
 * which learners say that they have spoken.
 */
type State = { listening?: boolean; heard?: string; deaf?: boolean };

class Microphone extends Component<WayProps, State> {
  override state: State = { deaf: !window.KorvaVoiceService?.isSTTSupported() };

  override componentWillUnmount() {
    window.KorvaVoiceService?.stopRecognition();
  }

  #listen = () => {
    // The `!` holds because this runs from the microphone button, which isn't drawn while `deaf`
    // is set, as it is from the start without a service.
    const service = window.KorvaVoiceService!;
    // Comes before the start, since a voice still playing could be picked up by the microphone.
    hush();
    service.setOnResult(({ final, interim }) => this.setState({ heard: final + interim }));
    // After mere silence the microphone stays for another try; any other error leads to the button
    // instead.
    service.setOnError(({ error }) => this.setState({ listening: false, deaf: error !== 'no-speech' }));
    service.setOnEnd(({ final }) => {
      this.setState({ listening: false });
      const before = Number(saidOf(this.props.answer)?.tries ?? 0);
      // Only a final text becomes an answer and counts as a try: after one with `tries` "1" comes
      // "2". Ending without a text leaves answer and count as they were.
      if (final) this.props.set({ heard: final, tries: String(before + 1) });
    });
    // Comes after the three handlers are set, so that they are in place for whatever the start
    // brings. If it returns false, the button stays ready to be pressed.
    this.setState({ listening: service.startRecognition({ lang: 'zh-CN' }), heard: '' });
  };

  override render({ answer, judged, set }: WayProps, { listening, heard, deaf }: State) {
    const said = saidOf(answer)?.heard || heard;
    return (
      <div class="pr-speak">
        {!judged &&
          (deaf ? (
            <button type="button" class="btn" onClick={() => set(silent)}>
              {say('haveSaid')}
            </button>
          ) : (
            <button
              type="button"
              class={`btn mic-btn${listening ? ' recording' : ''}`}
              aria-pressed={!!listening}
              onClick={this.#listen}
              disabled={listening}
            >
              <Icon of={mic} size={20} />{' '}
              {listening ? say('listening') : said ? say('sayAgain') : say('speak')}
            </button>
          ))}
        {said && (
          <Told>
            {say('heard')} <span lang="zh-CN">{said}</span>
          </Told>
        )}
      </div>
    );
  }
}

export const speak: AnswerWay = {
  isInstant: true,
  takesWork: true,
  // What was to be repeated is complete when it matches, or at the second try whatever was heard.
  // A first miss has `tries` "1" and stays open, so it can be said again. For other types anything
  // heard is enough.
  isComplete(answer, { type, correct }, readings) {
    const said = saidOf(answer);
    if (!said) return answer === silent;
    return (
      !isRepeated(type) || Number(said.tries) >= tries || heardMatches(said.heard, String(correct), readings)
    );
  },
  // Null for `silent` and for types that aren't repeated; otherwise the last try alone decides, as
  // each one replaces the answer before it.
  judge(answer, { type, correct }, readings) {
    const said = saidOf(answer);
    return said && isRepeated(type) ? heardMatches(said.heard, String(correct), readings) : null;
  },
  View: (props) => <Microphone {...props} />,
};
