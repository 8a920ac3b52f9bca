/*
 * Draws what a reader sees before the first question: the choice of a level, the paper of that
 * level, and the wait while something loads. These components keep no state; they render from
 * `exam` and `level`, and a click goes back to a method of `exam`, which decides what follows.
 * Question count and minutes come from the level's own record, so they can be shown before a paper
 * is loaded.
 */
import type { SampleExam } from './exam';
import { isOpenLevel } from './gate';
import { levelName, levelText } from './labels';
import type { Level } from './levels';
import { say } from './texts';

type Props = { exam: SampleExam };

/** How long a paper is. */
const Size = ({ of: { questions, duration } }: { of: Level }) => (
  <span class="h3-size soft small">
    📝 {questions}
    {say('unitQ')}&ensp;⏱ {duration}
    {say('unitMin')}
  </span>
);

/**
 * `num` is a number for levels 1 to 6 but the string '7-9' for the last, so it is turned into a
 * string before `selectLevel` gets it.
 */
export const LevelSelector = ({ exam }: Props) => (
  <>
    <header class="stack">
      <h1 tabIndex={-1}>{say('heroTitle')}</h1>
      <p class="soft">{say('heroSub')}</p>
      <div class="row">
        <button type="button" class="btn btn-secondary btn-small" onClick={() => exam.renderHistoryPage()}>
          {say('historyBtn')}
        </button>
        <a class="btn btn-quiet btn-small" href="exams.html">
          {say('switchOld')}
        </a>
      </div>
    </header>
    <h2>{say('selectLevelTitle')}</h2>
    <div class="h3-levels">
      {exam.levels.map((level) => (
        <LevelCard key={level.num} level={level} onChoose={() => exam.selectLevel(String(level.num))} />
      ))}
    </div>
  </>
);

function LevelCard({ level, onChoose }: { level: Level; onChoose(): void }) {
  // A closed level keeps its button: `aria-disabled` only announces the state, so the card can
  // still be focused and a click still reaches `onChoose`. For an open level, undefined leaves the
  // attribute out.
  const isOpen = isOpenLevel(level.num);
  return (
    <button
      type="button"
      class="card h3-card"
      data-level={level.num}
      aria-disabled={isOpen ? undefined : 'true'}
      onClick={onChoose}
    >
      <span class="h3-number">{level.num}</span>
      <strong>{levelName(level)}</strong>
      <span class="soft">{levelText(level)}</span>
      <Size of={level} />
      {isOpen ? (
        <span class="btn btn-small">{say('startExam')}</span>
      ) : (
        <span class="badge badge-quiet">{say('soon')}</span>
      )}
    </button>
  );
}

/**
 * A level has one paper, so there is a single card and no loop; `level.file` is what tells
 * `startPaper` which paper to start.
 */
export function PaperList({ exam, level }: Props & { level: Level }) {
  return (
    <>
      <header class="stack">
        <button type="button" class="back-link h3-back" onClick={() => exam.renderLevelSelector()}>
          {say('backToLevels')}
        </button>
        <h1 tabIndex={-1}>{levelName(level)}</h1>
        <p class="soft">
          {levelText(level)} · {level.questions}
          {say('unitQ')} · {level.duration}
          {say('unitMin')}
        </p>
      </header>
      <h2>{say('choosePaper')}</h2>
      <button type="button" class="card h3-card" onClick={() => exam.startPaper(level.file)}>
        <span class="badge">{say('officialSample')}</span>
        <strong>{say('officialPaperName', { lvl: levelName(level) })}</strong>
        <Size of={level} />
        <span class="btn btn-small">{say('startArrow')}</span>
      </button>
      <a class="back-link" href="exams.html">
        {say('oldHskShort')} →
      </a>
    </>
  );
}

/**
 * An empty `failure` means that loading goes on; any other text replaces the spinner with an alert
 * that ends in that text. With a null `level` the heading stays empty.
 */
export const Loading = ({ level, failure }: { level: Level | null; failure: string }) => (
  <section class="stack h3-loading">
    <h1 tabIndex={-1}>{level?.name}</h1>
    {failure ? (
      <p class="note note-wrong" role="alert">
        {say('loadFailed')}
        {failure}
      </p>
    ) : (
      <>
        <div class="spinner" />
        <p role="status">{say('loadingData')}</p>
      </>
    )}
  </section>
);
