/** What a single character is made of: “How many strokes in 我?”, “Why is 好 a woman and a child?” */
import type { Language } from '@/lib/locale';
import { fill, simple } from '@/lib/text';
import { characterEntries, drawingOf } from '@/syllabus/base/characters';
import { texts } from './texts';

const asks =
  /\bstrokes?\b|\btraits?\b|\bradicals?\b|\bradical\b|\bcle\b|\bdraw\b|\btracer?\b|\bmade (?:up )?of\b|\bcompose|s'ecrit(?:-il)? avec|\bwritten with\b|\bparts\b|\bmorceaux\b|笔[画顺]|几画|部首|怎么写/;

export function aboutCharacter(message: string, reader: Language): string | undefined {
  // Takes characters that stand alone, so 你好 gives none, and the set counts a repeated one once.
  // “How many strokes in 我?” gives 我. With two different ones, as in “好 or 女”, it is unclear which
  // is meant, and the question is left unanswered here.
  const [sign, ...others] = new Set(message.match(/(?<!\p{Script=Han})\p{Script=Han}(?!\p{Script=Han})/gu));
  if (!sign || others.length || !asks.test(simple(message))) return undefined;
  const entry = characterEntries().get(sign);
  if (!entry) return undefined;
  // The stroke count comes from the drawing, one item for each stroke, so the number agrees with
  // what is drawn.
  const { strokes } = JSON.parse(drawingOf(sign)) as { strokes: string[] };
  const { character, drawn } = texts[reader];
  const means = reader === 'fr' ? entry.fr || entry.en : entry.en;
  const origin = reader === 'fr' ? entry.originFr : entry.originEn;
  return [
    fill(character, {
      sign,
      reading: entry.readings[0] ?? '',
      means,
      count: strokes.length,
      radical: entry.radical,
    }),
    ...(origin && reader !== 'zh' ? [origin] : []),
    drawn,
    `→ ${sign} /learn/officiel-caractere.html?c=${sign}`,
  ].join('\n');
}
