import { pageText } from '@/i18n/page-texts';
import { locales } from '@/lib/locale';
import { type Dimension, dimensions } from './rules';

/** How the assistant asks for each. */
export const questions = {
  quantity: 'service.qFollowQuantity',
  spec: 'service.qFollowSpec',
  destination: 'service.qFollowDestination',
  budget: 'service.qFollowBudget',
} as const satisfies Record<Dimension, string>;

/** What a line of the assistant asks for, in whichever language it was written. */
export const askedBy = (line: string): Dimension | undefined =>
  dimensions.find((dimension) => locales.some((locale) => pageText(questions[dimension], locale) === line));
