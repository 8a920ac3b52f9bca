/** The screens around the questions. Their texts stand in two languages side by side. */
import type { PracticeAnswerRecord, PracticeCentre } from './contract';
import { byCentre, type Language, percent, type Settings } from './rules';

/**
 * Only 'zh' picks the Chinese name. The other two choices of the menu, 'en' and 'fr', both get
 * name_en, so a French reader sees the English name.
 */
const nameOf = ({ name_zh, name_en }: PracticeCentre, language: Language) =>
  language === 'zh' ? name_zh : name_en;

/**
 * Everything shown comes in through these props and each change goes out through a callback. The
 * screen keeps no state of its own.
 */
type SelectionProps = {
  centers: PracticeCentre[];
  /**
   * Keyed by centre id. A centre that is missing here is shown with 0 questions.
   */
  counts: Map<string, number>;
  /**
   * Shown as it is given, not summed from the counts, so the caller has to keep the two in step.
   */
  total: number;
  settings: Settings;
  /**
   * No value is handed over. The checkbox shows settings.showPinyin, so its owner must flip that
   * setting and render again.
   */
  togglePinyin(): void;
  toggleTranslation(): void;
  /**
   * Gets the raw value of the menu as a plain string. Narrowing it to a Language is left to the
   * receiver.
   */
  setLang(language: string): void;
  startCenter(id: string): void;
};

/**
 * The rest pattern gathers the four callbacks in act, which keeps them apart from the data that is
 * drawn.
 */
export const Selection = ({ centers, counts, total, settings, ...act }: SelectionProps) => (
  <section class="stack">
    <header class="page-head">
      <h1>🎯 统一练习中心</h1>
      <p>Unified Practice Center · Mock Data</p>
    </header>
    <div class="row">
      <label class="check">
        <input type="checkbox" checked={settings.showPinyin} onChange={act.togglePinyin} />
        显示拼音 Show Pinyin
      </label>
      <label class="check">
        <input type="checkbox" checked={settings.showTranslation} onChange={act.toggleTranslation} />
        显示翻译 Show Translation
      </label>
      <select
        class="input"
        aria-label="Language"
        value={settings.currentLang}
        onChange={({ currentTarget }) => act.setLang(currentTarget.value)}
      >
        <option value="en">English</option>
        <option value="fr">Français</option>
        <option value="zh">中文</option>
      </select>
    </div>
    {centers.map((center) => (
      <button
        key={center.id}
        type="button"
        class="center-card card"
        style={{ borderInlineStartColor: center.color }}
        data-center={center.id}
        onClick={() => act.startCenter(center.id)}
      >
        <span aria-hidden="true">{center.icon}</span>
        <b>{nameOf(center, settings.currentLang)}</b>
        <span class="soft">{counts.get(center.id) ?? 0} questions</span>
        <span aria-hidden="true">→</span>
      </button>
    ))}
    <footer>
      <p>📊 共 {total} 道mock题目 · 符合契约格式 question-v1</p>
      <p class="small soft">这些题目只用来测试前端架构，不是真实数据。</p>
    </footer>
  </section>
);

type ResultsProps = {
  /**
   * May be absent. The line with its name is then left out, and the rest of the screen stays the
   * same.
   */
  center?: PracticeCentre;
  centers: PracticeCentre[];
  results: PracticeAnswerRecord[];
  language: Language;
  /** Every answer of the run is in the records of the device. */
  areKept: boolean;
  retry(): void;
  leave(): void;
};

/**
 * All figures are worked out from the records at each render, so they cannot drift apart. With 10
 * records of which 7 are correct, the list shows 7, 3 and 10.
 */
export function Results({ center, centers, results, language, areKept, retry, leave }: ResultsProps) {
  const total = results.length;
  // A record counts as right when is_correct is truthy. Whatever is left over counts as wrong, so
  // the two add up to the total.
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
          // The shares are grouped by the id in the records, which may name a centre that is not
          // in the list. Such a group shows its bare id, so its answers stay visible.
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
