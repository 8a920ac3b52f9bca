/*
 * Gives the merchant page an empty `main`. merchant-join.js looks it up as `merchantForm` and
 * starts the form there, so both ids must match.
 */
import { Page } from '@/frame/page';

export default () => (
  <Page
    title="merchant.page"
    lang="fr"
    rail
    css={['/css/merchant.css']}
    texts={['merchant.company', 'merchant.school']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      '/js/services/merchant-service.js',
      '/js/merchant-join.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main id="merchantForm" class="wrap wrap-narrow" />
  </Page>
);
