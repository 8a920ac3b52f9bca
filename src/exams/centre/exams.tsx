/*
 * Shows the level chooser or the papers of one level, as the address says. The address is read
 * once, while the texts and the sources are read anew at each run of the callback.
 */
import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import type {} from '@/questions/record';
import { LevelChooser, OtherExam, PaperList } from './list';
import { say } from './texts';

const address = new URLSearchParams(location.search);
const level = address.get('level');
/**
 * An empty `kind` counts as HSK too.
 */
const kind = address.get('kind') || 'hsk';
const chooser = document.getElementById('hskLevelSelect')!;
const list = document.getElementById('examGroups')!;
// Exactly one of the two containers is visible.
chooser.hidden = !!level;
list.hidden = !level;

followLocale(() => {
  const sources = { manifest: window.KorvaPaperManifest?.papers, papers: window.ExamPapersV2?.papers };
  document.title = say('metaTitle');
  if (!level) render(<LevelChooser sources={sources} />, chooser);
  else
    render(kind === 'hsk' ? <PaperList level={level} sources={sources} /> : <OtherExam kind={kind} />, list);
});
