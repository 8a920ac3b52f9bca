/** Whether a sentence says that something is so, or that it isn't. */
import { withoutTurns } from './apart';
import type { Language, Said } from './said';

/** What looks like a denial and is none. */
const harmless: Record<Language, RegExp> = {
  zh: /对不起|未成年|淹没|沉没|没收|不好意思|不客气|不用谢|了不起|不错|不过|不但|不仅|不只|不光|不管|不论|无论|不得不|不得已|不断|不停|不少|不由得|不料|差不多|说不定|要不是|要不|不然|不至于|不禁|不时|不见不散|好不容易|没准儿?|不下|别人|别的|别处|别墅|特别|告别|区别|性别|分别|级别|离别|个别|差别|鉴别|识别|辨别|未来|无聊|无数|无意|[了过]没有?(?=[？?]|$)|(\p{Script=Han}{1,2})[不没]\1/gu,
  fr: /arret\w* pas d|pas mal|ou (?:pas|non)\b|pas moins|n['’]est-ce pas|pas seulement|pas que|sans doute|sans cesse|sans arret|sans faute|pourquoi pas|pas a pas|pas tarder|tard\w+ pas/g,
  en: /or not\b|not only|not just|no matter|oh no|no doubt|without (?:a )?doubt|why (?:not|don['’]t)|nonstop|non-stop|(?:isn|aren|don|doesn|didn|won|can|haven|hasn|wasn|weren)['’]t (?:it|you|he|she|they|we|i)\b/g,
};

/** What can be said either way: 没事 is “I’m free”, “less” is “not as much”, and where nobody is, it’s empty. */
const either: Record<Language, RegExp> = {
  zh: /太少|很少|不够|别忘|不忘|反对|不同意|不赞成|避免|避开|没关系|没事|没什么人|没几个|没赶上|错过|坏|错|不对|没电|找不到|丢|关[着了门]|不开|不要紧|不久|不小心|没想到|不满|不安|不幸|不如|没有.{1,6}[高大快好多长贵重难冷热]/,
  fr: /\bevit|\boppos|\bin(?:egal|util|connu|capabl)|le meme|ca ne fait rien|en panne|(?:march|fonctionn|ouvr)\w* (?:pas|plus)|ferme|decharg|batterie|perdu|trouv\w* p(?:as|lus)|de rien|rien a faire|pas grave|peu importe|pas (?:aussi|si) .* qu|\bvides?\b|deserte?s?\b/,
  en: /\bavoid|\bobject|\boppos|\bagainst|\bun[a-z]{4,}ed\b|the same|no problem|broke|(?:n’t|not) (?:work|open|find)|closed|dead|battery|lost|doesn’t matter|don’t worry|(?:n’t|not) as |\bempty|deserted/,
};

const denials: Record<Language, RegExp> = {
  zh: /[不没别未无甭]|并非|绝非|从非|禁止|严禁/,
  fr: /\bpersonne n|\b(?:pas|jamais|rien|aucune?|sans|ni|non|nulle part|impossible|inutile|incapable|inconfortable|interdite?s?)\b|\bn(?:e |['’]).*?\b(?:plus|personne|guere|point|nul)\b/,
  en: /n['’]t\b|\b(?:not|cannot|no|never|nobody|nothing|none|neither|nor|nowhere|without|impossible|forbidden|banned|prohibited|un(?:able|comfortable|happy|willing|necessary|fair|likely|clear|safe|healthy|important|known|friendly))\b/,
};

/** Without what looks like a denial and is none. */
export const withoutHarmless = ({ text, language }: Said): Said => ({
  text: text.replace(harmless[language], ' '),
  language,
});

export const denies = (one: Said): boolean => denials[one.language].test(withoutHarmless(one).text);

/** Whether an answer says no where all others say yes, or the other way round. 不贵 is also 便宜. */
export function changesDenial(answer: Said, given: Said[]): boolean {
  const readings = (one: Said) =>
    either[one.language].test(one.text)
      ? [true, false]
      : [denies(one), denies(withoutTurns(withoutHarmless(one)))];
  const own = readings(answer);
  return !given.some((one) => readings(one).some((denial) => own.includes(denial)));
}
