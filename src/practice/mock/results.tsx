/*
 * Sums up a finished run from its list of answer records: the overall share, the counts of right
 * and wrong, and the share of each centre. It holds no state; `retry` and `leave` hand control
 * back to the engine.
 */
import type { PracticeAnswerRecord, PracticeCentre } from './contract';
import { byCentre, type Language, percent } from './rules';
import { nameOf } from './selection';

type ResultsProps = {
  center?: PracticeCentre;
  centers: PracticeCentre[];
  results: PracticeAnswerRecord[];
  language: Language;
  /** Every answer of the run is in the records of the device. */
  areKept: boolean;
  retry(): void;
  leave(): void;
};

export function Results({ center, centers, results, language, areKept, retry, leave }: ResultsProps) {
  // May be 0 when a centre has no questions; percent() then gives '0' instead of dividing by zero.
  const total = results.length;
  const right = results.filter(({ is_correct }) => is_correct).length;
  return (
    <section class="stack">
      <h1>📊 练习结果 Results</h1>
      {center && <p>{nameOf(center, language)}</p>}
      <p>
        <b class="score-big">{percent({ right, total }, 1)}%</b> 正确率 Accuracy
      </p>
      <ul>
        <li>✅ 正确: {right}</li>
        <li>❌ 错误: {total - right}</li>
        <li>📝 总题数: {total}</li>
      </ul>
      <h2>按中心统计 By Center</h2>
      <ul>
        {[...byCentre(results)].map(([id, share]) => {
          // A centre that is not in the list is shown by its bare id. One right of three reads 1/3
          // (33%) here, while the head of the page shows 33.3%.
          const known = centers.find((one) => one.id === id);
          return (
            <li key={id}>
              {known ? `${known.icon} ${nameOf(known, language)}` : id} {share.right}/{share.total} (
              {percent(share)}%)
            </li>
          );
        })}
      </ul>
      <div class="row">
        <button type="button" class="btn" onClick={retry}>
          🔄 再练一次 Retry
        </button>
        <button type="button" class="btn btn-secondary" onClick={leave}>
          📋 选择其他中心 Other Centers
        </button>
      </div>
      {areKept && (
        <footer>
          <p>📝 学习记录已保存到本地 Learning records saved locally</p>
          <p class="small soft">记录保存在本机，以后再接入后端。</p>
        </footer>
      )}
    </section>
  );
}
