import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import { bandOf } from '@/syllabus/levels';

/** The drill of a level. */
export const DrillPage = ({ level }: { level: '3' | '4' | '5' | '6' | '7' }) => (
  <Page
    title="learn.unit.unitTraining"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/unit-drill.css']}
    scripts={[
      '/js/i18n.js',
      '/js/study-stats.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/learn/js/answer-assist.js',
      '/learn/js/stem-i18n.js',
      '/learn/js/unit-drill.js',
    ]}
    data-level={`hsk${level}`}
    data-label={`HSK ${bandOf(level)}`}
  >
    <header class="title-bar">
      <div id="drillBar" />
      <LanguageMenu id="unLang" />
    </header>
    <main id="drill" />
  </Page>
);
