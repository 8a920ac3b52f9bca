/** Items of any type of the table, wherever they come from. */
import { shuffled } from '@/lib/chance';
import type { Locale } from '@/lib/locale';
import { metAll } from '@/lib/progress/met';
import { fetchItems, fetchPictures, fetchStories, fetchTalks } from '../data';
import type { Item } from '../item';
import type { Picture, Story, Talk } from '../texts';
import { questionTypes } from '../types/table';
import { fitting, isWithin, worthwhile } from './fitting';
import { described, heardPicture } from './picture-items';
import type { PracticeSet, Wanted } from './set';
import { comprehension, judgement, ownText, summary } from './story-items';
import { heardQuestion, matched, ownReply } from './talk-items';
import { aboutTexts } from './texts-for';

type Source = (wanted: Wanted) => Promise<Item[]>;

/** All that can be made of each text. */
const from =
  <T>(
    fetch: (locale: Locale, level: string) => Promise<T[]>,
    make: (text: T, level: string) => Item[],
  ): Source =>
  async (wanted) =>
    (await aboutTexts(wanted, fetch, make)).flat();

const fromTalks = (make: (talk: Talk, at: number, level: string) => Item) =>
  from(fetchTalks, (talk, level) => talk.map((_, at) => make(talk, at, level)));
const fromPictures = (make: (picture: Picture, level: string) => Item) =>
  from(fetchPictures, (picture, level) => (picture.isEasy ? [] : [make(picture, level)]));
const fromStories = (make: (story: Story, at: number, level: string) => Item) =>
  from(fetchStories, (story, level) => story.questions.map((_, at) => make(story, at, level)));

const long = fromStories((story, at, level) => comprehension(story, at, level, 'heard'));

/** Types that aren't made from single words and sentences. */
const sources: Record<string, Source> = {
  listen_dialog_pick: fromTalks(heardQuestion),
  open_response: fromTalks((talk, at, level) => ownReply(talk, at, level, false)),
  oral_response: fromTalks((talk, at, level) => ownReply(talk, at, level, true)),
  read_matching: from(fetchTalks, (talk, level) => [matched(talk, level)]),
  listen_image_pick: fromPictures(heardPicture),
  picture_speak: fromPictures((picture, level) => described(picture, level, true)),
  write_picture_essay: fromPictures((picture, level) => described(picture, level, false)),
  read_comprehension_pick: fromStories((story, at, level) => comprehension(story, at, level, 'read')),
  listen_passage_pick: fromStories(judgement),
  listen_long_pick: long,
  listen_long_passage: long,
  read_summary_pick: from(fetchStories, (story, level) =>
    story.lines.length > 2 ? story.lines.map((_, at) => summary(story, at, level)) : [],
  ),
  write_sentence_guided: from(fetchStories, (story, level) => [ownText(story, level)]),
};

/**
 * Items of some types from the files of a level, which follow the course, until there are enough of each type. Who has met
 * little of it also gets some from below.
 */
async function fromPacks(wanted: Wanted, types: string[]): Promise<Item[]> {
  const { level, levels, locale, met, count } = wanted;
  const found: Item[] = [];
  for (const pack of shuffled([...Array(Math.ceil(levels[level]! * met.reach)).keys()])) {
    const items = await fetchItems(locale, level, pack);
    found.push(...items.filter(({ type }) => types.includes(type)).filter(isWithin(met)));
    // So that they can be mixed.
    if (types.every((type) => found.filter((item) => item.type === type).length * types.length >= count))
      return found;
  }
  const below = String(Number(level) - 1);
  return met.ahead.length && levels[below]
    ? [...found, ...(await fromPacks({ ...wanted, level: below, met: metAll }, types))]
    : found;
}

/** One of each list in turn, and no two about the same sentence or word. */
export function dealt(lists: Item[][], count: number): Item[] {
  const seen = new Set<string>();
  const left = lists.map((list) => [...list]);
  const chosen: Item[] = [];
  const takeFrom = (list: Item[]) => {
    const item = list.find(({ sourceRef }) => !seen.has(sourceRef));
    list.splice(0, item ? list.indexOf(item) + 1 : list.length);
    if (!item || chosen.length === count) return;
    seen.add(item.sourceRef);
    chosen.push(item);
  };
  while (chosen.length < count && left.some((list) => list.length)) left.forEach(takeFrom);
  return chosen;
}

/** A quick, varied start: what takes a whole text or a long answer has pages of its own. */
const mixed = [
  'vocab_pick',
  'read_cloze_pick',
  'order_input',
  'listen_dialog_pick',
  'read_find_error_pick',
  'write_pinyin_input',
  'common_multi_select',
  'listen_image_pick',
  'translate_cn_to_foreign_input',
  'listen_dictation_input',
];

export async function ofTypes(wanted: Wanted, types: string[]): Promise<Item[]> {
  const known = wanted.hears ? types : types.filter((type) => !/^(listen|shadow)/.test(type));
  const own = known.filter((type) => !sources[type]);
  const [packed, ...others] = await Promise.all([
    own.length ? fromPacks(wanted, own) : [],
    ...known.flatMap((type) => (sources[type] ? sources[type](wanted) : [])),
  ]);
  const lists = [...own.map((type) => packed.filter((item) => item.type === type)), ...others];
  const fit = lists.map((list) => fitting(shuffled(list), wanted));
  return worthwhile(dealt(fit, wanted.count), wanted);
}

/** The types of the address, official or not; without any, a mixture. */
export const training: PracticeSet = (wanted) => {
  const asked = wanted.address.get('types')?.split(',').filter(Boolean);
  return ofTypes(wanted, asked?.length ? questionTypes.expandToEngineCodes(asked) : mixed);
};

/** A page for one type. */
export const only =
  (...types: string[]): PracticeSet =>
  (wanted) =>
    ofTypes(wanted, types);
