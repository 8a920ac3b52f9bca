/*
 * Renders the technology topic page and places a searchable product catalogue inside it. The
 * catalogue is a frame of empty containers with fixed ids, and technology.js starts it after the
 * data script listed before it.
 */
import { technology } from '@/discover/content/topics/technology';
import { Emoji } from '@/discover/emoji';
import { TopicPage } from '@/discover/topic-page';

/**
 * The section is marked Chinese because its headings and search hint are fixed in that language;
 * only the parts with data-i18n are translated. The search box has no visible label, so aria-label
 * repeats the placeholder. The message for no result starts hidden.
 */
const Catalogue = () => (
  <section lang="zh-CN">
    <div class="rel-head">
      <h2>🌍 技术产品适配评估</h2>
      <span class="soft small" data-i18n="discover.techAdaptation.catalogueHint" />
    </div>
    <input
      type="search"
      class="input"
      id="techSearchInput"
      placeholder="搜索技术名称、关键词..."
      aria-label="搜索技术名称、关键词..."
      autocomplete="off"
    />
    <div id="techCategoryTabs" class="chips" />
    <div id="techAdaptGrid" />
    <div id="techNoResult" class="app-state" role="status" hidden>
      <span class="app-state-icon" aria-hidden="true">
        🔍
      </span>
      <div class="app-state-copy">
        <h3>没有找到匹配的技术产品</h3>
        <p data-i18n="discover.techAdaptation.catalogueNone" />
      </div>
    </div>
    <a class="card crm-entry" href="crm-dashboard.html">
      <Emoji of="🤖" />
      <span>
        <strong>AI CRM 客户管理工作台</strong>
        <span class="soft small">客户线索 · 沟通记录 · SOP 质检 · 培训场景</span>
      </span>
      <span>进入 →</span>
    </a>
  </section>
);

export default () => (
  <TopicPage
    name="technology"
    picture="hero-bg"
    of={technology}
    css={['/css/technology.css']}
    texts={['discover.techAdaptation.names']}
    scripts={['/js/data/mock-tech-data.js', '/js/discover/technology.js']}
  >
    <Catalogue />
  </TopicPage>
);
