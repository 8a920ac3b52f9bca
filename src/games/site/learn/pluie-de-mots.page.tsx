/*
 * Lays out the word rain as markup that scripts bring to life: a stage with score, clock and
 * overlay, the controls below it, and the settings. Many elements start empty, hidden or at zero,
 * and the overlay starts in its loading state. The ids are the contract with the scripts: the path
 * script, for instance, looks up `ovCfg` and `pathBtn` and attaches its clicks there, so renaming
 * one here means changing it there too. Visible words mostly come from `data-i18n` keys and not
 * from this markup.
 */
import arrow from 'icon:lucide/arrow-left';
import pause from 'icon:lucide/pause';
import stop from 'icon:lucide/square';
import { Page, type PageScript, Script } from '@/frame/page';
import { LanguageButtons } from '@/i18n/language-buttons';
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { speeds } from '../../rain/prefs';

/**
 * A labelled group for one setting, left without options because no choices are passed in. The
 * same text key serves twice, as the visible heading and as the accessible name of the group, so
 * the two can't drift apart. The id is the only handle by which a script can find the right group.
 */
const Choice = ({ id, label }: { id: string; label: TextKey }) => (
  <div class="pl-setting">
    <h3 data-i18n={label} />
    <div id={id} class="pl-chips" role="group" data-i18n-aria-label={label} />
  </div>
);

/**
 * One figure of a `dl`, name first and number after it. It reads 0 until something writes to the
 * element with this id, so the list has its full shape from the start.
 */
const Count = ({ id, label }: { id: string; label: TextKey }) => (
  <div>
    <dt data-i18n={label} />
    <dd id={id}>0</dd>
  </div>
);

/**
 * The order of the last scripts matters. `pluie-de-mots.js` sets `window.KorvaPluie`, and
 * `pluie-parcours.js` reads it once, while loading: run the other way round, it would find nothing
 * and quietly leave out the path. `game-prep.js` also stands before the path script, which skips
 * mounting its preparation if that global is absent. The preloads only fetch; they run nothing.
 * The one for the syllabus carries `crossorigin` because browsers reuse a preloaded fetch only if
 * its mode and credentials match those of the later request.
 */
export default function WordRain() {
  return (
    <Page
      title="wordRain.title"
      lang="fr"
      class="accent-amber"
      frame={false}
      css={['/css/learning.css', '/css/pluie-de-mots.css', '/css/pluie-parcours.css']}
      head={
        <>
          <Script of={{ inline: 'src/games/mini/reader.inline.ts' }} />
          <link rel="preload" as="fetch" href="/data/hsk/syllabus.json" crossorigin="anonymous" />
          <link rel="preload" as="script" href="/js/hanzi-writer.js" />
        </>
      }
      scripts={[
        settings.sdkUrl as PageScript,
        '/js/config/cloudbase.js',
        '/js/config/endpoints.js',
        '/js/study-stats.js',
        '/js/game-save.js',
        '/js/pluie-de-mots.js',
        '/js/game-prep.js',
        '/js/pluie-parcours.js',
      ]}
    >
      <header class="topbar title-bar">
        <div>
          <a
            class="back btn btn-quiet btn-icon"
            href="/learn/language-games.html"
            data-i18n-aria-label="wordRain.back"
          >
            <Icon of={arrow} />
          </a>
          <h1>
            <span data-i18n="wordRain.title" /> <small id="heroKicker" />
          </h1>
        </div>
        <LanguageButtons />
      </header>

      <main class="pl-main">
        <section id="stage" class="pl-stage" tabIndex={-1} data-i18n-aria-label="wordRain.stage">
          <div class="pl-hud">
            <span id="scorePill" class="pl-pill">
              <span class="visually-hidden" data-i18n="wordRain.score" /> <b id="score">0</b>
            </span>
            <span id="hudMission" class="pl-pill pl-mission" hidden />
            <button id="soundBtn" class="pl-sound" type="button" />
            <div class="pl-time">
              <span id="timeLeft" />
            </div>
            <span id="meta" hidden />
          </div>
          <div id="ground" class="pl-ground" />
          <div id="overlay" class="pl-overlay" data-kind="loading">
            <span id="ovBadge" class="pl-badge" aria-hidden="true" />
            <h2 id="ovTitle" />
            <p id="ovText" />
            <span class="pl-item gold" aria-hidden="true">
              <span class="pl-text" lang="zh-CN">
                你好
              </span>
              <span class="pl-task" data-i18n="wordRain.missions.say.name" />
            </span>
            <dl id="ovStats" class="figures" hidden>
              <div>
                <dt data-i18n="wordRain.score" />
                <dd id="endScore" />
              </div>
              <div>
                <dt data-i18n="wordRain.statHits" />
                <dd id="endHits" />
              </div>
              <div>
                <dt data-i18n="wordRain.statMax" />
                <dd id="endSpeed" />
              </div>
            </dl>
            <button id="ovStart" class="btn" type="button" hidden />
            <button id="ovCfg" class="btn btn-quiet" type="button" hidden />
          </div>
        </section>

        <div class="pl-controls">
          <p class="pl-line">
            <span id="heard" role="status" />
            <span class="pl-last">
              <b id="lastWord" lang="zh-CN" /> <span id="lastMeaning" />
            </span>
          </p>
          <button id="pauseBtn" class="btn btn-secondary btn-icon" type="button">
            <Icon of={pause} />
            <span class="visually-hidden" />
          </button>
          <button id="stopBtn" class="btn btn-secondary btn-icon" type="button">
            <Icon of={stop} />
            <span class="visually-hidden" />
          </button>
          <button id="startBtn" class="btn" type="button" hidden />
          <button id="saidBtn" class="btn" type="button" hidden />
          <button id="replayBtn" class="btn" type="button" hidden />
        </div>

        <section id="settings" class="pl-settings">
          <h2 data-i18n="wordRain.settings" />
          <button id="pathBtn" class="btn btn-secondary" type="button">
            <span data-i18n="games.path.map" /> HSK 1
          </button>
          <Choice id="levels" label="wordRain.levelAria" />
          <Choice id="modes" label="wordRain.lblModes" />
          <Choice id="types" label="wordRain.lblTypes" />
          <Choice id="durations" label="wordRain.lblDur" />
          <div class="pl-setting">
            <label for="speed">
              <span data-i18n="wordRain.lblSpeed" /> <output id="speedOut" for="speed" />
            </label>
            <input id="speed" type="range" {...speeds} />
          </div>
          <Choice id="micPref" label="wordRain.lblMic" />
          <p id="micStatus" class="pl-mic" role="status" />
          <Choice id="soundPref" label="wordRain.lblSound" />
          <dl class="figures">
            <Count id="stWords" label="wordRain.srcWords" />
            <Count id="stChars" label="wordRain.srcChars" />
            <Count id="stGram" label="wordRain.srcGrammar" />
          </dl>
          <p id="srcLine" class="soft small" />
        </section>
      </main>
    </Page>
  );
}
