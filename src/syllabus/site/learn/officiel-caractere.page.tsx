/*
 * Lays out the sheet of one character inside the frame that all sheets share: writing, usage, map,
 * contexts and words. The panels start hidden and empty, and `hsk-char.js` is the script that
 * brings them to life, so the ids here are what ties the two together.
 */
import { Panel, SheetPage } from '@/syllabus/sheet/page';

/**
 * `more` goes before `script`, so the library that draws strokes loads ahead of the code of the
 * sheet. `texts` names a whole branch because the scripts look up some keys that they compute.
 */
export default () => (
  <SheetPage
    name="syllabus.character.pageTitle"
    area="chars"
    back="officiel-caracteres.html"
    kicker="HSK 2025 · 汉字大纲"
    more={['/js/hanzi-writer.js']}
    script="/js/hsk-char.js"
    texts={['syllabus.character']}
  >
    <Panel id="chLearnPanel" title="hLearn" text="syllabus.character.hLearn">
      <div class="ch-learn">
        <div class="ch-write">
          <div id="chWriter" class="copybook" />
          <p id="chWNote" class="small soft" role="status" />
          <button type="button" id="chAnim" class="btn btn-secondary" data-i18n="syllabus.character.lAnim" />
          <button type="button" id="chQuiz" class="btn" data-i18n="syllabus.character.lQuiz" />
        </div>
        <div id="chInfo" />
      </div>
      <p id="chCredit" class="ch-credit" data-i18n="syllabus.character.lCredit" />
    </Panel>
    <Panel title="hUsage" text="syllabus.character.hUsage">
      <div id="chUsage" />
    </Panel>
    <Panel id="chMapPanel" title="hMap" text="syllabus.common.hMap">
      <div id="chMap" />
    </Panel>
    <Panel id="chCtxPanel" title="hCtx" text="syllabus.character.hCtx">
      <div id="chCtx" />
    </Panel>
    <Panel id="chWordsPanel" title="hWords" text="syllabus.character.hWords">
      <div id="chWords" />
    </Panel>
  </SheetPage>
);
