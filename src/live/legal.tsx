/*
 * Lays out the legal pages: `LegalPage` gives the frame, the way back and the heading, and `Point`
 * a titled section to put inside it. Texts are handed over as keys that end up in `data-i18n`, so
 * the headings and paragraphs are empty in this markup.
 */
import arrowLeft from 'icon:lucide/arrow-left';
import type { ComponentChildren } from 'preact';
import { Page, type PageScript } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

type Props = {
  docTitle: TextKey;
  title: TextKey;
  lead: TextKey;
  /**
   * Placed after the shared scripts and the one that stores the language, but before the contact
   * script.
   */
  scripts?: PageScript[];
  children: ComponentChildren;
};

/** What the boxes of the booking form lead to. */
export const LegalPage = ({ docTitle, title, lead, scripts = [], children }: Props) => (
  <Page
    title={docTitle}
    lang="fr"
    rail="teachers"
    css={['/css/teachers.css']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      { inline: 'src/live/consent/legal-language.inline.ts' },
      ...scripts,
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <a class="back-link" href="/learn/teachers.html">
        <Icon of={arrowLeft} size={18} />
        <span data-i18n="live.booking.title" />
      </a>
      <header class="page-head">
        <h1 data-i18n={title} />
        <p data-i18n={lead} />
      </header>
      {children}
    </main>
  </Page>
);

export const Point = ({
  title,
  text,
  children,
}: {
  title: TextKey;
  text: TextKey;
  /**
   * Drawn under the text, inside the same section.
   */
  children?: ComponentChildren;
}) => (
  <section class="legal-point">
    <h2 data-i18n={title} />
    <p data-i18n={text} />
    {children}
  </section>
);
