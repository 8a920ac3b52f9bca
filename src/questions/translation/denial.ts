/** Whether a sentence says that something is so, or that it isn't. */
import type { Language, Said } from './said';

/** What looks like a denial and is none. */
const harmless: Record<Language, RegExp> = {
  zh: /对不起|淹没|沉没|没收|不好意思|不客气|不用谢|了不起|不错|不过|不但|不仅|不只|不光|不管|不论|无论|不得不|不得已|不断|不停|不少|不由得|不料|差不多|说不定|要不是|要不|不然|不至于|不禁|不时|不见不散|好不容易|没准儿?|不下|别人|别的|别处|别墅|特别|告别|区别|性别|分别|级别|离别|个别|差别|鉴别|识别|辨别|未来|无聊|无数|无意|没有(?=[？?])|[了过]没有?(?=[？?]|$)|(\p{Script=Han}{1,2})[不没]\1/gu,
  fr: /oh non|arret\w* pas d|pas mal|pas moins|n['’]est-ce pas|(?:pas|non) seulement|est pas que|sans doute|sans cesse|sans arret|sans faute|pourquoi pas|pas a pas|pas tarder|tard\w+ pas|rien d’autre|ou (?:pas|non)\b|pas (?=[^.,]* avant\b)/g,
  en: /(?:not|n’t) (?:only|just)|no matter|oh no|no doubt|without (?:a )?doubt|why (?:not|don['’]t)|nonstop|non-stop|or not\b|nothing else|(?:n’t|not)\b(?=[^.,]* until\b)|(?:isn|aren|don|doesn|didn|won|can|haven|hasn|wasn|weren)['’]t (?:it|you|he|she|they|we|i)\b/g,
};

const denials: Record<Language, RegExp> = {
  zh: /[不没别未无甭]|并非|绝非|从非|禁止|严禁/,
  fr: /\bpersonne n|\b(?:pas|jamais|rien|aucune?|sans|ni|non|nulle part|impossible|inutile|incapable|inconfortable|interdite?s?)\b|\bn(?:e |['’]).*?\b(?:plus|personne|guere|point|nul)\b/,
  en: /n['’]t\b|\b(?:not|cannot|no|never|nobody|nothing|none|neither|nor|nowhere|without|impossible|forbidden|banned|prohibited|un(?:able|comfortable|happy|willing|necessary|fair|likely|clear|safe|healthy|important|known|friendly))\b/,
};

export const denies = ({ text, language }: Said): boolean =>
  denials[language].test(text.replace(harmless[language], ' '));
