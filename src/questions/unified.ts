/** One form for the questions of every source: what the controls draw and the grader judges. */
import { type Locale, type LocalisedText, pick } from '@/lib/locale';
import { materialsText, pictureLabel, seenIn } from './in-words';
import type { ExamQuestionRecord, ImageItem, MaterialItem, QuestionOption } from './record';
import { isMode, type ResponseMode, types } from './types';

/** `image` is the address of the picture that stands for the option, and `seen` what it shows. */
export type UnifiedOption = { key: string; content: string; image?: string; seen?: string };

export type UnifiedQuestion = {
  id: string;
  /** The task, as papers name it. */
  type: string;
  responseMode: ResponseMode;
  series: string;
  /** Like "hsk1". */
  level: string;
  /** The text that results and the error book show; it tells what was heard and seen. */
  stem: string;
  /** What stands above the controls. */
  materials: MaterialItem[];
  options: UnifiedOption[];
  /** The right-hand sentences of a matching question. */
  partners: UnifiedOption[];
  /** The key that the grader of the response mode compares with; missing when the question carries none. */
  correct?: unknown;
  analysis: string;
};

/** Whether the layers that every question needs are there. */
export const isQuestion = (question: ExamQuestionRecord | undefined): boolean =>
  !!question?.id && !!question.interaction?.type && Array.isArray(question.content?.items);

/** Papers name some interactions in other ways: by their options, they are a choice of one; without, something to write. */
export const modeOf = ({ interaction }: ExamQuestionRecord): ResponseMode =>
  isMode(interaction.type) ? interaction.type : interaction.options?.length ? 'select_one' : 'type_text';

/** Question-bank rows name the text of an option `content`. */
const textOf = (option: QuestionOption & { content?: string }, locale: Locale) =>
  pick(option.label ?? option.content, locale);

/** Labels may each begin with a letter of their own, like "A. ", "A " or "L1: "; the controls show keys by themselves. */
function withoutLetters(labels: string[]): string[] {
  const letters = labels.map((label) => label.match(/^([A-F]|L\d)[.:]? /)?.[0]);
  const lettered = !letters.includes(undefined) && new Set(letters).size === labels.length;
  return lettered ? labels.map((label, place) => label.slice(letters[place]!.length)) : labels;
}

/** Pictures labelled by the letter of an option, and the two sides of a matching question, are drawn as controls. */
export const isControl = (item: MaterialItem) =>
  item.kind === 'image' ? !!pictureLabel(item).key : item.kind === 'text' && /^[LR]\d+: /.test(item.text);

const imageOf = (items: readonly MaterialItem[], key: string) =>
  items.find((item): item is ImageItem => item.kind === 'image' && pictureLabel(item).key === key);

/**
 * Converts a question of a paper. Pictures that are options move from the materials to their options, and the two sides of
 * a matching question into its controls, so that a learner touches what he chooses.
 */
export function unify(
  question: ExamQuestionRecord,
  series: string,
  level: string,
  locale: Locale,
): UnifiedQuestion {
  const responseMode = modeOf(question);
  const items = question.content.items;
  const given = question.interaction.options ?? [];
  const contents = withoutLetters(given.map((option) => textOf(option, locale)));
  const options = given.map(({ key }, place): UnifiedOption => {
    const image = imageOf(items, key);
    return { key, image: image?.src, seen: image && seenIn(image, locale), content: contents[place]! };
  });
  return {
    id: question.id,
    type: question.template?.name ?? question.interaction.type,
    responseMode,
    series,
    level,
    stem: materialsText(items),
    materials: items.filter((item) => !isControl(item)),
    options,
    partners: [],
    ...types[responseMode].fromPaper(question, options),
    analysis: pick(question.scoring?.explanation as LocalisedText | undefined, locale),
  };
}
