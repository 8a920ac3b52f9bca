/*
 * Builds the project library page in Chinese, with a translated gloss beside much of the text. The
 * Chinese is put into the markup from the imported texts, and Meaning or key points data-i18n at
 * the same entry for the reader's language. Tabs and an empty pjGrid are left for projects.js,
 * while projects-boot.js starts the texts and redraws the projects through window.renderProjects.
 */
import chinese from 'chinese:discover.projects';
import risk from 'chinese:discover.projects.risk';
import steps from 'chinese:discover.projects.steps';
import tab from 'chinese:discover.projects.tab';
import why from 'chinese:discover.projects.why';
import { DiscoverPage } from '@/discover/page';
import { Picture } from '@/discover/pictures';
import type { TextKey } from '@/lib/text-key';

/**
 * Makes steps.0 into discover.projects.steps.0. The cast skips the check that such a text exists.
 */
const key = (name: string) => `discover.projects.${name}` as TextKey;

/** Readers of another language than Chinese find here what the Chinese beside it means. */
const Meaning = ({ of }: { of: string }) => <span class="gloss" data-i18n={key(of)} />;

/**
 * The entry key of a step is reused for its gloss, so both languages stay paired even if steps are
 * added.
 */
const Hero = () => (
  <section class="project-hero">
    <Picture of="workshop" />
    <div>
      <h1 class="topic-title">
        <span lang="zh-CN">小产业项目库</span> · <span lang="en">Small Industry Projects</span>
      </h1>
      <p>
        <strong lang="zh-CN">{chinese['lead']}</strong>
        <Meaning of="lead" />
      </p>
      <p lang="zh-CN">技术不难，零件在中国买得到，学起来快，在家乡可以从小做起。</p>
      <ol>
        {Object.entries(steps).map(([i, step]) => (
          <li key={i}>
            <span lang="zh-CN">{step}</span>
            <Meaning of={`steps.${i}`} />
          </li>
        ))}
      </ol>
    </div>
  </section>
);

/**
 * Categories come straight from the tab texts: adding a text there adds a button. The entry all
 * must exist, or no tab starts pressed.
 */
const Tabs = () => (
  <div class="tabs" id="pjTabs">
    {Object.entries(tab).map(([category, name]) => (
      <button
        key={category}
        type="button"
        class={category === 'all' ? 'tab pj-tab active' : 'tab pj-tab'}
        data-cat={category}
        aria-pressed={category === 'all'}
      >
        <span lang="zh-CN">{name}</span>
        <Meaning of={`tab.${category}`} />
      </button>
    ))}
  </div>
);

/**
 * Each risk is paired with its reason by the same key: risk 0 is followed by why 0. A risk without
 * a matching reason shows its bold lead alone.
 */
const Risks = () => (
  <section class="risk-box">
    <h2>
      <span lang="zh-CN">{chinese['risks']}</span>
      <Meaning of="risks" />
    </h2>
    <ol>
      {Object.entries(risk).map(([i, lead]) => (
        <li key={i}>
          <p lang="zh-CN">
            <b>{lead}</b>
            {why[i]}
          </p>
          <p class="gloss">
            <b data-i18n={key(`risk.${i}`)} /> <span data-i18n={key(`why.${i}`)} />
          </p>
        </li>
      ))}
    </ol>
  </section>
);

/**
 * Chinese runs the three parts together without spaces, while the gloss puts a space between them
 * for languages that need it.
 */
const Note = () => (
  <div class="note">
    <p lang="zh-CN">
      {chinese['note']}
      <b>{chinese['noQuote']}</b>
      {chinese['check']}
    </p>
    <p class="gloss">
      <span data-i18n={key('note')} /> <b data-i18n={key('noQuote')} /> <span data-i18n={key('check')} />
    </p>
  </div>
);

/**
 * Gives its own hero in place of a banner and writes the description as a fixed Chinese meta tag
 * through head, not as a text key.
 */
export default () => (
  <DiscoverPage
    title="discover.projects.docTitle"
    class="projects"
    css={['/css/projects.css']}
    hero={<Hero />}
    head={
      <meta
        name="description"
        content="小产业项目库 — 低成本、可快速培训、能在中国买到散件并落地非洲的小型制造与加工项目"
      />
    }
    languageCard={false}
    texts={['discover.projects']}
    scripts={['/js/discover/projects.js']}
    start="/js/discover/projects-boot.js"
  >
    <Tabs />
    <div id="pjGrid" />
    <Risks />
    <Note />
  </DiscoverPage>
);
