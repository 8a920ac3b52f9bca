/** What is told of somebody or something: the part of a sentence from its verb on. */
import { plain } from '@/lib/text';
import { own } from '@/syllabus/load';
import { isCountry } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import { type Deed, deed, isHuman, placeOf } from './deed';
import { type Form, formsOf } from './forms';
import type { Frame } from './frame';
import { numberIn } from './numbers';
import { quality, type Thing, thing } from './things';

/**
 * French has these with avoir where Chinese has a quality: « j'ai très faim » is 很饿.
 */
const states: Record<string, string> = {
  faim: '饿',
  soif: '渴',
  froid: '冷',
  chaud: '热',
  peur: '害怕',
};
/**
 * The whole start is cut off before the quality is looked up, and put builds the Chinese around
 * it. A denial doesn't use put: it gives 不太.
 */
const degrees: [RegExp, (how: string) => string][] = [
  [/^(?:very|really|so|tres|vraiment|si) /, (how) => `很${how}`],
  [/^(?:too|trop) /, (how) => `太${how}了`],
  [/^(?:a (?:bit|little)|un peu) /, (how) => `有点儿${how}`],
];
/** What one has learned to do takes 会, everything else 能. */
const learned = /^(?:说|写|唱|跳舞|游泳|开车?|做|打|踢|弹|骑)/;
/**
 * Matched against the whole verb. These take neither 了 for the past nor 在 for what is going on.
 */
const lasting = /^(?:住|喜欢|爱|知道|认识|觉得|想|需要|懂|明白|叫|姓|像)$/;

/**
 * Several may be set at once; tell looks at not first, then past, then will, then doing.
 */
type Say = { not: boolean; past?: boolean; doing?: boolean; will?: boolean };

/** 吃了一个苹果, 去中国了, 在看书. */
function tell({ verb, object, scene, after }: Deed, say: Say, frame: Frame, anybody: boolean): string {
  const what = object?.zh ?? '';
  // A denial is settled here: 没 for the past, without 了, and 不 for the rest.
  if (say.not) return `${say.past ? '没' : '不'}${scene}${verb}${what}${after}`;
  // With both an object and something after the verb, the object moves forward: 把书放在桌子上.
  if (after && what) return `${scene}把${what}${verb}${after}${say.past ? '了' : ''}`;
  // A counted or described object has 了 before it, 吃了一个苹果; a bare one has it behind, 去中国了. Only
  // one of after and what can be filled by now.
  if (say.past && !lasting.test(verb))
    return object && /^[一两三四五六七八九十\d这那]|很多|的/.test(what)
      ? `${scene}${verb}了${what}`
      : `${scene}${verb}${after || what}了`;
  if (say.will) return `会${scene}${verb}${what}${after}`;
  // A plain present about somebody or something not named before, with no time or habit in the
  // frame, is told as going on.
  const isScene = !frame.often && !frame.when && !lasting.test(verb) && (anybody || object?.any);
  if ((say.doing || isScene) && !after && !/^[去来回到]/.test(verb)) {
    // 看 with 一本书 loses its count and becomes 在看书. A scene that has 在 already, such as 在家, gets no
    // second one.
    const bare = object?.any ? what.replace(/^一./, '') : what;
    return `${scene.includes('在') ? scene : `${scene}在`}${verb}${bare}`;
  }
  return scene + verb + what + after;
}

/** « Grand » is 高 for people. */
function be(words: string[], say: Say, frame: Frame, subject: string): string | undefined {
  const told = beIn(words, say, frame, subject);
  // Only 大 at the end, or before a final 了, is changed: 太大了 becomes 太高了, while 年纪大 stays.
  return frame.language === 'fr' && isHuman(subject) ? told?.replace(/(?<!年纪)大(?=了?$)/, '高') : told;
}

function beIn(words: string[], { not }: Say, frame: Frame, subject: string): string | undefined {
  const { language } = frame;
  const text = words.map(plain).join(' ');
  if (!text) return undefined;
  // Question words may come in as Chinese already; 怎么样 is whole by itself, while 哪儿 below needs 在.
  if (text === '怎么样') return text;
  const age = numberIn(text.match(/^(\S+) years old$/)?.[1] ?? '');
  if (age) return `${age.replace(/^二$/, '两')}岁`;
  if (text === '哪儿') return '在哪儿';
  // Bigger than, aussi grand que.
  const [, more, than] =
    text.match(/^(?:plus|more) (.+?) (?:que|than) (.+)$/) ?? text.match(/^(\w+)er than (.+)$/) ?? [];
  if (more && than) {
    // Undoes the spelling before -er: “bigg” is tried as “big”, “happi” as “happy”, “nic” as
    // “nice”.
    const how = [more, more.replace(/(.)\1$/, '$1'), more.replace(/i$/, 'y'), `${more}e`]
      .map((one) => quality([one], language))
      .find(Boolean);
    // The other one is counted off from the end of words, so thing gets it as it was written
    // rather than in plain letters.
    const other = thing(words.slice(-than.split(' ').length), language);
    return how && other && `${not ? '没有' : '比'}${other.zh}${how}`;
  }
  // If what follows “very” is no quality, the later readings still get their turn.
  for (const [start, put] of degrees) {
    const [found] = text.match(start) ?? [];
    const how = found && quality(words.slice(found.trim().split(' ').length), language);
    if (how) return not ? `不太${how}` : put(how);
  }
  const country = findForeign(text, language).find(({ text: one }) => isCountry(one))?.text;
  // One word that names a country is a nationality, 是中国人. It has to be the only word, or “a French
  // book” would become a person.
  if (country && words.length === 1) return `${not ? '不' : ''}是${country}人`;
  const how = quality(words, language);
  // A colour needs 是 and 的: 是红色的, not 很红色.
  if (how?.endsWith('色')) return `${not ? '不' : ''}是${how}的`;
  if (how) return `${not ? '不' : '很'}${how}`;
  const origin = text.match(/^(?:de|from) (.+)$/) && thing(words.slice(1), language)?.zh;
  if (origin) return `${not ? '不' : ''}是${origin}人`;
  const where = placeOf(words, language);
  if (where) return `${not ? '不' : ''}在${where}`;
  const what = thing(words, language);
  // « Il est médecin » tells a job.
  const isBare =
    !/^(?:an?|une?|the|l[ae]s?|des|my|your|his|her|our|their|[mts](?:on|a|es)|[nv]o(?:tre|s)|leurs?|this|that|these|those|c(?:e|et|ette|es))$/i.test(
      words[0]!,
    );
  // A thing without an article is told of a person only if it is a job or the like; otherwise an
  // unfit reading would pass.
  if (!what || (isBare && /^[我你他她]/.test(subject) && !isHuman(what.zh))) return undefined;
  // 一个 is dropped from 是一个医生, but after 这 or 那 it stays: 这是一本书.
  const name = what.any && !/^[这那]/.test(subject) ? what.zh.replace(/^一./, '') : what.zh;
  return `${not ? '不' : ''}是${name}`;
}

/** After “want to” and the like. */
function wanted(words: string[], frame: Frame): string | undefined {
  // The little word before an infinitive is cut off, and the same verb can then be read with or
  // without it.
  const rest = /^(?:to|de|a)$/.test(plain(words[0] ?? '')) ? words.slice(1) : words;
  const [verb = '', ...others] = rest;
  if (/^(?:be|être|devenir|become)$/.test(verb)) {
    const job = thing(others, frame.language)?.zh.replace(/^一./, '');
    return job && isHuman(job) ? `当${job}` : undefined;
  }
  // A capital marks a name. So « vais à Paris » isn't taken for a deed that is about to happen,
  // and told goes on to read it as going there.
  const form = /^\p{Lu}/u.test(verb)
    ? undefined
    : formsOf(verb, frame.language).find(({ tense }) => tense === 'bare' || tense === 'doing');
  const done = form && deed(form.verb, others, frame.language);
  return done && `${done.scene}${done.verb}${done.object?.zh ?? ''}${done.after}`;
}

/**
 * An empty second word means that no thing may follow; told then gives up instead of trying the
 * verb as a deed.
 */
const wishes: Record<string, [toDo: string, thing: string]> = {
  want: ['想', '想要'],
  vouloir: ['想', '想要'],
  like: ['喜欢', '喜欢'],
  love: ['喜欢', '爱'],
  aimer: ['喜欢', '喜欢'],
  adorer: ['很喜欢', '很喜欢'],
  need: ['需要', '需要'],
  pouvoir: ['能', ''],
  devoir: ['要', ''],
  savoir: ['会', ''],
  can: ['能', ''],
  must: ['要', ''],
  should: ['应该', ''],
  hope: ['希望', ''],
};

function told(form: Form, words: string[], say: Say, frame: Frame, subject: Thing): string | undefined {
  const { language } = frame;
  const { verb } = form;
  const not = say.not ? '不' : '';
  const text = words.map(plain).join(' ');
  if (/^(?:be|être)$/.test(verb)) return be(words, say, frame, subject.zh);
  // Everything about having is settled in this block, from hunger to age to duty, and the verb
  // doesn't go on to deed.
  if (/^(?:have|avoir)$/.test(verb)) {
    const state = own(states, text.replace(/^(?:tres|trop) /, ''));
    if (state) return `${not || '很'}${state}`;
    const age = words.length === 2 && /^ans?$/.test(words[1]!) ? numberIn(words[0]!) : undefined;
    if (age) return `${age.replace(/^二$/, '两')}岁`;
    if (/^to /.test(text)) {
      const duty = wanted(words, frame);
      return duty && `${not}要${duty}`;
    }
    const what = thing(words, language);
    // What one doesn't have loses its count: 有一个孩子, but 没有孩子.
    return what && `${say.not ? '没' : ''}有${say.not ? what.zh.replace(/^一./, '') : what.zh}`;
  }
  const wish = wishes[verb];
  if (wish) {
    const much = /^(?:beaucoup|bien|a lot)(?: |$)/.test(text) ? 1 : 0;
    const rest = words.slice(much);
    const doing = wanted(rest, frame);
    if (doing) {
      // “Can swim” is 会游泳, while “can come” keeps 能.
      const able = wish[0] === '能' && learned.test(doing) ? '会' : wish[0];
      return `${much && !not ? '很' : ''}${not}${able}${doing}`;
    }
    const what = wish[1] && thing(rest, language);
    if (what) return `${much && !not ? '很' : ''}${not}${wish[1]}${what.zh}`;
    if (!wish[1]) return undefined;
  }
  // « Je vais manger » and “I'm going to eat” are about to happen.
  if (verb === 'aller' || (verb === 'go' && say.doing)) {
    const soon = wanted(words, frame);
    if (soon) return `${not}要${soon}`;
  }
  const done = deed(verb, words, language);
  return done && tell(done, say, frame, !!subject.any);
}

const helpers: [RegExp, Say][] = [
  [/^(?:do|does)$/, { not: false }],
  [/^did$/, { not: false, past: true }],
  [/^will$/, { not: false, will: true }],
];

/** These have être in the past. */
const goes =
  /^(?:aller|venir|revenir|partir|arriver|rentrer|entrer|sortir|monter|descendre|rester|naître|tomber|retourner)$/;

/** Reads from the verb on; nothing where a word stays unknown. */
export function predicate(words: string[], frame: Frame, subject: Thing): string | undefined {
  const { language } = frame;
  const say: Say = { not: false };
  let rest = words;
  if (language === 'fr') {
    const negated = /^ne$/i.test(rest[0] ?? '');
    // « Plus » denies only together with « ne »; alone it may mean “more”, so it is left in.
    const pas = rest.findIndex((word) => (negated ? /^(?:pas|plus)$/i : /^pas$/i).test(word));
    if (negated && pas < 0) return undefined;
    if (pas > 0) {
      say.not = true;
      rest = rest.filter((word, i) => i !== pas && !(i === 0 && /^ne$/i.test(word)));
      // Pas de viande.
      if (/^(?:de|d)$/.test(rest[pas - 1] ?? '')) rest = rest.filter((_, i) => i !== pas - 1);
    }
  } else if (rest[1] === 'not') {
    say.not = true;
    rest = rest.filter((_, i) => i !== 1);
  }
  const [first = '', second = ''] = rest;
  const helper = helpers.find(([word]) => word.test(first));
  if (language === 'en' && helper && rest.length > 1) {
    // The helper's own not is false, so the one found before has to be written over it.
    Object.assign(say, helper[1], { not: say.not });
    rest = rest.slice(1);
  } else if (language === 'en' && first === 'would' && second === 'like') {
    rest = ['want', ...rest.slice(2)];
  }
  const forms = formsOf(rest[0] ?? '', language);
  const next = formsOf(rest[1] ?? '', language);
  for (const form of forms) {
    if (form.tense === 'done' || form.tense === 'doing') continue;
    const isHave = /^(?:have|avoir)$/.test(form.verb);
    const isBe = /^(?:be|être)$/.test(form.verb);
    // « Avoir » or “have” with a participle is the past, and so is « être » with a verb of going.
    // English past forms count too, as many serve as participles.
    const done =
      (isHave || (isBe && goes.test(next[0]?.verb ?? ''))) &&
      next.find(({ tense }) => tense === 'done' || (language === 'en' && tense === 'past'));
    // Tried before the plain reading of the same form, or “have” would be taken for owning
    // something.
    if (done) {
      const found = told(done, rest.slice(2), { ...say, past: true }, frame, subject);
      if (found) return found;
    }
    const doing = isBe && next.find(({ tense }) => tense === 'doing');
    if (doing) {
      const found = told(doing, rest.slice(2), { ...say, doing: true }, frame, subject);
      if (found) return found;
    }
    // The past may come from “did” or from the verb's own form, and the future likewise from
    // “will” or the form.
    const past = say.past || form.tense === 'past';
    const will = say.will || form.tense === 'future';
    const found = told(form, rest.slice(1), { ...say, past, will }, frame, subject);
    if (found) return found;
  }
  // Reached when no form of the verb gave a full reading; the caller gets nothing rather than half
  // a sentence.
  return undefined;
}
