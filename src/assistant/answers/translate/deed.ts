/** What somebody does, with whom, where and to what: “eat noodles in the kitchen”. */
import { plain } from '@/lib/text';
import { smooth } from '../mistakes';
import { marked } from '../mistakes/kinds';
import type { Foreign } from '../talk';
import { choices, choose } from './choose';
import { remember } from './remember';
import { isPlace, isSaid, rejoined, type Thing, thing } from './things';

export type Deed = {
  verb: string;
  object?: Thing;
  /** 跟朋友一起, 在公园: it stands before the verb. */
  scene: string;
  /** 在北京, after 住. */
  after: string;
};

/** Verbs that Chinese gives an object where they have none. */
const withObject: Record<string, string> = {
  吃: '吃饭',
  看: '看书',
  读: '看书',
  说: '说话',
  写: '写字',
  唱: '唱歌',
  睡: '睡觉',
  游: '游泳',
  做: '做饭',
};
/** These hold their object already. */
const complete =
  /^(?:读书|睡觉|做饭|说话|唱歌|跑步|走路|游泳|跳舞|聊天儿?|见面|拍照|洗澡|开车|看病|起床|打车|搬家|购物|旅[游行]|上网|[上下][班课学])$/;
/** The place of these comes after them: 住在北京. */
const stays = /^(?:住|坐|站|放)$/;
const moves = /^(?:去|来|回|到|进|回去|回来)$/;
/** What these mean depends on their object: one takes a train, a photo and medicine. */
const vague =
  /^(?:prendre|faire|mettre|passer|jouer|tenir|tirer|tourner|rendre|porter|trouver|poser|take|get|make|do|put|play|hold|turn|keep|have|run|catch|leave|set)$/;

type Kind =
  'with' | 'by' | 'to' | 'from' | 'for' | 'at' | 'in' | 'on' | 'under' | 'behind' | 'near' | 'front';
const prepositions: Record<Foreign, [RegExp, Kind][]> = {
  en: [
    [/^with /, 'with'],
    [/^by /, 'by'],
    [/^(?:to|into) /, 'to'],
    [/^from /, 'from'],
    [/^for /, 'for'],
    [/^at /, 'at'],
    [/^(?:in front of|outside) /, 'front'],
    [/^(?:in|inside) /, 'in'],
    [/^on /, 'on'],
    [/^under /, 'under'],
    [/^behind /, 'behind'],
    [/^(?:near|beside|next to) /, 'near'],
  ],
  fr: [
    [/^avec /, 'with'],
    [/^pour /, 'for'],
    [/^a cote (?:de|du|des) |^pres (?:de|du|des) /, 'near'],
    [/^(?:a|au|aux|chez) /, 'at'],
    [/^(?:en|dans) /, 'in'],
    [/^sur /, 'on'],
    [/^sous /, 'under'],
    [/^derriere /, 'behind'],
    [/^devant /, 'front'],
    [/^(?:de|du|des) /, 'from'],
  ],
};
const sides: Partial<Record<Kind, string>> = {
  on: '上',
  under: '下面',
  behind: '后面',
  near: '旁边',
  front: '前面',
};

function preposition(words: string[], language: Foreign): { kind: Kind; what: string[] } | undefined {
  const text = `${words.map(plain).join(' ')} `;
  for (const [start, kind] of prepositions[language]) {
    const found = text.match(start)?.[0].trim().split(' ').length;
    if (found) return { kind, what: words.slice(found) };
  }
  return undefined;
}

export const isHuman = (zh: string) => /<[^>]*[ph][^>]*>$/.test(marked(zh));
const isTime = (zh: string) => /[年月天周]$|小时|分钟|星期|时间/.test(zh);
const isMeal = (zh: string) => /<[^>]*[bf][^>]*>$/.test(marked(zh));

/** Furniture, vehicles and places have sides. */
const solid = /<[^>]*[uyl][^>]*>$/;

/** 厨房里, but 学校. */
function spot(kind: Kind, words: string[], language: Foreign, first: string): string | undefined {
  const what = thing(words, language)?.zh.replace(/^一(?!些)./, '');
  if (!what || isTime(what) || isMeal(what)) return undefined;
  if (plain(first) === 'chez') return /家$/.test(what) ? what : `${what}家`;
  const side = sides[kind];
  if (side) return isSaid(what + side) || solid.test(marked(what)) ? what + side : undefined;
  if (kind === 'at') return isPlace(what) ? what : undefined;
  if (kind !== 'in') return undefined;
  return isPlace(what) ? what : isSaid(`${what}里`) ? `${what}里` : undefined;
}
export function placeOf(words: string[], language: Foreign): string | undefined {
  if (/^(?:at home|a la maison)$/.test(plain(words.join(' ')))) return '家';
  const found = preposition(words, language);
  return found && spot(found.kind, found.what, language, words[0]!);
}

type Part = Omit<Deed, 'verb'>;

/** Reads what follows a verb: an object, then with whom, where and by what. */
const parts = (words: string[], verb: string, language: Foreign): Part | undefined =>
  remember(`parts ${language} ${verb} ${words.join(' ')}`, () => readParts(words, verb, language));

function readParts(words: string[], verb: string, language: Foreign): Part | undefined {
  if (!words.length) return { scene: '', after: '' };
  for (let end = words.length; end > 0; end--) {
    const first = words.slice(0, end);
    const part = one(first, verb, language);
    const more = part && parts(words.slice(end), verb, language);
    if (!more || (part.object && more.object) || (part.after && more.after)) continue;
    return {
      object: part.object ?? more.object,
      // With whom comes before where.
      scene: /^跟/.test(more.scene) ? more.scene + part.scene : part.scene + more.scene,
      after: part.after || more.after,
    };
  }
  return undefined;
}

function one(words: string[], verb: string, language: Foreign): Part | undefined {
  const part = (given: Partial<Part>): Part => ({ scene: '', after: '', ...given });
  const text = words.join(' ');
  if (text === '哪儿' || /^(?:here|ici|there|la-bas)$/i.test(plain(text))) {
    const where = text === '哪儿' ? text : /^(?:here|ici)$/i.test(text) ? '这儿' : '那儿';
    if (moves.test(verb)) return part({ object: { zh: where } });
    return part(stays.test(verb) ? { after: `在${where}` } : { scene: `在${where}` });
  }
  if (/^(?:online|en ligne)$/.test(text)) return part({ scene: '在网上' });
  const found = preposition(words, language);
  // « De l’eau » is some water, but for whoever comes from somewhere.
  if (!found || (found.kind === 'from' && language === 'fr' && !/^(?:来|回来)$/.test(verb))) {
    const object = thing(words, language);
    return object && part({ object });
  }
  const { kind, what } = found;
  const name = thing(what, language)?.zh;
  if (!name) return undefined;
  const where = placeOf(words, language);
  if (kind === 'with') return isHuman(name) ? part({ scene: `跟${name}一起` }) : undefined;
  if (moves.test(verb) && (kind === 'to' || (language === 'fr' && /^(?:at|in)$/.test(kind)))) {
    const goal = plain(words[0]!) === 'chez' ? where : name;
    if (goal && (isPlace(goal) || /家$/.test(goal) || isSaid(verb + goal)))
      return part({ object: { zh: goal } });
  }
  if (
    (kind === 'by' || (kind === 'in' && /^(?:去|来|回|上[学班])/.test(verb))) &&
    /车$|飞机$|船$|地铁$|高铁$/.test(name)
  )
    return part({ scene: `${/自行车|摩托车/.test(name) ? '骑' : '坐'}${name}` });
  if (/^(?:for|to|at)$/.test(kind) && isHuman(name) && /^(?:买|做|写|打电话|唱|读|讲|做饭)$/.test(verb))
    return part({ scene: `给${name}` });
  if (kind === 'from')
    return /^(?:来|回来)$/.test(verb) && isPlace(name) ? part({ scene: `从${name}` }) : undefined;
  if (!where) return undefined;
  return part(stays.test(verb) ? { after: `在${where}` } : { scene: `在${where}` });
}

/** Whether the base says both in one breath. */
const takesAnything =
  /^(?:去|来|回|到|进|买|卖|找|看见|画|用|带|拿|送|丢|忘记?|洗|等|帮助?|问|教|见|爱|借|换|选|喜欢|认识|需要)$/;
const goTogether = (verb: string, object: string): boolean =>
  isSaid(
    new RegExp(`${verb}[^，。？]{0,4}${object.replace(/^.*的|^(?:[一两三四五六七八九十这那\d]+.)/, '')}`),
  );

const homewards = /^(?:home|a la maison|chez moi|chez lui|chez elle)$/;

/** The verb with all that follows it. */
export function deed(verb: string, words: string[], language: Foreign): Deed | undefined {
  // « Jouer au football », « jouer du piano ».
  const rest =
    verb === 'jouer' ? words.slice(/^(?:au|a|du|de)$/i.test(plain(words[0] ?? '')) ? 1 : 0) : words;
  if (
    /^(?:go|come|aller|rentrer|get|return)$/.test(verb) &&
    homewards.test(plain(rest.slice(0, 3).join(' ')))
  )
    return { verb: '回家', scene: '', after: '' };
  // « Faire la cuisine » is one word in Chinese.
  for (let end = rest.length; end > 0; end--) {
    const whole = choose([rejoined([verb, ...rest.slice(0, end)])], language, /动|^$/);
    const more = whole && parts(rest.slice(end), whole.text, language);
    if (more && !more.object) return { ...more, verb: whole.text };
  }
  if (/^(?:drive|conduire)$/.test(verb) && !rest.length) return { verb: '开车', scene: '', after: '' };
  for (const { text: zh } of choices([verb], language, /动/)) {
    const found = parts(rest, zh, language);
    // « Aller » that takes no goal means nothing else, either.
    if (!found && moves.test(zh)) return undefined;
    if (!found) continue;
    if (!found.object)
      return vague.test(verb) && !/^(?:play|jouer|run)$/.test(verb)
        ? undefined
        : { ...found, verb: withObject[zh] ?? zh };
    const { zh: what } = found.object;
    if (complete.test(zh) || isTime(what)) continue;
    const mended = smooth(zh + what);
    if (!mended.endsWith(what)) continue;
    const own = mended.slice(0, -what.length);
    const eats =
      (zh === '吃' && /<[^>]*f[^>]*>$/.test(marked(what))) ||
      (zh === '喝' && /<[^>]*b[^>]*>$/.test(marked(what)));
    const isSure = (!vague.test(verb) && takesAnything.test(zh)) || eats || goTogether(own, what);
    if (isSure) return { ...found, verb: own };
  }
  return undefined;
}
