import { french } from '@/lib/french';
import type { Language } from '@/lib/locale';
import { plain } from '@/lib/text';
import { cut } from '@/syllabus/base/cut';
import type { AssistantAttachmentRecord } from '../../router';
import { asksSomething } from '../facts';
import { findHelp, isCoarse, isInDespair, isUnkind } from '../manners';
import { findChinese, findForeign } from '../reading/dictionary';
import { grammarNamed, usesOf } from '../reading/grammar';
import { foreignOf, hear } from '../reading/hear';
import { inChinese, phraseInChinese } from '../reading/phrases';
import { readPinyin } from '../reading/pinyin';
import { wordQuestion } from '../reading/word-question';
import { groupIn } from '../words/groups';
import { dated, signOf } from './calendar';
import { checkMessage, explainPoint, explainSentence, explainText, explainWord, inBrief } from './explain';
import { aboutLevels } from './levels';
import { beyond, shared } from './relevance';
import { texts } from './texts';
import { type Topic, topics } from './topics';

export type Visitor = {
  message: string;
  ui_lang?: Language;
  attachments?: AssistantAttachmentRecord[];
};
/** `waitsForMessage` after the offer to check one, `offered` after that to tell of a topic. */
type Memory = { waitsForMessage?: boolean; topic?: string; offered?: string };

/** The screen adds the names of attached files. */
const fileNames = /\n*\[Pièces jointes : .*\]\s*$/s;
const asksForCheck =
  /\b(?:check|correct|proofread)\b|verifi|corrige|relis|relire|(?:看看|检查|改)(?:一下|一改)?(?:我?的?(?:中文|消息|句子)|[：:])|对吗(?:[？?：:]|$)/;
const hello = /^(?:bonjour|salut|bonsoir|hello|hi|hey|coucou|你好|您好|嗨)\b[^a-z]*$|^[你您]好[！。!]*$/;
const thanks = /^(?:merci|thanks?|谢谢)/;
const bye = /^(?:au revoir|bye|goodbye|再见|拜拜)/;
const who =
  /who are you|are you (?:an?|real|human|chat\w+)\b|what are you|what can you do|que (?:sais|peux)-tu|qui (?:es-tu|etes-vous)|que (?:savez|pouvez)-vous|你是谁|你会什么|你能做什么/;
const write =
  /\bwrite (?:me|a|an|my)\b|\becri(?:s|vez)\b|\becrire (?:une?|mon|ma)\b|\bredige|\bhomework\b|\bdevoirs\b|帮我写|作文|作业/;
const more =
  /^(?:more|tell me more|go on|and then|encore|(?:dites-m'en|dis-m'en) plus|plus de details?|continue[rz]?|还有呢|继续|多说一点)[ .?!。？！]*$/;

const agrees =
  /^(?:oui|yes(?: please)?|ok(?:ay)?|d'accord|sure|please|go on|vas-y|allez-y|volontiers|好的?|可以|要|是的?)\b[^a-z]*$|^(?:好的?|可以|要|是的?)[。！]*$/;

/** “A visa for Shanghai” asks about visas. */
const places = new Set(['beijing', 'shanghai', 'xian', 'pandas', 'cities']);

/** The topics that a question touches, those first that answer more of it. */
function topicsOf(question: string, reader: Language): { topic: Topic; isSure: boolean }[] {
  const said = plain(question).replace(/[‘’]/g, "'");
  const weight = ({ id, about }: Topic) =>
    [...said.matchAll(about)].reduce((sum, [found]) => sum + found.length, 0) / (places.has(id) ? 3 : 1);
  const rated = topics.map((topic) => ({ topic, weight: weight(topic) })).filter(({ weight }) => weight);
  return rated
    .map((one) => ({
      ...one,
      open: beyond(question, one.topic, reader),
      told: shared(question, one.topic, reader),
    }))
    .sort((a, b) => a.open - b.open || b.told - a.told || b.weight - a.weight)
    .map(({ topic, open }) => ({ topic, isSure: !open }));
}

/** A line that names topics: “See also: tones, politeness”. */
const naming = (label: string, ids: string[], reader: Language) => {
  const names = topics.filter(({ id }) => ids.includes(id)).map(({ name }) => name[reader]);
  return reader === 'zh' ? `${label}${names.join('、')}` : `${label} ${names.join(', ')}`;
};
const favourites = ['itinerary', 'visa', 'start', 'tones', 'food', 'money', 'trains', 'spring'];

function tell(topic: Topic, reader: Language, now: number): string {
  return `${dated(topic.text[reader], reader, now)}\n${naming(texts[reader].also, topic.near, reader)}`;
}

/** What a question about a word is answered with. */
function aboutWord(message: string, reader: Language): string | undefined {
  const question = wordQuestion(message);
  if (!question) return undefined;
  const { noWord, sayIt } = texts[reader];
  if (question.about === 'chinese') {
    const entries = findForeign(question.word, foreignOf(question.word, reader));
    if (entries.length)
      return entries
        .slice(0, 2)
        .map((entry) => explainWord(entry, reader))
        .join('\n\n');
    const chinese = inChinese(question.word, foreignOf(question.word, reader));
    return chinese ? `${sayIt}\n${explainSentence(chinese, reader)}` : undefined;
  }
  const words = question.about === 'difference' ? question.words : [question.word];
  const uses = /use|difference/.test(question.about) ? words.map(usesOf) : [[]];
  if (uses.every(({ length }) => length))
    return uses
      .map((points, i) => [words[i], ...points.map((point) => explainPoint(point, reader))].join('\n'))
      .join('\n\n');
  const entries = words.flatMap((word) => findChinese(word)[0] ?? []);
  if (entries.length === words.length) return entries.map((entry) => explainWord(entry, reader)).join('\n\n');
  // A whole sentence is explained by its words.
  const text = words.join('、');
  return cut(text, 6).length > 1 ? explainSentence(text, reader) : `${noWord} ${text}`;
}

function aboutFiles(files: AssistantAttachmentRecord[], reader: Language): string[] {
  const { picture, document } = texts[reader];
  const parts = files.flatMap((file) =>
    file.kind === 'text' ? [`${file.name}\n${explainText(String(file.text), reader)}`] : [],
  );
  if (files.some(({ kind }) => kind === 'image')) parts.push(picture);
  if (files.some(({ kind }) => kind === 'doc')) parts.push(document);
  return parts;
}

function answer(
  message: string,
  reader: Language,
  memory: Memory,
  now: number,
): { text: string; memory: Memory } {
  const said = texts[reader];
  const question = plain(message).replace(/[‘’]/g, "'").trim();
  const plainly = (text: string): { text: string; memory: Memory } => ({ text, memory: {} });
  const about = (topic: Topic) => ({ text: tell(topic, reader, now), memory: { topic: topic.id } });
  const { zh } = hear(message, reader);

  if (isInDespair(message)) return plainly(findHelp[{ zh: 0, fr: 1, en: 2 }[reader]]!);
  if (!wordQuestion(message) && (isCoarse(message) || isUnkind(message))) return plainly(said.kindly);
  if (asksForCheck.test(question)) {
    const chinese = message.match(/\p{Script=Han}.*/su)?.[0];
    const own = reader === 'zh' ? message.match(/[：:]\s*(.+)$/s)?.[1] : chinese;
    return own
      ? plainly(checkMessage(own, reader))
      : { text: said.sendMessage, memory: { waitsForMessage: true } };
  }
  if (write.test(question)) return { text: said.notWriting, memory: { waitsForMessage: true } };
  const group = groupIn({ zh, text: message });
  if (group)
    return plainly(
      group.words
        .slice(0, 10)
        .map((one) => inBrief(findChinese(one)[0]!, reader))
        .join('\n'),
    );
  const word = aboutWord(message, reader);
  if (word) return plainly(word);
  if (memory.waitsForMessage && zh) return plainly(checkMessage(zh, reader));
  if (hello.test(question)) return plainly(said.hello);
  if (thanks.test(question)) return plainly(said.thanks);
  if (bye.test(question)) return plainly(said.bye);
  if (who.test(question)) return plainly(`${said.who}\n${naming(said.offer, favourites, reader)}…`);

  const offered = topics.find(({ id }) => id === memory.offered);
  if (offered && agrees.test(question)) return about(offered);
  const before = topics.find(({ id }) => id === memory.topic);
  if (before && more.test(question)) return about(topics.find(({ id }) => id === before.near[0])!);
  const sign = signOf(question, reader);
  if (sign)
    return {
      text: `${sign}\n${about(topics.find(({ id }) => id === 'zodiac')!).text}`,
      memory: { topic: 'zodiac' },
    };
  const levels = aboutLevels(message, reader);
  if (levels) return plainly(levels);
  const touched = topicsOf(message, reader);
  if (touched[0]?.isSure) return about(touched[0].topic);
  const points = grammarNamed(question);
  if (points.length) return plainly(points.map((point) => explainPoint(point, reader)).join('\n'));

  // A word by itself, from either side; and Chinese sent by somebody who reads another language.
  const entries = zh
    ? findChinese(zh.replace(/[。！？]/g, ''))
    : findForeign(message, foreignOf(message, reader));
  if (entries.length)
    return plainly(
      entries
        .slice(0, 2)
        .map((entry) => explainWord(entry, reader))
        .join('\n\n'),
    );
  if (zh && (reader !== 'zh' || readPinyin(message))) return plainly(checkMessage(zh, reader));
  // A question is to be answered; only what travellers ask is wanted in Chinese.
  const put = asksSomething({ text: message, zh, fromPinyin: false }) ? phraseInChinese : inChinese;
  const chinese = zh ? undefined : put(message, foreignOf(message, reader));
  if (chinese) return plainly(`${said.sayIt}\n${explainSentence(chinese, reader)}`);
  if (memory.waitsForMessage) return { text: said.needsChinese, memory };
  const missing = wordQuestion(message);
  if (missing && 'word' in missing) return plainly(`${said.noWord} ${missing.word}`);
  if (!touched.length) return plainly(`${said.unknown}\n${naming(said.offer, favourites, reader)}…`);
  const near = touched.slice(0, 2).map(({ topic }) => topic.id);
  return {
    text: `${said.unknown}\n${naming(said.offer, near, reader)}${reader === 'zh' ? '。' : '.'}`,
    memory: { offered: near[0] },
  };
}

/** The assistant's answer in the language of its screen. */
export function answerVisitor(
  { message, ui_lang = 'en', attachments = [] }: Visitor,
  memory: Memory,
  now = Date.now(),
): { text: string; memory: Memory } {
  const reader = ui_lang in texts ? ui_lang : 'en';
  const question = message.replace(fileNames, '').trim();
  const files = aboutFiles(attachments, reader);
  const reply = question || !files.length ? answer(question, reader, memory, now) : { text: '', memory };
  // A question that goes with a file is mostly about the file.
  const own = files.length && reply.text.startsWith(texts[reader].unknown) ? '' : reply.text;
  const text = [own, ...files].filter(Boolean).join('\n\n');
  return { text: reader === 'fr' ? french(text) : text, memory: reply.memory };
}
