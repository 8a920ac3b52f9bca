import arrow from 'icon:lucide/arrow-left';
import type { ComponentChildren } from 'preact';
import { Page, type PageProps } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

type Props = {
  /** Of the window; the page itself may have a shorter one. */
  title: TextKey;
  heading: TextKey;
  headingId?: string;
  back: { href: string; label: TextKey };
  /** How the ids of the language menu begin. */
  menu: string;
  css: string;
  script: NonNullable<PageProps['scripts']>[number];
  children: ComponentChildren;
};

/** A page to look things up and hear them. */
export const StudyPage = ({ title, heading, headingId, back, menu, css, script, children }: Props) => (
  <Page
    title={title}
    lang="fr"
    class="accent-indigo"
    frame={false}
    css={['/css/learning.css', '/css/study.css', css]}
    scripts={[
      '/js/i18n.js',
      '/js/locale-tour.js',
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
      script,
      { inline: 'src/levels/path/finish.inline.ts' },
    ]}
  >
    <header class="title-bar">
      <div>
        <a class="btn btn-quiet btn-icon" href={back.href} data-i18n-aria-label={back.label}>
          <Icon of={arrow} />
        </a>
        <h1 id={headingId} data-i18n={heading} />
      </div>
      <LanguageMenu id={menu} />
    </header>
    {children}
  </Page>
);
