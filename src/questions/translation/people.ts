/** Who does what in a sentence. */
import type { Language, Said } from './said';

/** The speaker, who is spoken to, and others. “On” and “they” may be anybody. */
const persons: Record<Language, RegExp[]> = {
  zh: [
    /[我咱]们?(?!们?的|们?家|爱人|爸|妈|父|母|哥|弟|姐|妹|爷|奶|女儿|儿子|班|经理|学校|公司)/,
    /[你您](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹)/,
    /[他她](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹)/,
  ],
  fr: [
    /\b(?:je|j|me|m|moi|nous|notre|nos)\b/,
    /\b(?:tu|te|t|toi|ton|ta|tes|vous|votre|vos)\b/,
    /\b(?:il|elle|lui|eux|elles)\b/,
  ],
  en: [/\b(?:i|me|we|us|myself)\b/, /\b(?:you|your|yours|yourself)\b/, /\b(?:he|him|himself|she|herself)\b/],
};

/** Whether somebody else is spoken of: 你 for 我. */
export function meansOthers(answer: Said, model: Said): boolean {
  const named = persons[answer.language].map((person, i) => [
    person.test(answer.text),
    persons[model.language][i]!.test(model.text),
  ]);
  return named.some(([own, right]) => own && !right) && named.some(([own, right]) => right && !own);
}

/** What belongs to the speaker, to who is spoken to, and to others. */
const owners: Record<Language, RegExp[]> = {
  zh: [/[我咱]们?的/, /[你您]们?的/, /[他她它]们?的/],
  fr: [/\b(?:mon|ma|mes|notre|nos)\b/, /\b(?:ton|ta|tes|votre|vos)\b/, /\b(?:son|sa|ses|leurs?)\b/],
  en: [/\b(?:my|our)\b/, /\byour\b/, /\b(?:his|her|its|their)\b/],
};

/** Whether something belongs to somebody else: 你的手机 for 我的手机. */
export function belongsToOthers(answer: Said, model: Said): boolean {
  const ownersIn = ({ text, language }: Said) =>
    owners[language].flatMap((owner, i) => (owner.test(text) ? i : []));
  const [own, right] = [ownersIn(answer), ownersIn(model)];
  return own.length === 1 && right.length === 1 && own[0] !== right[0];
}

/** Who may act in a sentence, each by all names. */
const people: Record<Language, string> = {
  zh: '我/咱 你/您 他/她 爸爸/父亲 妈妈/母亲 爷爷 奶奶 外公 外婆 哥哥 弟弟 姐姐 妹妹 儿子 女儿 孩子 丈夫/爱人/老公 妻子/太太/老婆 叔叔 阿姨 邻居 老师 医生/大夫 经理 老板 同学 学生 朋友 客人 司机 护士 警察 校长 教授 法官 狗 猫 机器人',
  fr: 'je/j/me/m/moi/nous/mon/ma/mes/notre/nos tu/te/t/toi/vous/ton/ta/tes/votre/vos il/elle/ils/elles/lui/eux papa/pere maman/mere papi/grandpere mamie/grandmere frere soeur fils fille enfant mari femme oncle tante voisin/voisine prof/professeur/enseignant/maitre/maitresse medecin/docteur patron directeur etudiant/eleve ami/amie/copain/copine client/invite policier/police juge chien chat robot',
  en: 'i/me/we/us/my/our you/your he/him/she/her/they/them/his/their dad/father/daddy mum/mom/mother grandpa/grandfather/grandad grandma/grandmother/gran brother sister son daughter child/children/kid husband wife uncle aunt/auntie neighbour/neighbor teacher doctor boss manager student/pupil friend guest/customer police/policeman judge dog cat robot',
};
const named = {} as Record<Language, { all: RegExp; number: Map<string, number> }>;
for (const language of ['zh', 'fr', 'en'] as const) {
  const number = new Map(
    people[language].split(' ').flatMap((names, i) => names.split('/').map((name) => [name, i] as const)),
  );
  const all = [...number]
    .sort(([a], [b]) => b.length - a.length)
    // The first three are pronouns.
    .map(([name, i]) => (language === 'zh' || i < 3 ? name : `${name}s?`))
    .join('|');
  named[language] = {
    all: new RegExp(language === 'zh' ? all : `\\b(?:${all})\\b`, 'g'),
    number,
  };
}

/** Where people may change places: in clauses that follow one another, where they act together, or where something is done by them. */
const apart: Record<Language, RegExp> = {
  zh: /[，。！？；]|[被让叫由]/,
  fr: /[.,!?;:]|\b(?:que|qui|par)\b/,
  en: /[.,!?;:]|\b(?:that|by)\b/,
};
const joined: Record<Language, string> = {
  zh: '们?(?:和|跟|与|的)(?:[一两二三四五]个)?',
  fr: 's? (?:et|avec|de|du|des) (?:l’|[a-z]+ )?',
  en: 's?(?: (?:and|with|of) |’s )(?:[a-z]+ )?',
};

/** Whether people have changed places: 老师叫你 for 你叫老师. */
export function changesPlaces(answer: Said, model: Said): boolean {
  const { all, number } = named[answer.language];
  const together = new RegExp(`(?:${all.source})${joined[answer.language]}(?:${all.source})`);
  const isFree = ({ text, language }: Said) =>
    apart[language].test(text.replace(/[，。！？.,!? ]+$/, '')) || together.test(text);
  if (isFree(answer) || isFree(model)) return false;
  // 我妈妈 is one person, and so is “my little sister”.
  const owner =
    answer.language === 'zh'
      ? new RegExp(`[我咱你您他她]们?的?(?=${all.source})`, 'g')
      : new RegExp(
          `\\b(?:mon|ma|mes|notre|nos|ton|ta|tes|votre|vos|my|our|your|his|her|their) (?=(?:[a-z]+ )?${all.source})`,
          'g',
        );
  const peopleIn = ({ text }: Said) => [
    ...new Set(
      text
        .replace(owner, '')
        .match(all)
        ?.map((name) => number.get(name) ?? number.get(name.replace(/s$/, ''))),
    ),
  ];
  const [own, right] = [peopleIn(answer), peopleIn(model)];
  return `${own.filter((one) => right.includes(one))}` !== `${right.filter((one) => own.includes(one))}`;
}

/** What parts the two sides of a comparison. */
const compared: Record<Language, RegExp> = {
  zh: /比|没有|不如/,
  fr: /\b(?:que |qu’)/,
  en: /\bthan\b| as (?!.* as )/,
};

/** Whether a comparison is turned round: 我比他高 for 他比我高. */
export function changesSides(answer: Said, model: Said): boolean {
  const sidesOf = ({ text, language }: Said) => {
    const sides = text.split(compared[language]);
    const namesIn = (side: string): string[] =>
      language === 'zh'
        ? [...side].map((sign, i) => sign + (side[i + 1] ?? ''))
        : (side.match(/[a-z]{4,}/g) ?? []);
    return sides.length === 2 ? sides.map(namesIn) : undefined;
  };
  const [own, right] = [sidesOf(answer), sidesOf(model)];
  const hasMoved = (from: 0 | 1, to: 0 | 1) =>
    right![from]!.some(
      (name) => !right![to]!.includes(name) && own![to]!.includes(name) && !own![from]!.includes(name),
    );
  return !!own && !!right && hasMoved(0, 1) && hasMoved(1, 0);
}
