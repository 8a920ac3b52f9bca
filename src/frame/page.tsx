import type { ComponentChildren } from 'preact';
import type { Locale } from '@/lib/locale';
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import type { Section } from './menu';
import { Rail } from './rail';
import Footer from './site/components/footer.page';
import Header from './site/components/header.page';
import ModalFrame from './site/components/modal-template.page';

/** A script of a page: a standard list, an address, or a module bundled into the page at that spot. */
export type PageScript =
  | 'common'
  | 'cloud'
  | `/${string}`
  | { src: `/${string}`; defer?: boolean }
  | { inline: `src/${string}.inline.${'ts' | 'tsx'}` };

export type PageProps = {
  /** Key of the title; `children` of `head` may replace it. */
  title: TextKey;
  /** The language in which the page is authored. */
  lang: Locale;
  /** Beside the look of the whole app. Screens to learn, play or talk on begin with `/css/learning.css`. */
  css?: string[];
  /** Run in this order at the end of the body. */
  scripts?: PageScript[];
  head?: ComponentChildren;
  class?: string;
  /** Shows the side rail on wide screens, with this entry marked as the current one if there is one. */
  rail?: Section | true;
  /** The shared header, footer and dialog. On by default. */
  frame?: boolean;
  /** Branches of the texts that its scripts look up under computed keys; the build sees all other keys. */
  texts?: string[];
  /** The page speaks the language that it is written in, whatever the reader's. */
  oneLanguage?: boolean;
  children?: ComponentChildren;
  /** Stands on the body, for the scripts of the page. */
  [data: `data-${string}`]: string;
};

/** The native bridges run before anything else of a page. Outside the native app they do nothing. */
const bridges = [
  ['v1-public', 'v1'],
  ['net-bridge', 'net'],
  ['asset-router', 'assets'],
  ['srs-mirror', 'srs'],
  ['reminders', 'reminders'],
  ['share', 'share'],
  ['tabbar', 'tabbar'],
  ['shell', 'shell'],
] as const;

/** The look of the whole app. */
export const sharedSheets = [
  '/css/design-tokens.css',
  '/css/responsive.css',
  '/css/design-frame-v1.css',
  '/css/design-shell-v1.css',
];

const railScript = '/js/rail-contact.js';

const lists = {
  common: ['/js/main.js', '/js/navigation.js', '/js/components.js'],
  cloud: [settings.sdkUrl, '/js/config/cloudbase.js', '/js/services/auth-service.js'],
};

export function Script({ of: script }: { of: PageScript }) {
  if (script === 'common' || script === 'cloud')
    return (
      <>
        {lists[script].map((src) => (
          <script
            key={src}
            src={src}
            {...(src === settings.sdkUrl && { 'data-korva-cb-sdk': 'app-shell' })}
          />
        ))}
      </>
    );
  if (typeof script === 'string') return <script src={script} />;
  if ('inline' in script) return <script data-inline={script.inline} />;
  return <script src={script.src} defer={script.defer} />;
}

export function Page({
  title,
  lang,
  css = [],
  scripts = [],
  head,
  class: name = '',
  rail,
  frame = true,
  texts = [],
  oneLanguage,
  children,
  ...data
}: PageProps) {
  const runsRail = scripts.some((script) =>
    script === 'common'
      ? rail || frame
      : typeof script === 'object' && 'src' in script && script.src === railScript,
  );
  return (
    <html lang={lang}>
      <head>
        {bridges.map(([file, mark]) => (
          <script key={file} src={`/app-shell/korva-${file}.js`} data-korva-app-bridge={mark} />
        ))}
        {/* Browsers look for it in the first 1024 bytes. */}
        <meta charset="utf-8" />
        {!oneLanguage && <Script of={{ inline: 'src/i18n/reader.inline.ts' }} />}
        <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
        <title data-i18n={title} />
        <meta name="theme-color" content="#0d9488" />
        <link rel="manifest" href="/manifest.webmanifest" />
        <link rel="icon" href="/icons/icon.svg" type="image/svg+xml" />
        <link rel="apple-touch-icon" href="/icons/apple-touch-icon.png" />
        {/* The build writes them into the page, so that no text waits for another file. */}
        <style data-sheets={[...sharedSheets, ...css].join(' ')} />
        {head}
      </head>
      <body class={rail ? `${name} kn-shell`.trim() : name || undefined} {...data}>
        {(rail || frame) && <a class="skip-link btn" href="#content" data-i18n="common.toContent" />}
        {rail && <Rail current={rail === true ? undefined : rail} />}
        {frame && (
          <div id="header-placeholder">
            <Header />
          </div>
        )}
        <span id="content" tabIndex={-1} />
        {children}
        {frame && (
          <>
            <div id="footer-placeholder">
              <Footer />
            </div>
            <div id="modal-placeholder">
              <ModalFrame />
            </div>
          </>
        )}
        {!oneLanguage && <script data-texts={texts.join(' ')} />}
        {runsRail && <Script of={{ inline: 'src/frame/menus.inline.ts' }} />}
        <Script of={{ inline: 'src/frame/first-words.inline.ts' }} />
        {scripts.map((script, i) => (
          <Script key={i} of={script} />
        ))}
      </body>
    </html>
  );
}
