import { settings } from '@/lib/settings';

/** The paper that an address names, or nothing. */
export function namedPaper(query: string): string {
  const value = query.match(/[?&]paper=([^&]+)/)?.[1];
  try {
    return value ? decodeURIComponent(value) : '';
  } catch {
    return '';
  }
}

/**
 * Puts the script of the paper that the address names into the page, so that it runs before the next script. It must run
 * while the page is still being read: writing later would replace the page.
 */
export function loadPaper(page: Window = window): void {
  try {
    const papers = page.KorvaPaperManifest?.papers;
    if (!papers) {
      console.warn('[paper-loader] 清单未加载，跳过按需加载');
      return;
    }
    const key = namedPaper(page.location.search);
    const entry = papers.find((paper) => paper.id === key);
    if (!entry) return;

    const minutes = (entry.sections ?? []).flatMap((section) =>
      section?.key && section.minutes ? [[section.key, section.minutes] as const] : [],
    );
    page.KorvaPaperSections ??= {};
    page.KorvaPaperSections[entry.id] = Object.fromEntries(minutes);

    if (page.ExamPapersV2?.papers?.[key]) return;
    // Built from the list alone; nothing else of the address gets into the page.
    const file = entry.file || `papers/${entry.id}.js`;
    page.document.write(`<script src="${file}?v=${settings.release}"></script>`);
  } catch (error) {
    console.error('[paper-loader] 加载失败:', error);
  }
}
