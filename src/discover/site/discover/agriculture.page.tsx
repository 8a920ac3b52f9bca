/*
 * Lays out the farming page: an introduction, the list of techniques, the key facts and related
 * topics. The techniques come from titles.agriculture, which gives the links and icons, while
 * articles gives the background, so each title there must also exist in articles. The other
 * sections take their content from the agriculture topic.
 */
import { articles } from '@/discover/content/articles';
import { titles } from '@/discover/content/articles/titles';
import { agriculture } from '@/discover/content/topics/agriculture';
import { Emoji } from '@/discover/emoji';
import { detailOf } from '@/discover/kept';
import { DiscoverPage } from '@/discover/page';
import { Facts, Head, Intro, TopicCards } from '@/discover/topic';
import { Say, texts } from '@/discover/words';

/**
 * Techniques asks for its texts by position, not by title. The first entry takes t1t, t1d and t1a;
 * the fourth takes t4t, but the tag t3. Reordering the titles without the texts would put the
 * words of one technique on the link of another.
 */
const text = texts('discover.agri');

/** The techniques with what they are good for. The third and the fourth are of one kind. */
const Techniques = () => (
  <div class="art-list techniques">
    {Object.entries(titles.agriculture).map(([title, { icon }], i) => (
      <a key={title} class="art-item" href={detailOf('article', title)}>
        <span class="technique-picture" style={{ background: articles[title]!.bg }}>
          <Emoji of={icon} size={56} />
        </span>
        <span>
          <Say of={text(`t${i === 3 ? 3 : i + 1}`)} class="art-tag" />
          <Say as="strong" of={text(`t${i + 1}t`)} />
          <Say of={text(`t${i + 1}d`)} />
          <span class="art-meta">
            <Say of={text(`t${i + 1}a`)} /> · <Say of={text('t1m')} />
          </span>
        </span>
      </a>
    ))}
  </div>
);

/**
 * In Intro the title comes after the spread, so it wins over a title in agriculture.
 */
export default () => (
  <DiscoverPage
    title="discover.agri.docTitle"
    description="discover.agri.pageDescription"
    css={['/css/agriculture.css']}
    banner={{ title: 'discover.agri.title', sub: 'discover.agri.subtitle', picture: 'fields' }}
    back={{ href: '../pages/discover.html', text: 'discover.topic.back' }}
  >
    <Intro {...agriculture} title="discover.topic.intro" />
    <section>
      <Head
        title="discover.agri.techRecords"
        more={{ href: 'tech-adaptation.html', text: 'discover.topic.adaptTool' }}
      />
      <Techniques />
    </section>
    <section>
      <Head title="discover.topic.keyInfo" />
      <Facts {...agriculture} />
    </section>
    <section>
      <Head
        title="discover.topic.relatedTopics"
        more={{ href: 'topic.html', text: 'discover.topic.allTopics' }}
      />
      <TopicCards of={agriculture.related} />
    </section>
  </DiscoverPage>
);
