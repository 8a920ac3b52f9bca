import { currentLocale, localised } from '@/i18n/t';
import { ExamSession, type SessionOptions } from './session';
import { persistResult, pushToErrorBook } from './store';

declare global {
  interface Window {
    /** Turns a registered paper into a sitting, grades it and keeps its result on the device. */
    ExamEngine?: ExamEngine;
  }
}

export type ExamEngine = typeof examEngine;

export const examEngine = {
  start: (paperKey: string, options?: SessionOptions) => new ExamSession(paperKey, options),
  L: localised,
  currentLocale,
  persistResult,
  pushToErrorBook,
  ExamSession,
};
