/*
 * Lays out the page where a learner chooses an exam to prepare for. A recommendation on top and
 * the first HSK card lead to the same new exam, and a second card leads to the list of exams. The
 * exams from the later list become buttons in a grid that starts out hidden. Most wording is given
 * as text keys, and only names such as HSKK or BCT stand in the markup.
 */
import { Page } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';

/** Exams that will open later. */
const later: [icon: string, name: string, text: TextKey][] = [
  ['🗣️', 'HSKK', 'learn.examprep.hskkDesc'],
  ['💼', 'BCT', 'learn.examprep.bctDesc'],
  ['👦', 'YCT', 'learn.examprep.yctDesc'],
];

/**
 * Shared by the recommendation and the first exam card, so both move together when the address
 * changes.
 */
const newExam = '/learn/hsk3-exam-test.html';

/**
 * With the frame off, the page brings its own header, language menu and bottom navigation. The
 * script in the head is a plain one, so it runs before the body is parsed. The later buttons have
 * no link or handler here; data-later is the mark by which a script can find them.
 */
export default () => (
  <Page
    title="learn.examprep.docTitle"
    lang="fr"
    rail
    frame={false}
    css={['/css/exams.css']}
    head={<script src="/learn/exam-ui-l10n.js" />}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      { inline: 'src/exams/centre/preparation.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <header class="prep-bar">
      <a
        class="btn btn-icon btn-quiet"
        href="/pages/learn.html"
        data-i18n-aria-label="learn.common.backToLearn"
      >
        ←
      </a>
      <a class="prep-logo" href="/index.html">
        KorvaNest
      </a>
      <a class="badge" href="/learn/level-center.html">
        HSK 1
      </a>
      <LanguageMenu id="examprepLang" />
    </header>

    <main class="wrap wrap-narrow stack">
      <h1>
        <span aria-hidden="true">🎓</span> <span data-i18n="learn.examprep.title" />
      </h1>

      <a class="card prep-today" href={newExam}>
        <span class="small" data-i18n="learn.examprep.todayRecommend" />
        <strong data-i18n="learn.examprep.recommend" />
        <span class="btn" data-i18n="learn.examprep.start" />
      </a>

      <h2 class="prep-choose" data-i18n="learn.examprep.chooseType" />
      <section class="stack">
        <h3 data-i18n="learn.examprep.hskTitle" />
        <a class="card prep-exam prep-exam-new" href={newExam}>
          <strong data-i18n="learn.examprep.v3Name" />
          <span class="soft" data-i18n="learn.examprep.v3Desc" />
        </a>
        <a class="card prep-exam" href="exams.html">
          <strong data-i18n="learn.examprep.v2Name" />
          <span class="soft" data-i18n="learn.examprep.v2Desc" />
        </a>
      </section>

      <div class="grid prep-later" hidden>
        {later.map(([icon, name, text]) => (
          <button key={name} type="button" data-later class="card">
            <span aria-hidden="true">{icon}</span> <strong>{name}</strong>
            <p class="soft" data-i18n={text} />
          </button>
        ))}
      </div>
    </main>
    <BottomNav />
  </Page>
);
