/*
 * Lays out the level centre, from which the learner reaches the tests, the learning path and the
 * map. The ways into the test all lead to one page and differ only in the query of the address.
 * Cards made by `Entry` hold keys of texts, not the texts themselves. The current level, the
 * history and the interests are empty containers here, and the last two stay hidden until
 * something is put in them and they are revealed.
 */
import arrow from 'icon:lucide/arrow-left';
import compass from 'icon:lucide/compass';
import map from 'icon:lucide/map';
import route from 'icon:lucide/route';
import timer from 'icon:lucide/timer';
import { Page } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';
import { bandOf } from '@/syllabus/levels';
import { Icon } from '@/ui/icon';

/**
 * Each one makes a link for a check of that level. The address carries the plain number, as in
 * `target=3`, and only the label goes through `bandOf`.
 */
const levels = ['1', '2', '3', '4', '5', '6', '7'];

/**
 * `title` and `text` are keys of the dictionary, so a plain sentence doesn't pass the type. All
 * the icons share the type of `map`.
 */
type EntryProps = { id?: string; href: string; icon: typeof map; title: TextKey; text: TextKey };

/**
 * The whole card is one link, so a click anywhere on it counts. Without an `id` the attribute is
 * left out; only the card of the learning path has one, by which a script can find it.
 */
const Entry = ({ id, href, icon, title, text }: EntryProps) => (
  <a id={id} class="card lc-entry" href={href}>
    <span class="icon-tile">
      <Icon of={icon} />
    </span>
    <span>
      <strong data-i18n={title} />
      <span class="soft small" data-i18n={text} />
    </span>
  </a>
);

/**
 * No query asks for the full test, `quick=1` for the quick one and `target` for a check of one
 * level, so these addresses have to agree with what the test reads. The card of the current level
 * is a polite live region: what is filled in later is announced without interrupting. The script
 * of the level profile is listed before the page's own.
 */
export default () => (
  <Page
    title="learn.levelcenter.metaTitle"
    lang="fr"
    rail
    frame={false}
    css={['/css/learning.css', '/css/level-center.css']}
    scripts={[
      'cloud',
      '/js/services/level-profile-service.js',
      '/js/level-center.js',
      '/js/i18n.js',
      '/js/locale-tour.js',
      { inline: 'src/levels/centre/language.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <header class="title-bar">
      <div>
        <a
          class="btn btn-quiet btn-icon"
          href="/pages/learn.html"
          data-i18n-aria-label="learn.common.backToLearn"
        >
          <Icon of={arrow} />
        </a>
        <h1 data-i18n="learn.levelcenter.metaTitle" />
      </div>
      <LanguageMenu id="levelcenterLang" />
    </header>
    <main class="lc-centre">
      <section id="level" class="card lc-now" aria-live="polite" />

      <section class="stack">
        <h2 data-i18n="learn.levelcenter.tests" />
        <Entry
          href="level-test.html"
          icon={compass}
          title="learn.levelcenter.full"
          text="learn.levelcenter.fullText"
        />
        <Entry
          href="level-test.html?quick=1"
          icon={timer}
          title="learn.levelcenter.quick"
          text="learn.levelcenter.quickText"
        />
        <div class="card stack">
          <div>
            <strong data-i18n="learn.levelcenter.check" />
            <p class="soft small" data-i18n="learn.levelcenter.checkText" />
          </div>
          <div class="row lc-levels">
            {levels.map((level) => (
              <a key={level} class="tab" href={`level-test.html?target=${level}`}>
                HSK {bandOf(level)}
              </a>
            ))}
          </div>
        </div>
      </section>

      <section class="stack">
        <h2 data-i18n="learn.levelcenter.ways" />
        <Entry
          id="toPath"
          href="learning-path.html"
          icon={route}
          title="screens.path.title"
          text="screens.path.text"
        />
        <Entry
          href="level-map.html"
          icon={map}
          title="learn.levelcenter.map"
          text="learn.levelcenter.mapText"
        />
      </section>

      <section id="historyPart" class="stack" hidden>
        <h2 data-i18n="learn.levelcenter.history" />
        <ol id="history" class="lc-history" />
      </section>

      <section id="interestsPart" class="stack" hidden>
        <div>
          <h2 data-i18n="learn.levelcenter.interests" />
          <p class="soft small" data-i18n="learn.levelcenter.interestsText" />
        </div>
        <div id="interests" class="row" />
      </section>
    </main>
    <BottomNav />
  </Page>
);
