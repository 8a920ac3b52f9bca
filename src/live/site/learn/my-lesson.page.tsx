/*
 * Builds a French page around an empty list that is filled in the browser. The error note and the
 * line `never` start hidden, so they take no room until a script shows them. The scripts are
 * listed with the SDK first, then its configuration, then the start script.
 */
import { Page, type PageScript } from '@/frame/page';
import { settings } from '@/lib/settings';
import { LessonHead } from '@/live/head';
import { lessonTexts } from '@/live/my-lesson/texts';

/**
 * Each `data-t` key in the markup has the name of the text beside it, so the two have to change
 * together.
 */
const texts = lessonTexts.fr;

/** Its script speaks the language of the link. */
export default () => (
  <Page
    title="live.myLesson.docTitle"
    lang="fr"
    oneLanguage
    frame={false}
    css={['/css/learning.css', '/css/teachers.css']}
    scripts={[
      settings.sdkUrl as PageScript,
      '/js/config/cloudbase.js',
      { inline: 'src/live/my-lesson/start.inline.ts' },
    ]}
  >
    <LessonHead brand={texts.brand} />
    <main class="wrap wrap-narrow stack">
      <header class="page-head">
        <h1 data-t="h1">{texts.h1}</h1>
        <p data-t="sub">{texts.sub}</p>
      </header>
      <p id="err" class="note note-wrong" role="alert" hidden />
      <div id="list" class="stack" aria-live="polite" />
      <p id="never" class="small soft" data-t="never" hidden>
        {texts.never}
      </p>
      <a id="more" class="btn btn-quiet" href="/learn/teachers.html" data-t="more">
        {texts.more}
      </a>
    </main>
  </Page>
);
