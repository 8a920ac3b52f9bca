import { Page, Script } from '@/frame/page';

export default () => (
  <Page
    title="learn.examTest.docTitle"
    lang="zh-CN"
    rail
    class="hsk3-mode"
    css={['/css/questions.css', '/css/exam-test.css']}
    head={<Script of={{ inline: 'src/exams/sitting/gate.ts' }} />}
    scripts={[
      'common',
      '/learn/question-engine.js',
      '/learn/exam-papers-hsk1-hsk2.js',
      '/learn/hsk1-full-paper.js',
      '/learn/hsk2-full-paper.js',
      '/learn/hsk-real-papers-manifest.js',
      '/learn/paper-loader.js',
      '/learn/exam-engine.js',
      '/learn/question-adapter.js',
      '/learn/unified-q-renderer.js',
      '/learn/unified-grader.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      'cloud',
      '/js/services/exam-service.js',
      '/js/services/learning-service.js',
      '/js/modules/learning-tracker.js',
      '/js/study-stats.js',
      { inline: 'src/exams/sitting/start.tsx' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <div id="resumeBar" hidden />
    <div id="hsk3Header" hidden />
    <main class="exam-page wrap wrap-narrow">
      <section id="examIntro" class="stack">
        <div class="spinner" />
      </section>
      <section id="examArea" hidden>
        <div id="questionCard" tabIndex={-1}>
          <div class="exam-place">
            <h1 id="sectLabel" />
            <span>
              <b id="qIndex" /> / <span id="qTotal" />
            </span>
          </div>
          <div id="audioDemo" />
          <div id="passageBox" />
          <div id="qOptions" />
          <textarea
            id="writingInput"
            class="input"
            rows={6}
            data-i18n-placeholder="learn.examTest.writingPlaceholder"
            hidden
          />
          <button id="btnNext" type="button" class="btn btn-wide" hidden />
        </div>
      </section>
      <section id="sectionTransition" class="stack" hidden />
      <section id="examWait" class="app-state" role="status" hidden>
        <div class="spinner" />
        <p data-i18n="learn.examTest.submitting" />
      </section>
    </main>
    <div id="hsk3Footer" hidden />
    <div id="answerCard" />
  </Page>
);
