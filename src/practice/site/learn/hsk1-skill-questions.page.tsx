import arrow from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { titles } from '@/practice/skills/rules';
import { Icon } from '@/ui/icon';

/** In Chinese, whatever the reader's language; the explanations are in French and English as well. */
export default () => (
  <Page
    title="learn.skillquestions.title"
    lang="zh-CN"
    frame={false}
    oneLanguage
    css={['/css/learning.css', '/css/study.css', '/css/sentences.css']}
    scripts={['/js/services/voice-service.js', '/learn/audio-player.js', '/js/hsk1-skill-questions.js']}
  >
    <header class="title-bar">
      <div>
        <a class="btn btn-quiet btn-icon" href="training.html" aria-label="返回">
          <Icon of={arrow} />
        </a>
        <h1 class="visually-hidden">HSK 1 技能练习</h1>
        {Object.entries(titles).map(([code, title]) => (
          <button key={code} type="button" class="tab" data-t={code}>
            {title}
          </button>
        ))}
      </div>
    </header>
    <main id="stage" class="run sk-run" />
  </Page>
);
