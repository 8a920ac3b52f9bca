import type { ComponentChildren } from 'preact';
import type { PageScript } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { Loading, Source, SyllabusPage, type View } from '../screen/page';

type Props = {
  name: TextKey;
  /** The list that it belongs to. */
  area: View;
  back: string;
  kicker: string;
  script: `/${string}`;
  more?: PageScript[];
  texts?: string[];
  children: ComponentChildren;
};

/**
 * All about one character, word or point: what it is, then panels, which show once they have something to say. Lists of
 * thousands, which go on while one scrolls, belong to the end: nothing should lie behind them.
 */
export const SheetPage = ({ name, area, back, kicker, script, more = [], texts, children }: Props) => (
  <SyllabusPage
    title={name}
    name={name}
    area={area}
    back={back}
    texts={texts}
    scripts={[
      '/js/hsk-feed.js',
      '/js/hsk-map.js',
      ...more,
      script,
      '/js/services/voice-service.js',
      '/learn/audio-player.js',
    ]}
  >
    <main class="ch-sheet">
      <div class="ch-side">
        <header class="ch-hero">
          <p id="chKicker" class="hero-kicker" lang="zh-CN">
            {kicker}
          </p>
          <p id="chGlyph" lang="zh-CN" />
          <div id="chSound" />
          <p id="chPinyin" class="pinyin" hidden />
          <div id="chSense" />
          <h1 id="chTitle" />
          <div id="chTags" />
        </header>
        <div id="chStats" class="stats" />
      </div>
      <div class="ch-panels">
        {children}
        <Loading />
      </div>
      <Source />
    </main>
  </SyllabusPage>
);

type PanelProps = { id?: string; title: string; text: TextKey; children: ComponentChildren };

export const Panel = ({ id, title, text, children }: PanelProps) => (
  <section id={id} class="ch-panel" hidden>
    <h2 id={title} data-i18n={text} />
    {children}
  </section>
);
