import panda from 'icon:fluent-emoji-flat/panda';
import { Page } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { Icon } from '@/ui/icon';

/** A host answers it for every missing address, however deep, so it names everything from the root. */
export default () => (
  <Page
    title="notFound.title"
    lang="fr"
    rail
    frame={false}
    css={['/css/frame-pages.css']}
    scripts={[
      '/js/i18n.js',
      { inline: 'src/i18n/start-texts.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow not-found">
      <Icon of={panda} size={112} />
      <h1 data-i18n="notFound.title" />
      <p class="soft" data-i18n="notFound.text" />
      <a class="btn" href="/index.html" data-i18n="notFound.home" />
      <a class="btn btn-quiet" href="/pages/learn.html" data-i18n="notFound.learn" />
    </main>
    <BottomNav />
  </Page>
);
