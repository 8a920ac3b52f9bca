/**
 * What she says and asks when a learner has told something, found by the words in it, from the files in `lines/`:
 *
 *     # 画 画画儿                                              any of these words, or 去+中国 for both
 *     > 画画儿的时候，时间过得真快。 | French | English          what she says first, in place of saying it back
 *     ? 你一般画什么？ | Tu dessines quoi ? | What do you draw?  what she asks, in the order in which one would
 *     ?了 画得怎么样？ | …                                      where it is done; ?要 where it is to come, ?不 where it isn't so
 *     ?他 {他}常常画吗？ | {Il} dessine souvent ? | Does {he} …?  where it is told of somebody else; ?都 of anybody, at any time
 */
import { readdirSync, readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Line } from '../../talk';

export type Mark = { who: '' | '他' | '都'; how: '' | '了' | '要' | '不' };
export type Written = { mark: Mark; line: Line };
/** `words` all have to be there. */
export type Entry = { words: string[]; says: Written[]; asks: Written[] };

const folder = 'src/assistant/answers/chat/take-up/lines';

/** By the first of its words. */
export const entries = once(() => {
  const all = new Map<string, Entry[]>();
  for (const file of readdirSync(folder)) {
    let says: Written[] = [];
    let asks: Written[] = [];
    for (const line of readFileSync(`${folder}/${file}`, 'utf8').split('\n')) {
      if (line.startsWith('# ')) {
        [says, asks] = [[], []];
        for (const trigger of line.slice(2).trim().split(/\s+/)) {
          const words = trigger.split('+');
          all.set(words[0]!, [...(all.get(words[0]!) ?? []), { words, says, asks }]);
        }
        continue;
      }
      const [, sign, who = '', how = '', text = ''] = line.match(/^([?>])(他|都)?(了|要|不)? (.+)$/) ?? [];
      const [zh = '', fr = '', en = ''] = text.split(' | ');
      if (sign) (sign === '?' ? asks : says).push({ mark: { who, how } as Mark, line: [zh, fr, en] });
    }
  }
  return all;
});
