import type { Key } from '@/lib/device/keys';
import { isRecord, readList, type Store } from '@/lib/device/storage';
import type { Locale } from '@/lib/locale';
import type { MaterialItem, RawAnswer, SectionKey } from '@/questions/record';

/** What was asked, in its parts: pages draw it from them. */
export type AskedRecord = {
  /** The language of the title, and of all other texts of the mistake. */
  locale: Locale;
  title: string;
  section: SectionKey;
  items: MaterialItem[];
};

/**
 * What every record of a mistake keeps beside the texts that it shows, so that it can be told anew in another language.
 * Records of earlier releases have texts alone.
 */
export type MistakeFacts = {
  /** The id of the question. */
  qid?: string;
  /** The key of its paper. */
  paper?: string;
  /** What the learner answered, as the controls gave it. */
  answer?: RawAnswer;
  asked?: AskedRecord;
};

/**
 * An entry of the list that the exam screen appends to, with the key of its paper. The entry of the same question in the
 * other list knows the rest.
 */
export type AutoWrongRecord = {
  qid?: string;
  c?: string;
  key?: string;
  q?: string;
  mine?: string;
  right?: string;
  analysis?: string;
  date?: string;
  opts?: string[];
  ans?: number;
  type?: string;
  kind?: string;
  level?: string;
};

/** An entry of the list that the grader keeps, and the form of a question in the account's error book. */
export type UnifiedWrongRecord = MistakeFacts & {
  type?: string;
  scene?: string | string[];
  /** The category where it differs from the type. */
  cat?: string;
  stem?: string;
  materials?: unknown[];
  options?: unknown[];
  /** A letter by place, a number or the text of an option. */
  correct?: unknown;
  userAnswer?: unknown;
  correctAnswer?: unknown;
  score?: number;
  maxScore?: number;
  level?: string;
  series?: string;
  analysis?: string;
  ts?: number | string;
  q?: string;
  /** The account has it: the server graded the sitting, or the push-up after a sign-in has sent it. */
  synced?: boolean;
};

/** A mistake in either of the two lists. */
export type Mistake = AutoWrongRecord & UnifiedWrongRecord;

const lists = ['opts', 'options', 'materials'];
/** Readers cope with whatever stands here. */
const free = [
  'scene',
  'answer',
  'correct',
  'userAnswer',
  'correctAnswer',
  'ans',
  'score',
  'maxScore',
  'ts',
  'synced',
];

/** A mistake as it was stored, without what is damaged. */
export function soundMistake(stored: Record<string, unknown>): Mistake {
  const sound = Object.entries(stored).flatMap(([name, value]) => {
    if (free.includes(name)) return [[name, value]];
    if (lists.includes(name)) return Array.isArray(value) ? [[name, value]] : [];
    if (name === 'asked') return isRecord(value) && Array.isArray(value['items']) ? [[name, value]] : [];
    return typeof value === 'object' ? [] : [[name, String(value)]];
  });
  return Object.fromEntries(sound);
}

/** A list of mistakes on the device. */
export const readMistakes = (store: Store | undefined, key: Key): Mistake[] =>
  readList(store, key).filter(isRecord).map(soundMistake);

/** The first text that one of the members holds. */
function firstText(from: Record<string, unknown>, names: string[]): string {
  const found = names.map((name) => from[name]).find((value) => value !== '' && value != null);
  return typeof found === 'object' ? '' : String(found ?? '');
}

export function optionText(option: unknown): string {
  if (!isRecord(option)) return String(option ?? '');
  return firstText(option, ['label', 'key', 'text', 'pinyin']) || JSON.stringify(option);
}

function materialText(material: unknown): string {
  return isRecord(material)
    ? firstText(material, ['text', 'title', 'content', 'pinyin', 'label'])
    : String(material ?? '');
}

/** The question as text; empty when the entry holds none. */
export function questionText({ stem, materials, q }: UnifiedWrongRecord): string {
  const parts = [stem, ...(Array.isArray(materials) ? materials : []).map(materialText)];
  return parts.filter(Boolean).join('\n') || q || '';
}

export function answerText(answer: unknown): string {
  if (answer == null) return '';
  if (Array.isArray(answer)) return answer.map(optionText).join('、');
  return isRecord(answer) ? JSON.stringify(answer) : String(answer);
}

const arrow = ' → ';
/** The answer to "Which sentence is wrong?", with what would be right. */
export const mended = (faulty: string, right: string): string => faulty + arrow + right;
/** A right answer in its parts: the faulty sentence, if it was to be found, and what is right. */
export function faultAndRight(answer: string): { faulty?: string; right: string } {
  const [faulty, right] = answer.split(arrow);
  return right ? { faulty, right } : { right: answer };
}

const trueFalse = /truefalse|true_false|判断对错|判断·|听短语判断|图片词语判断|判断正?误/i;
const answerNames = ['mine', 'right', 'userAnswer', 'correctAnswer'] as const;

/** Older lists write the answers to true-or-false questions as T and F; on screen they are A and B. */
export function withLetters<T extends AutoWrongRecord & UnifiedWrongRecord>(entry: T): T {
  if (!trueFalse.test(`${entry.type} ${entry.q}`)) return entry;
  const letters = answerNames
    .filter((name) => entry[name] != null && entry[name] !== '')
    .map((name) => [name, letter(String(entry[name]).trim())]);
  return { ...entry, ...Object.fromEntries(letters) };
}

function letter(answer: string): string {
  if (answer === 'T') return 'A';
  if (answer === 'F') return 'B';
  return answer
    .replace(/(^|[^A-Za-z])T(?=\s*[.．、]?\s*(?:对|正确|√|是))/g, '$1A')
    .replace(/(^|[^A-Za-z])F(?=\s*[.．、]?\s*(?:错|×|否))/g, '$1B');
}
