/** The official exams, part by part. What our own papers don't follow yet is left to verify. */
import { planOf } from '@/questions/at-build/plans';
import type { ExamStructure, PartRecord, VariantRecord } from '../audit';

const unknown: VariantRecord = {
  sections: { paper: { parts: [{ part: 1, task: 'TO_VERIFY', count: 'TO_VERIFY', duration: 'TO_VERIFY' }] } },
};

/** A level whose papers we write: their plan follows the official exam. */
function planned(level: number, code: string): VariantRecord {
  const { parts, minutes = {} } = planOf(`hsk${level}_${code}`);
  const sections: Record<string, { parts: PartRecord[] }> = {};
  for (const { section, template, count, task } of parts) {
    const list = (sections[section] ??= { parts: [] }).parts;
    list.push({ part: list.length + 1, task: task['zh-CN'], template, count, duration: minutes[section]! });
  }
  return { sections };
}

const variants = (keys: string) => ({
  variants: Object.fromEntries(keys.split(' ').map((key) => [key, structuredClone(unknown)])),
});

export const examStructure = (): ExamStructure => ({
  hsk: { variants: { 1: planned(1, '10901'), 2: planned(2, '20901'), ...variants('3 4 5 6 79').variants } },
  hskk: variants('c m s'),
  bct: variants('a b'),
  yct: variants('1 2 3 4'),
});
