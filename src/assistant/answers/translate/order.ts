/** What one asks others to do. */
import { around } from './around';
import { deed, deedIn } from './deed';
import { formsOf } from './patterns';
import { told, toldOf } from './told';
import type { Text } from './words';

/** What one asks of others, rather than what one likes or knows. */
const orders = /\+|转$|^(?:往|叫|等一下|关|打开|说慢|帮|忘了|回来|来|走|不再)/;

/** “Don't forget to call”, “let's go”, « appelle-moi demain » */
export function order(words: string[], text: Text): string | undefined {
  const said = words.join(' ');
  if (/^let us /.test(said)) {
    const done = deedIn(words.slice(2), text);
    return done && `我们${toldOf(done)}吧`;
  }
  // “Go straight on and turn right”
  const and = words.findIndex((word) => /^(?:and|et)$/.test(word));
  // Both halves must be orders by themselves; otherwise the sentence is read on as one, since
  // “and” may also join two things.
  const first = and > 0 ? order(words.slice(0, and), text) : undefined;
  const second = first && order(words.slice(and + 1), text);
  if (second) return `${first}，然后${second}`;
  const later = said.match(/^(?:see you|a) (.+)$/)?.[1];
  const when = later && around(later.split(' '), text)?.when.join('');
  if (when) return `${when}见`;
  const isFrench = text.language === 'fr';
  const isNot = /^(?:do not|never|ne) /.test(said) || words[1] === 'pas';
  // What denies is taken out, so the verb stands first and isNot alone remembers it.
  const [verb = '', ...rest] = words
    .slice(/^do not /.test(said) ? 2 : /^(?:never|ne) /.test(said) ? 1 : 0)
    .filter((word) => !isNot || !/^(?:pas|jamais)$/.test(word));
  const [whom = ''] = rest;
  // « Donne-moi le livre » is also tried as “le livre a moi” and “a moi le livre”, to fit patterns
  // that have the person behind « à ».
  const others =
    isFrench && /^(?:moi|nous|lui|leur)$/.test(whom)
      ? [rest, [...rest.slice(1), 'a', whom], ['a', ...rest]]
      : [rest];
  for (const form of formsOf(verb, text.language)) {
    if (
      form.tense !== (isFrench ? 'present' : 'bare') ||
      /^(?:be|have|etre|avoir|can|will|do|see|meet|pouvoir|vouloir)$/.test(form.verb)
    )
      continue;
    for (const rest of others) {
      const done = deed(form.verb, rest, text, { zh: '', kinds: 'h' });
      // The marks of the pattern are still in zh here; + is one of the things that let a deed pass
      // as an order.
      if (!done || !orders.test(done.zh)) continue;
      // 不再抽烟了 becomes 别抽烟了 and keeps its 了.
      if (/^不再.+了$/.test(done.zh)) return done.zh.replace('不再', '别');
      // For a denial, 别 goes before the deed without its marks and its final 了.
      const zh = told(
        { ...done, not: `别${done.zh.replace(/[+^]|了$/g, '')}` },
        { tense: 'now', ...(isNot && { not: true }) },
        { zh: '', kinds: 'h' },
      );
      if (zh) return zh;
    }
  }
  return undefined;
}
