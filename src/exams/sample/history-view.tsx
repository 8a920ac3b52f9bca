/*
 * Shows the exams taken so far: four figures over all records, then a table of them or a note that
 * there are none. The records come in as a prop and `figuresOf` sums them up, so nothing here
 * reads the storage. Both buttons hand over to the exam object, which leads back to the levels or
 * clears the history. The view keeps no state, so a changed history shows only when it is rendered
 * again with new records.
 */
import { AppState } from '@/ui/app-state';
import { Figure } from '@/ui/figure';
import type { SampleExam } from './exam';
import { figuresOf, type Hsk3HistoryRecord } from './history';
import { bandOf } from './scoring';
import { say, type Text } from './texts';

/**
 * The order has to match the cells that `Records` writes by hand: a heading moved here without its
 * cell would stand over the wrong numbers. Each key also identifies its heading for Preact, so
 * none may appear twice.
 */
const columns: Text[] = ['thDate', 'thLevel', 'thScore', 'thAcc', 'thCorrect', 'thWrong', 'thDuration'];

export function History({ exam, records }: { exam: SampleExam; records: Hsk3HistoryRecord[] }) {
  // A count of 0 picks the empty note and hides the table together with the button that clears it.
  // The averages and the best are 0 then, too, so the figures still show numbers.
  const { count, average, best, accuracy } = figuresOf(records);
  return (
    <>
      <header class="stack">
        <h1 tabIndex={-1}>{say('histTitle')}</h1>
        <p class="soft">{say('histSub')}</p>
      </header>
      <dl class="figures card h3-figures">
        <Figure id="histCount" name={say('histCount')} value={count} />
        <Figure id="histAvg" name={say('histAvg')} value={average} />
        <Figure id="histBest" name={say('histBest')} value={best} />
        <Figure id="histAvgAcc" name={say('histAvgAcc')} value={`${accuracy}%`} />
      </dl>
      <section class="card stack">
        <div class="h3-place">
          <h2>{say('histRecords')}</h2>
          <button type="button" class="btn btn-small" onClick={() => exam.renderLevelSelector()}>
            {say('backToExam')}
          </button>
        </div>
        {count ? (
          <>
            <Records of={records} />
            <button
              type="button"
              class="btn btn-quiet btn-small h3-clear"
              onClick={() => exam.clearExamHistory()}
            >
              {say('clearRecords')}
            </button>
          </>
        ) : (
          <AppState icon="📝" title={say('histEmpty')} text={say('histEmptySub')} />
        )}
      </section>
    </>
  );
}

/**
 * Rows keep the order of the list they get. The band of a row comes from its accuracy, not its
 * score, as the total differs from paper to paper. The date is shown as the text stored with the
 * record, not formatted anew.
 */
const Records = ({ of }: { of: Hsk3HistoryRecord[] }) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: who has no pointer scrolls it by keyboard
  <section class="h3-table" tabIndex={0} aria-label={say('histRecords')}>
    <table>
      <thead>
        <tr>
          {columns.map((key) => (
            <th key={key} scope="col">
              {say(key)}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {of.map((record) => (
          <tr key={record.id} data-band={bandOf(record.accuracy)}>
            <td>{record.dateStr}</td>
            <td>
              <span class="badge" lang="zh-CN">
                {record.levelName}
              </span>
            </td>
            <td class="h3-band">
              {record.score}
              <small class="soft">/{record.totalScore}</small>
            </td>
            <td class="h3-band">{record.accuracy}%</td>
            <td class="is-right">{record.correct}</td>
            <td class="is-wrong">{record.wrong}</td>
            <td>{say('durationMin', { n: record.duration })}</td>
          </tr>
        ))}
      </tbody>
    </table>
  </section>
);
