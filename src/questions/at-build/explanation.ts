/** What a reader would frown at in the texts that explain a question. */
import { french } from '@/lib/french';
import { checkSigns } from '@/syllabus/at-build/check';
import type { Explanation } from '../paper-format';

const languages = ['fr', 'en', 'zh'] as const;
/**
 * Quotations and brackets are cut out before the checks for address and length, so that a quoted 你
 * or “you” isn't taken for speaking to the reader.
 */
const quoted = /«[^»]*»|“[^”]*”|\([^)]*\)/g;
/**
 * French and English look for neighbouring letters by \p{L}, because \b knows only ASCII letters
 * and would find “tu” in “tué”.
 */
const reader = {
  fr: /(?<!\p{L})(vous|tu|te|toi|tes|votre|vos)(?!\p{L})/iu,
  en: /(?<!\p{L})(you|yours?)(?!\p{L})/iu,
  zh: /[你您]/,
};

export function faultsOfExplanation(why: Explanation): string[] {
  const faults: string[] = [];
  for (const language of languages) {
    const text = why[language] ?? '';
    const tell = (problem: string) => faults.push(`the explanation in "${language}" ${problem}`);
    if (!text.trim()) {
      tell('is missing');
      // An empty text gets this one fault; the other checks would only add noise.
      continue;
    }
    if (/\b(option|answer|réponse|choix) [A-F]\b|选项? ?[A-F]/.test(text))
      tell('names a letter; the build sets the letters, so name the answer itself');
    const own = text.replace(quoted, '');
    const [addressed] = own.match(reader[language]) ?? [];
    if (addressed) tell(`says “${addressed}”; it addresses nobody`);
    // Signs in a row count once, and only before a space, a Chinese character or the end. The
    // point in 3.5 is no end of a sentence.
    if ((own.match(/[.!?。！？]+(?=\s|$|\p{Script=Han})/gu)?.length ?? 0) > 3)
      tell('is long; one to three sentences say what decides');
    // Brackets with pinyin and the check of signs concern only French and English.
    if (language === 'zh') continue;
    // Looks for a vowel with a tone mark inside brackets; one elsewhere in the text doesn't count.
    if (!/[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]/.test((text.match(/\([^)]*\)/g) ?? []).join('')))
      tell('lacks the pinyin of the word that decides; put it in brackets');
    checkSigns(language === 'fr' ? french(text) : text, language, (problem) => faults.push(problem));
  }
  return faults;
}
