import { type ComponentChild, render } from 'preact';
import { followLocale } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import type {} from '@/questions/record';
import { manifestGroups, type Sources, translatePaperName } from './groups';
import { LevelChooser, OtherExam, PaperGroup, PaperList } from './list';
import { say } from './texts';

declare global {
  /** Other scripts of the page know its list by these names. */
  interface Window {
    renderRealPapersByLevel?(): void;
    /** Adds the papers that the manifest has for a level, and tells whether there are any. */
    renderManifestPapers?(level: string): boolean;
    _repaintExams?(): void;
    __translatePaperName?(name: string): string;
  }
}

/** Lists the papers of the level in the address; without one, the levels to choose from. */
export function showPapers(): void {
  const address = new URLSearchParams(location.search);
  const level = address.get('level');
  const kind = address.get('kind') || 'hsk';
  const chooser = byId('hskLevelSelect');
  const list = byId('examGroups');
  chooser.hidden = !!level;
  list.hidden = !level;

  const sources = (): Sources => ({
    manifest: window.KorvaPaperManifest?.papers,
    papers: window.ExamPapersV2?.papers,
  });

  function add(view: ComponentChild): void {
    const part = document.createElement('div');
    part.className = 'stack';
    list.append(part);
    render(view, part);
  }

  /** The papers of the level in the address. */
  function drawList(): void {
    list.replaceChildren();
    if (!level) return;
    add(kind === 'hsk' ? <PaperList level={level} sources={sources()} /> : <OtherExam kind={kind} />);
  }

  window.renderRealPapersByLevel = window._repaintExams = drawList;
  window.renderManifestPapers = (level) => {
    const groups = manifestGroups(level, sources().manifest);
    for (const group of groups) add(<PaperGroup group={group} />);
    return groups.length > 0;
  };
  window.__translatePaperName = translatePaperName;

  followLocale(() => {
    document.title = say('metaTitle');
    if (!level) render(<LevelChooser sources={sources()} />, chooser);
    drawList();
  });
}
