/** The words that a learner has met so far. */
import type { Word } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { formsOf, lexicon } from '@/syllabus/base/lexicon';
import { officialWords } from '@/syllabus/base/official';
import { blocksOf } from '../normalise';

const official = new Set(officialWords.flatMap(({ text }) => formsOf(text).map(([form]) => form)));

export class Taught {
  private readonly forms = new Set<string>();
  private signs = '';

  add(words: readonly Pick<Word, 'text'>[]): void {
    for (const { text } of words) {
      for (const [form] of formsOf(text)) this.forms.add(form);
      this.signs += text;
    }
  }

  /** What is known after these words, too. */
  with(words: readonly Pick<Word, 'text'>[]): Taught {
    const more = new Taught();
    for (const form of this.forms) more.forms.add(form);
    more.signs = this.signs;
    more.add(words);
    return more;
  }

  /** A word is understood that was taught, is a name, or is put together from taught words: 不要. */
  private understands(text: string): boolean {
    if (this.forms.has(text) || lexicon.get(text)?.level === 0) return true;
    if (!official.has(text)) return [...text].every((sign) => this.signs.includes(sign));
    return Array.from(text.slice(1), (_, i) => i + 1).some(
      (end) => this.forms.has(text.slice(0, end)) && this.understands(text.slice(end)),
    );
  }

  /** The words of some texts that are still to be taught. */
  unknownIn(sources: readonly string[], level: number): string[] {
    const words = new Set(sources.flatMap((source) => cut(source, level).map(({ text }) => text)));
    return [...words].filter((text) => isChinese(text) && !this.understands(text));
  }
}

/** What learners learn at one go, and what they know then. */
export type Session = { words: Word[]; taught: Taught };

export function sessionsOf(words: Word[], before: Taught): Session[] {
  let taught = before;
  return blocksOf(words).map((own) => {
    taught = taught.with(own);
    return { words: own, taught };
  });
}
