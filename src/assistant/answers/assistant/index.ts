import { french } from '@/lib/french';
import type { Language } from '@/lib/locale';
import { fill, hasChinese, simple } from '@/lib/text';
import type { AssistantAttachmentRecord } from '../../router';
import { asks } from '../chat/said';
import { findHelp, isCoarse, isInDespair, isUnkind } from '../manners';
import { isCountry } from '../reading/countries';
import { findChinese, findForeign } from '../reading/dictionary';
import { grammarNamed } from '../reading/grammar';
import { foreignOf, hear } from '../reading/hear';
import { inChinese, phraseInChinese } from '../reading/phrases';
import { readPinyin } from '../reading/pinyin';
import { wordQuestion } from '../reading/word-question';
import { groupIn } from '../words/groups';
import { aboutCharacter } from './about-character';
import { aboutSaying, aboutWord, asksMeaning, wantsWords } from './about-word';
import { dated, signOf } from './calendar';
import { checkMessage, explainPoint, explainSentence, explainText, explainWord, inBrief } from './explain';
import { type Found, findTopics, sureness, titleOf } from './find-topics';
import { nameIn } from './first-names';
import { introductionOf } from './introduce';
import { aboutLevels } from './levels';
import { linkTo } from './pages';
import { texts } from './texts';
import { topics } from './topics';
import { partsOf } from './understand';

export type Visitor = {
  message: string;
  ui_lang?: Language;
  attachments?: AssistantAttachmentRecord[];
};
type Memory = {
  /** After the offer to check one. */
  waitsForMessage?: boolean;
  /** The last question, for one that goes on with it: “And in summer?” */
  asked?: string;
  /** The topic that comes next for whoever wants to know more. */
  next?: string;
};

/** The screen adds the names of attached files. */
const fileNames = /\n*\[Pièces jointes : .*\]\s*$/s;
const asksForCheck =
  /\b(?:check|correcte?|proofread)\b|\bis (?:it|this|that|my \w+) right\b|\bc'est (?:juste|bon)\b|\best(?:-elle)? juste\b|verifi|corrige|relis|relire|(?:看看|检查|改)(?:一下|一改)?(?:我?的?(?:中文|消息|句子)|[：:])|对吗(?:[？?：:]|$)/;
/** “Check my message in Chinese”, but not “How do I check a supplier?” */
const ownText =
  /\b(?:my|this|mon|ma|mes|ce|cette) (?:\w+ )?(?:message|sentence|phrase|texte?|homework|devoirs?|e-?mail|chinese|chinois)\b|检查|看看/;
const asksForName =
  /\b(?:name|prenom|nom|called|appelle)\b(?:\W+\w+){0,6}\W+(?:in|en) (?:chin|mandarin|caract|characters)|(?:s'ecrit|ecrire|write) \w+ (?:in|en) (?:chin|mandarin)|\bchinese (?:first )?name\b|\b(?:pre)?nom chinois\b/;
const hello =
  /^(?:bonjour|salut|bonsoir|hello|hi|hey|coucou|ni ?hao|你好|您好|嗨)\b[^a-z]*$|^[你您]好[！。!]*$/;
const thanks = /^(?:merci|thanks?|谢谢|(?:ok|okay|d'accord|super|parfait|great|perfect|cool|好的?)\W*$)/;
const bye = /^(?:au revoir|bye|goodbye|再见|拜拜)(?! (?:en|in) )/;
const who =
  /korva ai.*\b(?:real|human|person|robot|vraie|humain|personne)\b|qui est korva|\bchat ?gpt\b|who are you|are you (?:an?|real|human|chat\w+)\b|what are you|what can you (?:do|help)|how can you help|que (?:sais|peux)-tu|qui (?:es-tu|etes-vous)|que (?:savez|pouvez)-vous|what(?:'s| is|s) your (?:name|favou?rite)|comment (?:t'appelles-tu|vous appelez-vous|tu t'appelles)|\b(?:es-tu|tu es|etes-vous|vous etes) (?:une? )?(?:vraie?|robot|humaine?|personne|machine|ia)\b|^(?:help|aide|a l'aide)\W*$|tu sers a quoi|a quoi (?:tu sers|sers-tu)|\b(?:tu parles|parles-tu|parlez-vous|vous parlez) (?:francais|anglais)\b|do you speak (?:english|french)|你是谁|你会什么|你能做什么/;
const write =
  /\bwrite (?:me|a|an|my)\b|\becri(?:s|vez)(?:-moi| moi| une?| mon| ma)\b|\becrire (?:une?|mon|ma)\b|\bredige|\bhomework\b|\bdevoirs\b|帮我写|作文|作业/;
const more =
  /^(?:more|tell me more|go on|and then|encore|(?:dites-m'en|dis-m'en) plus|plus de details?|continue[rz]?|还有呢|继续|多说一点)[ .?!。？！]*$/;

/** Facts that every country has. */
const facts =
  /\b(?:capitale?|population|president|prime minister|premier ministre|currency|monnaie|flag|drapeau|retire\w*|retraite|weather|meteo|minimum wage|smic)\b.* (?:of|in|de|du|des|en|au|aux)(?: the| la)? ([a-z-]+)\W*$/;
const otherLanguage =
  /\b(?:learn|study|apprendre) (?:l'|le )?(?:spanish|german|italian|japanese|korean|arabic|russian|portuguese|espagnol|allemand|italien|japonais|coreen|arabe|russe|portugais)\b(?!.*chin)/;
/** “What is the capital of Kenya?”, “How do I learn Spanish?” */
function asksElsewhere(question: string): boolean {
  if (otherLanguage.test(question)) return true;
  const named = question.match(facts)?.[1] ?? '';
  const [place] = [...findForeign(named, 'en'), ...findForeign(named, 'fr')];
  return place !== undefined && isCountry(place.text) && place.text !== '中国';
}

const goesOn = /^(?:et|and|what about|how about|mais|but) /;
function aboutFiles(files: AssistantAttachmentRecord[], reader: Language): string[] {
  const { picture, document } = texts[reader];
  const parts = files.flatMap((file) =>
    file.kind === 'text' ? [`${file.name}\n${explainText(String(file.text), reader)}`] : [],
  );
  if (files.some(({ kind }) => kind === 'image')) parts.push(picture);
  if (files.some(({ kind }) => kind === 'doc')) parts.push(document);
  return parts;
}

type Answer = { text: string; memory: Memory };

/** How sure a topic has to be for a plain answer, and for one with a doubt. */
const [likely, possible] = [2.2, 1.3];
/**
 * In between, it isn't told plainly below the first, nor where the words in common say less than the second; with less than the
 * third, one common word has decided, and it isn't told at all.
 */
const [fair, telling, slight] = [1.55, 1.05, 0.95];
/** “The app marked it wrong, but my Chinese friend says it’s correct” asks for no check. */
const certain = 3.5;
/** How like a question it has to be when a single word could be meant: “What does xinku le mean?” */
const wellKnown = 2;
/** Whoever asks how to say “car” wants no more than that; “yes” is a matter of its own, and so is “the date”. */
const saysOneThing =
  /\b(?:say|dire|dit(?:-on)?|write|s'ecrit|on ecrit|ecrire|word for|mot (?:chinois )?pour) (?!(?:the|la|le|les|des) |l')\W?\S+(?: \S+){0,2}?(?: (?:in|en) (?:chinese|chinois|mandarin))?[ ?.!]*$|^(?!how|what|comment|quoi|les |the |mon |my )\S+(?: \S+)? (?:in|en) (?:chinese|chinois|mandarin)[ ?.!]*$/;
/** How do you say “Where is the station?” */
const saysThis = /\b(?:say|(?<!veut )dire|dit(?:-on)?|translate|tradui\w+):? ?["“«][^"”»]+["”»][ ?.!]*$/i;

/** Below this, the right topic is the first in half of the cases, and among the first four in most. */
const open = 2.5;

/** Questions that may have been meant, to be asked in these words. */
const questionsIn = (found: Found[], reader: Language) =>
  found
    .slice(0, 3)
    .map(({ id }) => `· ${titleOf(id, reader)}`)
    .join('\n');

/** What is known of a topic, and the page that has more. */
function tell(found: Found[], asked: string, reader: Language, now: number): Answer | undefined {
  const [best, next] = found;
  const sure = sureness(found);
  if (!best) return undefined;
  // Two topics that both fit lower each other.
  const isLike = best.likeness > 1 && best.shared > telling;
  if ((sure < possible && !isLike) || (sure < likely && best.likeness < wellKnown && best.shared < slight))
    return undefined;
  const topic = topics[best.id]!;
  const text = [dated(topic[reader], reader, now), linkTo(topic.page, reader)];
  if (best.likeness < wellKnown && (sure < fair || (sure < likely && best.shared < telling)))
    text.unshift(fill(texts[reader].ifMeant, { question: titleOf(best.id, reader) }));
  if (next && sure < open) text.push(texts[reader].orAsk, questionsIn(found.slice(1), reader));
  return { text: text.join('\n'), memory: { asked, next: next?.id ?? best.id } };
}

function answer(message: string, reader: Language, memory: Memory, now: number): Answer {
  const said = texts[reader];
  const question = simple(message).trim();
  const plainly = (text: string): Answer => ({ text, memory: {} });
  const { zh } = hear(message, reader);

  if (isInDespair(message)) return plainly(findHelp[{ zh: 0, fr: 1, en: 2 }[reader]]!);
  if (asksElsewhere(question)) return plainly(`${said.onlyChina} ${said.offer}`);
  if (!wordQuestion(message) && (isCoarse(message) || isUnkind(message))) return plainly(said.kindly);

  const parts = partsOf(message);
  if (goesOn.test(question) && memory.asked) parts.push({ text: memory.asked, weight: 0.7 });
  // Few words may leave open in which language they are.
  const languages = new Set<Language>(
    zh && hasChinese(message) ? ['zh'] : [foreignOf(message, reader), reader],
  );
  const [found = []] = [...languages]
    .map((language) => findTopics(parts, language))
    .sort((a, b) => sureness(b) - sureness(a));
  // “How do you say” is in many questions: what is to be said has to be like it, too.
  const isSaid = !saysThis.test(message) || (found[0]?.likeness ?? 0) > 2;
  const told = isSaid ? tell(found, message, reader, now) : undefined;

  const sentence = message.match(/\p{Script=Han}(?:.*\p{Script=Han})?[。！？]?/su)?.[0];
  const isAboutApp = told && !sentence && sureness(found) > certain;
  if (asksForCheck.test(question) && !isAboutApp && (sentence || ownText.test(question))) {
    const own = reader === 'zh' ? message.match(/[：:]\s*(.+)$/s)?.[1] : sentence;
    return own
      ? plainly(checkMessage(own, reader))
      : { text: said.sendMessage, memory: { waitsForMessage: true } };
  }
  const introduction = told && found[0]?.id === 'introduce' && introductionOf(message);
  if (introduction)
    return {
      ...told,
      text: `${said.sayIt}\n${explainSentence(introduction, reader)}\n${linkTo('aiTeacher', reader)}`,
    };
  const name = asksForName.test(question) && nameIn(message);
  if (name)
    return plainly(
      `${fill(said.nameSounds, name)}\n${topics['chineseName']![reader]}\n${linkTo('aiTeacher', reader)}`,
    );
  if (write.test(question) && !told) return { text: said.notWriting, memory: { waitsForMessage: true } };
  const sign = signOf(question, reader);
  if (sign) return plainly(`${sign}\n${dated(topics['zodiac']![reader], reader, now)}`);
  const aboutWords =
    wantsWords.test(question) || asksMeaning.test(question) || wordQuestion(message)?.about === 'difference';
  const enough = saysThis.test(message) ? 3 : saysOneThing.test(question) ? 2.79 : wellKnown;
  const isKnown = (found[0]?.likeness ?? 0) > enough || (sentence && sureness(found) > likely);
  const word =
    aboutCharacter(message, reader) ??
    aboutSaying(message, reader) ??
    (!isKnown && (aboutWords || sentence || !told) && aboutWord(message, reader));
  if (word) return plainly(word);
  if (memory.waitsForMessage && zh) return plainly(checkMessage(zh, reader));
  if (hello.test(question)) return plainly(said.hello);
  if (thanks.test(question) && !told) return plainly(said.thanks);
  if (bye.test(question)) return plainly(said.bye);
  if (who.test(question)) return plainly(`${said.who}\n${said.offer}`);
  const next = topics[memory.next ?? ''];
  if (next && more.test(question))
    return plainly(`${dated(next[reader], reader, now)}\n${linkTo(next.page, reader)}`);

  const levels = aboutLevels(message, reader);
  if (levels) return plainly(levels);
  if (told && (sureness(found) > likely || !aboutWords)) return told;
  const group = groupIn({ zh, text: message });
  if (group)
    return plainly(
      group.words
        .slice(0, 10)
        .map((one) => inBrief(findChinese(one)[0]!, reader))
        .join('\n'),
    );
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
  const put = asks(zh || message, zh ? 'zh' : reader) ? phraseInChinese : inChinese;
  const chinese = zh ? undefined : put(message, foreignOf(message, reader));
  if (chinese) return plainly(`${said.sayIt}\n${explainSentence(chinese, reader)}`);
  if (memory.waitsForMessage) return { text: said.needsChinese, memory };
  if (told) return told;
  const missing = wordQuestion(message);
  if (missing && 'word' in missing && missing.word.split(' ').length < 4)
    return plainly(`${said.noWord} ${missing.word}`);
  return plainly(
    found[0]
      ? `${said.unknown} ${said.canTell}\n${questionsIn(found, reader)}\n${said.nearest}\n${linkTo(topics[found[0].id]!.page, reader)}`
      : `${said.unknown} ${said.offer}\n${linkTo('feedback', reader)}`,
  );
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
