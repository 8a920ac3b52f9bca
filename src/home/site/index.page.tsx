import { Page } from '@/frame/page';

export default () => (
  <Page title="nav.home" lang="fr" scripts={['/js/i18n.js', { inline: 'src/home/start.ts' }]}>
    <h1 data-i18n="nav.home" />
  </Page>
);
