/** What learners ask about the language, however they put it: the words of such questions are few. */
import { bare, simple } from '@/lib/text';
import { enough } from '../chat/choose';
import { find } from '../chat/find';
import { findChinese, findForeign } from '../reading/dictionary';
import { inChinese } from '../reading/phrases';
import { wordQuestion } from '../reading/word-question';
import type { Talk } from '../talk';
import { askedInChinese } from './in-chinese';
import { type Note, noteNamed, noteOn } from './notes';
import { type Frame, frameOf, type Piece } from './pieces';
import { small } from './small-words';

/**
 * What `asked` gives back, told apart by `about`. An empty `pieces` is no failure: `aboutLast`
 * returns it when a question points at the words around instead of holding Chinese, and
 * `asksIfRight` relies on the difference. `at` counts from 0, is -1 for the last word, and is left
 * out when the whole sentence is to be taken apart.
 */
export type Asked =
  /** Whether these sentences are right, or the last one of the learner's own. */
  | { about: 'right'; pieces: Piece[] }
  /** How these are read, or written, or what she has told last. */
  | { about: 'sound' | 'writing'; pieces: Piece[] }
  /** What these words mean and do. */
  | { about: 'words'; pieces: Piece[] }
  /** Whether a Chinese word means this one. */
  | { about: 'supposed'; piece: Piece; foreign: string }
  /** Which of these words means this one. */
  | { about: 'which'; pieces: Piece[]; foreign: string }
  /** How something is said that stands for a word asked before: “What’s cherry, then?” */
  | { about: 'chinese'; word: string }
  /** One of the words of her last sentence, or all. */
  | { about: 'place'; at?: number; isSound?: boolean }
  /** These words in a sentence. */
  | { about: 'example'; pieces: Piece[] }
  /** Why she has put something right. */
  | { about: 'reason' }
  /** The opposite of a word, or something that she can't tell about it. */
  | { about: 'opposite' | 'unclear'; piece: Piece }
  | { about: 'grammar'; note: Note }
  /** What she has just said. */
  | { about: 'last'; how: 'meaning' | 'answer' | 'again' | 'slowly' }
  /** What she has said with this word in it. */
  | { about: 'line'; piece: Piece }
  /** “Let me try.” and then a sentence */
  | { about: 'attempt' };

/** What asks, with or without a sign. */
const interrogative =
  /\b(?:why|when|where|what|which|who|how|pourquoi|quoi|comment|quand|quel|quelle|lequel|laquelle|est-ce|difference|explain|explique|translat\w*|tradui\w*|traduction|examples?|exemples?|mix(?:ed)? up|mixing up|confus\w*|confond\w*|melange|apart|remind me|wondering|savoir si|dis[- ]moi|(?:do|should|can|must) i|faut-il|(?:je|on) doi[st])\b|^(?:is|are|was|were|do|does|did|can|could|should|would|must|have i|am i|que|qu'|qui|ou|a quoi|peut|peux|doit|dois|faut|je peux|on peut|on dit|on met|ca se|tu peux|tell me|dis-moi)\b|\bou\W*$/;
/** “I don't know the word 伞”, « je connais pas 带 », “I asked about 不要.” */
const unknownWord =
  /\b(?:(?:don't|do not|didn't|not) (?:get|know|understand|recogni[sz]e)|only (?:understood|know|got)|(?:comprends|connais|sais|compris|saisis) pas|(?:connais|compris) que)\b|^(?:about|de|du|le mot|the word|the) ①/;
/** “The one with 孙女” */
const lineWith =
  /^(?:the (?:one|bit|sentence|message)|celui|celle|la phrase|le message) (?:with|avec|about|ou il y a) (?:the |le |la )?①/;
/**
 * Takes text that `tidy` has been through: several patterns in `interrogative` and its neighbours
 * are bound to the start of the sentence, so a “hang on” left in front would hide the question. A
 * question mark of either width is enough by itself.
 */
const isAsked = (text: string) =>
  /[?？]/.test(text) || interrogative.test(text) || unknownWord.test(text) || lineWith.test(text);

/** What may stand before a question: “Hang on, …”, « et sinon … » */
const lead =
  /^(?:(?:hi|hey|hello|salut|coucou|bonjour|no|non|wait|hang on|hold on|sorry|pardon|excuse me|but|mais|and|et|so|donc|then|ah|oh|hmm+|mm+|euh+|ok|okay|please|stp|svp|pls|plz|actually|en fait|au fait|du coup|sinon|i mean|i meant|i was asking|i asked|i was talking|je demandais|je parlais|je voulais dire|right|just checking|checking|quick question|one q|petite question|une question|one question|question|teacher|lanxi|attends?|by the way|btw|one more thing|also|alors|oui|yes|yeah|cool|thanks|thank you|merci|great|super|nice)\b(?!'|-)[\s,.:!…-]*)+(?=\S)/;

/** As phones write it. */
const spelt: [RegExp, string][] = [
  [/\b(?:koi|kwa|quoa|qoi)\b/g, 'quoi'],
  [/\b(?:c|cest|ces|s'est|c est) (?=quoi|juste|bon|faux|correct|ca|quel|la |le |un |une |pour )/g, "c'est "],
  [/\b(?:pk|pq|pkoi|pourkoi|prq|pourquoi est-ce que?)\b/g, 'pourquoi'],
  [/\b(?:cmt|comen|coment|commen)\b/g, 'comment'],
  [/\bkand\b/g, 'quand'],
  [/\b(?:sa|ca) (?=veut|veux|se |ve )/g, 'ca '],
  [/\bveux dire\b/g, 'veut dire'],
  [/\bwat|wot\b/g, 'what'],
  [/\b(what|that|it|there)s\b/g, "$1's"],
  [/\b(do|does|did|is|was|can|should)nt\b/g, "$1n't"],
  [/\bj(?=(?:ai|dois|comprends|sais|peux|aime|ecris|connais|confonds)\b)/g, 'je '],
  [/\bje ai\b/g, "j'ai"],
  [/\bcomprends? r\b/g, 'comprends rien'],
  [/\br\b/g, 'are'],
  [/\b(?:lol|mdr|ptdr|haha+|dsl|tho|though)\b/g, ''],
  [/\bu\b/g, 'you'],
  [/\bqu ?est ?ce que\b/g, "qu'est-ce que"],
  [/\best ce qu/g, 'est-ce qu'],
  [/\b(?:corect|corrrect|correkt)\b/g, 'correct'],
  [/\bdiff[ea]?ren(?:ce|t)e?s?\b|\bdif(?:f|ference)?\b/g, 'difference'],
];

/** “I thought 会 meant meeting” asks whether it does. */
const thought = /^(?:i thought|je (?:croyais|pensais) qu[e']?) ?/;

/**
 * The sign at the end is looked at but not taken, so “is this right, please?” keeps its question
 * mark, which `isAsked` and `supposed` still need.
 */
const politeness = /,? (?:stp|svp|please|pls|plz|merci|thanks|thx|s'il (?:te|vous) plait)(?=[\s?.!]*$)/;

/**
 * Spelling comes first, so that the later patterns meet the usual forms. The lead must be gone
 * before `thought`, which is bound to the start: “ok i thought ① meant meeting?” loses “ok”,
 * becomes “is ① meant meeting?”, and `supposed` can then find “meeting” in it.
 */
const tidy = (text: string) => {
  const said = spelt.reduce((all, [wrong, right]) => all.replace(wrong, right), text);
  return (said.replace(lead, '').trim() || said).replace(thought, 'is ').replace(politeness, '');
};

/**
 * Elided words are cut in two, so « l'ordre » counts as « l' » and « ordre », while “don't” stays
 * whole. ① and ◇ are no letters and are never counted as words.
 */
const wordsIn = (text: string) =>
  text.replace(/\b([dlcjmnst]'|qu')(?=[\p{L}])/gu, '$1 ').match(/[\p{L}][\p{L}'-]*/gu) ?? [];
/** How many words tell of something else. */
const strangers = (text: string, cue: RegExp) =>
  wordsIn(text.replace(cue, ' ')).filter((word) => !small.has(word) && !small.has(word.replace(/'$/, '')))
    .length;

/**
 * The cues with a `g` flag serve twice: `search` tells whether one is there, and `replace` in
 * `strangers` takes out every occurrence. Don't call `test` on them: a global pattern remembers
 * where it stopped, and the next call would begin in the middle of another sentence.
 */
const rightness =
  /\b(?:c'est bien (?:ca|comme ca|dit|ecrit)|bien (?:ecrit|dit)|possible|ca va comme|better|j'ai bien (?:dit|ecrit|place|mis|fait)|spell(?:ed|t|ing)?|right|correct(?:ly|e|es|ed|ion|ions)?|proper(?:ly)?|ok|okay|good|fine|wrong|incorrect|fix|bad|problem|trouble|(?:ca|cela) marche|(?:that|this|it) works|regarde (?:ma|cette|si)|look at (?:my|this)|doute|doubt|sure|sur|probleme|(?:forget|forgot|miss(?:ed|ing)?|oublie|manque) (?:a|any|un|des) (?:words?|mots?)|mistakes?|errors?|justes?|bon|bonne|faux|fausse|fautes?|erreurs?|corriger?|corriges?|corrigez|checke?d?|verifie[rz]?|grammatical|natural|naturel|(?:right |the |word )+order|(?:bon |l')ordre|(?:better|nicer|best) way|(?:sounds?|looks?) (?:right|ok|good))\b/g;
/** What is good needn't be a sentence. */
const pointing =
  /\b(?:right|correct\w*|justes?|wrong|mistakes?|fautes?|erreurs?|faux|fausse|order|grammar|grammaire|sentences?|phrases?|said?|say|write|wrote|spell|spelt|dit|ecrit|mis|words?|mots?|c'est (?:bon|bien|ok)|tout est bon|j'ai bon|(?:is|was) (?:that|this|it) (?:ok|okay|good|fine))\b/;
/**
 * Asking for the right place is asking whether the sentence is right, so both `aboutPieces` and
 * `aboutLast` answer it with `right`. It has no `g` flag, as it is used with `test`.
 */
const rightPlace =
  /\b(?:bien (?:place|mis)|(?:right|wrong) (?:place|spot|order)|(?:bon|mauvais) endroit|(?:bonne|mauvaise) place|bon ordre)\b/;
/**
 * A request such as “check this” needs no question mark, so `askedIn` lets these words through by
 * themselves. With Chinese beside them, `aboutPieces` takes them as a question about the sentences
 * in it.
 */
const correcting =
  /\b(?:correct|corrige|check|verifie|fix|regarde (?:ma|cette|si)|doute|not sure|pas sure?)\w*\b/;
/** These are about a sentence, whatever stands beside them. */
const surelyRightness =
  /\b(?:correct(?:ly|e|es)?|incorrect|wrong|mistakes?|faux|fausse|fautes?|erreurs?|corriger?|corriges?|(?:that|this|it|sentence|i said) right|juste)\b/;
/**
 * These ask for leave to say something, but the same words follow “how” and “what”, where the
 * learner wants a translation. That is why `aboutPieces` counts them only when no such word is
 * there.
 */
const saying =
  /\b(?:(?:can|could|may|do|should|would|did) (?:i|we|you|one|people|they) (?:also |really |just |still |even )?(?:say|write|use|said)|ok to say|possible to say|way to (?:say|put)|(?:peux|peut|pouvait|pourrait|doit|dois|aurait pu)(?:-on)?(?: aussi| pas)? (?:dire|ecrire|utiliser)|(?:on|je|tu) (?:dit|dis|ecrit)|dit-on|ca se dit|se dit|i say|i write|i said|i wrote|j'ai dit|j'ai ecrit)\b/;
/**
 * « Ton » alone is also “your” in French, so it counts as a tone only with a neighbour that
 * settles it, as in « quel ton » or « ton qui monte ».
 */
const sound =
  /\b(?:pronounc\w*|pronounciation|pronunciation|prononc\w*|tones?|high|low|rising|falling|flat|quel ton|le ton|les tons|(?:premier|deuxieme|troisieme|quatrieme|1er|2e|3e|4e|bon) ton|ton (?:qui|haut|bas)|monte|descend|l'accent|sounds? like|sound|read aloud|se lit|lire|lit-on|on lit|read|reads|pinyin)\b/g;
/**
 * Spelling is among the words of `rightness`, too. `aboutLast` therefore tries writing first, and
 * wants a “how” or « comment » with it, before it takes such a word for a doubt about the
 * sentence.
 */
const writing =
  /\b(?:writ(?:e|es|ing|ten)|spell?(?:ed|t|ing)?|characters?|caracteres?|ecri(?:t|s|re|ture)?|s'ecrit|hanzi|draw)\b/g;
const meaning =
  /\b(?:mean(?:s|t|ing)?|veut dire|voulait dire|signifie\w*|sens|stands? for|translat\w*|tradui\w*|traduction|definition|c'est quoi|english|anglais|francais|french)\b/g;
/**
 * “Or” and « et » stand in all sorts of sentences and prove little. Wherever this is used,
 * something else is required as well: more than one piece, or words such as “difference” or “two
 * words”.
 */
const contrast =
  /\b(?:difference|differs?|different|vs|versus|same|pareil|interchangeable|or|ou|instead of|rather than|plutot que|au lieu de|et|and)\b/g;
/**
 * Words that a question about grammar may hold without being about something else. In
 * `aboutPieces` and `aboutLast` they are taken out before strangers are counted, but finding one
 * decides nothing there.
 */
const explaining =
  /\b(?:explain\w*|expliqu\w*|understand|comprends?|compris|get|confus\w*|grammar|grammaire|grammatical\w*|rules?|regles?|particles?|particules?|tones?|tons?|formal|literally|basically|verbs?|verbes?|nouns?|noms?|adjecti\w*|question|questions|negati\w*|subject|sujet|point|purpose|role|function|fonction|position|order|ordre|necessary|optional|twice|together|ensemble|two|three|deux|trois)\b/g;

/**
 * `askedIn` goes through these to tell a question about Chinese from a sentence that is Chinese at
 * heart: one that has no cue and no small word is left alone.
 */
const cues = [rightness, sound, writing, meaning, contrast, explaining];

/** “How do you pronounce that?” asks about nobody. */
const isOfOthers = (text: string) =>
  !/\b(?:my sentence|ma phrase)\b/.test(text) &&
  others.test(
    text.replace(
      /\b(?:(?:do|can|could|would|should) you|tu peux)(?= (?:pronounce|say|read|write|spell|put|add|give|show|mettre|lire|prononcer|ecrire|dire)\b)/g,
      ' ',
    ),
  );
/**
 * Keeps questions about people apart from those about the sentence. “Is he right?” has a word of
 * `rightness` and one of `pointing`, and it is the “he” that stops `aboutLast` from answering
 * about the learner's Chinese.
 */
const others = /\b(?:he|she|they|you|tu|t'as|t'es|ils?|elles?|vous|people|everybody)\b/;
/**
 * What is taken out before strangers are counted in a sentence of somebody who doesn't follow.
 * `asked` uses it, too, for the parts that stand before the real question.
 */
const lost =
  /\b(?:capte|pige|understand|understood|comprends?|compris|get|got|follow|lost|perdue?|what|huh|mean|meant|asking|asked|question|demandes?|demande|quoi|hein|veut dire|veux dire|saying|dire|dis)\b/g;
/**
 * A match is not enough by itself. `aboutLast` also wants no stranger beside the words of `lost`,
 * so that not understanding some other person or thing isn't taken for not understanding her last
 * sentence.
 */
const isLost =
  /\b(?:i (?:really |still |just )?(?:don't|didn't|can't|do not|did not|couldn't) (?:really |quite |even )?(?:understand|follow|get (?:that|this|what|the|your|any))|(?:don't|can't) get it|^(?:don't|didn't|not sure i) (?:quite |really )?(?:understand|follow|get (?:that|this|what|the|your|any))|(?:je|j'ai) (?:n'ai )?(?:ne )?(?:toujours |vraiment )?(?:(?:comprends|pige|capte) (?:pas|rien)|(?:pas|rien) (?:compris|pige|capte))|^(?:pas|rien) compris|are you (?:asking|saying|on about)|did you (?:say|ask|just say)|what do you mean|what you mean|you mean what|what are you (?:on about|saying|asking)|tu (?:me )?(?:demandes?|dis|racontes) quoi|tu veux dire quoi|qu'est-ce que tu (?:me )?(?:dis|demandes|veux dire|racontes)|c'est quoi (?:la|ta) question|what's (?:the|your) question|(?:you|you've) lost me|what was (?:that|(?:the|your) question)|what did you ask|tu as dit quoi|t'as dit quoi)\b/;

const answering = /\b(?:answer|reply|respond|repond[rs]?e?|repondre|reponds|reponse|repond-on)\b/g;
const responding = /\b(?:how|what|comment|quoi|que)\b/;

/**
 * Matches nowhere, so that `isClosed` without a cue counts the words as they stand.
 */
const none = /(?!)/g;
/**
 * True when hardly anything is left that speaks of another subject. `allowed` is how many
 * strangers may remain once the cue is out: two words that `small` doesn't hold fail with 1 and
 * pass with 2. Raising it lets a branch catch more sentences, also those meant for ordinary talk.
 */
const isClosed = (text: string, cue: RegExp = none, allowed = 0) => strangers(text, cue) <= allowed;

/** “zh” and « x » are sounds, and no words. */
const isLetter = ({ written }: Piece) => /^(?:[a-z]|zh|ch|sh|qu?|xi?|ji?|ü|er|ng)$/i.test(written);

/** “辣 is spicy?”, « shushu c'est oncle », “is 叔叔 uncle?”, « “et” c'est he ? » */
const articles = "(?:an? |the |to |un |une |le |la |les |l'|de |du |des |like |for |comme |pour |bien )*";
/**
 * One pattern for each order, the Chinese first or the meaning first. The group for the meaning is
 * lazy and articles stand before it, so “① means the uncle right?” gives “uncle”: “the” and
 * “right” fall outside. The group takes 25 signs at most and no comma or digit.
 */
const supposes = [
  new RegExp(
    `^(?:does |is |est-ce que )?①,? (?:isn't (?:that|it)|is(?: that|n't)?|means?|meant|was|doesn't (?:that |it )?mean|(?:ca )?veut pas dire|c'est (?:pas|bien)|veut dire|c'est|ca veut dire|signifie|=|it's|as in)? ?${articles}([◇a-z][a-z' -]{0,24}?)(?:,? (?:right|no|non|hein|isn't it|c'est ca|yes|oui|then|so|normalement|normally|usually|du coup|alors|donc|or not|ou pas))?[ ?]*$`,
  ),
  new RegExp(
    `^(?:is |est-ce que )?${articles}([◇a-z][a-z' -]{0,24}?),? (?:is|c'est|=|it's|is it|est-ce|est-ce que c'est) (?:bien )?①(?:,? (?:right|no|non|hein|isn't it|c'est ca))?[ ?]*$`,
  ),
];

/** “How long” and “rude or not” are no meanings. */
const noMeaning = /^(?:said|used|how|what|who|when|where|pareil|quoi|qui|quand|comment|combien)\b/;

/**
 * Finds the meaning that a learner proposes for one piece. More than one piece, or a sentence that
 * neither has a question mark nor begins as a question, gives undefined, and `aboutPieces` goes on
 * with its next branches.
 */
function supposed(frame: Frame, text: string, talk: Talk): Asked | undefined {
  const [piece, ...more] = frame.pieces;
  if (!piece || more.length || !/\?|^(?:is|does|est-ce)\b/.test(text)) return undefined;
  const foreign = supposes.map((pattern) => text.match(pattern)?.[1]).find(Boolean);
  // When the dictionary leads from the proposed word to this very piece, the checks below don't
  // apply. “对 means right?” could otherwise be refused, since “right” is also a word of
  // `rightness`.
  const isSaidSo = foreign && bare(inChinese(foreign, talk.language) ?? '') === piece.zh;
  // Without that proof, a meaning must be more than a question word, a small word or a judgement:
  // “① is good?” may well ask about the sentence. Something in quotation marks passes, as ◇ shows
  // that a word is named.
  if (
    !isSaidSo &&
    (!foreign || noMeaning.test(foreign) || (!foreign.includes('◇') && isClosed(foreign, rightness)))
  )
    return undefined;
  // ◇ stands for what `frameOf` has put in `quoted`, so the word itself is given back here.
  // `foreign` can't be missing at this point: without it, `isSaidSo` is false and the function has
  // returned.
  return { about: 'supposed', piece, foreign: foreign!.includes('◇') ? frame.quoted[0]! : foreign! };
}

/** More than a word: something that can be right or wrong. */
export const isSaid = ({ zh }: Piece) =>
  !noteOn(zh) && (zh.length > 2 || (zh.length === 2 && !findChinese(zh).length));

/**
 * Looked at late in `aboutPieces`, after the branches for sentences and comparisons, and only if
 * there is a word that isn't a sentence.
 */
const opposite = /\b(?:opposite|contraire)\b/;
/** What she can't tell of a word. */
const beyond =
  /\b(?:synonyms?|(?:shorter|quicker|simpler|other|another) way|another word|other word|synonymes?|origins?|origine|radicals?|strokes?|traits|polite|rude|formal|common|slang|poli|polie|malpoli|familier|courant|argot)\b/;
const examples = /\b(?:examples?|exemples?|sentences?|phrases?|avec|with|give|donne|fais)\b/g;
/**
 * Whoever wants Latin letters wants the sound, so `aboutLast` answers with `sound` and no pieces.
 * It does so before its branch for writing.
 */
const letters = /\b(?:normal|our|latin|letters?|lettres?|normales|alphabet)\b/g;
const showing =
  /\b(?:examples?|exemples?|(?:a|in a|another) sentence with|(?:une|la) phrase avec|(?:use|put|mets|utilise) ① (?:in a|dans une))\b/;

const placing = /\b(?:put|go|goes|placed?|mets?|mettre|debut|fin|beginning|end|front|position)\b/;
/**
 * Only the first thing that `find` gives is weighed, and none counts as 0. It is the last check in
 * `aboutPieces`, where a vague question about a word is left to ordinary talk if that has a good
 * enough reply.
 */
const isKnownToTalk = (text: string, { heard, language }: Talk) =>
  (find({ text: heard.text || text, language, asks: true })[0]?.sure ?? 0) > enough.asked;

/** “My friend texted me 哈哈, …” tells where a word comes from. */
const reported =
  /^.{0,60}?\b(?:said|says?|wrote|texted|sent|told|called|heard|seen|saw|read|dit|disent|ecrit|envoye|appelle|entendu|lu|vu)\b(?: (?:to |a )?(?:me|moi|us))?(?= .{0,4}①)/;

/** Which of two words is meant: « pluie, c'est yu ou xia ? » */
const choosing = new RegExp(
  `^(?:is )?${articles}([a-z][a-z' -]{1,20}?),? (?:is it |is |c'est |est-ce |)① (?:ou|or) (?:c'est |is it )?②\\W*$`,
);
/**
 * “Is it ①?” offers a sentence of the learner's own. `aboutPieces` reads it as a question whether
 * that is right, provided the piece is longer than a word.
 */
const isIt =
  /^(?:is (?:it|that)|isn't it|shouldn't it be|c'est|should it be|would it be|(?:ce |c')(?:n')?est pas(?: plutot)?|est-ce(?: que c'est)?|so it's|it's|ce serait|ca serait) ①/;
/**
 * For a word asked about inside a sentence, as in “why ① in ②?”. There the word is explained and
 * the sentence is only where it stands.
 */
const asksWhy =
  /\b(?:why|how come|pourquoi|what|quoi|need|faut|besoin|where|ou on|sert|when|quand|leave|left|drop|enlever)\b/;

/**
 * The first branch that fits wins, so their order is part of the meaning: narrow questions such as
 * sound and examples come before meaning, then rightness, and the loosest last. It needs at least
 * one piece, which `askedIn` makes sure of; `first!` would fail without.
 */
function aboutPieces(frame: Frame, text: string, talk: Talk): Asked | undefined {
  const { pieces, quoted } = frame;
  const [first] = pieces;
  // What is counted for strangers, while patterns are mostly tried on `text`. In “my friend texted
  // me ①, what does it mean?” the part up to “me” goes, so the friend doesn't count as another
  // subject.
  const rest = text.replace(reported, ' ').replace(/[①-⑨]/g, ' ');
  // One stranger is allowed here by default and none in `aboutLast`: a piece of Chinese already
  // ties the question to the language.
  const isAbout = (cue: RegExp, allowed = 1) => text.search(cue) >= 0 && isClosed(rest, cue, allowed);
  // `sentences` and `single` share out the pieces between them: 我是学生 has four characters and is a
  // sentence unless a note lists it, whereas 你呢 has a note and is a word.
  const sentences = pieces.filter(isSaid);
  const single = pieces.filter((piece) => !isSaid(piece));
  const noted = single.filter(({ zh }) => noteOn(zh));
  // The best words to explain: those with a note, else those that are no sentences, else whatever
  // there is, so this is never empty.
  const words: Asked = { about: 'words', pieces: noted.length ? noted : single.length ? single : pieces };

  // “How do I pronounce the x in xie?” is about a sound alone.
  const isOneLetter =
    quoted.some((one) => one.length < 3) || /\b(?:the|le|la|letter|lettre) [a-z]{1,2} /.test(frame.text);
  // Nothing is returned for a single letter or sound, because the pieces would be read as words
  // and the answer would miss the question.
  if (pieces.every(isLetter) || (text.search(sound) >= 0 && isOneLetter)) return undefined;
  // “Why is there no ‘is’ in 我很累?”
  const whole = text.replace(/◇/g, () => quoted[0]!.toLowerCase());
  // A note named in the question comes before the words, but not when two pieces have notes of
  // their own: those are more likely being compared, and a later branch takes both.
  const note = noteNamed(whole);
  if (note && noted.length < 2 && isClosed(whole.replace(note.named!, ' '), explaining, 1))
    return { about: 'grammar', note };
  // “Can I put 昨天 at the end?”
  if (/^(?:.天|现在|[早晚上下][上午]|星期.|周末|.年)$/.test(first!.zh) && placing.test(text))
    return { about: 'grammar', note: noteOn('时间')! };
  // « Xiexie, ça se dit comment ? »
  if (
    /\b(?:ca|se) (?:se )?dit comment\b|\bcomment (?:ca se (?:dit|prononce)|on prononce)\b/.test(text) &&
    isClosed(rest, sound)
  )
    return { about: 'sound', pieces };
  // “Is it zhī or zhǐ?”
  const isOneSound =
    pieces.length > 1 && pieces.every(({ written, zh }) => written !== zh && zh === first!.zh);
  // Two pieces in pinyin that lead to the same characters differ in their sound alone, so no word
  // about tones is needed. Elsewhere up to two strangers may stand beside a word of sound.
  if (isOneSound || isAbout(sound, 2)) return { about: 'sound', pieces };
  if (lineWith.test(text)) return { about: 'line', piece: first! };
  if (showing.test(text)) return { about: 'example', pieces };
  if (rightPlace.test(text) || attempt.test(text)) return { about: 'right', pieces: sentences };
  // A word that has a note is left for the later branches, which can explain it. Only one without
  // a note ends here as something that she can't tell.
  if (beyond.test(text) && !noted.length && isClosed(rest.replace(beyond, ' '), explaining, 1))
    return { about: 'unclear', piece: first! };
  const isMeaning = /\b(?:mean|means|meaning|veut dire|signifie|translat\w*|tradui\w*)\b/.test(text);
  // Has to come before `supposed`, which would take “tea or coffee” in “does ① mean tea or
  // coffee?” for one single meaning.
  if (sentences.length && /\b(?:mean|veut dire) .+ (?:or|ou)\b/.test(text)) return { about: 'words', pieces };
  // The check in front keeps “is ① correct?” from being read as a guess that the Chinese means
  // “correct”.
  const guess = text.search(surelyRightness) < 0 && supposed(frame, text, talk);
  if (guess) return guess;
  // “rain, is it ① or ②?” gives “rain”. What stands in front must hold more than small words and
  // words of grammar or judgement, or it names no meaning to choose by.
  const meant = text.match(choosing)?.[1];
  if (meant && !isClosed(meant, explaining) && !isClosed(meant, rightness))
    return { about: 'which', pieces, foreign: meant };
  if (isMeaning && isClosed(rest, meaning, 2)) return { about: 'words', pieces };
  // “Different” and “diff” needn't be listed, as `tidy` has already made “difference” of them.
  const isCompared = /\b(?:difference|vs|versus)\b/.test(text);
  if (isCompared && isClosed(rest, contrast, 2)) return { about: 'words', pieces };
  // “What's the particle at the end of 你好吗?”
  const end = first!.zh.at(-1)!;
  if (/\bparticu?les?\b/.test(text) && sentences.length && noteOn(end))
    return { about: 'words', pieces: [{ zh: end, written: end }] };
  // “Why 很 in 我很好?” is about the word.
  if (single.length && sentences.length && asksWhy.test(text) && isClosed(rest, explaining, 2)) return words;

  const isSaying = saying.test(text) && !/\b(?:how|comment|what|(?<!est-ce )que|quoi)\b/.test(text);
  const isRightness = text.search(surelyRightness) >= 0;
  const isWhyNot = /\b(?:why|pourquoi)\b.*\b(?:isn't|not|can't|don't|pas)\b/.test(text);
  // Any one of these signs is enough once there is a sentence. The general words of `rightness`
  // may have no stranger beside them, since “good” or “problem” can be about anything. If the rest
  // merely sets the pieces side by side, single words are kept for the comparison, too.
  if (sentences.length && (isWhyNot || isRightness || isSaying || isIt.test(text) || isAbout(rightness, 0)))
    return { about: 'right', pieces: pieces.length > 1 && isClosed(rest, contrast) ? pieces : sentences };
  if (sentences.length && correcting.test(text)) return { about: 'right', pieces: sentences };
  // Two sentences with little more than “or” between them ask which is right, even if nobody says
  // so.
  if (sentences.length > 1 && isClosed(rest.replace(rightness, ' '), contrast, 1))
    return { about: 'right', pieces: sentences };
  // A single word can be right or wrong as well, but then the question must speak both of saying
  // it and of its being right.
  if (pieces.length === 1 && isSaying && isRightness) return { about: 'right', pieces };
  if (isAbout(writing) && /\b(?:how|comment|which|what|quel|quoi)\b/.test(text))
    return { about: 'writing', pieces };
  if (pieces.length > 1 && noted.length && isAbout(contrast, 3)) return { about: 'words', pieces: single };
  if (opposite.test(text) && single.length) return { about: 'opposite', piece: single[0]! };

  // How much else the question may hold depends on how sure its subject is: two strangers for a
  // word with a note, one if it speaks of use or of a word not known, and none otherwise.
  const isUsed = /\b(?:said|used?|say|dit|utilise|sert|only)\b/.test(text) || unknownWord.test(text);
  if (isClosed(rest, explaining, noted.length ? 2 : isUsed ? 1 : 0) || isAbout(meaning)) return words;
  // Whatever else is asked about a word, it is better explained than left alone, unless she knows what to say.
  return noted.length && isClosed(rest, explaining, 4) && !isKnownToTalk(text, talk) ? words : undefined;
}

/** « Le premier mot, c'est quoi ? » */
const ordinal =
  /\b(?:(first|1st|premier)|(second|2nd|deuxieme|2e|2eme)|(third|3rd|troisieme|3e|3eme)|(fourth|4th|quatrieme|4e|4eme)|(last|dernier)) (?:word|character|one|mot|caractere|bit)\b/;

const wordByWord =
  /\b(?:(?:explain|explique[rz]?)(?:-moi| me)? (?:that|this|it|your|the|ca|cette|la|ta) ?(?:sentence|phrase)?|(?:ou est|il est ou|where's|where is) (?:le |the )?verbe?|break (?:it|that|this) down|word (?:by|for) word|each (?:word|character)|every word|(?:which|what) (?:word|one|bit|part) (?:is|means)|decompose[rz]?|mot a mot|mot par mot|chaque mot|c'est lequel ◇|(?:lequel|quel mot) (?:veut dire|signifie)|c'est quoi (?:tous )?(?:les|ces) mots|what are (?:the|these|those) words|(?:which|lequel|laquelle) (?:of|de|d'entre)\b.*|(?:quel|which|what) (?:mot|word) .*(?:la[- ]dedans|in (?:that|it|there)|dans (?:ta|la) phrase))/;
const asksOfWay =
  /^(?:est-ce que )?(?:ca se dit|on dit (?:ca|comme ca)|on peut dire ca|ca va comme ca|(?:can|do|could|would) (?:i|you|we|people|they) say (?:that|it|this))(?: comme ca| like that| too| aussi)?\W*$|^(?:is|was) (?:that|this|it) (?:how|what|the way)\b.*\b(?:say|write|said)\b|^c'est (?:comme ca|ca) (?:qu'on|que l'on|que je|qu'il faut)\b/;
/**
 * A guess at what she has said, as in “that means hello?”. « Quoi » and “what” are excluded after
 * it, because « ça veut dire quoi » guesses nothing and belongs to `meansIt`, which is tried
 * first.
 */
const guessesMeaning =
  /^(?:is that|that's|it's|c'est|is it like) ?◇\W*$|^(?:so )?(?:that means|it means|does (?:that|it|this) mean|is that like|ca veut dire|ca signifie|est-ce que ca veut dire|ca parle d) ?(?!quoi|what|anything|something|qu(?:oi|elque))\S/;
const herName =
  /\b(?:ton|votre|your)\b.{0,12}\b(?:nom|prenom|names?)\b.*\b(?:mean\w*|veut dire|signifie|sens)\b/;
/**
 * Asks nothing alone: `aboutLast` looks at it only after `repeating` has matched, to choose
 * between `slowly` and `again`.
 */
const slowness = /\b(?:slow\w*|lentement|doucement|vite|fast\w*)\b/;
const repeating =
  /\b(?:repeat|say (?:it|that) again|once more|one more time|repete[rz]?|redis|redire|encore une fois)\b/g;
/** “What does it mean?” */
const meansIt =
  /^(?:what does (?:it|that|this|that one) (?:even |actually )?(?:mean|say)|(?:qu'est-ce que )?(?:ca|cela) (?:veut|signifie)(?: dire)?(?: quoi)?|what(?:'s| is) (?:that|it|this)(?: mean)?|meaning|c'est quoi(?: ca)?|ca veut dire quoi ca)(?: exactly| exactement| again| deja)?\W*$/;
/**
 * “In English?” wants the meaning of her last sentence. With “how” or « comment » it would be a
 * wish for words, so `aboutLast` leaves that out.
 */
const otherLanguage =
  /\b(?:say|write|put|repeat|dis|ecris|mets|redis|reecris)\b.{0,8} (?:in|en) (?:english|french|anglais|francais)\b|^(?:in|en) (?:english|french|anglais|francais)\b|^(?:(?:can|could) you |tu peux |peux-tu )?(?:translat\w*|tradui\w*|traduction)\b/g;
/** “Oh, ok, why?” */
const reason =
  /^(?:why|how come|pourquoi|why (?:not|that|is that)|pourquoi (?:ca|pas))\W*$|\b(?:what did i do wrong|what was wrong with (?:mine|it|that)|j'avais faux|faux ou|what (?:was|is) wrong(?=\W*$)|why did you (?:correct|change)|(?:tu m'as|pourquoi tu m'as|t'as) corrige|what's wrong(?=\W*$)|what was (?:my|the) (?:mistake|error)|(?:ou|quelle) est (?:ma|la|l') ?(?:faute|erreur)|c'est quoi (?:ma|la|l'|mon) ?(?:faute|erreur)|j'ai fait quoi de faux|qu'est-ce qui (?:est|etait) faux)\b/;

/**
 * Without Chinese it announces a sentence to come, and `askedIn` returns `attempt`. With Chinese
 * beside it the sentence is already there, and `aboutPieces` takes it as one to check.
 */
const attempt =
  /\b(?:let me (?:have a )?(?:try|go)|let's try|i'll (?:have a )?(?:try|go)|here goes|my (?:try|attempt|go)|j'essaie|je (?:tente|me lance|vais essayer)|voila ma phrase|mon essai)\b/;
/** These ask about somebody else's words, or for words. */
const elsewhere = /\b(?:how|comment|what do i|dire quand|si je|if i|when i|quand je|chinese|chinois)\b/;

/** “What's cherry, then?” after another word was asked for. */
function another(text: string, talk: Talk): Asked | undefined {
  // “what's cherry, then?” gives “cherry”. An article or “my” after the opening is refused, as in
  // “what's the time”; with no match `word` is undefined, and so is the result.
  const [, word, again] =
    text.match(
      /^(?:what's|what is|what about|how about|c'est quoi|and|et) (?!the |an? |my |your |l[ea] |mon |ma |ton |ta |un )([a-z' -]{2,20}?)(?:,? (?:then|alors))?( again| deja)?[ ?]*$/,
    ) ?? [];
  // “What's cherry?” alone is too vague. It counts as a wish for the Chinese word only with
  // “again” or if the sentence kept in `memory.abroad` asked for one, and the dictionary must know
  // the word.
  const isNext = again || wordQuestion(talk.memory.abroad ?? '')?.about === 'chinese';
  return word && isNext && (findForeign(word, talk.language).length || inChinese(word, talk.language))
    ? { about: 'chinese', word }
    : undefined;
}

/** What is asked about the words around: “that”, « ta question », “the plural”. */
function aboutLast({ quoted, text: whole }: Frame, text: string, talk: Talk): Asked | undefined {
  // With no Chinese in the sentence there is less to go by, so a cue may have no stranger beside
  // it unless a branch says otherwise.
  const isAbout = (cue: RegExp, allowed = 0) => text.search(cue) >= 0 && isClosed(text, cue, allowed);
  const right: Asked = { about: 'right', pieces: [] };
  const last: Asked = { about: 'last', how: 'meaning' };
  // Her name isn't in the question as Chinese, so it is put in here as the piece to explain. This
  // comes first, before the general questions about meaning.
  if (herName.test(text)) return { about: 'words', pieces: [{ zh: '岚溪', written: '岚溪' }] };
  if (reason.test(text)) return { about: 'reason' };
  if (asksOfWay.test(text)) return right;
  if (showing.test(text) && isClosed(text, examples)) return { about: 'example', pieces: [] };
  if (
    /\b(?:normal letters|our letters|latin letters|lettres normales|nos lettres|alphabet)\b/.test(text) &&
    isClosed(text, letters)
  )
    return { about: 'sound', pieces: [] };
  // Tried on the sentence before `tidy`, which would take “sorry” off “sorry?” as a mere lead and
  // leave nothing but the sign.
  if (/^(?:hm+|huh|eh|hein|pardon|sorry|what|quoi|comment)[\s?.]*$/.test(whole)) return last;
  if (isAbout(repeating)) return { about: 'last', how: slowness.test(text) ? 'slowly' : 'again' };
  if (meansIt.test(text)) return { about: 'words', pieces: [] };
  if (guessesMeaning.test(text)) return last;
  if (wordByWord.test(text) && isClosed(text.replace(wordByWord, ' '), explaining, 1))
    return { about: 'place' };
  if (isLost.test(text) && isClosed(text, lost) && !elsewhere.test(text)) return last;
  if (isAbout(otherLanguage) && !/\b(?:how|comment)\b/.test(text)) return last;
  // The quoted word goes back in, so that a note can be found by it. It is put in through a
  // function because a `$` in a plain replacement string could be read as a pattern.
  const asked = text.replace(/◇/g, () => quoted[0]!.toLowerCase());
  const note = noteNamed(asked);
  if (note && isClosed(asked.replace(note.named!, ' '), explaining, 1)) return { about: 'grammar', note };
  if (isAbout(answering) && responding.test(text)) return { about: 'last', how: 'answer' };
  // Each ordinal has its own group, so the index of the filled one is the place: « le premier mot
  // » gives 0 and “the last word” 4, which is turned into -1 below. A new ordinal must go before
  // the last group, and that 4 must change with it.
  const at = text.match(ordinal)?.slice(1).findIndex(Boolean) ?? -1;
  if (at >= 0 && isClosed(text.replace(ordinal, ' '), meaning))
    return { about: 'place', at: at === 4 ? -1 : at };
  if (
    isAbout(sound) &&
    /\b(?:how|comment|which|what|quel|that|this|it|c'est|mettre|mets|put|add)\b/.test(text) &&
    !isOfOthers(text)
  )
    return { about: 'sound', pieces: [] };
  if (isAbout(writing) && /\b(?:how|comment)\b/.test(text)) return { about: 'writing', pieces: [] };
  // “Why are there two words?”
  if (/\b(?:the difference|la difference|two words|deux mots)\b/.test(text) && isClosed(text, contrast))
    return { about: 'words', pieces: [] };
  // « La différence entre connaître et savoir ? »
  const [, one, other] =
    asked.match(
      /\b(?:between|entre) ([a-z' ]+?) (?:and|et) ([a-z' ]+?)(?: (?:in chinese|en chinois))?\W*$/,
    ) ?? [];
  const compared = [one, other].map((word) =>
    word ? noteOn(findForeign(word, talk.language)[0]?.text ?? '') : undefined,
  );
  // Two words are explained together only if both lead to the same note. Otherwise the question
  // goes on to the branches below.
  if (compared[0] && compared[0] === compared[1]) return { about: 'grammar', note: compared[0] };
  // “Where does ‘yesterday’ go?”
  const placed = whole.match(/^(?:and |et )?(?:where|ou)\b.*?◇/) && quoted[0];
  const [word] = placed ? findForeign(placed, talk.language) : [];
  // A word without a note of its own, or one not found, gets the note on 时间, which also answers
  // where words of time go.
  const order = placed && ((word && noteOn(word.text)) ?? noteOn('时间'));
  if (order) return { about: 'grammar', note: order };
  // Needs the sentence before `tidy`, since that drops an “and” at the start, one of the openings
  // `another` goes by.
  const next = another(whole, talk);
  if (next) return next;
  if (rightPlace.test(text) && isClosed(text, rightness, 3)) return right;
  // A word like “good” must come with one that points at a sentence, and with nobody else in it,
  // before it is taken for a doubt about what the learner said.
  return isAbout(rightness) && pointing.test(text) && !isOfOthers(text) ? right : undefined;
}

/** What a sentence in French or English asks about the language. */
export function asked(sentence: string, talk: Talk): Asked | undefined {
  // The whole sentence is tried first. Only a question that gave nothing is cut at its commas,
  // dashes and colons, and then its last part counts, provided the parts before it say no more
  // than that somebody is lost. A sentence that can't be cut isn't tried again.
  const whole = askedIn(sentence, talk);
  if (whole || !/[?？]/.test(sentence)) return whole;
  // “I don't get it, what's that mean?”
  const [last, ...others] = sentence.split(/, | - |: /).reverse();
  const isOnly = others.every((part) => isClosed(tidy(simple(part)), lost));
  return others.length && isOnly ? askedIn(last!, talk) : undefined;
}

function askedIn(sentence: string, talk: Talk): Asked | undefined {
  const frame = frameOf(sentence, talk);
  // What is said in Chinese alone asks nothing about it.
  if (/^[\s\W①-⑨]*$/.test(frame.text)) return undefined;
  // By now the Chinese has become ① and the like, so the corrections for phone spelling can't
  // touch a syllable of pinyin that was recognised.
  const text = tidy(frame.text);
  const { pieces } = frame;
  // « Wo shi France ? » is Chinese at heart.
  const isChinese =
    wordsIn(`${frame.text} ${text}`).every((word) => !small.has(word)) &&
    cues.every((cue) => text.search(cue) < 0);
  // Both forms of the sentence were looked through for small words, since `tidy` may have dropped
  // or changed the one that shows it is French or English.
  if (pieces.length && isChinese) return undefined;
  // Must stand before the check below, which would drop “let me try”: it has no question mark and
  // asks nothing.
  if (attempt.test(text) && !pieces.length) return { about: 'attempt' };
  // Four ways in without which a sentence is no question: it asks, somebody is lost, wants a
  // correction, or calls a piece of Chinese right or wrong.
  if (
    !isAsked(text) &&
    !isLost.test(text) &&
    !correcting.test(text) &&
    !(pieces.length && surelyRightness.test(text))
  )
    return undefined;
  return pieces.length ? aboutPieces(frame, text, talk) : aboutLast(frame, text, talk);
}

/** Whether somebody says no more than not to follow. */
export const isLostIn = (sentence: string, talk: Talk): boolean =>
  questionIn(sentence, talk)?.about === 'last';

/**
 * A question put in Chinese is tried first, and the French and English patterns are used only if
 * that gives nothing.
 */
const questionIn = (sentence: string, talk: Talk): Asked | undefined =>
  askedInChinese(sentence) ?? asked(sentence, talk);

/** Whether a sentence asks if what was said is right. */
export function asksIfRight(sentence: string, talk: Talk): boolean {
  // True only for the learner's last sentence. A question that brings its own Chinese is also
  // `right`, but its pieces aren't empty, so it gives false here.
  const question = questionIn(sentence, talk);
  return question?.about === 'right' && !question.pieces.length;
}

/** These sound like a wish for an exercise: “Correct me”, « donne-moi une phrase avec 因为 ». */
export const soundsLikeExercise = (sentence: string, talk: Talk): boolean =>
  /^(?:right|reason|example)$/.test(questionIn(sentence, talk)?.about ?? '');
