import { isRecord } from '@/lib/storage';

/** The wrong answers that exams leave on the device. */

/** An entry of the list that the exam screen appends to. Lists of earlier releases may lack any member. */
export type AutoWrongRecord = {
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
export type UnifiedWrongRecord = {
  qid?: string;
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
  /** How the question read in earlier sittings: each shows it in the language of its time. */
  earlier?: string[];
  /** The account has it: the server graded the sitting, or the push-up after a sign-in has sent it. */
  synced?: boolean;
};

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
