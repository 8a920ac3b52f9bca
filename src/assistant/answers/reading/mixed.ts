/** Reads what beginners write when a word is missing: “wo shi étudiant” and 我喜欢 football. */
import { hasChinese, plain } from '@/lib/text';
import type { Foreign } from '../talk';
import { sentence, wordsInChinese } from '../translate';
import { isTown } from './countries';
import { findChinese } from './dictionary';
import { inChineseSigns, isPinyin, mayBeForeign, readPinyin } from './pinyin';

type Kind = 'characters' | 'pinyin' | 'foreign' | 'sign';
type Run = { kind: Kind; text: string };

/** What stands after these is a name, however it is written. */
const beforeName = /(?:叫[我他她]?|名字是)$/;

/** Short words that any of the languages could have, like "ni" and "ta", go with the word before them. */
function runsOf(text: string): Run[] {
  const runs: Run[] = [];
  for (const [token] of text.matchAll(/\p{Script=Han}+|[\p{Script=Latin}\p{M}'’-]+\d?|[^\p{L}\p{M}]+/gu)) {
    const last = runs.findLast(({ kind }) => kind !== 'sign')?.kind;
    // AI and BBC are read as they are.
    const kind: Kind =
      hasChinese(token) || /^\p{Lu}{2,}$/u.test(token)
        ? 'characters'
        : !/\p{L}/u.test(token)
          ? 'sign'
          : !isPinyin(token) || (mayBeForeign(token) && last === 'foreign')
            ? 'foreign'
            : 'pinyin';
    const before = runs.at(-1);
    // A blank stays with the words around it.
    if (before && (before.kind === kind || !token.trim())) before.text += token;
    else runs.push({ kind, text: token });
  }
  return runs;
}

/** “Ta” and “ni” are French, too, and “women” is English. */
const chineseBeginning =
  /^(?:\p{Script=Han}|(?:wo|nimen|tamen|laoshi|nihao|jintian|mingtian|zuotian|xianzai|zhege|qing|(?:ni|ta|women) (?:shi|you|hen|bu|zai|jiao|xihuan|hao|de|xiang|yao|neng|hui|mei|qu|chi|ye|dou|kan))\b)/u;

/** The whole in characters; nothing where a word stays unknown, or the message isn't Chinese at heart. */
export function readMixed(text: string, language: Foreign): string | undefined {
  if (!chineseBeginning.test(plain(text))) return undefined;
  // “…, right?” asks, and names no side.
  const runs = runsOf(text.replace(/[, ]+right\s*[?？]$/i, '，对吗？'));
  const has = (kind: Kind) => runs.some((run) => run.kind === kind);
  const isMixed = has('foreign') || (has('characters') && has('pinyin'));
  if (!isMixed) return undefined;
  let read = '';
  for (const { kind, text } of runs) {
    let part: string | undefined = text.trim();
    const isName = beforeName.test(read);
    if (kind === 'sign') part = inChineseSigns(part);
    else if (kind === 'pinyin' && !isName) {
      const word = readPinyin(text, true);
      // 列个 is no town, but Liège is.
      const isOwn =
        /^\p{Lu}\p{Ll}+$/u.test(part) &&
        hasChinese(read) &&
        !!word &&
        !isTown(word) &&
        !findChinese(word).length;
      part = isOwn ? part : word;
    } else if (kind === 'foreign' && !isName)
      // « Belge » tells where somebody is from.
      part =
        (read.endsWith('是') &&
          sentence(`${language === 'fr' ? 'je suis' : 'I am'} ${part}`, language)?.match(
            /^我是(.+人)。$/,
          )?.[1]) ||
        // Mark and Rose are people there, and Biscuit is a cat.
        (hasChinese(read) && /^\p{Lu}\p{Ll}+$/u.test(part) ? part : wordsInChinese(part, language));
    if (part === undefined) return undefined;
    read += part;
  }
  // « Belge人 » holds 人 already.
  return read.replace(/人人/g, '人');
}
