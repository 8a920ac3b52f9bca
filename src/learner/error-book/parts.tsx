import type {} from '@/exams/mistakes';
import { Chinese } from '@/questions/chinese';
import type {} from '@/speech/voice/service';
import { Mixed } from '@/ui/mixed';
import { faultAndRight } from '../wrong-answers';
import type { Item } from './items';
import { quoted } from './rules';
import { say } from './texts';

/** An item as its reader sees it. Its own text stays the name by which it is marked. */
export const told = (item: Item): Item => window.KorvaMistakes?.tell({ ...item, qid: item._qid }) ?? item;

/** Only for questions that quote a passage. */
export function ReadAloud({ id, text }: { id?: string; text: string }) {
  const passage = quoted(text);
  if (!passage) return null;
  const speak = () => window.KorvaVoiceService?.speak(passage, { lang: 'zh-CN', rate: 0.85 });
  return (
    <button type="button" id={id} class="btn btn-quiet btn-small" onClick={speak}>
      {say('sound')}
    </button>
  );
}

type AnswersProps = {
  item: Item;
  /** Left out where there is nothing to say about the learner's own answer. */
  mine?: string;
  /** Begins the ids of the three texts. */
  ids?: 'prac' | 'redo';
};

export function Answers({ item, mine, ids }: AnswersProps) {
  const id = (name: string) => ids && ids + name;
  const { faulty, right } = faultAndRight(item.right);
  return (
    <>
      <dl class="eb-answers">
        {mine && (
          <div>
            <dt>{say('myAnswer')}</dt>
            <dd id={id('Mine')} class="eb-mine">
              <Chinese of={mine} />
            </dd>
          </div>
        )}
        <div>
          <dt>{say('correctAnswer')}</dt>
          <dd id={id('Right')} class="eb-right">
            {faulty && (
              <del class="eb-mine">
                <Chinese of={faulty} />
              </del>
            )}
            <Chinese of={right} />
          </dd>
        </div>
      </dl>
      {item.analysis && (
        <p id={id('Analysis')} class="eb-analysis">
          <b>{say('analysisLabel')}</b>
          <Mixed text={item.analysis} />
        </p>
      )}
    </>
  );
}
