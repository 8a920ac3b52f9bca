/*
 * Shows what a chosen paper holds before the exam starts: title, level, four figures and a line
 * for each section. Numbers of questions are counted from the paper's content first, and the
 * numbers it states only step in where nothing is counted. The buttons call the exam object,
 * either back to the list of papers or on to the start. A missing Chinese voice adds a note but
 * doesn't block the start.
 */
import { Figure } from '@/ui/figure';
import type { SampleExam } from './exam';
import { levelName, sectionLabel } from './labels';
import type { Level } from './levels';
import { type Hsk3SamplePaperRecord, inLanguage, questionsOf } from './paper';
import { locale, say } from './texts';

type Props = {
  exam: SampleExam;
  level: Level;
  paper: Hsk3SamplePaperRecord;
  /** The device is known to have no Chinese voice. */
  isMute: boolean;
};

/** What a learner should know before the clock runs. */
export function ExamInfo({ exam, level, paper, isMute }: Props) {
  // `||` and not `??`, since an empty paper counts 0 and must still fall back to the stated
  // number. Should that be absent as well, the figure shows a dash.
  const total = paper.sections.flatMap(questionsOf).length || paper.totalQuestions;
  return (
    <>
      <header class="stack">
        <button type="button" class="back-link h3-back" onClick={() => exam.renderPaperList()}>
          {say('backToPapers')}
        </button>
        <h1 tabIndex={-1}>{inLanguage(paper, 'title', locale())}</h1>
        <p class="soft">
          {levelName(level)} · {say('guideTitle')}
        </p>
      </header>
      <dl class="figures card h3-figures">
        <Figure id="infoTotal" name={say('totalQ')} value={total ?? '—'} />
        <Figure id="infoTime" name={say('durationLabel')} value={paper.duration} />
        <Figure id="infoScore" name={say('totalScoreLabel')} value={paper.totalScore} />
        <Figure id="infoPass" name={say('passingLabel')} value={paper.passingScore || '—'} />
      </dl>
      <ul class="stack h3-sections">
        {paper.sections.map((section) => (
          <li key={section.name}>
            <b>{sectionLabel(section.name)}</b> ·{' '}
            {questionsOf(section).length || section.questionCount || section.questions || '—'}
            {say('unitQ')} · {section.duration ?? '—'}
            {say('unitMin')}
          </li>
        ))}
      </ul>
      {isMute && <p class="note note-amber">{say('noVoice')}</p>}
      <button type="button" class="btn btn-wide" onClick={() => exam.startExam()}>
        {say('startExam')}
      </button>
    </>
  );
}
