/** The sentences of a message, each in the language it is in. */
import type { Language } from '@/lib/locale';
import { simple } from '@/lib/text';
import { isWord, signsOf } from '../likeness/signs';
import { foreignOf, hear } from '../reading/hear';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import type { Foreign } from '../talk';

export type Said = { text: string; language: Language; asks: boolean };

/** 我不知道怎么写。 and 他在做饭呢 ask nothing. */
function asksInChinese(said: string): boolean {
  const text = said.replace(/[“「《][^”」》]*[”」》]/g, '');
  return (
    /[？?]\s*$|吗[。！]?\s*$|(?<![在还].*)呢\s*$/.test(text) ||
    (!/^[^你您]*[。！]\s*$/.test(text) &&
      /什么|谁|哪[儿里国个]|怎么|为什么|多少|几(?:[点岁个号]|$)/.test(text))
  );
}

const asksAbroad =
  /[?？]|^(?:how|what|who|which|where|when|why|is|are|do|does|did|can|could|should (?:i|we)|tell me|quel|qui|que|quoi|combien|ou|quand|pourquoi|comment|est-ce|y a|parle[- ](?:moi|de)|raconte)\b/;

export const asks = (text: string, language: Language): boolean =>
  language === 'zh' ? asksInChinese(text) : asksAbroad.test(simple(text));

/** Thanks and a “yes” say least in a message that tells more. */
const little = 2;
export const isLittle = ({ text, language }: Said) =>
  [...signsOf(text, language)].filter(isWord).length <= little;

export function saidIn(message: string, reader: Foreign): Said[] {
  const sentences = sentencesOf(message).map(withoutNoise);
  return (sentences.length ? sentences : [message]).map((sentence) => {
    const { zh } = hear(sentence, reader);
    const language = zh ? 'zh' : foreignOf(sentence, reader);
    const text = zh || sentence;
    return { text, language, asks: asks(text, language) };
  });
}

/** Of somebody, an animal or a town: what stands in a message for the name in a written one. */
export function nameIn({ text, language }: Said): string | undefined {
  const latin = String.raw`\p{Lu}[\p{Script=Latin}'’-]*(?: \p{Lu}[\p{Script=Latin}'’-]*)*`;
  const after =
    language === 'zh'
      ? text.match(
          new RegExp(
            `(?:叫|是|在|从|来自)(?:做|我)?\\s*(${latin}|[\\p{Script=Han}·]{2,5}?)(?=吧|[，。！, ]|$)`,
            'u',
          ),
        )
      : text.match(
          new RegExp(
            `(?:appelle|c['’]est|suis|prénom|name(?:['’]s| is)|called|call me|I['’]?m|it['’]s|from|in|à)\\s+(${latin})`,
            'u',
          ),
        );
  return (
    after?.[1] ??
    text.match(new RegExp(latin, 'gu'))?.at(-1) ??
    text.match(/^\p{Script=Han}{2,4}(?=[。！]?$)/u)?.[0]
  );
}
