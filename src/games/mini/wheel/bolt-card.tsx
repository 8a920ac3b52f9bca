/*
 * Draws one yes-or-no question with its sound button and two answers. It keeps no state: a click
 * goes out through `answer`, and the mark on the button comes back through `state.said`.
 */
import { Sound } from '@/ui/sound';
import { translationView } from '../words';
import type { Turning } from './game';

type Props = { play: Turning; answer(said: boolean, button: Element): void };

/** Characters and a meaning, or a pinyin: do they belong together? */
export function BoltCard({ play, answer }: Props) {
  const { t, state } = play;
  // `board` renders this card only while there is a question, so `bolt` isn't null here.
  const { word, gloss, ok } = state.bolt!;
  const meaning = state.pairKind === 'trans' ? translationView(gloss, play.locale()) : null;
  const button = (id: string, says: boolean) => {
    // Only the chosen button gets a mark. If the pair is wrong and the learner says yes, the yes
    // button turns `bad` and the no button stays plain.
    const mark = state.said === says && (says === ok ? 'ok' : 'bad');
    return (
      <button
        id={id}
        type="button"
        class={mark ? `tile ${mark}` : 'tile'}
        disabled={state.over}
        onClick={({ currentTarget }) => answer(says, currentTarget)}
      >
        {t(says ? 'yes' : 'no')}
      </button>
    );
  };
  return (
    <>
      <div id="bolt">
        <p class="re-label">{t('clueHz')}</p>
        <p id="boltHz" class="hanzi hanzi-big" lang="zh-CN">
          {word.hanzi}
        </p>
        <p class="re-label">{t(meaning ? 'clueTr' : 'cluePy')}</p>
        <p id="boltGloss" class="re-text" lang={meaning?.lang}>
          {meaning?.text ?? gloss.pinyin}
        </p>
        <Sound
          class="sound re-audio"
          aria-label={t('listen')}
          on={play.speaking === word.key}
          onClick={() => play.speak(word)}
        />
      </div>
      <div class="re-answers">
        {button('yesBtn', true)}
        {button('noBtn', false)}
      </div>
    </>
  );
}
