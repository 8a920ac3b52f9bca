/** A question of the placement test, as the bank holds it. */
import type { Locale } from '@/lib/locale';
import type { LiteQuestionRecord } from '@/syllabus/items/item';

export type ResponseMode = 'select_one' | 'select_multi' | 'order' | 'type_text';
export type PlacementOption = { key: string; content: string };
/** Something to read or to hear: a recording, or the Chinese that the device speaks where there is none. */
export type PlacementMaterial = { text: string } | { kind: 'audio'; refId: string; say?: string };

export type PlacementItemRecord = {
  id: string;
  type: string;
  /** 1 to 7; 7 stands for the band 7–9. */
  level: number;
  responseMode: ResponseMode;
  stem?: string;
  materials?: PlacementMaterial[];
  options?: PlacementOption[];
  correct?: string | string[];
  /** All ways to say a translation. */
  grading?: LiteQuestionRecord['grading'];
  /** What makes a typed answer right as well. */
  accepts?: string[];
  analysis?: { text: string };
  /** Items made from the same sentence or word count as one. */
  sourceRef?: string;
  /** The words that it asks for. */
  words?: string[];
  /** What differs for readers of French and of English. Without it, an item speaks Chinese and gives both meanings. */
  by?: Partial<Record<Locale, Partial<PlacementItemRecord>>>;
};

export type PlacementBank = { items: PlacementItemRecord[] };

/** The item in the reader's language. */
export const itemFor = (item: PlacementItemRecord, locale: Locale): PlacementItemRecord => ({
  ...item,
  ...item.by?.[locale],
});

/** What is to be heard, if anything. Of several, the last one counts. */
export const soundOf = ({ materials = [] }: PlacementItemRecord) =>
  materials.findLast((material) => 'kind' in material);
