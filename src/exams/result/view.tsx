/*
 * Shows an exam result: score, figures, a bar for each section and a card for each mistake.
 * `ResultView` gets everything through its props and keeps no state, so its caller draws again
 * whenever the result or the loading flag changes. Without a result, or while one is loading, it
 * returns a short notice instead. Section names pass through `sectionLabel`, because a record may
 * name them in any language or by the server's key.
 */
import { readSession } from '@/cloud/session-record';
import { Chinese } from '@/questions/chinese';
import { PastQuestion } from '@/questions/past-question';
import { Mixed } from '@/ui/mixed';
import type { ExamResultRecord, ExamWrongRecord, Tally } from '../records';
import { say, sectionLabel } from './texts';

/**
 * 3 of 4 gives 75; an empty section gives 0 instead of NaN, which would be no valid width for the
 * bar.
 */
const percent = ({ correct, total }: Tally) => (total ? Math.round((correct / total) * 100) : 0);

/**
 * The bounds are tested from the top down, so 75 is good and 74 is a plain pass. They are fixed
 * here and don't follow the pass mark of the paper.
 */
function tag(pct: number): string {
  if (pct >= 90) return say('tagOutstanding');
  if (pct >= 75) return say('tagGood');
  return pct >= 60 ? say('tagPass') : say('tagRetry');
}

type Props = { result?: ExamResultRecord; loading: boolean; onRedo(): void };

export function ResultView({ result, loading, onRedo }: Props) {
  // Loading comes first: even a result already at hand is held back until the server has answered.
  // Below this return, `result` is known to exist.
  if (loading || !result)
    return (
      <div class="app-state">
        {loading ? <div class="spinner" /> : <div class="app-state-icon">📝</div>}
        <div class="app-state-copy">
          <h1 id="paperName">{loading ? say('heading') : say('emptyTitle')}</h1>
          <p id="scoreTag" role="status">
            {loading ? say('loadingServer') : say('emptySub')}
          </p>
        </div>
        {!loading && <Actions href="exam-test.html" redo={say('btnFirst')} onRedo={onRedo} />}
      </div>
    );

  const score = Math.round(result.pct);
  // Where a record tells how many questions were judged, that number is the base for right and
  // wrong; otherwise it is all questions. With 40 judged and 30 correct, 10 count as wrong.
  const judged = result.judgedTotal ?? result.total;
  // A duration under 30 seconds rounds to 0 and is shown as `--`, just like an unknown one.
  const minutes = Math.round((result.durationSec || 0) / 60);
  const figures: [id: string, name: string, value: string | number][] = [
    ['sCorrect', say('correct'), `${result.correct} / ${judged}`],
    ['sWrong', say('wrong'), judged - result.correct],
    ['sAccuracy', say('accuracy'), `${result.pct}%`],
    ['sDuration', say('duration'), minutes || '--'],
  ];
  // The note on signing in needs both conditions: the result has no server id, and nobody is
  // signed in on this device. The notes on pending answers and on an empty list of mistakes stay
  // in the page and are only hidden.
  return (
    <>
      <header class="result-head card">
        <div class="ring" style={{ '--score': `${score}%` }}>
          <p id="scoreNum">
            {score} <small>{say('points')}</small>
          </p>
        </div>
        <div class="stack">
          <div>
            <h1>{say('heading')}</h1>
            <p id="paperName" class="soft">
              {result.paper} · {result.time}
            </p>
          </div>
          <p id="scoreTag" class="result-tag">
            {tag(result.pct)}
          </p>
          <Actions href={result.href} redo={say('btnRedo')} onRedo={onRedo} />
        </div>
      </header>

      <dl class="result-figures figures">
        {figures.map(([id, name, value]) => (
          <div key={id} class="card">
            <dt>{name}</dt>
            <dd id={id}>{value}</dd>
          </div>
        ))}
      </dl>
      {!result.serverId && !readSession() && (
        <p class="soft small">
          {say('onDevice')} <a href="../login.html?returnTo=learn%2Fhsk-result.html">{say('signIn')}</a>
        </p>
      )}
      <p id="pendingNote" class="note" hidden={!result.pending}>
        {say('pendingNote', { n: result.pending ?? 0 })}
      </p>

      <section class="card stack">
        <h2>{say('sections')}</h2>
        <div id="sectBars" class="stack">
          {Object.entries(result.sections).map(([name, tally]) => (
            <SectionBar key={name} name={name} tally={tally} />
          ))}
        </div>
      </section>

      <section class="stack">
        <h2>
          {say('mistakes')}{' '}
          <small id="wrongCount" class="soft">
            {say('wrongCountPre')}
            {result.wrongs.length}
            {say('wrongCountPost')}
          </small>
        </h2>
        <p id="noWrong" class="note" hidden={result.wrongs.length > 0}>
          {say('noWrong')}
        </p>
        <ol id="wrongList" class="stack">
          {result.wrongs.map((wrong, i) => (
            <WrongCard key={i} wrong={wrong} />
          ))}
        </ol>
      </section>
    </>
  );
}

/**
 * The second link runs `onRedo` on the click and then still navigates, as nothing prevents the
 * default. `showResult` uses that moment to remove the result kept on the device. An empty address
 * leads to the list of exams at `exam-test.html`.
 */
function Actions({ href, redo, onRedo }: { href: string; redo: string; onRedo(): void }) {
  return (
    <div class="row">
      <a id="btnErrBook" class="btn" href="error-book.html">
        {say('btnErrBook')}
      </a>
      <a id="btnRedo" class="btn btn-secondary" href={href || 'exam-test.html'} onClick={onRedo}>
        {redo}
      </a>
    </div>
  );
}

function SectionBar({ name, tally }: { name: string; tally: Tally }) {
  const { icon, label } = sectionLabel(name);
  // The tally is guarded here and below, since a record may hold a section name without one; it
  // then reads 0/0 and 0%.
  const share = percent(tally ?? { correct: 0, total: 0 });
  return (
    <div class="result-section">
      <p>
        {icon} {label}
      </p>
      <div class="progress" role="presentation">
        <span style={{ width: `${share}%` }} />
      </div>
      <p class="soft">
        {tally?.correct ?? 0}/{tally?.total ?? 0}
        {say('wrongCountPost')} · {share}%
      </p>
    </div>
  );
}

/**
 * `wrong.sect` may be a name or a server key. The question goes to `PastQuestion` both as `asked`
 * and as plain text, since `resultFromRow` leaves `asked` undefined when the snapshot has none.
 */
function WrongCard({ wrong }: { wrong: ExamWrongRecord }) {
  const { icon, label } = sectionLabel(wrong.sect);
  return (
    <li class="card stack wrong-card">
      <p class="row">
        <strong>
          {icon} {say('wrongHeader', { s: label })}
        </strong>
        <span class="badge badge-amber">{say('addedErrorBook')}</span>
      </p>
      <PastQuestion asked={wrong.asked} text={wrong.q} />
      <p class="wrong-mine">
        {say('myAnswer')}
        <b>
          <Chinese of={wrong.mine} />
        </b>
      </p>
      <p class="wrong-right">
        {say('rightAnswer')}
        <b>
          <Chinese of={wrong.right} />
        </b>
      </p>
      <p class="note">
        {say('analysis')}
        <Mixed text={wrong.analysis} />
      </p>
    </li>
  );
}
