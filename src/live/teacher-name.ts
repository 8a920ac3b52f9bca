import { t } from '@/i18n/t';

/** Whoever isn't real is marked. */
export const teacherName = ({ name, sample }: { name: string; sample: boolean }): string =>
  sample ? name + t('live.booking.sample') : name;
