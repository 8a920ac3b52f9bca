/** A question of the practice centres: what is asked, the area for the answer, and afterwards what was right. */
import { Progress } from '@/ui/progress';
import { Answer, type AnswerActions, type AnswerState } from './answers';
import type { MockQuestion, PracticeAnswerRecord, TranslatableText } from './contract';
import { formatAnswer, pickText } from './rules';

type Props = {
  question: MockQuestion;
  /** Its place in the run, from 0. */
  at: number;
  /**
   * At least 1 whenever a question is drawn, so the division for the progress bar holds.
   */
  total: number;
  state: AnswerState;
  /**
   * The engine is passed whole: the answer area uses its AnswerActions, and this view adds going
   * back, sound and the next question.
   */
  actions: AnswerActions & {
    renderCenterSelection(): void;
    playAudio(text: string): void;
    nextQuestion(): void;
  };
  /** How it was answered last. */
  result?: PracticeAnswerRecord;
};

/**
 * Draws purely from its props. `at` counts from 0 and the bar shows what lies behind: on the third
 * of 8 questions `at` is 2, the bar stands at 25 and the counter reads 3 / 8. The submit and next
 * buttons are both in the page, and isAnswered decides which one is hidden.
 */
export function QuestionView({ question, at, total, state, actions, result }: Props) {
  // `result` is the last record of the run, which on an open question still belongs to the one
  // before. The explanation therefore waits for isAnswered as well.
  const { isAnswered, showPinyin, showTranslation } = state;
  // Falls back from the chosen language to English and then to Chinese; a plain string is shown as
  // it is.
  const t = (text: TranslatableText | undefined) => pickText(text, state.currentLang, 'zh');
  return (
    <section class="stack">
      <header class="play-bar">
        <button type="button" class="btn btn-quiet btn-small" onClick={actions.renderCenterSelection}>
          ← Back
        </button>
        <Progress done={Math.round((100 * at) / total)} of={100} label="Progress" />
        <span>
          {at + 1} / {total}
        </span>
        <span class="badge">{question.type}</span>
      </header>
      <h1 class="mock-prompt">{t(question.prompt)}</h1>
      {question.passage && <p>{t(question.passage)}</p>}
      {question.read_text && (
        <p class="hanzi" lang="zh-CN">
          {question.read_text.zh}
          {showPinyin && <span class="pinyin">{question.read_text.pinyin}</span>}
        </p>
      )}
      {question.audio_required && (
        <div>
          <button
            type="button"
            class="btn btn-secondary"
            onClick={() => actions.playAudio(question.audio_text ?? '')}
          >
            🔊 Play Audio
          </button>
          {showTranslation && <p lang="zh-CN">{question.audio_text}</p>}
        </div>
      )}
      <div id="answer-area" class="stack">
        <Answer question={question} state={state} actions={actions} />
      </div>
      <div id="explanation-area" role="status" hidden={!isAnswered}>
        {isAnswered && result && <Explanation text={t(question.explanation)} {...result} />}
      </div>
      <button type="button" id="submit-btn" class="btn" hidden={isAnswered} onClick={actions.submitAnswer}>
        提交 Submit
      </button>
      <button type="button" id="next-btn" class="btn" hidden={!isAnswered} onClick={actions.nextQuestion}>
        下一题 Next →
      </button>
    </section>
  );
}

/**
 * The record of the answer with the explanation already picked in the language of the screen.
 */
type ExplanationProps = PracticeAnswerRecord & { text: string };

/**
 * The learner's own answer is repeated only when it was wrong. Both answers pass through
 * formatAnswer, as they may be a text, a list or pairs.
 */
const Explanation = ({ is_correct, correct_answer, user_answer, text }: ExplanationProps) => (
  <div class={`card ${is_correct ? 'correct' : 'wrong'}`}>
    <p>
      <b>{is_correct ? '✅ 正确 Correct!' : '❌ 错误 Incorrect'}</b>
    </p>
    <p>正确答案 Correct Answer: {formatAnswer(correct_answer)}</p>
    {!is_correct && <p>你的答案 Your Answer: {formatAnswer(user_answer)}</p>}
    <p>
      解析 Explanation:
      <br />
      {text}
    </p>
  </div>
);
