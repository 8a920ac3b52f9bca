/** Tells which parts of the official exams are confirmed, and which still wait for official documents. */
import { whenReady } from '@/lib/page/ready';

export type DocStatus = 'verified' | 'awaiting-official-doc';
type Marked = { doc_status?: string; doc_note?: string };

/** Descriptive fields, texts and numbers. */
export type PartRecord = Marked & { part?: number | string; task?: string; [field: string]: unknown };
export type VariantRecord = Marked & { sections?: Record<string, { parts?: PartRecord[] }> };
export type FamilyRecord = Marked & { variants?: Record<string, VariantRecord> };
export type ExamStructure = Record<string, FamilyRecord>;

type Awaiting = { variant: string; section: string; part: number | string; task: string };
type FamilyReport = { variants: number; totalParts: number; awaitingParts: number; awaitingList: Awaiting[] };
export type AuditReport = {
  totalParts: number;
  verifiedParts: number;
  awaitingParts: number;
  families: Record<string, FamilyReport>;
};

declare global {
  interface Window {
    EXAM_REGISTRY?: ExamStructure;
    EXAM_REGISTRY_STATUS?: AuditReport;
  }
}

/** What a writer leaves where a fact isn't confirmed. */
const NEEDLE_WAIT = ['TO_VERIFY', 'awaiting', 'likely', '等待官方资料确认'];

/**
 * The search is for a substring and minds case: "probably, likely 5" is open, "Likely" is not.
 * Number.isNaN converts nothing, so undefined, null, lists and nested records are never open.
 */
const isOpen = (value: unknown) =>
  typeof value === 'string' ? NEEDLE_WAIT.some((needle) => value.includes(needle)) : Number.isNaN(value);

/** Marks a record by its own texts and numbers; `status` holds where none of them is open. */
export function decorate<Of extends object>(record: Of, status?: string, note?: string): Of & Marked {
  // The same object under a wider type, not a copy: the marks land on the caller's record.
  const marked: Of & Marked = record;
  // Marks of an earlier run are among these values. "awaiting-official-doc" contains "awaiting",
  // so a part once marked as waiting waits in later runs too.
  const waits = Object.values(record).some(isOpen);
  marked.doc_status = waits ? 'awaiting-official-doc' : status || 'verified';
  // A note is dropped only for a record that is settled under an explicit "verified"; a "draft"
  // keeps its note.
  if (note && (waits || status !== 'verified')) marked.doc_note = note;
  return marked;
}

const statusOf = (waits: boolean): DocStatus => (waits ? 'awaiting-official-doc' : 'verified');

/**
 * Counts the parts of one family and, on the way, writes doc_status on its parts, its variants and
 * the family itself. Sections get no mark.
 */
function auditFamily(family: FamilyRecord): FamilyReport {
  const report: FamilyReport = { variants: 0, totalParts: 0, awaitingParts: 0, awaitingList: [] };
  for (const [variant, record] of Object.entries(family.variants ?? {})) {
    // The count runs through the whole family, so a variant waits only if it raised it: from 2 to
    // 3 it waits, from 2 to 2 it is verified. A variant without parts is therefore verified.
    const before = report.awaitingParts;
    report.variants++;
    for (const [section, { parts = [] }] of Object.entries(record.sections ?? {}))
      for (const part of parts) {
        report.totalParts++;
        // This call also marks the part, so it has to run for verified parts as well.
        if (decorate(part, 'verified').doc_status === 'verified') continue;
        report.awaitingParts++;
        const task = String(part.task ?? '').slice(0, 80);
        report.awaitingList.push({ variant, section, part: part.part ?? '?', task });
      }
    record.doc_status = statusOf(report.awaitingParts > before);
  }
  family.doc_status = statusOf(report.awaitingParts > 0);
  return report;
}

/**
 * Audits family by family, then sums up their reports. A missing registry gives a report of zeros
 * with no families.
 */
export function processAll(registry: ExamStructure | undefined): AuditReport {
  const families = Object.fromEntries(
    Object.entries(registry ?? {}).map(([key, family]) => [key, auditFamily(family)]),
  );
  const sum = (of: 'totalParts' | 'awaitingParts') =>
    Object.values(families).reduce((total, family) => total + family[of], 0);
  const [totalParts, awaitingParts] = [sum('totalParts'), sum('awaitingParts')];
  return { totalParts, verifiedParts: totalParts - awaitingParts, awaitingParts, families };
}

/** Audits the registry of the page, if there is one. */
export function start(page: Window | undefined = globalThis.window): AuditReport | null {
  // Outside a browser the default page is undefined, which ends here like a page without a
  // registry.
  if (!page?.EXAM_REGISTRY) return null;
  page.EXAM_REGISTRY_STATUS = processAll(page.EXAM_REGISTRY);
  return page.EXAM_REGISTRY_STATUS;
}

/** The registry may come with a later script. */
export function startAudit(): void {
  try {
    // A report, even one of zeros, is an object and thus ends the search; only null goes on to the
    // second attempt.
    if (start()) return;
  } catch (error) {
    console.warn('[exam-registry]', error);
  }
  // Reached when there was no registry yet, and also after an audit that threw.
  whenReady(start);
}
