/*
 * Lays out the form that assesses a technology for a region: the technology's details, two
 * choices, a start button and a hidden result section. The markup holds only placeholders for the
 * technology, such as a dash for its type and description. The data script is listed before
 * tech-adaptation.js, which starts the assessment once the page is ready.
 */
import { DiscoverPage } from '@/discover/page';
import type { TextKey } from '@/lib/text-key';
import { Field } from '@/ui/field';

/**
 * The values go into the options as they are and also name their texts: low reads
 * discover.techAdaptation.infraLow. A new level needs such a text, since the cast hides a missing
 * one from the compiler.
 */
const levels = ['low', 'medium', 'high'] as const;

/**
 * The region list holds just an option with an empty value, so no region is chosen at first,
 * whereas infrastructure starts at medium. Field and select are given the same id, which has to
 * stay equal for the label to belong to its control.
 */
export default () => (
  <DiscoverPage
    title="discover.techAdaptation.docTitle"
    pageTitle="discover.techAdaptation.pageTitle"
    description="discover.techAdaptation.pageDescription"
    class="assessment"
    css={['/css/assessment.css']}
    banner={{
      title: 'discover.techAdaptation.h1Title',
      sub: 'discover.techAdaptation.headerSub',
      picture: 'rec-agri',
    }}
    back={{ href: 'technology.html', text: 'discover.techAdaptation.backLink' }}
    texts={['discover.techAdaptation']}
    scripts={['/js/data/mock-tech-data.js', '/js/discover/tech-adaptation.js']}
  >
    <section class="tech">
      <h2 class="soft small" data-i18n="discover.techAdaptation.techInfoTitle" />
      <img id="taTechIcon" width={72} height={72} alt="" />
      <div>
        <h3 id="taTechName" lang="zh-CN" data-i18n="discover.techAdaptation.techLoading" />
        <p class="soft">
          <span id="taTechOwnName" />{' '}
          <span id="taTechType" lang="zh-CN">
            -
          </span>
        </p>
      </div>
      <p id="taTechDesc" lang="zh-CN">
        -
      </p>
    </section>
    <section id="taConfigSection" class="card">
      <h2 data-i18n="discover.techAdaptation.configTitle" />
      <Field id="taRegionSelect" label="discover.techAdaptation.regionLabel">
        <select id="taRegionSelect">
          <option value="" data-i18n="discover.techAdaptation.regionPlaceholder" />
        </select>
      </Field>
      <Field id="taInfraSelect" label="discover.techAdaptation.infraLabel">
        <select id="taInfraSelect">
          {levels.map((level) => (
            <option
              key={level}
              value={level}
              selected={level === 'medium'}
              data-i18n={
                `discover.techAdaptation.infra${level[0]!.toUpperCase()}${level.slice(1)}` as TextKey
              }
            />
          ))}
        </select>
      </Field>
      <button
        type="button"
        class="btn btn-wide"
        id="taStartBtn"
        data-i18n="discover.techAdaptation.startBtn"
      />
    </section>
    <div id="taResultSection" hidden />
    <a class="agri-link" href="agriculture.html" data-i18n="discover.techAdaptation.agriLink" />
  </DiscoverPage>
);
