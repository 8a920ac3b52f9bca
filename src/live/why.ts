import { t } from '@/i18n/t';
import type { Failure } from './ask';

const known = ['unknown', 'taken', 'begun', 'enough', 'too-many', 'offline'] as const;

/** Why something didn't work, in the reader's language. */
export const why = (reason: Failure): string =>
  t(`live.booking.why.${known.find((one) => one === reason) ?? 'other'}`);

export const notReady = (): string => t('live.booking.notReady');
