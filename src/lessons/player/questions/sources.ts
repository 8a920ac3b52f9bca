/** What the texts of a lesson offer for questions. */
import type { LessonLine, Slots, Story, Turn } from '../../lesson';
import type { ContextSources } from '../contract';
import { scenesOf } from '../reading/units';
import { isHan, syllables } from '../shell/chinese';

/** Gives a piece of a text the quotation marks that it lost when it was cut out. */
function withQuotes(piece: string): string {
  let [unopened, open] = [0, 0];
  for (const [mark] of piece.matchAll(/[“‘「『”’」』]/g))
    if (/[“‘「『]/.test(mark)) open++;
    else if (open) open--;
    else unopened++;
  return `${unopened ? '“' : ''}${piece}${open ? '”' : ''}`;
}

/** Shorter ones say too little to be asked about. */
const shortest = 6;

const characters = (text: string) => [...text].filter(isHan).length;

/** The sentences of a story. Each has the meaning of its paragraph, which tells a missing word from others that fit. */
export const sentencesOf = ({ paragraphs = [] }: Story): ContextSources['sents'] =>
  paragraphs.flatMap(({ zh = '', py = '', fr, en }, i) => {
    const each = syllables(zh, py) ?? [];
    let read = 0;
    return (zh.match(/[^。！？]*[。！？]|[^。！？]+$/g) ?? []).flatMap((piece) => {
      const text = piece.replace(/^[”’」』"\s]+|\s+$/g, '');
      const own = each.slice(read, (read += characters(text))).join(' ');
      const whole = withQuotes(text);
      if (whole.replace(/[“”‘’「」『』"\s]/g, '').length < shortest) return [];
      return { zh: whole, py: own, fr, en, par: i + 1 };
    });
  });

/** The first scene in which enough is said to be put in order. */
export const turnsOf = (dialogue: Slots['dialogue']): Turn[] => [
  ...(scenesOf(dialogue).find(({ turns }) => turns?.length >= 3)?.turns ?? []),
];

/** The pinyin of a line without one of its words. */
export function pinyinAround({ zh, py = '' }: Pick<LessonLine, 'zh' | 'py'>, word: string): string {
  const each = syllables(zh, py) ?? [];
  let read = 0;
  return zh
    .split(word)
    .flatMap((part) => {
      const own = each.slice(read, read + characters(part));
      read += characters(part) + characters(word);
      return own;
    })
    .join(' ');
}
