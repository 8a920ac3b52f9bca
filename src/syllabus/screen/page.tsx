import arrow from 'icon:lucide/arrow-left';
import type { ComponentChildren } from 'preact';
import { Page, type PageScript, Script } from '@/frame/page';
import { LanguageButtons } from '@/i18n/language-buttons';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

/** The three lists, in the order of the links that lead to them from every syllabus screen. */
const views = {
  vocab: { page: 'officiel-vocabulaire.html', icon: '📚' },
  chars: { page: 'officiel-caracteres.html', icon: '✍️' },
  grammar: { page: 'officiel-grammaire.html', icon: '🧩' },
} as const;
export type View = keyof typeof views;

type Props = {
  /** Of the document, and in the bar. */
  title: TextKey;
  name: TextKey;
  /** The list that the screen shows or belongs to. */
  area: View;
  back: string;
  scripts: PageScript[];
  /** Branches of texts that the scripts look up by computed keys. */
  texts?: string[];
  children: ComponentChildren;
  [data: `data-${string}`]: string;
};

/** The frame of all syllabus screens. They stand alone, with a bar that leads back and to the three lists. */
export function SyllabusPage({ title, name, area, back, scripts, texts, children, ...data }: Props) {
  return (
    <Page
      title={title}
      lang="fr"
      class="accent-indigo ref"
      frame={false}
      css={['/css/learning.css', '/css/hsk-reference.css']}
      head={
        <>
          <Script of={{ inline: 'src/syllabus/screen/reader.inline.ts' }} />
          <link
            rel="preload"
            as="fetch"
            href="/data/hsk/syllabus.json"
            crossorigin="anonymous"
            fetchpriority="low"
          />
        </>
      }
      scripts={scripts}
      texts={texts}
      {...data}
    >
      <header class="topbar">
        <a
          id="backLink"
          class="back btn btn-quiet btn-icon"
          href={back}
          data-i18n-aria-label="syllabus.common.back"
        >
          <Icon of={arrow} />
        </a>
        <p id="pageTitle" class="title">
          <span data-i18n={name} />
          <span id="pageOf" lang="zh-CN" />
        </p>
        <LanguageButtons />
        <nav class="switcher" data-i18n-aria-label="syllabus.common.crumb">
          {(Object.keys(views) as View[]).map((view) => (
            <a key={view} href={views[view].page} aria-current={view === area ? 'page' : undefined}>
              {`${views[view].icon} `}
              <span data-i18n={`syllabus.common.nav.${view}`} />
            </a>
          ))}
        </nav>
      </header>
      {children}
    </Page>
  );
}

/** Where the lists come from. */
export const Source = () => (
  <footer class="ref-source">
    <span id="crumb" class="crumb" data-i18n="syllabus.common.crumb" />
    <span id="badge" class="badge badge-indigo" data-i18n="syllabus.common.badge" />
    <span id="srcLine" />
  </footer>
);

export const Loading = () => (
  <div class="ref-wait">
    <div class="spinner" />
  </div>
);
