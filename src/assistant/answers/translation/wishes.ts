/** What learners want of an exercise: its end, the solution, something easier. */
import { simple } from '@/lib/text';
import { wordQuestion } from '../reading/word-question';
import type { Heard, Talk } from '../talk';

const exercises = /^(?:translation|readAloud|words|newWords)$/;
/**
 * With nothing pending, the empty string is tested, which fits none of the names, so the answer is
 * false.
 */
export const inExercise = ({ memory: { pending } }: Talk): boolean => exercises.test(pending?.subject ?? '');

/**
 * The Chinese refusal must be the whole text: 我不会 gives up, but 我不会游泳 does not.
 */
const givingUp =
  /^我?(?:也|真的?)?不(?:知道|会)[啊呀呢了。！]*$|\b(?:give up|idk|dunno|no clue|not sure|comprends? (?:rien|pas)|don'?t (?:understand|get it)|sais (?:pas|rien|plus)|abandonne|donne ma langue|(?:an)?other (?:one|sentence)|(?:une )?autre (?:phrase|svp|stp))\b|答案|告诉我/;
/** Wants the solution, or another sentence. */
export const givesItUp = (text: string): boolean => givingUp.test(simple(text));

// In a sentence that uses a word, as 上课不要用手机 does 手机, the same verbs refuse nothing.
const refusal =
  /不(?:想|要|用)?再?(?:做|练|继续|玩)[^，。！]{0,6}(?:练习|翻译|题|游戏|了)|(?:^|[，。！])我?(?:真的|也)?不(?:想|要)再?(?:练习|翻译|练|说(?!话)|用这)|(?:说|聊|谈|做)(?:点儿?|些)?(?:别的|天儿?吧)|换.{0,2}话题|(?:^|[，。！])(?:太|很|好|真|有点儿?)?无聊/;
/**
 * After “stop” or “enough” another word spoils the match, unless it begins “for today” or the
 * like: “enough for today” refuses, “enough money” does not.
 */
const foreignRefusal =
  /\b(?:stop|enough|ca suffit)\b(?! (?!for (?:today|now|me)|pour (?:aujourd|ce soir|moi))\w)|\b(?:no more|something else|autre chose|on arrete|j'?arrete|pas envie|plus envie|marre|fed up|sleepy|boring|bored|ennuyeux|m'ennuie|(?:don'?t|do not) (?:want|feel like)|veux (?:pas|plus)|let'?s (?:just )?(?:chat|talk)|on peut (?:parler|discuter|bavarder))\b/;
/**
 * 见 has to end its clause, so that 明天见 is a goodbye and 明天见朋友 is not.
 */
const farewell =
  /再见|拜拜|晚安|(?:明天|后天|下次|周.)见(?=[吧了，。！]|$)|(?:^|[，。！])我(?:现在)?(?:(?:得|该|要)走|(?:得|该)去[^，。！]{1,6})了/;
/**
 * “Night” counts at the start alone, and « a plus » at the end, as both turn up inside ordinary
 * sentences.
 */
const foreignFarewell =
  /^(?:ok(?:ay)?|right|well|bon|allez)?[, ]*(?:good ?)?night\b|\b(?:(?:good)?bye|see you|au revoir|a (?:bientot|demain)|bonne (?:nuit|soiree)|zai ?jian|ciao|cheerio|gotta (?:go|run)|(?:must|have to|need to) (?:go|run|leave)|(?:dois|faut que) (?:(?:y |te |vous )?(?:aller|laisser)|j'(?:y )?aille|partir|filer)|m'attend(?:ent)?|(?:bus|train|taxi|tea|dinner)(?:'s| is) (?:here|waiting|ready|coming))\b|^(?:\w+ )?a plus\W*$/;

/**
 * Word questions are ruled out first: who asks how to say goodbye is not leaving.
 */
const says = (inChinese: RegExp, abroad: RegExp) => (one: Heard) =>
  !wordQuestion(one.text) && (inChinese.test(one.zh || one.text) || abroad.test(simple(one.text)));
export const refuses = says(refusal, foreignRefusal);
export const takesLeave = says(farewell, foreignFarewell);

/** “Plus facile !” */
const easier =
  /\b(?:easier|simpler|easy|simple|too (?:hard|difficult)|plus (?:facile|simple|court)|facile|trop (?:dure?|difficile))\b|太难|好难|很难|(?:简单|容易)(?:一?点儿?|的)/;
const harder =
  /\b(?:harder|more difficult|too (?:easy|simple)|plus (?:dure?|difficile)|trop (?:facile|simple))\b|太(?:简单|容易)|难一?点儿?(?:的|吧|[。！]|$)/;
const isNegated = /\b(?:not|isn't|pas|non) (?:\w+ )?(?:easier|harder|plus)\b/;
/** By how many levels the sentences should change. */
export function wishedStep(text: string): number {
  const said = simple(text);
  // This test goes first, since “easy” in “too easy” would also match the pattern for easier. “Not
  // harder” falls through to the line below and gives 0, while “not harder, easier” gives -2. The
  // step is not held within the existing levels here.
  if (harder.test(said) && !isNegated.test(said)) return 2;
  return easier.test(said) ? -2 : 0;
}
