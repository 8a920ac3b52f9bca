/*
 * Holds the logic of the practice centres that needs no screen: picking a text by language,
 * grading, counting shares, and keeping settings and learning records. isRight chooses the
 * comparison by the question's answer mode, and the text modes bring both sides into one form
 * before comparing. The storage functions take the store as an argument and report failure through
 * their return value.
 */
import type { DeviceKey, LearnerKey } from '@/lib/device/keys';
import { isRecord, readJson, readText, type Store, writeJson } from '@/lib/device/storage';
import type { MockAnswer, MockQuestion, PracticeAnswerRecord, TranslatableText } from './contract';

/**
 * Serves both as the source of the type and as the list against which a stored language is
 * checked.
 */
const languages = ['en', 'fr', 'zh'] as const;
export type Language = (typeof languages)[number];

/** A text in a language, else in English, else the given member of it. */
export function pickText(text: TranslatableText | undefined, language: Language, field = 'zh'): string {
  // A plain string has no translations and is returned whatever the language.
  if (!text || typeof text === 'string') return text || '';
  const { translations = {}, zh } = text;
  return (
    translations[language] ||
    translations['en'] ||
    (text as Record<string, unknown>)[field]?.toString() ||
    zh ||
    ''
  );
}

/**
 * Case, white space and the listed punctuation do not count: '你好，李老师！' and '你好 李老师' both become
 * '你好李老师'.
 */
const asText = (text: string) => text.toLowerCase().replace(/[，。！？、,.!?\s]/g, '');
/**
 * NFD must come first, as it splits letters from their marks; without it neither replacement would
 * find anything in 'ǚ'. 'Nǚ’ér' becomes 'nv’er': ü turns into v, then the tone marks go.
 * Apostrophes and digits stay and have to agree.
 */
const asPinyin = (text: string) =>
  text
    .toLowerCase()
    .replace(/\s/g, '')
    .normalize('NFD')
    .replace(/u\u0308/g, 'v')
    .replace(/[\u0300\u0301\u0304\u030c]/g, '')
    .normalize('NFC');

/**
 * Reads the given text and the accepted ones in the same way, so differences that `read` removes
 * do not count. An empty answer is never right.
 */
const isOneOf =
  (read: (text: string) => string) =>
  (given: string | undefined, answer: string, variants: string[] = []): boolean =>
    !!given && [answer, ...variants].some((one) => read(one ?? '') === read(given));

export const checkTextAnswer = isOneOf(asText);
export const checkPinyin = isOneOf(asPinyin);

/**
 * flat() makes a new list, so sorting does not reorder the question's own answer. The order of
 * letters is ignored, but a letter too many still counts.
 */
const sorted = (value: MockAnswer) => JSON.stringify([value ?? []].flat().sort());
const inPairs = (value: MockAnswer) => JSON.stringify(Object.entries(value ?? {}).sort());

/** Longer free texts count as right: nobody reads them here. */
const longEnough = 5;

/**
 * `given` must have the shape that givenAnswer in screen.tsx builds for the mode: a letter, a
 * list, a text or a map.
 */
export function isRight(question: MockQuestion, given: MockAnswer): boolean {
  const { answer_mode, grading_mode, answer, answer_variants } = question;
  const text = typeof given === 'string' ? given : '';
  switch (answer_mode) {
    case 'choice':
      // No choice arrives as an empty text and is wrong, whatever the answer says.
      return !!text && text === answer;
    case 'multi_select':
      return sorted(given) === sorted(answer);
    case 'input':
      if (grading_mode === 'semantic') return text.length > longEnough;
      return (grading_mode === 'pinyin' ? checkPinyin : checkTextAnswer)(
        text,
        String(answer),
        answer_variants,
      );
    case 'ordering':
      // Compared word by word in order, so the answer must list the `zh` texts of the options.
      return JSON.stringify(given) === JSON.stringify(answer);
    case 'matching':
      return inPairs(given) === inPairs(answer);
    default:
      // A speech question counts as right without a look at the answer; an unknown mode is wrong.
      return answer_mode === 'speech';
  }
}

export function formatAnswer(answer: MockAnswer): string {
  if (Array.isArray(answer)) return answer.join(' ');
  if (!answer) return '(empty)';
  // Pairs are shown as JSON, for example {"a":"1"}.
  return typeof answer === 'string' ? answer : JSON.stringify(answer);
}

export type Share = { right: number; total: number };

/** The answers of each centre, in the order in which the centres came. */
export function byCentre(results: PracticeAnswerRecord[]): Map<string, Share> {
  // A Map keeps the order of insertion, so a centre stands where its first answer came.
  const shares = new Map<string, Share>();
  for (const { center, is_correct } of results) {
    const { right, total } = shares.get(center) ?? { right: 0, total: 0 };
    shares.set(center, { right: right + (is_correct ? 1 : 0), total: total + 1 });
  }
  return shares;
}

export const percent = ({ right, total }: Share, decimals = 0): string =>
  total ? ((100 * right) / total).toFixed(decimals) : '0';

const settingsKey = 'korvanest_practice_settings' as DeviceKey;
export type Settings = { showPinyin: boolean; showTranslation: boolean; currentLang: Language };

/**
 * Undefined means that nothing usable is stored; the caller then keeps its defaults.
 */
export function readSettings(store: Store | undefined): Settings | undefined {
  const kept = readJson(store, settingsKey);
  if (!isRecord(kept)) return undefined;
  return {
    showPinyin: kept['showPinyin'] !== false,
    showTranslation: kept['showTranslation'] !== false,
    currentLang: languages.find((one) => one === kept['currentLang']) ?? 'en',
  };
}
export const keepSettings = (store: Store | undefined, settings: Settings): boolean =>
  writeJson(store, settingsKey, settings);

const recordsKey = 'korvanest_learning_records' as LearnerKey<'laterLast'>;
const most = 500;

/** Appends an answer to the records of the device. Tells whether it is safe: an unreadable list stays as it is. */
export function keepRecord(
  store: Store | undefined,
  question: MockQuestion,
  right: boolean,
  now = new Date(),
): boolean {
  // Tells a list that does not exist yet from one that cannot be read: without stored text the
  // list starts empty, while text that does not parse to a list ends in false and is not
  // overwritten.
  const kept = readText(store, recordsKey) ? readJson(store, recordsKey) : [];
  if (!Array.isArray(kept)) return false;
  const record = {
    user_id: 'local_user',
    question_id: question.question_id,
    session_id: `session_${now.getTime()}`,
    result: right ? 'correct' : 'wrong',
    score: right ? 1 : 0,
    response_time_ms: 0,
    attempts: 1,
    hints_used: 0,
    center: question.primary_center,
    skills: question.skills ?? [],
    created_at: now.toISOString(),
  };
  // The new record goes last and the oldest fall out at the front, so the list never grows past
  // 500.
  return writeJson(store, recordsKey, [...kept, record].slice(-most));
}
