import type { Foreign } from '../talk';

/** Beyond that, no sentence is simple. */
export const longest = 12;

/** “Don't” is do not, « l’école » le école. */
export function wordsOf(text: string, language: Foreign): string[] {
  const said = text
    .replace(/[‘’]/g, "'")
    .replace(/,? (?:please|s'il (?:te|vous) pla[iî]t)(?=[.!?…\s]*$)/i, '')
    .replace(/[.!?…\s]+$/, '')
    .replace(/[,«»“”"]/g, ' ');
  const whole =
    language === 'fr'
      ? said
          .replace(/\b(qu|[jlndcsmt])'/gi, (_, part: string) => `${part.toLowerCase()}e `)
          .replace(/-t-(?=il|elle|on)/g, ' ')
          .replace(/-(?=(?:je|tu|ils?|elles?|on|nous|vous|ce)\b)/g, ' ')
      : said
          .replace(/\bcan'?t\b|\bcannot\b/gi, 'can not')
          .replace(/\bwon't\b/gi, 'will not')
          .replace(/n't\b/g, ' not')
          .replace(/'m\b/g, ' am')
          .replace(/'re\b/g, ' are')
          .replace(/'ll\b/g, ' will')
          .replace(/'ve\b/g, ' have')
          .replace(/'d\b/g, ' would')
          .replace(/\b(he|she|it|that|what|where|who|there)'s\b/gi, '$1 is')
          .replace(/'s\b/g, " 's");
  return whole.split(/\s+/).filter(Boolean);
}
