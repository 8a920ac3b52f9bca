/*
 * Draws what comes before the first question: the notice with its figures, rules and two mode
 * cards, or a message for a paper that is not yet there. Nothing here keeps state. The chosen mode
 * comes in as a prop, a click on a card goes out through `onMode`, and the new choice shows once
 * the caller draws again.
 */
import { localised } from '@/i18n/t';
import type { ExamSession } from '../engine/session';
import type { ModeKey } from './rules';
import { say, sayNotice } from './texts';

/**
 * Taken from the parameter of `sayNotice`, so a key that function doesn't accept fails type
 * checking here.
 */
type NoticeKey = Parameters<typeof sayNotice>[0];

/** A text of the notice, found by its key. */
const Line = ({ of }: { of: NoticeKey }) => <span data-eit={of}>{sayNotice(of)}</span>;

type Props = {
  session: ExamSession;
  mode: ModeKey;
  /** The device can't speak what is to be heard. */
  isMute: boolean;
  /**
   * Called on a click on either card, the chosen one too, so it must bear being told the present
   * mode again.
   */
  onMode(mode: ModeKey): void;
  onStart(): void;
};

/** What a candidate reads before the exam, and the choice between exam and practice. */
export function Notice({ session, mode, isMute, onMode, onStart }: Props) {
  const { paper, paperKey, total, passPct } = session;
  // The same number fills the figures and the first rule; a paper that names no total time shows
  // 0.
  const minutes = paper.total_duration_min ?? 0;
  // The labels double as keys of the drawn list, so they have to differ from each other.
  const stats: [label: string, value: string | number][] = [
    [say('statTotal'), total],
    [say('statMinutes'), minutes],
    [say('statSections'), paper.sections.length],
    [say('statPass'), `${passPct}%`],
  ];
  return (
    <>
      <header class="stack">
        <p class="ei-head badge">{sayNotice('head')}</p>
        <h1 id="eiTitle">
          {/* No line begins with a dot. */}
          {localised(paper.name).replaceAll(' ·', '\u00a0·')}{' '}
          <small class="soft small">· {paperKey.toUpperCase()}</small>
        </h1>
        <p id="eiSubTxt" class="soft">
          {sayNotice('sub')}
        </p>
      </header>
      <dl id="eiStats" class="exam-stats figures">
        {stats.map(([label, value]) => (
          <div key={label}>
            <dt>{label}</dt>
            <dd>{value}</dd>
          </div>
        ))}
      </dl>
      {isMute && <p class="note note-amber">{say('noVoice')}</p>}
      <div id="modeSelector" class="exam-modes">
        <ModeCard
          mode="exam"
          icon="📝"
          lines={['m1', 'm1d', 'm1a', 'm1b', 'm1c', 'm1e']}
          chosen={mode}
          onMode={onMode}
        />
        <ModeCard
          mode="practice"
          icon="📚"
          lines={['m2', 'm2d', 'm2a', 'm2b', 'm2c', 'm2e']}
          chosen={mode}
          onMode={onMode}
        />
      </div>
      <ul class="exam-rules">
        <li>
          <Line of="r1a" /> <b id="eiTime">{minutes}</b> <Line of="r1b" />
        </li>
        <li>
          <Line of="r2a" /> <b id="eiTotal">{total}</b> <Line of="r2b" />{' '}
          <b id="eiSects">{paper.sections.map((section) => localised(section.name)).join(' / ')}</b>
          <Line of="r2c" />
        </li>
        {(['r3', 'r4', 'r5', 'r6'] as const).map((line) => (
          <li key={line}>
            <Line of={line} />
          </li>
        ))}
      </ul>
      <div class="exam-start">
        <button id="btnStart" type="button" class="btn btn-wide" onClick={onStart}>
          {say('btnStartAgree')}
        </button>
      </div>
    </>
  );
}

/**
 * Takes the bare key instead of a session, so it can be drawn when there is no paper to build a
 * session from.
 */
export function Unavailable({ paperKey }: { paperKey: string }) {
  return (
    <div id="paperUnavailableBox" class="app-state">
      <div class="app-state-icon">📝</div>
      <div class="app-state-copy">
        <h1>{say('preparing')}</h1>
        <p>{say('notYet', { k: paperKey.toUpperCase() })}</p>
      </div>
      <a class="btn" href="exams.html?level=1">
        {say('backList')}
      </a>
    </div>
  );
}

type CardProps = {
  mode: ModeKey;
  icon: string;
  /**
   * Order counts: first the name, then the description, then any number of features. The first two
   * must be there, as the card uses them without a check.
   */
  lines: NoticeKey[];
  /**
   * The mode now in force, which may be that of the other card.
   */
  chosen: ModeKey;
  onMode(mode: ModeKey): void;
};

/**
 * The class and `aria-pressed` come from the same comparison, so what is seen and what a screen
 * reader tells agree.
 */
function ModeCard({ mode, icon, lines, chosen, onMode }: CardProps) {
  // For the exam card this gives m1 as the name, m1d as the description and m1a, m1b, m1c and m1e
  // as features.
  const [name, description, ...features] = lines;
  return (
    <button
      type="button"
      id={mode === 'exam' ? 'modeExam' : 'modePractice'}
      class={`mode-card card${mode === chosen ? ' selected' : ''}`}
      data-mode={mode}
      aria-pressed={mode === chosen}
      onClick={() => onMode(mode)}
    >
      <strong>
        {icon} <Line of={name!} />
      </strong>
      <span class="soft">
        <Line of={description!} />
      </span>
      <ul>
        {features.map((line) => (
          <li key={line}>
            <Line of={line} />
          </li>
        ))}
      </ul>
    </button>
  );
}
