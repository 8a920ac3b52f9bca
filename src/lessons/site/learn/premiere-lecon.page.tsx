/*
 * Lays out the first lesson as two `main` elements, of which one at a time is meant to be seen:
 * the words with their tabs, and the way on to the full lesson, which starts hidden. The texts of
 * the frame are fixed, while the words, grammar and progress go into empty elements with ids. The
 * button that starts stands in a dock outside both, so hiding a view doesn't hide the button with
 * it.
 */
import arrowLeft from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { Icon } from '@/ui/icon';
import { Sheet } from '../../sheet';
import { Toast } from '../../toast';

/**
 * The first entry is the selected one: index 0 gets `aria-selected` true and `tabIndex` 0, the
 * others false and -1, so the Tab key stops once in the row. The panel of that entry has to be the
 * one without `hidden`; whoever reorders the list must move that attribute, too.
 */
const tabs = [
  ['mots', 'Mots'],
  ['vocab', 'Vocabulaire'],
  ['gram', 'Grammaire'],
] as const;

/** The first lesson on a page of its own: its words around each other, and a sheet for each. */
export default () => (
  <Page
    title="learn.lessons.firstTitle"
    lang="fr"
    class="accent-indigo lm lc"
    frame={false}
    oneLanguage
    css={['/css/learning.css', '/css/premiere-lecon.css']}
    scripts={['/js/hanzi-writer.js', '/js/lecon.js']}
  >
    <main id="viewOpen" class="stack">
      <a class="back-link" href="lecons.html">
        <Icon of={arrowLeft} size={18} /> Leçons
      </a>
      <header>
        <h1>Ta première leçon</h1>
        <p id="lcMeta" class="row small soft" />
      </header>
      <div class="lc-seen small">
        <span id="lcSeenTxt" />
        <span class="progress" aria-hidden="true">
          <span id="lcSeenBar" style="width: 0%" />
        </span>
      </div>
      <div class="tabs lc-tabs" role="tablist" aria-label="Contenu de la leçon">
        {tabs.map(([key, label], i) => (
          <button
            key={key}
            type="button"
            class="tab"
            role="tab"
            id={`tab-${key}`}
            data-tab={key}
            aria-controls={`panel-${key}`}
            aria-selected={!i}
            tabIndex={i ? -1 : 0}
          >
            {label}
          </button>
        ))}
      </div>
      <section id="panel-mots" class="stack" role="tabpanel" aria-labelledby="tab-mots">
        <div id="lcCircleHome" />
        <h2>Tous les mots</h2>
        <div id="lcGrid" class="lc-grid" />
        <h2>Un petit texte</h2>
        <div id="lcMini" class="stack" />
      </section>
      <section id="panel-vocab" role="tabpanel" aria-labelledby="tab-vocab" hidden>
        <div id="lcVocab" />
      </section>
      <section id="panel-gram" class="stack" role="tabpanel" aria-labelledby="tab-gram" hidden>
        <div id="lcGram" class="stack" />
        <p id="lcTodo" class="note small" />
      </section>
    </main>
    <div id="lcCtaBar" class="dock">
      <button id="lcStart" type="button" class="btn">
        Commencer →
      </button>
    </div>
    <main id="viewNext" class="stack" hidden>
      <button id="lcBackOpen" type="button" class="btn btn-quiet">
        ← Retour aux mots
      </button>
      <h1>À toi de jouer</h1>
      <p>La leçon te fait entendre chaque mot, puis une histoire, une chanson, des exercices et un examen.</p>
      <a class="btn" href="lecon.html?id=lecon-1&step=lex">
        Ouvrir la leçon 1 →
      </a>
    </main>
    <Sheet />
    <Toast />
  </Page>
);
