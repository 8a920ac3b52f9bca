/** Whether what is known of a topic answers the question that was asked, or only shares a word with it. */
import type { Language } from '@/lib/locale';
import { hasChinese, plain } from '@/lib/text';
import { cut } from '@/syllabus/base/cut';
import { countries, towns } from '../reading/countries';
import type { Topic } from './topics';

/** Words that ask and join, and say nothing of what a question is about. */
const small = new Set(
  `a an the is are am was were be been do does did done i you he she it we they my your his her our their me him us them this that
these those there here to in of for from on at with by as and or if but not no yes can could will would should must may might have
has had get gets got go goes going take takes taking want need needs like know tell explain say said mean see find use used make
give what which who whom whose where when why how much many long more most some any all very really good best better nice great
other one ones thing things something anything about into out up than then so too also just only still now please thanks hello hi
china chinese mandarin way ways work works ever let lets s t m re ve ll d right happen happens kind kinds important able
le la les l un une des du de d au aux et ou mais ni ne n pas plus est sont suis es etre etait sera a as ai ont avez avons avoir c ce
cet cette ces ca cela je j tu il elle on nous vous ils elles me m te t se s mon ma mes ton ta tes son sa ses notre nos votre vos leur
leurs lui moi toi y en dans sur sous chez par pour avec sans que qu quoi qui quel quelle quels quelles ou quand comment pourquoi
combien faire fait fais faut peut peux puis pouvez pouvoir dois doit devrais veux voudrais vouloir va vais aller allez dire dites dit
savoir sais connaitre tres bien bon bonne bons bonnes meilleur meilleure meilleurs mieux si tout tous toute toutes autre autres
chose choses quelque quelques aussi encore alors donc chine chinois chinoise chinoises chinoises mandarin merci bonjour svp plait
existe cost costs price prices coute coutent prix someone somebody anyone bring buy order choose try taste stick visit part difference between besoin
gouter acheter apporter choisir visiter electrique partie entre voir trouver marche
marcher fonctionne fonctionner obtenir obtient obtiens recevoir obtain receive depuis commencer call number numero appeler quelqu trouve utiliser aide aider parler parlez parle expliquer expliquez`.split(
    /\s+/,
  ),
);
const smallInChinese =
  /^(?:中国|中国人|什么|怎么|怎么样|哪里|哪儿|哪些|哪个|为什么|多少|可以|应该|需要|知道|告诉|介绍|觉得|一个|一些|最好|好玩儿?|东西|时候|我们|你们|请问|最|好|有|是|去|在|要|想|会|能|做|说|用|看|吃|买|中文|汉语)$/;

/** Who travels, how long and from where changes no rule that holds all over the country. */
const circumstances =
  /^(?:people|citizens?|citoyens?|gens|人|tourists?|touristes?|foreigners?|etrangers?|students?|etudiante?s?|women|woman|femmes?|men|man|hommes?|famil(?:y|ies)|familles?|kids?|children|enfants?|friends?|amis?|alone|seule?s?|wife|husband|parents|first|premiere?|time|fois|trips?|travel(?:l?ing|l?ers?)?|voyages?|voyager|visit(?:ing)?|holidays?|vacances|weeks?|semaines?|days?|jours?|months?|mois|years?|ans?|annees?|two|three|deux|trois|next|prochaine?|summer|ete|winter|hiver|spring|printemps|autumn|automne|jan(?:uary|vier)|fe(?:bruary|vrier)|mar(?:ch|s)|april|avril|may|mai|june|juin|july|juillet|august|aout|(?:sept|nov|dec)emb(?:er|re)|octob(?:er|re)|restaurants?|hotels?|shops?|magasins?|big|grande?s?|cit(?:y|ies)|villes?|\d+)$/;

/** What these ask must stand in the answer. */
const aspects: [asked: RegExp, told: RegExp][] = [
  [
    /how long|how many (?:days|hours|weeks|months|years)|combien de (?:temps|jours|semaines|mois|heures)|duree|多长时间|多久|几天/,
    /(?:\d|\b(?:an?|one|two|three|four|half|une?|deux|trois|quatre|quelques)\b|[一二三四五六七八九十半几])[ -]?(?:and a half |heures? et demie|个)?(?:hours?|minutes?|days?|weeks?|months?|years?|heures?|jours?|semaines?|mois|ans|小时|天|年|月)/,
  ],
  [/how long (?:is|are)(?! (?:the|a) (?:train|trip|journey|flight|course))/, /\bkm\b|kilomet/],
  [
    /how much .*cost|\bprices?\b|combien (?:ca |cela )?cout|quel.* prix|salar|多少钱/,
    /quote prices|no payment|donne pas de prix|aucun paiement|不报价格|不收取/,
  ],
  [
    /^when |(?:^| )quand |what (?:time|date)|quelle (?:heure|date)|什么时候|几点/,
    /\{\{|\b\d{4}\b|january|april|september|october|avril|septembre|月/,
  ],
  [/^why |pourquoi|为什么/, /because|\bas\b|since|sounds|car |parce|comme|rappelle|因为|听起来|像/],
  // People are named with their dates.
  [/^(?:who|qui) (?:is|was|were|are|est|etait|a|ont)\b/, /\bbc\b|avant notre ere/],
  // Nothing is praised above all others.
  [/\b(?:the best|l[ea] meilleure?) (?!time|season|way|saison|periode|moment|facon)/, /$^/],
];

/** “How many trains” wants a number of trains. */
function lacksNumber(said: string, answer: string, about: RegExp): boolean {
  const [, thing] = said.match(/(?:how many|combien d(?:e |'))([a-z]+)/) ?? [];
  if (!thing || said.match(about)?.join().includes(thing)) return false;
  const number = '(?:\\d|\\b(?:two|three|four|nine|deux|trois|quatre|neuf)\\b)';
  return !new RegExp(`${number}[^.:]{0,12}\\b${thing.slice(0, 4)}`).test(answer);
}

const townNames = new Set([
  ...Object.keys(towns).flatMap((name) => name.split('-')),
  ...Object.values(towns),
]);
const nations = new Set(
  countries.flatMap(({ text, fr, en }) => [text, `${text}人`, ...plain(`${fr}, ${en}`).split(/, | /)]),
);

const contentOf = (question: string): string[] =>
  hasChinese(question)
    ? cut(question, 6).flatMap(({ text, word }) =>
        /[名动形]/.test(word?.classes ?? '') && !smallInChinese.test(text) ? text : [],
      )
    : (question.match(/[\p{L}\d]+/gu) ?? []).filter((word) => !small.has(word));

/** How many words of a question a topic is known by, or has in its answer. */
export function shared(question: string, { text, about }: Topic, reader: Language): number {
  const answer = `${plain(text[reader])} ${plain(question).match(about)?.join(' ')}`;
  const words = new Set(plain(question).match(/\p{Script=Latin}{4,}|\p{Script=Han}{2}/gu) ?? []);
  return [...words].filter((word) => !small.has(word) && answer.includes(word)).length;
}

/** How much a question is about besides the topic; nothing where the topic answers it. */
export function beyond(question: string, { about, text, everywhere }: Topic, reader: Language): number {
  const said = plain(question).replace(/[‘’]/g, "'");
  const answer = plain(text[reader]);
  const lacking = aspects.filter(([asked, told]) => asked.test(said) && !told.test(answer));
  const isTold = (word: string) => {
    const start = word.slice(0, Math.max(4, word.length - 2));
    return hasChinese(word) ? answer.includes(word) : new RegExp(`(?<![\\p{L}])${start}`, 'u').test(answer);
  };
  const rest = contentOf(said.replace(about, ' ')).filter(
    (word) =>
      !isTold(word) &&
      !(everywhere && (circumstances.test(word) || townNames.has(word) || nations.has(word))),
  );
  return rest.length + lacking.length + Number(lacksNumber(said, answer, about));
}
