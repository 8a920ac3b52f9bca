import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import { categoryOf } from './categories';

/** The name of a kind of service, by its code. Pages that ask for it list the texts `service.category`. */
export const categoryLabel = (code: string): string => code && t(`service.category.${code}` as TextKey, code);

/** What a request is called in the inbox and its chat, by the kind of service that it was stored with. */
export const titleForService = (stored: string): string =>
  categoryLabel(categoryOf(stored, 'project') ?? stored) || t('service.serviceProject');
