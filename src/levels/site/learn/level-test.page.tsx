import arrow from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import { Hanzi } from '@/ui/hanzi';
import { Icon } from '@/ui/icon';

/** Its script fills in the texts: they follow the way in which the address asks for the test. */
export default () => (
  <Page
    title="learn.leveltest.metaTitle"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/level-test.css']}
    scripts={[
      '/js/study-stats.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/learn/question-engine.js',
      '/learn/unified-grader.js',
      '/js/level-test.js',
      '/js/i18n.js',
      { inline: 'src/levels/placement/language.inline.ts' },
      'cloud',
      '/js/services/level-profile-service.js',
    ]}
  >
    <div class="title-bar">
      <div id="testBar">
        <a
          class="btn btn-quiet btn-icon"
          href="level-center.html"
          data-i18n-aria-label="learn.leveltest.toCentre"
        >
          <Icon of={arrow} />
        </a>
      </div>
      <LanguageMenu id="leveltestLang" />
    </div>
    <main class="lt-test">
      <section id="introWrap" class="run">
        <div class="run-body lt-intro">
          <Hanzi class="hanzi-big" text="水平测试" pinyin="shuǐpíng cèshì" />
          <h1 id="introTitle" />
          <p id="introDesc" class="soft" />
          <dl class="figures">
            <div>
              <dt id="statQName" />
              <dd id="statQ" />
            </div>
            <div>
              <dt id="statMinName" />
              <dd id="statMin" />
            </div>
            <div>
              <dt id="statTypesName" />
              <dd>8</dd>
            </div>
          </dl>
          <p id="lastResultBox" class="note" hidden />
          <div id="loadFailures" class="stack" role="status" />
        </div>
        <div class="dock">
          <button id="startBtn" class="btn" type="button">
            <span id="startBtnTxt" />
          </button>
        </div>
      </section>
      <section id="quizWrap" class="run" hidden />
      <section id="resultWrap" hidden />
    </main>
  </Page>
);
