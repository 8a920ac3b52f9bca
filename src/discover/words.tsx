import { hasChinese } from '@/lib/text';
import type { TextKey } from '@/lib/text-key';

/** A text that follows the reader's language, by its key, or one that stays Chinese. */
export type Words = { key: TextKey } | string;

/** The texts of one branch: `texts('discover.citiesPage')('art1Title')`. */
export const texts =
  (branch: `discover.${string}`) =>
  (name: string): Words => ({ key: `${branch}.${name}` as TextKey });

/** Chinese is marked where the page speaks another language. */
export const languageOf = (text: string) => (hasChinese(text) ? 'zh-CN' : undefined);

type SayProps = { of: Words; as?: 'p' | 'strong' | 'h3' | 'dt' | 'dd'; class?: string };

export function Say({ of, as = 'span' as 'p', class: name }: SayProps) {
  const Element = as;
  return typeof of === 'string' ? (
    <Element class={name} lang={languageOf(of)}>
      {of}
    </Element>
  ) : (
    <Element class={name} data-i18n={of.key} />
  );
}
