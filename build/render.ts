import { type ComponentType, h, options, type VNode } from 'preact';
import { renderToString } from 'preact-render-to-string';
import { family } from '../src/i18n/translate.ts';
import type { Locale } from '../src/lib/locale.ts';
import type { Settings } from '../src/lib/settings.ts';
import { escapeMarkup } from '../src/lib/text.ts';
import type { Texts } from './texts.ts';

/*
 * An element that names a key and has no text of its own gets the text of the page's language. The language stands on the
 * root element, which is made last, so a mark goes in first and the text replaces it in the finished markup.
 */
const open = '\u{E000}';
const close = '\u{E001}';
const previous = options.vnode;
options.vnode = (vnode: VNode) => {
  const props = vnode.props as Record<string, unknown>;
  if (typeof vnode.type === 'string') {
    for (const { mark, target } of family) {
      const key = props[mark];
      const place = target || 'children';
      if (typeof key === 'string' && props[place] === undefined && !props['dangerouslySetInnerHTML'])
        props[place] = open + key + close;
    }
  }
  previous?.(vnode);
};

const marks = new RegExp(`${open}([^${close}]+)${close}`, 'g');
const inlineStyle = /<style data-sheets="([^"]+)"><\/style>/g;
const inlineScript = /<script data-inline="([^"]+)"([^>]*)><\/script>/g;

/** What a page is finished with, once the scripts are built. */
export type PageParts = {
  /** The code of a script that the page carries inside itself, by its file. */
  inline(file: string): string;
  /** The code at an address of the site. */
  served(address: string): string;
  /** The style sheet at an address of the site, as this page has to write it. */
  sheet(address: string): string;
  textsFor(markup: string, scripts: string[], branches: string[]): string;
};

export type RenderedPage = { inline: string[]; finish(parts: PageParts): string };

/** The way from a file up to the root of the site, so that a copy below any path uses its own files. */
export const wayUp = (address: string): string =>
  // A host answers this page for every missing address, however deep.
  address === '404.html' ? '/' : '../'.repeat(address.split('/').length - 1);

export function renderPage(view: unknown, address: string, texts: Texts, settings: Settings): RenderedPage {
  if (typeof view !== 'function') throw new Error('a page module exports its view as default');
  const markup = renderToString(h(view as ComponentType<{ address: string }>, { address }));
  const whole = markup.startsWith('<html');
  const language = (markup.match(/^<html[^>]* lang="([^"]+)"/)?.[1] ?? 'zh-CN') as Locale;
  const up = wayUp(address);
  const html = markup
    .replace(marks, (_, key) => escapeMarkup(texts.flat[language]?.get(key) ?? key))
    // What a page loads; links lead where they say.
    .replace(/(<(?:script|link|img)\b[^>]*? (?:src|href)=")\/([^"/][^"]*)/g, (found, before, file) => {
      if (`/${file}` === settings.sdkUrl) return found;
      return `${before}${up}${file}${/\.(js|css)$/.test(file) ? `?v=${settings.release}` : ''}`;
    })
    .replace(/ srcset="[^"]+"/g, (sizes) => sizes.replace(/(?<=[" ])\/(?!\/)/g, up))
    // The shared parts are written for pages one folder down.
    .replace(/ (src|href)="\.\.\//g, (found, name) => (up ? found : ` ${name}="`));
  const inline = [...markup.matchAll(inlineScript)].map((m) => m[1]!);
  const loaded = [...markup.matchAll(/<script[^>]* src="\/([^"]+)/g)].map((m) => m[1]!);
  return {
    inline,
    finish(parts) {
      return (
        (whole ? '<!doctype html>' : '') +
        html
          .replace(
            inlineStyle,
            (_, sheets) => `<style>${sheets.split(' ').map(parts.sheet).join('').trim()}</style>`,
          )
          .replace(/<script data-texts(?:="([^"]*)")?><\/script>/, (_, branches = '') => {
            const scripts = [...inline.map(parts.inline), ...loaded.map(parts.served)];
            return `<script>${parts.textsFor(html, scripts, branches.split(' ').filter(Boolean))}</script>`;
          })
          .replace(
            inlineScript,
            (_, file, rest) =>
              `<script${rest}>${parts.inline(file).trim().replaceAll('</script', '<\\/script')}</script>`,
          )
      );
    },
  };
}
