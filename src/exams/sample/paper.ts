/** How a sample paper is written down, and what an exam makes of it. */
import { type Locale, pick } from '@/lib/locale';

type Translated<Text extends string> = {
  /** The same texts for those who read another language than Chinese. */
  by?: { [language in Exclude<Locale, 'zh-CN'>]?: { [name in Text]?: string } };
};

/**
 * `meaning` is what the Chinese of a question says, shown with the answers; `model` is one good answer to a question that is
 * answered in one's own words; `seen` is what its picture shows.
 */
export type SampleQuestion = Translated<'question' | 'explanation' | 'meaning' | 'model' | 'seen'> & {
  meaning?: undefined;
  seen?: undefined;
  model?: string;
  type?: string;
  question?: string;
  sentence?: string;
  passage?: string;
  dialogue?: string;
  /** How what is spoken is read, line by line: shown with the answers, never before. */
  pinyin?: string;
  /** Each "A. text". */
  options?: string[];
  answer?: string | boolean;
  image?: string;
  explanation?: string;
  wordLimit?: number;
  /** The official word that it asks for. */
  word?: string;
};

export type SamplePart = { name: string; questions?: SampleQuestion[] };

export type SampleSection = {
  name: string;
  duration?: number;
  questionCount?: number;
  questions?: number;
  score?: number;
  parts?: SamplePart[];
};

export type Hsk3SamplePaperRecord = Translated<'title'> & {
  title: string;
  duration: number;
  totalScore: number;
  passingScore?: number;
  totalQuestions?: number;
  sections: SampleSection[];
};

/** A question in a running exam. */
export type Asked = SampleQuestion & { sectionName: string; partName: string };

export const questionsOf = ({ parts = [] }: SampleSection): SampleQuestion[] =>
  parts.flatMap(({ questions = [] }) => questions);

export const allQuestionsOf = ({ sections }: Hsk3SamplePaperRecord): Asked[] =>
  sections.flatMap((section) =>
    (section.parts ?? []).flatMap((part) =>
      (part.questions ?? []).map((question) => ({
        ...question,
        sectionName: section.name,
        partName: part.name,
      })),
    ),
  );

export const isListening = ({ sectionName }: Asked) => sectionName === '听力';

/** A text of a paper as the reader best understands it. */
export function inLanguage<Text extends string>(
  of: Translated<Text> & { [name in Text]?: string },
  name: Text,
  locale: Locale,
): string {
  const { fr, en } = of.by ?? {};
  return pick({ 'zh-CN': of[name], fr: fr?.[name], en: en?.[name] }, locale);
}

/** Writing is answered in free text. */
const writing = new Set(['write_sentence', 'short_essay', 'picture_essay', 'summary']);

export type Way = 'write' | 'judge' | 'choose' | 'none';

/** How a question is answered. */
export function wayToAnswer({ type = '', options, answer }: SampleQuestion): Way {
  if (writing.has(type)) return 'write';
  if (!options || typeof answer === 'boolean') return 'judge';
  return options.length ? 'choose' : 'none';
}

/** Nobody judges these answers: they are neither right nor wrong. */
export const isFree = (question: SampleQuestion): boolean => wayToAnswer(question) === 'write';

/** "B. 茶" is the choice B with its text. */
export const optionOf = (option: string) => ({ letter: option.charAt(0), text: option.slice(2).trim() });

/** What stands above the answers: nothing where the text itself is what one hears. */
export function stemOf(question: Asked, locale: Locale = 'zh-CN'): string | undefined {
  const { dialogue, passage, sentence } = question;
  const text = inLanguage(question, 'question', locale);
  if (isListening(question) && !dialogue) return passage && text ? text : undefined;
  return text || sentence || '';
}

/** The address of a picture, unless its place was never filled. */
export function pictureOf({ image }: SampleQuestion): string | undefined {
  const address = typeof image === 'string' ? image.trim() : '';
  if (!address || /^图片\s*\d+$/.test(address)) return undefined;
  return address.includes('/') || /\.(png|jpe?g|webp|gif|svg)(\?.*)?$/i.test(address)
    ? address.replaceAll('"', '')
    : undefined;
}
