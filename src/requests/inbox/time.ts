import { currentLocale, t } from '@/i18n/t';

const spellings = { fr: 'fr-FR', en: 'en-US', 'zh-CN': 'zh-CN' };

export const clock = (time: Date): string =>
  time.toLocaleTimeString(spellings[currentLocale()], {
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });

export const isToday = (time: Date): boolean => time.toDateString() === new Date().toDateString();

/** The hour of what was written today, else the day. Without a time it is now. */
export function formatTime(written?: string): string {
  const time = written ? new Date(written) : new Date();
  if (Number.isNaN(time.getTime())) return t('messages.justNow');
  return isToday(time)
    ? clock(time)
    : time.toLocaleDateString(spellings[currentLocale()], { month: 'numeric', day: 'numeric' });
}
