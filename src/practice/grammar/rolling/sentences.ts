/** Fetches the sentences of a level, all or those of one grammar point. */
import { isRecord, textOf } from '@/lib/device/storage';

export type RollingSentence = {
  text: string;
  pinyin: string;
  fr: string;
  en: string;
  /** The word that the exercise with gaps hides. */
  gap: string;
};
export type Sentences = {
  list: RollingSentence[];
  /** What the grammar point is called, when there are sentences of it. */
  pointName: string;
};

/** The sentences of the point that `g` names, or all where none has it. */
export function chosen(items: unknown, g: string): Sentences {
  const all = Array.isArray(items) ? items.filter(isRecord) : [];
  const tagOf = ({ grammar }: Record<string, unknown>) =>
    Array.isArray(grammar) ? grammar.map(textOf).find((tag) => tag.includes(g)) : undefined;
  const own = g ? all.filter(tagOf) : [];
  const name = own[0] && tagOf(own[0])!.split(`${g}-`)[1];
  const list = (own.length ? own : all).flatMap(({ zh, pinyin, translations, gap }): RollingSentence[] => {
    const { fr, en } = isRecord(translations) ? translations : {};
    if (!textOf(zh)) return [];
    return [{ text: textOf(zh), pinyin: textOf(pinyin), fr: textOf(fr), en: textOf(en), gap: textOf(gap) }];
  });
  return { list, pointName: name ?? '' };
}

async function getJson(path: string): Promise<unknown> {
  const answer = await fetch(path, { cache: 'no-store' });
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** Where each level has its file. Without the registry, the usual place is tried. */
let registry: Promise<unknown> | undefined;
const loadReg = () => (registry ??= getJson('../data/hsk30/content-registry.json').catch(() => undefined));

const fbCore = (level: string) => `../data/hsk30/hsk${level === '7' ? '79' : level}-core-sentences-v1.json`;

async function urlFor(level: string): Promise<string> {
  let place = await loadReg();
  for (const key of ['index', 'core_sentences', level]) place = isRecord(place) ? place[key] : undefined;
  const dataUrl = isRecord(place) ? textOf(place['dataUrl']) : '';
  return dataUrl ? `../${dataUrl}` : fbCore(level);
}

export async function loadSentences(level: string, g: string): Promise<Sentences> {
  const file = await getJson(await urlFor(level));
  return chosen(isRecord(file) ? file['items'] : undefined, g);
}
