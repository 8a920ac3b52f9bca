/*
 * Builds the screen that closes a section: how many questions it had, how many were answered and,
 * where another section follows, how that one is to be answered. Without a next section the same
 * markup closes the paper, with wording about submitting and no guide. It holds no state and
 * decides nothing itself: the button calls onGo, and the caller determines what happens.
 */
import type { ExamSectionRecord } from '@/questions/record';
import type { NavGroup } from '../engine/session';
import type { Section } from './sections';
import { say, sayGuide } from './texts';

type Props = {
  finished: Section;
  /**
   * Absent after the last section, which is what switches the description and the button to
   * submitting.
   */
  next?: Section;
  /** The next section as the paper has it. */
  record?: ExamSectionRecord;
  /**
   * Those of the finished section, not of the next one; their answered flags give the second
   * figure.
   */
  questions: NavGroup['items'];
  onGo(): void;
};

/** Stands between two sections, and after the last one. */
export function Transition({ finished, next, record, questions, onGo }: Props) {
  // The empty name is never shown, as n is used only in phrases chosen when there is a next
  // section.
  const [s, n] = [finished.name, next?.name ?? ''];
  return (
    <>
      <p id="transitionIcon" class="app-state-icon">
        {finished.icon}
      </p>
      <h1 id="transitionTitle" tabIndex={-1}>
        {say('partEnd', { s })}
      </h1>
      <p id="transitionDesc">{next ? say('partDoneNext', { s, n }) : say('allDoneSubmit')}</p>
      <dl class="exam-stats figures">
        <div>
          <dt>{say('partQuestions')}</dt>
          <dd id="transitionTotal">{say('qCount', { n: questions.length })}</dd>
        </div>
        <div>
          <dt>{say('partAnswered')}</dt>
          <dd id="transitionAnswered">
            {say('qCount', { n: questions.filter(({ answered }) => answered).length })}
          </dd>
        </div>
      </dl>
      {next && record && (
        <section id="transitionGuide" class="note">
          <h2>{say('guideTitle')}</h2>
          <Guide next={next} record={record} />
        </section>
      )}
      <p class="note note-amber">⚠️ {say('noReturn')}</p>
      <div class="exam-start">
        <button id="btnNextSection" type="button" class="btn btn-wide" onClick={onGo}>
          {next ? say('enterNext', { n }) : say('submitScore')}
        </button>
      </div>
    </>
  );
}

/** What the section holds, how to answer, and what helps. */
function Guide({ next, record }: { next: Section; record: ExamSectionRecord }) {
  // The key becomes part of two phrase names, so a new kind of section needs its own How and Notes
  // texts in the guide branch.
  const { key } = record;
  // The duration is divided by 60 and rounded: 1500 shows as 25 minutes, 100 as 2. A part without
  // question ids counts 0.
  return (
    <dl id="transitionGuideContent">
      <dt>{sayGuide('types')}</dt>
      {record.parts.map(({ part, question_ids }) => (
        <dd key={part}>{sayGuide('part', { p: part, n: question_ids?.length ?? 0 })}</dd>
      ))}
      <dd>{sayGuide('minutes', { m: Math.round(next.duration / 60) })}</dd>
      <dt>{sayGuide('how')}</dt>
      <dd>{sayGuide(`${key}How`)}</dd>
      <dt>{sayGuide('notes')}</dt>
      <dd>{sayGuide(`${key}Notes`)}</dd>
    </dl>
  );
}
