/** The centres to choose from. Like the results, it speaks two languages side by side. */
import type { PracticeCentre } from './contract';
import type { Language, Settings } from './rules';

/**
 * Chinese is the one special case. Both 'en' and 'fr' fall through to name_en.
 */
export const nameOf = ({ name_zh, name_en }: PracticeCentre, language: Language) =>
  language === 'zh' ? name_zh : name_en;

/**
 * The owner holds the settings and the counts. This screen draws them and reports what was
 * pressed.
 */
type SelectionProps = {
  centers: PracticeCentre[];
  /**
   * Looked up by centre id, and a centre without an entry reads as 0 questions.
   */
  counts: Map<string, number>;
  total: number;
  /**
   * Feeds the checked boxes and the chosen language, so a callback that leaves the settings
   * unchanged has no lasting effect on the screen.
   */
  settings: Settings;
  togglePinyin(): void;
  toggleTranslation(): void;
  /**
   * The menu offers 'en', 'fr' and 'zh', but its value arrives as a plain string, so the receiver
   * decides what counts as a Language.
   */
  setLang(language: string): void;
  startCenter(id: string): void;
};

/**
 * The centres become buttons in the order they are given. Each passes its own id to startCenter,
 * which is therefore all the receiver needs to know which run to begin.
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
