/*
 * Lays out the lesson page as a frame of mostly empty elements, which scripts find by id and fill.
 * One `main` holds three views: the home of the lesson, a single step and the session of some
 * words. Only the home view starts visible; the other two carry `hidden` until a script shows
 * them. The sheet and the toast stand outside `main`, so they don't depend on which view is open.
 */
import arrowLeft from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { Icon } from '@/ui/icon';
import { Sheet } from '../../sheet';
import { Toast } from '../../toast';

/** The session of some words, whose parts are filled when it opens. */
const tabs = [
  ['mots', 'Mots'],
  ['gram', 'Grammaire'],
  ['train', 'Entraînement'],
  ['flash', 'Flash'],
  ['jeux', 'Jeux'],
  ['plus', 'En plus'],
] as const;

/**
 * The tabs come from `tabs`, but the panels are written by hand. A new key needs a `panel-…`
 * element labelled by its `tab-…` button, or `aria-controls` points at nothing. Only the panel of
 * `mots` starts without `hidden`, so it has to stay the first one shown. No handler is attached
 * here: `data-act` and `data-tab` are what a script can recognise the buttons by.
 */
const Session = () => (
  <section id="viewSession" class="lm-session" hidden>
    <button id="lmSBack" class="back-link" type="button" data-act="back" />
    <header id="lmSTitle" />
    <div id="lmTabs" class="tabs" role="tablist" aria-label="Séance">
      {tabs.map(([key, label]) => (
        <button
          key={key}
          type="button"
          class="tab lc-tab"
          role="tab"
          id={`tab-${key}`}
          data-tab={key}
          aria-controls={`panel-${key}`}
        >
          {label}
        </button>
      ))}
    </div>
    <div id="panel-mots" class="lm-panel" role="tabpanel" aria-labelledby="tab-mots">
      <p id="lmSeen" class="small soft" />
      <p class="progress" aria-hidden="true">
        <span id="lmSeenBar" />
      </p>
      <div id="lmCards" class="lm-cards" />
      <button type="button" class="btn btn-secondary" data-act="srs-add">
        Ajouter ces mots à mes révisions
      </button>
    </div>
    <div id="panel-gram" class="lm-panel" role="tabpanel" aria-labelledby="tab-gram" hidden>
      <div id="lmGram" />
    </div>
    <div id="panel-train" class="lm-panel" role="tabpanel" aria-labelledby="tab-train" hidden>
      <div id="lmTrain" />
    </div>
    <div id="panel-flash" class="lm-panel" role="tabpanel" aria-labelledby="tab-flash" hidden>
      <div id="lmFlash" />
    </div>
    <div id="panel-jeux" class="lm-panel" role="tabpanel" aria-labelledby="tab-jeux" hidden>
      <div id="lmGames" />
    </div>
    <div id="panel-plus" class="lm-panel" role="tabpanel" aria-labelledby="tab-plus" hidden>
      <div id="lmSContent" />
    </div>
  </section>
);

/**
 * The stroke and vocabulary scripts are listed before `lecon-module.js`, which starts the player
 * at once when it runs. The two scripts marked `defer` wait until the document is parsed.
 */
export default () => (
  <Page
    title="learn.lessons.lessonTitle"
    lang="fr"
    class="accent-indigo lm"
    frame={false}
    oneLanguage
    css={['/css/learning.css', '/css/lecon.css']}
    head={<meta name="korva-games-levels" content="all" />}
    scripts={[
      '/js/study-stats.js',
      '/js/hsk-map.js',
      '/js/hanzi-writer.js',
      '/learn/vocab-engine.js',
      '/js/lecon-module.js',
      { src: '/js/config/cloudbase.js', defer: true },
      { src: '/js/services/progress-service.js', defer: true },
    ]}
  >
    <header class="lm-bar">
      <a class="back-link" href="lecons.html">
        <Icon of={arrowLeft} size={18} /> <span id="lmTopContext">Leçons</span>
      </a>
    </header>
    <main>
      <section id="viewHome">
        <header class="lm-hero">
          <div>
            <p id="lmBadges" class="row" />
            <h1 id="lmTitle">Leçon</h1>
            <p id="lmTitleZh" class="hanzi" lang="zh-CN" />
          </div>
          <div id="lmRing" />
          <p id="lmMeta" class="row small" />
        </header>
        <div id="lmDemoNote" />
        <div id="lmNext" class="card lm-next" />
        <div id="lmPath" />
        <div class="lm-other" hidden>
          <div id="lmLessonContent" />
        </div>
      </section>
      <section id="viewStep" hidden>
        <div id="lmStep" />
      </section>
      <Session />
    </main>
    <Sheet />
    <Toast />
  </Page>
);
