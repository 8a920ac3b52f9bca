/** What one says who has listened, whatever was told. */
import { cut, isChinese } from '@/syllabus/base/cut';
import type { Line, Talk } from '../talk';
import type { Question } from './subjects';

/** Whether a message can be followed: it tells something in words that the base knows, or is a short answer to what was asked. */
export function tellsSomething(text: string, asked?: Question): boolean {
  if (/^\d+\D?$/.test(text)) return !!asked;
  const words = cut(text, 6).filter(({ text: one }) => isChinese(one));
  const isKnown = words.filter(({ word }) => word).length > words.length * 0.7;
  if (!isKnown || !words.length) return false;
  if (words.length < 3) return !!asked && answersShortly(text, asked.ask[0]);
  // The base gives no class to phrases like 做饭.
  return words.some(({ word }) => word && /[动形数]|^$/.test(word.classes));
}

/** 十点 tells when and 七岁 how old; where a thing or a deed is asked for, nearly any word will do. */
function answersShortly(text: string, question: string): boolean {
  if (/叫什么|哪国|住在哪/.test(question)) return false;
  if (/几|多[大少长久]/.test(question)) return /[\d零一二两三四五六七八九十半几]|多|长|不|没/.test(text);
  return true;
}

/** Nothing that could have a mistake in it is said back, and nothing praised that may be none. */
const tones: [RegExp, Line[]][] = [
  [/因为/, [['哦，我明白了。', 'Ah, je comprends.', 'Oh, I see now.']]],
  [
    /^(?!.*[不没]).*(?:好玩|好吃|好看|好听|有意思|高兴|开心|漂亮|舒服|可爱|快乐)/,
    [
      ['真好！', 'C’est bien !', 'How nice!'],
      ['太好了。', 'Super.', 'Great.'],
    ],
  ],
  [/没意思|无聊/, [['那我们多说说话吧。', 'Alors, bavardons un peu.', 'Then let’s have a chat.']]],
  [/难过|伤心|害怕|担心|寂寞|紧张|想家/, [['真不容易。', 'Ce n’est pas facile.', 'That’s not easy.']]],
  [
    /^(?!.*[不没]).*(?:打算|我.{0,3}[想要](?!家|[你他她]|我)|明年|下个)/,
    [
      ['那很好啊。', 'C’est une bonne idée.', 'That sounds good.'],
      ['哦，真好。', 'Ah, c’est bien.', 'Oh, that’s nice.'],
    ],
  ],
  [
    /^(?!.*[不没]).*(?:累|忙|难|疼|病|贵)/,
    [
      ['哦，是这样。', 'Ah, je vois.', 'Oh, I see.'],
      ['嗯，我知道。', 'Oui, je sais.', 'Yes, I know.'],
    ],
  ],
  [
    /./,
    [
      ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.'],
      ['哦，是这样啊。', 'Ah, c’est donc ça.', 'Oh, is that so.'],
      ['嗯，好。', 'D’accord.', 'All right.'],
    ],
  ],
];

/** So short an answer needs no word every time. */
const short = 6;

/** Never the same twice. */
export function toneOf(told: string, { memory }: Talk): Line[] {
  if (told.length <= short && memory.pending && memory.seen.length % 2) return [];
  const lines = tones.find(([pattern]) => pattern.test(told))![1];
  const said = memory.last?.lines.map(([zh]) => zh) ?? [];
  const fresh = lines.filter(([zh]) => !said.includes(zh));
  return [fresh[memory.seen.length % fresh.length] ?? lines[0]!];
}
