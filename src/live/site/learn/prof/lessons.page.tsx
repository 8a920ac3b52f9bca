/*
 * Builds the frame that `showTeacherLessons` fills: it mounts the language buttons in `languages`
 * and renders into `lessons` and `steps`, so these ids have to stay. `/js/teacher-i18n.js` is
 * listed before the start script, which reads `window.KorvaTeacherI18n` as soon as it runs.
 */
import { Page, type PageScript } from '@/frame/page';
import { settings } from '@/lib/settings';
import { teacherTexts } from '@/live/teacher/texts';

/**
 * English stands in the markup until `apply` writes the teacher's language over the elements with
 * `data-t`.
 */
const texts = teacherTexts.en;

/** The teachers' own screen, which they reach by the link in their mails. */
export default () => (
  <Page
    title="live.teacher.docTitle"
    lang="en"
    oneLanguage
    frame={false}
    css={['/css/learning.css', '/css/teachers.css']}
    // The address holds the teacher's token.
    head={<meta name="referrer" content="no-referrer" />}
    scripts={[
      settings.sdkUrl as PageScript,
      '/js/config/cloudbase.js',
      '/js/teacher-i18n.js',
      { inline: 'src/live/teacher/start.inline.ts' },
    ]}
  >
    <header class="title-bar lesson-head">
      <div>
        <strong>KorvaNest</strong>
      </div>
      <div id="languages" class="lang" role="group" aria-label="语言 / Language / Langue" />
    </header>
    <main class="wrap wrap-narrow stack">
      <header class="page-head">
        <h1 data-t="title">{texts.title}</h1>
        <p data-t="lead">{texts.lead}</p>
      </header>
      <div id="lessons" class="stack" />
      <ol id="steps" class="note teacher-steps" />
    </main>
  </Page>
);
