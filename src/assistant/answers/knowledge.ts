/** What Korva AI knows, in a few words, for whoever asks the teacher. */
import type { Language } from '@/lib/locale';
import { plain } from '@/lib/text';
import { findTopics, sureness } from './assistant/find-topics';
import { topics } from './assistant/topics';
import { partsOf } from './assistant/understand';
import type { Said } from './chat/said';
import type { Line, Talk } from './talk';

/** No more than fits into a talk. */
const longest = { zh: 45, fr: 160, en: 160 };
const sure = 2.6;
/** What it knows of the application or of buying and selling is no small talk. */
const isOnChina =
  /中国|北京|上海|西安|成都|香港|广州|武汉|深圳|杭州|南京|苏州|桂林|重庆|云南|四川|外国人|汉字|声调|中文|汉语|\b(?:chin|character|caractere|pinyin|tones?\b|tons?\b|mandarin)/;

export function knowledge({ text, language: asked }: Said, { language, memory }: Talk): Line | undefined {
  const said = plain(text);
  if (!isOnChina.test(said)) return undefined;
  const found = findTopics(partsOf(text), asked);
  if (sureness(found) < sure) return undefined;
  const topic = topics[found[0]!.id]!;
  const brief = (reader: Language): string => {
    const [first = '', ...more] = topic[reader].split(/(?<=[。！？])|(?<=[.!?]) (?=\p{Lu})/u);
    const [second = ''] = more;
    const both = first + (reader === 'zh' ? '' : ' ') + second;
    return both.length > longest[reader] ? first : both.trim();
  };
  const [fr, en] = [brief('fr'), brief('en')];
  // Beginners read it in their own language.
  const told = asked === 'zh' && memory.level > 2 ? brief('zh') : language === 'fr' ? fr : en;
  return /\{\{/.test(told) ? undefined : [told, fr, en];
}
