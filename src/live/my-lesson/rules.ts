import type { Language } from '@/lib/locale';

/** A lesson as the database shows it to those who belong to it. */
export type BookedLessonRecord = {
  id: number;
  /** "trial" for a trial lesson. */
  kind?: string;
  teacher_name?: string | null;
  slot_at: string;
  status?: string;
};

export type LessonRoomRecord = {
  booking_id: number;
  /** "live" while the teacher is there. */
  status?: string;
  join_code?: string;
  duration_min?: number;
  real_seconds?: number | null;
  recording_url?: string | null;
};

type Say = (key: string) => string;

const minute = 60_000;

export const isPast = ({ slot_at, status }: BookedLessonRecord, now: number): boolean =>
  status === 'done' || now - Date.parse(slot_at) > 30 * minute;

/** “1 h 5 min” */
export function length(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  return `${hours > 0 ? `${hours} h ` : ''}${minutes - 60 * hours} min`;
}

/** “in 1 h 5 min”, “started 20 min”. */
export function countdown(slotAt: string, now: number, say: Say): string {
  const left = Date.parse(slotAt) - now;
  if (Number.isNaN(left)) return '';
  return `${say(left > 0 ? 'clock' : 'started')} ${length(Math.round(Math.abs(left) / minute))}`;
}

const spellings: Record<Language, string> = { fr: 'fr-FR', en: 'en-GB', zh: 'zh-CN' };

/** The start in Beijing time. */
export function dateLine(slotAt: string, language: Language): string {
  try {
    const date = new Intl.DateTimeFormat(spellings[language], {
      dateStyle: 'full',
      timeStyle: 'short',
      timeZone: 'Asia/Shanghai',
    }).format(new Date(slotAt));
    return date + (language === 'zh' ? '（北京时间）' : ' (heure de Pékin)');
  } catch {
    return slotAt;
  }
}
