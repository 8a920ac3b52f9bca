/*
 * Lays out the page on which an exam is sat, as a shell with almost no content of its own. Of its
 * main parts only the introduction is visible at first, with a spinner in the notice; the exam
 * area, the change between sections and the waiting state start hidden. The scripts find these
 * parts by id, so an id can't be renamed here alone. The two inline scripts in the head come ahead
 * of the body, and the script that starts the sitting is listed after the papers, engine, renderer
 * and services.
 */
import { Page, Script } from '@/frame/page';

/**
 * The recording has its address in data-src, not src, so the browser loads nothing until a script
 * sets the source. One audio element serves two bars, each with its own button and time:
 * listenTime in the introduction and listenTime2 in the exam area. The question card has a
 * tabIndex of -1, so a script can move focus to it while the Tab key passes it by. The waiting
 * section is a status region, which lets screen readers announce its text when it changes.
 */
export default () => (
  <Page
    title="learn.examTest.docTitle"
    lang="zh-CN"
    rail
    class="hsk3-mode"
    css={['/css/learning.css', '/css/questions.css', '/css/exam-test.css']}
    head={
      <>
        <Script of={{ inline: 'src/exams/sitting/gate.inline.ts' }} />
        <Script of={{ inline: 'src/exams/keep-locale.inline.ts' }} />
      </>
    }
    scripts={[
      'common',
      '/learn/question-engine.js',
      '/learn/exam-papers-hsk1-hsk2.js',
      '/learn/hsk1-full-paper.js',
      '/learn/hsk2-full-paper.js',
      { inline: 'src/exams/hsk4-papers.inline.ts' },
      '/learn/hsk-real-papers-manifest.js',
      '/learn/paper-loader.js',
      '/learn/exam-engine.js',
      '/learn/unified-question-schema.js',
      '/learn/question-type-registry.js',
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
      { inline: 'src/exams/sitting/start.inline.tsx' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    {/* biome-ignore lint/a11y/useMediaCaption: captions would give the answers away */}
    <audio id="listenAudio" preload="none" data-src="/audio/h41001-listening.mp3" />
    <div id="resumeBar" hidden />
    <header id="hsk3Header" hidden />
    <main class="exam-page wrap wrap-narrow">
      <a class="learn-back" href="exams.html" data-i18n="learn.examTest.backList" />
      <p id="bannerTitle" class="learn-banner" />
      <section id="examIntro" class="stack">
        <div id="h41001Card" class="listening-bar card" hidden>
          <span aria-hidden="true">🎧</span>
          <b data-i18n="learn.examTest.wholeRecording" />
          <span id="listenTime">00:00 / 00:00</span>
          <button id="topListenBtn" type="button" class="btn btn-small">
            ▶ <span data-i18n="learn.common.play" />
          </button>
        </div>
        <div id="candidateNotice" class="stack">
          <div class="spinner" />
        </div>
      </section>
      <section id="examArea" hidden>
        <div id="h41001Bar" class="listening-bar" hidden>
          <span aria-hidden="true">🎧</span>
          <span id="listenTime2">00:00 / 00:00</span>
          <button id="examListenBtn" type="button" class="btn btn-small">
            ▶ <span data-i18n="learn.common.listening" />
          </button>
        </div>
        <div class="exam-timer row">
          <span>
            <b id="answeredNum" /> / <span id="answeredTotal" />
          </span>
          <button id="btnSubmit" type="button" class="btn btn-small" data-i18n="learn.common.submit" />
        </div>
        <div id="questionCard" tabIndex={-1}>
          <div class="exam-place">
            <h1 id="sectLabel" />
            <span>
              <b id="qIndex" /> / <span id="qTotal" />
            </span>
          </div>
          <p id="qTask" />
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
          <div class="quiz-actions">
            <button id="btnPrev" type="button" class="btn btn-secondary" data-i18n="learn.examTest.btnPrev" />
            <button id="btnNext" type="button" class="btn btn-wide" />
          </div>
        </div>
        <nav id="navSections" class="exam-nav stack" />
      </section>
      <section id="sectionTransition" class="stack" hidden />
      <section id="examWait" class="app-state" role="status" hidden>
        <div class="spinner" />
        <p id="examWaitText" />
      </section>
    </main>
    <footer id="hsk3Footer" hidden />
    <div id="answerCard" />
  </Page>
);
