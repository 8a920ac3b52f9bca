import right from 'icon:lucide/chevron-right';
import type { ComponentChildren } from 'preact';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { Emoji } from './emoji';
import { detailOf, type Kind } from './kept';
import { Say, type Words } from './words';

/** A line of a list, which opens an entry. */
export type Row = {
  emoji: string;
  tag: Words;
  title: Words;
  line: Words;
  /** The entry, by its title. */
  opens: string;
  /** An article unless given. */
  kind?: Kind;
  date: string;
  /** How often it was read, where that is given, or how many characters there are to read. */
  reads?: number;
  length?: number;
};

/** A short fact to know beforehand. */
export type Fact = { emoji: string; title: Words; text: Words };

/** The way to another subject. */
export type Neighbour = { href: string; emoji: string; tag: Words; title: Words; line?: Words };

export type Topic = {
  lead: Words;
  /** Three figures, or words as large, each with what it counts. */
  figures: [figure: Words, label: Words][];
  rows: Row[];
  facts: Fact[];
  related: Neighbour[];
};

type HeadProps = { title: TextKey; more?: { href: string; text: TextKey } };

/** The title of a section, and the way to more of it. */
export const Head = ({ title, more }: HeadProps) => (
  <div class="rel-head">
    <h2 data-i18n={title} />
    {more && <a href={more.href} data-i18n={more.text} />}
  </div>
);

export const Figures = ({ of }: { of: Topic['figures'] }) => (
  <dl class="intro-grid figures">
    {of.map(([figure, label], i) => (
      <div key={i}>
        <Say as="dt" of={label} />
        <Say as="dd" of={figure} />
      </div>
    ))}
  </dl>
);

type IntroProps = Pick<Topic, 'lead' | 'figures'> & { title?: TextKey };

export const Intro = ({ title = 'discover.discoverShared.sectionIntro', lead, figures }: IntroProps) => (
  <section class="topic-intro">
    <Head title={title} />
    <Say as="p" of={lead} class="topic-lead" />
    {typeof lead === 'string' && <p class="soft small" data-i18n="discover.discoverShared.simpleChinese" />}
    <Figures of={figures} />
  </section>
);

/** Four digits at most: ungrouped, they read well in every language. */
const Count = ({ reads, length }: Pick<Row, 'reads' | 'length'>) => (
  <>
    👁 {reads ?? length} <span data-i18n={`discover.discoverShared.${reads ? 'readCount' : 'readLength'}`} />
  </>
);

export const Rows = ({ rows }: Pick<Topic, 'rows'>) => (
  <div class="art-list">
    {rows.map(({ emoji, tag, title, line, opens, kind = 'article', date, ...count }) => (
      <a key={opens} class="art-item" href={detailOf(kind, opens)}>
        <Emoji of={emoji} />
        <span>
          <Say of={tag} class="art-tag" />
          <Say as="strong" of={title} />
          <Say of={line} />
          <span class="art-meta">
            🕐 {date} · <Count {...count} />
          </span>
        </span>
        <Icon of={right} size={20} />
      </a>
    ))}
  </div>
);

export const Facts = ({ facts }: Pick<Topic, 'facts'>) => (
  <div class="info-grid">
    {facts.map(({ emoji, title, text }, i) => (
      <div key={i} class="info-card">
        <Emoji of={emoji} size={28} />
        <Say as="h3" of={title} />
        <Say as="p" of={text} />
      </div>
    ))}
  </div>
);

export const Related = ({ related }: Pick<Topic, 'related'>) => (
  <section>
    <Head
      title="discover.discoverShared.sectionRelated"
      more={{ href: 'topic.html', text: 'discover.discoverShared.allTopics' }}
    />
    <TopicCards of={related} />
  </section>
);

export const TopicCards = ({ of }: { of: Neighbour[] }) => (
  <div class="topic-grid">
    {of.map(({ href, emoji, tag, title, line }) => (
      <a key={href} class="topic-card" href={href}>
        <Emoji of={emoji} />
        <Say of={tag} />
        <Say as="strong" of={title} />
        {line && <Say of={line} />}
      </a>
    ))}
  </div>
);

type SectionsProps = {
  of: Topic;
  /** Between the introduction and the articles. */
  children?: ComponentChildren;
  /** Between the articles and what one should know. */
  band?: ComponentChildren;
};

/** The sections of a topic page, from its content. */
export const TopicSections = ({ of: topic, children, band }: SectionsProps) => (
  <>
    <Intro {...topic} />
    {children}
    <section class="topic-core">
      <Head
        title="discover.discoverShared.sectionCore"
        more={{ href: 'news.html', text: 'discover.discoverShared.moreNews' }}
      />
      <Rows {...topic} />
      {band}
    </section>
    <section class="topic-info">
      <Head title="discover.discoverShared.sectionInfo" />
      <Facts {...topic} />
    </section>
    <Related {...topic} />
  </>
);
