import { render } from 'preact';
import { followLocale, localised } from '@/i18n/t';
import { remove, safeStore } from '@/lib/device/storage';
import type {} from '../engine/engine';
import { lastResult } from '../engine/store';
import type {} from '../mistakes';
import { type ExamResultRecord, type ExamWrongRecord, lastResultKey } from '../records';
import type {} from '../service';
import { resultFromRow } from './from-row';
import { say } from './texts';
import { ResultView } from './view';

/** A mistake as its paper knows it. */
const factsOf = (wrong: ExamWrongRecord, { paperKey }: ExamResultRecord) => ({
  ...wrong,
  qid: wrong.question_id,
  paper: paperKey,
});

/** The result that the address names, else the latest one of this device. */
export function showResult(root: Element): void {
  const id = location.search.match(/[?&]result_id=(\d+)/)?.[1];
  const store = safeStore();
  let loading = false;

  /** What the device kept, unless the address asks for another result. */
  let read = (): ExamResultRecord | undefined => {
    const kept = lastResult(store);
    return !id || String(kept?.serverId) === id ? kept : undefined;
  };

  function draw(): void {
    document.title = say('metaTitle');
    const result = read();
    const told = result && {
      ...result,
      paper: localised(window.ExamPapersV2?.papers?.[result.paperKey]?.name) || result.paper,
      wrongs: result.wrongs.map((wrong) => window.KorvaMistakes?.tell(factsOf(wrong, result)) ?? wrong),
    };
    render(<ResultView result={told} loading={loading} onRedo={() => remove(store, lastResultKey)} />, root);
  }

  /** Mistakes of a sitting in another language follow a little later. */
  async function drawAll(): Promise<void> {
    draw();
    const result = read();
    const wrongs = (result?.wrongs ?? []).map((wrong) => factsOf(wrong, result!));
    if (await window.KorvaMistakes?.fetch(wrongs)) draw();
  }

  async function load(id: string): Promise<void> {
    const service = window.KorvaExamService;
    if (!service?.isConfigured()) return;
    loading = true;
    const answer = await service.getExamResult(id);
    const row = answer.ok && answer.data;
    if (row) {
      const meta = await service.getPaperMeta(row.paper_key || row.exam_key);
      read = () => resultFromRow(row, (meta.ok && meta.data?.paper_meta) || undefined);
    } else console.warn('[hsk-result] server load failed, fallback to local:', answer);
    loading = false;
    await drawAll();
  }

  // Until here, the page has shown that it is coming.
  root.replaceChildren();
  if (id) void load(id);
  followLocale(drawAll);
}
