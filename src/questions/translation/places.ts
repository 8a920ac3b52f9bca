/** Who does something, and to whom. */
import type { Language, Said } from './said';

/** Who may act in a sentence, each by all names. */
const people: Record<Language, string> = {
  zh: '我|咱 你|您 他|她 爸爸|父亲 妈妈|母亲 爷爷 奶奶 外公 外婆 哥哥 弟弟 姐姐 妹妹 儿子 女儿 孩子 丈夫|爱人|老公 妻子|太太|老婆 叔叔 阿姨 邻居 老师 医生|大夫 经理 老板 同学 学生 朋友 客人 司机 护士 警察 校长 教授 法官 狗 猫 机器人',
  fr: 'je|j|me|m|moi|nous|mon|ma|mes|notre|nos tu|te|t|toi|vous|ton|ta|tes|votre|vos ils?|elles?|lui|eux papa|pere maman|mere papi|grandpere mamie|grandmere freres? soeurs? fils filles? enfants? mari femmes? oncles? tantes? voisine?s? profs?|professeurs?|enseignants?|maitres?|maitresses? medecins?|docteurs? patrons? directeurs? etudiants?|eleves? amie?s?|copains?|copines? clients?|invites? policiers?|police juges? collegues? touristes? chauffeurs? infirmiere?s? entraineurs? chacun chiens? chats? robots?',
  en: 'i|me|we|us|my|our you|your he|him|she|her|they|them|his|their dad|father|daddy mum|mom|mother grandpa|grandfather|grandad grandma|grandmother|gran brothers? sisters? sons? daughters? child|children|kids? husbands? wife uncles? aunts?|aunties? neighbou?rs? teachers? doctors? boss managers? students?|pupils? guests?|customers? police|policeman judges? colleagues? professors? tourists? drivers? nurses? coach|coaches everyone|everybody|nobody dogs? cats? robots?',
};

/** 我妈妈 is one person, and so is “my little sister”. */
const possessives: Record<Language, string> = {
  zh: '[我咱你您他她]们?的?',
  fr: '\\b(?:mon|ma|mes|notre|nos|ton|ta|tes|votre|vos) ',
  en: '\\b(?:my|our|your|his|her|their) ',
};

/** Between two who act together. */
const joints: Record<Language, string> = {
  zh: '们?(?:和|跟|与|的)',
  fr: ' (?:et|avec|de|du|des) (?:l’)?',
  en: '(?: (?:and|with|of) |’s )',
};

/** Between clauses, which may follow one another in any order, and where something is done by somebody. */
const apart: Record<Language, RegExp> = {
  zh: /[，。！？；]|[被让叫由]/,
  fr: /[.,!?;:]|\b(?:que|qui|par(?! (?:mois|jour|semaine|an|heure)))\b/,
  en: /[.,!?;:]|\b(?:that|by)\b/,
};

/**
 * Each space-separated group in `people` becomes one pattern, and its index is that person's
 * identity, so 医生 and 大夫 count as one. French and English names need `\b`, or “he” would be found
 * inside “the”; Chinese has no such borders. `described` lets one more word stand before the
 * person, as in “my little sister”.
 */
function patternsOf(language: Language) {
  const each = people[language].split(' ').map((names) => (language === 'zh' ? names : `\\b(?:${names})\\b`));
  const anybody = `(?:${each.join('|')})`;
  const described = language === 'zh' ? anybody : `(?:[a-z]+ )?${anybody}`;
  return {
    each: each.map((names) => new RegExp(names)),
    owner: new RegExp(`${possessives[language]}(?=${described})`, 'g'),
    together: new RegExp(`${anybody}${joints[language]}${described}`),
  };
}
/**
 * Built once and shared by all calls. Only `owner` has the `g` flag, which `replace` needs to take
 * out each possessive; `together` and those in `each` must stay without it, or `test` would start
 * from where the last match ended.
 */
const patterns = { zh: patternsOf('zh'), fr: patternsOf('fr'), en: patternsOf('en') };

/** “My sister” is 姐姐, too. */
export const withoutOwners = ({ text, language }: Pick<Said, 'text' | 'language'>): string =>
  text.replace(patterns[language].owner, '');

/** Whether people have changed places: 老师叫你 for 你叫老师. */
export function changesPlaces(answer: Said, model: Said): boolean {
  // The answer's patterns are used for both sentences, so both must be in one language.
  const { each, together } = patterns[answer.language];
  // The closing punctuation goes first, or the full stop of a plain sentence would count as a
  // border between clauses.
  const isFree = ({ text, language }: Said) =>
    apart[language].test(text.replace(/[，。！？.,!? ]+$/, '')) || together.test(text);
  if (isFree(answer) || isFree(model)) return false;
  // Gives the place of each person's first mention, or -1, once owners are gone; otherwise the
  // “my” of “my sister” would stand for the speaker.
  const [own, right] = [answer, model].map((one) => {
    const alone = withoutOwners(one);
    return each.map((person) => alone.search(person));
  }) as [number[], number[]];
  // Whoever is missing from one sentence is left out, since -1 would put them before everybody
  // else.
  const inBoth = [...each.keys()].filter((i) => own[i]! >= 0 && right[i]! >= 0);
  // For 老师等你 against 你等老师, 老师 is at 0 and 你 at 3 in the answer, but at 2 and 0 in the model, so
  // the two have changed places.
  return inBoth.some((i) => inBoth.some((j) => own[i]! < own[j]! && right[i]! > right[j]!));
}
