/*
 * Lays out the sheet of one word: use, composition, map, family and groups. Each panel stays
 * hidden until there is something in it.
 */
import { Panel, SheetPage } from '@/syllabus/sheet/page';

/**
 * `area` marks the list of words as the current one in the bar, and `back` leads to the same list.
 */
export default () => (
  <SheetPage
    name="syllabus.word.pageTitle"
    area="vocab"
    back="officiel-vocabulaire.html"
    kicker="HSK 2025 · 词汇大纲"
    script="/js/hsk-word.js"
  >
    <Panel title="hUse" text="syllabus.word.hUse">
      <div id="chUse" />
    </Panel>
    <Panel title="hCompo" text="syllabus.word.hCompo">
      <div id="chCompo" />
    </Panel>
    <Panel id="chMapPanel" title="hMap" text="syllabus.common.hMap">
      <div id="chMap" />
    </Panel>
    <Panel id="chFamPanel" title="hFam" text="syllabus.word.hFam">
      <div id="chFam" />
    </Panel>
    <Panel id="chGroupsPanel" title="hGroups" text="syllabus.word.hGroups">
      <div id="chGroups" />
    </Panel>
  </SheetPage>
);
