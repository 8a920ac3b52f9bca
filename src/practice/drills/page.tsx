import arrow from 'icon:lucide/arrow-left';
import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import { Icon } from '@/ui/icon';
import { writtenLevels } from '../at-build/files';

const ToCome = () => (
  <section class="run ud-run">
    <div class="run-body">
      <div class="app-state">
        <div class="app-state-copy">
          <h2 data-i18n="learn.unit.soonTitle" />
          <p data-i18n="learn.unit.soon" />
        </div>
      </div>
    </div>
    <div class="dock">
      <a class="btn" href="/learn/training.html" data-i18n="learn.unit.others" />
    </div>
  </section>
);

/** The drill of a level, or word that it comes while nobody has written the level. */
export function DrillPage({ level }: { level: '3' | '4' | '5' | '6' | '7' }) {
  const label = level === '7' ? 'HSK 7–9' : `HSK ${level}`;
  const isWritten = level in writtenLevels();
  return (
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
      {...(isWritten && { 'data-level': `hsk${level}`, 'data-label': label })}
    >
      <header class="title-bar">
        <div id="drillBar">
          {!isWritten && (
            <>
              <a class="btn btn-quiet btn-icon" href="/index.html" data-i18n-aria-label="learn.unit.home">
                <Icon of={arrow} />
              </a>
              <h1>{label}</h1>
            </>
          )}
        </div>
        <LanguageMenu id="unLang" />
      </header>
      <main id="drill">{!isWritten && <ToCome />}</main>
    </Page>
  );
}
