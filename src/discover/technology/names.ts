import { currentLocale, t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import type { Region, Technology } from './data';

export const say = (name: string, values?: Record<string, string | number>) =>
  t(`discover.techAdaptation.${name}` as TextKey, values);
/** The records are Chinese; readers of other languages know things by their own words. */
export const nameOf = ({ id, name }: Pick<Technology | Region, 'id' | 'name'>) =>
  currentLocale() === 'zh-CN' ? name : say(`${id.startsWith('tech-') ? 'names' : 'regions'}.${id}`);
