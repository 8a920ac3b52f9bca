/*
 * Draws a running exam one question at a time: clock and progress, the sound controls, the text
 * and picture of the question, and the means to answer it. `QuestionScreen` takes the current
 * question from `exam` and asks `exam` for picture, stem and input, while `Stem`, `Picture` and
 * `AnswerInput` turn a question into such pieces. Answers, place, speed and playback all live in
 * `exam`; the views read them on each render and report clicks and typing back to its methods.
 */
import volume from 'icon:lucide/volume-2';
import { Chinese } from '@/questions/chinese';
import { say as shared } from '@/questions/texts';
import { Dock } from '@/ui/dock';
import { Icon } from '@/ui/icon';
import { Progress } from '@/ui/progress';
import type { SampleExam } from './exam';
import { partLabel, sectionLabel } from './labels';
import { type Asked, isListening, optionOf, pictureOf, stemOf, wayToAnswer } from './paper';
import { locale, say } from './texts';

type Props = { exam: SampleExam };

/** Chinese of a paper, a line each. */
export const Lines = ({ of }: { of: string }) => (
  <>
    {of.split('\n').map((line, i) => (
      <p key={i}>
        <Chinese of={line} />
      </p>
    ))}
  </>
);

type ScreenProps = Props & {
  /** Minutes and seconds left. */
  clock: string;
  /** Nothing could be heard. */
  isSilent: boolean;
};

/**
 * The section is keyed by `place`, so moving to another question builds its elements anew and
 * nothing held by the old ones, such as typed text, carries over.
 */
export function QuestionScreen({ exam, clock, isSilent }: ScreenProps) {
  const { allQuestions, currentQuestion: place } = exam;
  // `place` counts from 0 and must lie within a list that is not empty, since the code below reads
  // the question's fields unchecked. The reader sees `place + 1`: of 41 questions the last has
  // place 40 and shows as 41.
  const question = allQuestions[place]!;
  // On the last question the dock's main button hands in the exam instead of going on.
  const isLast = place === allQuestions.length - 1;
  return (
    <div class={isLast ? 'h3-question is-last' : 'h3-question'}>
      <header class="h3-clock">
        <span role="timer">
          ⏱️ <b id="timer">{clock}</b>
        </span>
        <Progress done={place + 1} of={allQuestions.length} />
        <span>{say('qProgress', { a: place + 1, b: allQuestions.length })}</span>
      </header>
      <section key={place} class="stack">
        <header class="h3-place">
          <h1 tabIndex={-1}>{say('qNumber', { a: place + 1 })}</h1>
          <span class="badge">
            {sectionLabel(question.sectionName)} - {partLabel(question.partName)}
          </span>
        </header>
        {exam.imageHtml(question)}
        {isListening(question) && <Listening exam={exam} isSilent={isSilent} />}
        {!isListening(question) && question.passage && (
          <div class="h3-passage">
            <Lines of={question.passage} />
          </div>
        )}
        {exam.questionStemHtml(question)}
        {exam.renderQuestionInput(question)}
      </section>
      <Dock
        other={{
          disabled: place === 0,
          onClick: () => exam.prevQuestion(),
          children: say('btnPrev'),
        }}
        onClick={() => (isLast ? exam.submitExam() : exam.nextQuestion())}
      >
        {say(isLast ? 'btnSubmit' : 'btnNext')}
      </Dock>
    </div>
  );
}

/**
 * Kept as strings so that the label reads "1.0x"; `Number` makes it 1 for the comparison, for
 * `data-speed` and for `setAudioSpeed`.
 */
const speeds = ['0.5', '0.75', '0.9', '1.0', '1.25'];

function Listening({ exam, isSilent }: Props & { isSilent: boolean }) {
  // Serves twice: as a class suffix, hence the leading space, and as a flag, since the empty
  // string is falsy and picks the label for starting.
  const playing = exam.isAudioPlaying ? ' playing' : '';
  return (
    <div class="h3-listening">
      <p class="soft small">🎧 {say('listeningNotice')}</p>
      <button
        id="audioPlayBtn"
        type="button"
        class={`btn btn-secondary h3-play${playing}`}
        onClick={() => exam.playListeningAudio()}
      >
        <Icon of={volume} />
        <span id="audioBtnText">{say(playing ? 'audioPlayingStop' : 'playAudio')}</span>
      </button>
      <div id="audioProgress" class={`h3-playing${playing}`} aria-hidden="true">
        <div id="audioProgressBar" />
      </div>
      {isSilent && (
        <p class="note note-amber" role="alert">
          {say('noVoice')}
        </p>
      )}
      <fieldset class="h3-speeds" aria-label={say('speedLabel')}>
        <span class="small soft">{say('speedLabel')}</span>
        {speeds.map((speed) => {
          // Compared as numbers, because '1.0' and 1 would differ as strings. A speed outside the
          // list leaves every button unpressed.
          const isChosen = Number(speed) === exam.audioSpeed;
          return (
            <button
              key={speed}
              type="button"
              class={isChosen ? 'speed-btn active' : 'speed-btn'}
              data-speed={Number(speed)}
              aria-pressed={isChosen}
              onClick={() => exam.setAudioSpeed(Number(speed))}
            >
              {speed}x
            </button>
          );
        })}
      </fieldset>
      <label class="check small">
        <input
          id="dualVoiceToggle"
          type="checkbox"
          checked={exam.useDualVoice}
          onChange={() => exam.toggleDualVoice()}
        />
        {say('dualVoice')}
      </label>
    </div>
  );
}

export function Stem({ of }: { of: Asked }) {
  // Three outcomes must stay apart: undefined asks the reader to listen, as for a listening
  // question with neither dialogue nor passage; an empty string draws nothing; any other text is
  // shown line by line.
  const text = stemOf(of, locale());
  if (text === undefined) return <p class="soft">{say('listenPrompt')}</p>;
  return text ? (
    <div class="h3-stem">
      <Lines of={text} />
    </div>
  ) : null;
}

export function Picture({ of }: { of: Asked }) {
  // Undefined for a missing image and for a mere placeholder such as "图片 3", in which case no
  // picture is drawn.
  const address = pictureOf(of);
  const reader = locale();
  // In Chinese, its description would be the answer.
  const seen = reader !== 'zh-CN' && of.by?.[reader]?.seen;
  return address ? (
    <img class="h3-picture" src={address} alt={seen || shared('picture')} width="480" height="360" />
  ) : null;
}

export function AnswerInput({ exam, question }: Props & { question: Asked }) {
  // Read by the exam's current place, not by `question`, so the question passed in must be the
  // current one.
  const given = exam.answers[exam.currentQuestion] ?? '';
  // Builds the props that all answer buttons share. `value` is both what gets stored and what is
  // compared with the stored answer, so the two must be written alike: 'B' for a choice, 'true' or
  // 'false' for a judgement.
  const item = (value: string) => ({
    type: 'button' as const,
    class: value === given ? 'option option-item selected' : 'option option-item',
    'data-answer': value,
    'aria-pressed': value === given,
    onClick: () => exam.selectAnswer(value),
  });

  switch (wayToAnswer(question)) {
    // `defaultValue` only seeds the field with the saved text; from then on the field holds its
    // own text and each input is passed to `saveWritingAnswer`.
    case 'write':
      return (
        <div class="stack">
          <textarea
            class="input"
            rows={6}
            lang="zh-CN"
            placeholder={say('writingPlaceholder')}
            defaultValue={given}
            onInput={(event) => exam.saveWritingAnswer(event.currentTarget.value)}
          />
          {question.wordLimit && (
            <small class="soft h3-limit">{say('wordLimit', { n: question.wordLimit })}</small>
          )}
        </div>
      );
    // Reached without options or with a boolean answer. The choice is stored as the string 'true'
    // or 'false', even where the paper's own answer is a boolean. The hint depends on whether
    // there is a picture to judge against.
    case 'judge':
      return (
        <div class="stack">
          <div class="options h3-judge">
            <button {...item('true')}>
              <b aria-hidden="true">✓</b> {say('tfTrue')}
            </button>
            <button {...item('false')}>
              <b aria-hidden="true">✗</b> {say('tfFalse')}
            </button>
          </div>
          <p class="soft small h3-hint">{say(pictureOf(question) ? 'tfHint' : 'claimHint')}</p>
        </div>
      );
    // `wayToAnswer` gives 'choose' only when there is at least one option, which is what the `!`
    // relies on.
    case 'choose':
      return (
        <div class="options">
          {question.options!.map((option) => {
            // "B. 茶" gives the letter B and the text 茶; a bare "B" gives an empty text, so a label
            // made from the letter stands in. The letter is key and stored answer at once, so it
            // must differ between the options of a question.
            const { letter, text } = optionOf(option);
            return (
              <button key={letter} {...item(letter)}>
                <b>{letter}</b>
                {text ? (
                  <Chinese of={text} />
                ) : (
                  <span class="soft">{say('optionChoice', { l: letter })}</span>
                )}
              </button>
            );
          })}
        </div>
      );
    // An empty list of options, where the answer is no boolean and the type is not one of writing,
    // leaves nothing to choose from.
    case 'none':
      return <p class="soft">{say('unsupportedType')}</p>;
  }
}
