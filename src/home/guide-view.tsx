/*
 * Lays out the level guide in three pieces: the bar that stands in the page, the details under it
 * and the options of the level menu. The bar has no handlers here; guide-bar.ts writes its texts
 * and guide.tsx finds its elements by id, so the ids are a contract between the files. The details
 * and options are rendered by guide.tsx when they open, from the level selected at that moment.
 */
import type { Locale } from '@/lib/locale';
import { barCounts, guideTexts, LEVELS, type LevelEntry } from './level';
import { STD_NUM, STD_TXT } from './level-standard';

/** The band under the hero picture. It is filled in the reader's language before it shows. */
export function LevelGuide() {
  // The details start empty and hidden, matching aria-expanded="false"; setHskOpen flips all of
  // these together. The link keeps its path because paintBar looks for it there and adds the level
  // as hash.
  return (
    <section id="hskGuide" class="guide" aria-labelledby="hskGuideTitle">
      <div class="guide-bar">
        <span id="hskGuideTitle" class="guide-kicker" data-i18n="learn.levelGuide.yourLevel" />
        <strong id="hskBarBadge" class="badge">
          {LEVELS[0]!.label}
        </strong>
        <span id="hskBarMeta" class="guide-counts">
          {barCounts(LEVELS[0]!, 'en')}
        </span>
        <button
          id="hskMoreBtn"
          class="btn btn-quiet btn-small"
          type="button"
          aria-expanded="false"
          aria-controls="hskDetail"
        >
          {guideTexts.en.more}
        </button>
        <button
          id="openHskPicker"
          class="btn btn-quiet btn-small"
          type="button"
          data-i18n="learn.levelGuide.changeLevel"
        />
      </div>
      <div id="hskDetail" class="guide-detail" hidden />
      <p id="hskDetailFoot" class="guide-foot" hidden>
        <a id="pathBtn" class="btn btn-secondary btn-small" href="/learn/learning-path.html">
          <span data-i18n="learn.home.pathBtn" />
          <span aria-hidden="true">→</span>
        </a>
      </p>
    </section>
  );
}

/** What the official standard says about a level. */
export function LevelDetail({ level, locale }: { level: LevelEntry; locale: Locale }) {
  const texts = guideTexts[locale];
  const counts = STD_NUM[level.key];
  // Topics of levels 1 to 6 have no key, so their single paragraph gets no heading; the top band
  // yields three paragraphs, headed 7, 8 and 9.
  const { ability, tasks, topics } = STD_TXT[locale][level.key];
  return (
    <>
      <header class="row">
        <h2>{level.label}</h2>
        <span class="guide-chip">
          <b>
            {counts.words} {texts.words}
          </b>
          {` · ${counts.chars} ${texts.chars} · ${counts.gram} ${texts.gram}`}
        </span>
      </header>
      <section>
        <h3>{texts.what}</h3>
        <p>{ability}</p>
      </section>
      <section>
        <h3>{texts.can}</h3>
        <ul class="guide-tasks">
          {tasks.map((task) => (
            <li key={task}>{task}</li>
          ))}
        </ul>
      </section>
      <section>
        <h3>{texts.native}</h3>
        {topics.map(({ key, text }) => (
          <p key={key}>
            {key && (
              <strong>
                {texts.level} {key} —{' '}
              </strong>
            )}
            {text}
          </p>
        ))}
      </section>
      <p class="soft small">{texts.source}</p>
    </>
  );
}

/** The entries of the level picker. */
export function LevelMenu({ selected, pick }: { selected: LevelEntry; pick: (id: string) => void }) {
  // The comparison is by identity, so `selected` must be an entry of LEVELS itself. A copy would
  // mark no option, and the opened menu would find none to focus.
  return LEVELS.map((level) => (
    <button
      key={level.id}
      type="button"
      role="option"
      aria-selected={level === selected}
      onClick={() => pick(level.id)}
    >
      <span>
        {level.label} {level === selected && <span aria-hidden="true">✓</span>}
      </span>
    </button>
  ));
}
