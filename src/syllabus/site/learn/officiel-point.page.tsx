/*
 * Lays out the sheet of one grammar point, with the elements that `showPoint` fills by their ids.
 */
import { Panel, SheetPage } from '@/syllabus/sheet/page';

/**
 * `chMapPanel` needs its id because `showPoint` opens it directly; the other panels are found by
 * `fill` from the element inside them.
 */
export default () => (
  <SheetPage
    name="syllabus.point.pageTitle"
    area="grammar"
    back="officiel-grammaire.html"
    kicker="HSK 2025 · 语法大纲"
    script="/js/hsk-point.js"
  >
    <Panel title="hContent" text="syllabus.point.hContent">
      <div id="chContent" />
    </Panel>
    <Panel title="hGroups" text="syllabus.point.hGroups">
      <div id="chGroups" class="ch-ctx one" />
    </Panel>
    <Panel id="chSamePanel" title="hSame" text="syllabus.point.hSame">
      <div id="chSame" />
    </Panel>
    <Panel id="chMapPanel" title="hMap" text="syllabus.common.hMap">
      <div id="chMap" />
    </Panel>
  </SheetPage>
);
