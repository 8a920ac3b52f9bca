import { toTopic } from '@/discover/content/topics/neighbours';
import { Emoji } from '@/discover/emoji';
import { DiscoverPage } from '@/discover/page';
import { Facts, Related } from '@/discover/topic';
import { texts } from '@/discover/words';
import type { TextKey } from '@/lib/text-key';

// beijing.usembassy-china.org.cn/acs_eme.html
const numbers: [number: string, emoji: string, text: TextKey][] = [
  ['120', '🚑', 'discover.health.call120'],
  ['110', '👮', 'discover.health.call110'],
  ['119', '🚒', 'discover.health.call119'],
  ['122', '🚗', 'discover.health.call122'],
];

const sentences = [
  ['我不舒服。', 'Wǒ bù shūfu.'],
  ['我要挂号。', 'Wǒ yào guàhào.'],
  ['我对这种药过敏。', 'Wǒ duì zhè zhǒng yào guòmǐn.'],
  ['请问，药房在哪儿？', 'Qǐngwèn, yàofáng zài nǎr?'],
  ['请叫救护车！', 'Qǐng jiào jiùhùchē!'],
];

const text = texts('discover.health');
const fact = (emoji: string, name: string) => ({
  emoji,
  title: text(`${name}Title`),
  text: text(`${name}Text`),
});

export default () => (
  <DiscoverPage
    title="discover.health.docTitle"
    description="discover.health.description"
    css={['/css/health.css']}
    banner={{
      title: 'discover.health.bannerTitle',
      sub: 'discover.health.bannerSub',
      picture: 'health-banner',
    }}
  >
    <section>
      <h2 data-i18n="discover.health.callTitle" />
      <div class="calls">
        {numbers.map(([number, emoji, label]) => (
          <a key={number} class="card" href={`tel:${number}`}>
            <Emoji of={emoji} />
            <strong>{number}</strong>
            <span data-i18n={label} />
          </a>
        ))}
      </div>
      <p class="soft" data-i18n="discover.health.callNote" />
    </section>
    <section class="topic-core">
      <h2 data-i18n="discover.health.hospitalTitle" />
      <ol class="hospital">
        {[0, 1, 2, 3].map((step) => (
          <li key={step} data-i18n={`discover.health.steps.${step}`} />
        ))}
      </ol>
      <p class="note note-amber" data-i18n="discover.health.emergency" />
    </section>
    <section class="topic-info">
      <h2 data-i18n="discover.health.sayTitle" />
      <dl class="sentences">
        {sentences.map(([chinese, pinyin], i) => (
          <div key={chinese}>
            <dt lang="zh-CN">
              {chinese}
              <span class="pinyin">{pinyin}</span>
            </dt>
            <dd data-i18n={`discover.health.say.${i}`} />
          </div>
        ))}
      </dl>
    </section>
    <section>
      <h2 data-i18n="discover.discoverShared.sectionInfo" />
      <Facts
        facts={[fact('💊', 'pharmacy'), fact('🩺', 'english'), fact('🧾', 'insurance'), fact('🛫', 'ask')]}
      />
    </section>
    <Related
      related={[toTopic('cities'), toTopic('universities'), toTopic('culture'), toTopic('scholarships')]}
    />
  </DiscoverPage>
);
