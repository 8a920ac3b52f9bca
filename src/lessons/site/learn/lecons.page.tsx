/*
 * Lays out the catalogue of lessons as a heading and empty places for the levels, the facts about
 * them and the grid. `lecon-catalogue.js` starts the screen that goes with it, and the ids are the
 * link between the two.
 */
import { Page } from '@/frame/page';
import { Toast } from '../../toast';

export default () => (
  <Page
    title="learn.lessons.catalogueTitle"
    lang="fr"
    class="accent-indigo"
    rail
    css={['/css/learning.css', '/css/lecons.css']}
    scripts={[
      'common',
      'cloud',
      '/js/lecon-catalogue.js',
      '/js/i18n.js',
      { src: '/js/rail-contact.js', defer: true },
      { src: '/js/services/progress-service.js', defer: true },
    ]}
  >
    <main class="wrap stack" lang="fr">
      <h1>Leçons</h1>
      <p id="ctMeta" class="row small soft" />
      <div id="ctLevels" class="tabs" role="tablist" aria-label="Niveaux" />
      <p id="ctLevelInfo" class="small" />
      <div id="ctGrid" />
      <Toast />
    </main>
  </Page>
);
