import { Page } from '@/frame/page';
import { writtenLevels } from './at-build/files';
import type { PageName } from './pages';

/** A practice screen. Its frame, its items and everything else come with the script. */
export const PracticePage = ({ name }: { name: PageName }) => (
  <Page
    title={`practice.pages.${name}.title`}
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/questions.css', '/css/practice.css']}
    scripts={[
      '/js/study-stats.js',
      '/learn/vocab-engine.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      '/js/modules/learning-tracker.js',
      ...(name === 'quick-practice' ? (['/learn/quick-data.js'] as const) : []),
      '/js/practice-shell.js',
      '/js/practice.js',
      'cloud',
      '/js/services/learning-service.js',
      '/js/i18n.js',
      '/js/locale-tour.js',
    ]}
    data-page={name}
    data-levels={JSON.stringify(writtenLevels())}
  />
);
