/*
 * Lays out the page of the map, with the villages already drawn at build time in a neutral state.
 * The same list of villages goes into the page as JSON, from which the page's script starts the
 * live map. One `main` holds the map and a second, empty one is there for a run.
 */
import arrow from 'icon:lucide/arrow-left';
import { Page, Script } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import { levelData } from '@/levels/map/at-build/level-data';
import { readVillages } from '@/levels/map/at-build/written';
import { Chiefs } from '@/levels/map/chiefs';
import { Things } from '@/levels/map/land/shapes';
import { TallLand } from '@/levels/map/land/tall';
import { WideLand } from '@/levels/map/land/wide';
import { type Village, Villages } from '@/levels/map/overview/view';
import { readProgress } from '@/levels/map/progress';
import { Icon } from '@/ui/icon';

/**
 * Only the numbers of the villages are used, so the callback has nothing to give.
 */
const written = new Set(readVillages(() => undefined).map(({ v }) => v));
/**
 * The bank is left empty because only `LEVELS` is needed. Just the fields that the view takes are
 * copied, as the list is written into the page in full.
 */
const villages: Village[] = levelData({}).LEVELS.map(({ v, name, tag, color }) => ({
  v,
  name,
  tag,
  color,
  isWritten: written.has(v),
}));

/** Before it is known where the learner is. */
const nowhere = {
  villages,
  progress: { ...readProgress(undefined), current: -1 },
  chosen: -1,
  // The view needs a function here; this one leaves its texts blank in the first drawing.
  say: () => '',
};

/**
 * `data-villages` must stay valid JSON in the shape of `Village[]`: `level-map.ts` parses it from
 * the body and hands it to `startMap`.
 */
export default () => (
  <Page
    title="levels.map.title"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/level-map.css']}
    head={<Script of={{ inline: 'src/levels/map/mode.inline.ts' }} />}
    scripts={[
      '/js/i18n.js',
      '/js/study-stats.js',
      '/js/modules/learning-tracker.js',
      '/learn/level-map.js',
      'cloud',
      '/js/services/learning-service.js',
      '/js/services/level-profile-service.js',
      { src: '/js/services/progress-service.js', defer: true },
    ]}
    data-villages={JSON.stringify(villages)}
  >
    <Things />
    <Chiefs />
    <header class="map-head">
      <a
        class="btn btn-quiet btn-icon"
        href="/learn/level-center.html"
        data-i18n-aria-label="levels.map.back"
      >
        <Icon of={arrow} />
      </a>
      <LanguageMenu id="mapLang" />
      <a class="btn btn-quiet btn-small" href="level-map.html?test=1" data-i18n="levels.map.fullTest" />
    </header>
    <main id="levelMap">
      <h1 class="visually-hidden" data-i18n="levels.map.title" />
      <div class="map">
        <TallLand />
        <WideLand />
        <nav id="villages" data-i18n-aria-label="levels.map.villages">
          <Villages {...nowhere} />
        </nav>
      </div>
      <div id="villageCard" />
    </main>
    <main id="levelRun" />
  </Page>
);
