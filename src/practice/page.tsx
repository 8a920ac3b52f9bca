import { Page } from '@/frame/page';
import { areTextsRecorded } from '@/syllabus/at-build/recordings';
import { itemFiles } from './at-build/files';
import type { PageName } from './pages';
import { FirstView, ShellStyle } from './shell/first-view';

/** The bank of cards, and whatever puts others in front of them. */
const quick = ['/learn/quick-data.js', '/learn/q01-questions.js', '/learn/cloud-practice-source.js'] as const;

/** A practice screen. All but its first view comes with the script. */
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
      ...(name === 'quick-practice' ? quick : []),
      '/js/practice-shell.js',
      '/js/practice.js',
      'cloud',
      '/js/services/learning-service.js',
      '/js/services/progress-service.js',
      ...(name === 'quick-practice' ? (['/js/services/question-bank-service.js'] as const) : []),
      '/js/i18n.js',
      '/js/locale-tour.js',
    ]}
    data-page={name}
    data-levels={JSON.stringify(itemFiles)}
    data-recorded={areTextsRecorded || undefined}
    head={<ShellStyle />}
  >
    <FirstView name={name} />
  </Page>
);
