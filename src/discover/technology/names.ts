import { currentLocale, t } from '@/i18n/t';
import type { TextBelow } from '@/lib/text-key';
import type { Region, Technology } from './data';

type Name = TextBelow<'discover.techAdaptation'>;
export const say = (name: Name, values?: Record<string, string | number>) =>
  t(`discover.techAdaptation.${name}`, values);
const isTechnology = (id: Technology['id'] | Region['id']): id is Technology['id'] => id.startsWith('tech-');

/** The records are Chinese; readers of other languages know things by their own words. */
export const nameOf = ({ id, name }: Pick<Technology | Region, 'id' | 'name'>) =>
  currentLocale() === 'zh-CN' ? name : say(isTechnology(id) ? `names.${id}` : `regions.${id}`);
