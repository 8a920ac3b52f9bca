/*
 * Lays out the page of the learning path: tabs for the levels, a card for the chosen one, a list
 * of units and links to two other pages. Most texts are only named by `data-i18n` keys, and the
 * description, the progress text and the unit list are left empty. The ids and `data-lv` mark the
 * places by which scripts can find them.
 */
import arrow from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import { bandOf } from '@/syllabus/levels';
import { Icon } from '@/ui/icon';

/**
 * Strings, because they are compared with '1' and written into attributes as they are. The label
 * goes through `bandOf`, while `data-lv` keeps the plain number.
 */
const levels = ['1', '2', '3', '4', '5', '6', '7'];

/**
 * The page arrives in the state of level 1: the badge, the heading, the active tab and its
 * `aria-pressed` all say so, with the bar at 0%. Whoever changes the first level has to change
 * them together.
 */
export default () => (
  <Page
    title="learn.learningpath.metaTitle"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/learning-path.css']}
    texts={['learn.learningpath']}
    scripts={[
      '/js/learning-path.js',
      '/js/i18n.js',
      '/js/locale-tour.js',
      { inline: 'src/levels/path/language.inline.ts' },
      { src: '/js/config/cloudbase.js', defer: true },
      { src: '/js/services/progress-service.js', defer: true },
    ]}
  >
    <header class="title-bar title-bar-long">
      <div>
        <a
          class="btn btn-quiet btn-icon"
          href="/pages/learn.html"
          data-i18n-aria-label="learn.common.backToLearn"
        >
          <Icon of={arrow} />
        </a>
        <h1 data-i18n="screens.path.title" />
        <span id="navLevel" class="badge">
          HSK 1
        </span>
      </div>
      <LanguageMenu id="lpLang" />
    </header>
    <main class="lp-path">
      <div class="tabs">
        {levels.map((level) => (
          <button
            key={level}
            type="button"
            class={level === '1' ? 'level-tab tab active' : 'level-tab tab'}
            data-lv={level}
            aria-pressed={level === '1'}
          >
            HSK {bandOf(level)}
          </button>
        ))}
      </div>
      <section class="card lp-level">
        <h2 id="levelName">HSK1</h2>
        <p id="levelDesc" class="soft" />
        <div class="progress" aria-hidden="true">
          <span id="progressFill" style="width: 0%" />
        </div>
        <p id="progressText" class="small" />
      </section>
      <ol id="unitList" class="steps" />
      <nav class="row">
        <a class="btn btn-secondary" href="level-center.html" data-i18n="learn.learningpath.more" />
        <a class="btn btn-secondary" href="level-map.html" data-i18n="learn.levelcenter.map" />
      </nav>
    </main>
  </Page>
);
