/** A question of the bank, as the database keeps it. */

/** Plain, or in the languages of the learner. */
export type RowText = string | Partial<Record<'zh' | 'en' | 'fr', string>>;

/** The text in the reader's language, "zh", "en" or "fr", else in one that it has. */
export function rowText(text: RowText | null | undefined, language: string): string {
  if (!text || typeof text === 'string') return text || '';
  return text[language as 'zh'] || text.zh || text.en || text.fr || '';
}

export type BankRow = {
  id: string;
  /** Holds the number of the level. */
  level: string | number;
  difficulty: number;
  question_type: string;
  presentation_type: string;
  prompt: RowText;
  options: { id: string | number; text: RowText }[];
  /** Missing for whoever isn't signed in, like the explanation. */
  correct_answer?: string | number;
  explanation?: RowText;
  tags?: string[];
  metadata?: unknown;
  /** Like "hsk-vocab-茶". */
  target_vocabulary?: string[];
  vocabulary_reference?: unknown;
  source?: unknown;
  is_published?: boolean;
};
