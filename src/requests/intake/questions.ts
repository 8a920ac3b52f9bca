import { pageText } from '@/i18n/page-texts';
import { locales } from '@/lib/locale';
import type { TextKey } from '@/lib/text-key';
import { type Dimension, dimensions } from './rules';

type Questions = Record<Dimension, TextKey>;

/** For whatever it may be about: goods, a stay, studies. */
const general: Questions = {
  quantity: 'service.qFollowQuantity',
  spec: 'service.qFollowSpec',
  destination: 'service.qFollowDestination',
  budget: 'service.qFollowBudget',
};
const goods: Questions = {
  ...general,
  quantity: 'service.qGoods.quantity',
  spec: 'service.qGoods.spec',
  destination: 'service.qGoods.destination',
};
const stay: Questions = {
  ...general,
  quantity: 'service.qStay.quantity',
  spec: 'service.qStay.spec',
  destination: 'service.qStay.destination',
};

const ofCategory: Record<string, Questions> = {
  procurement: goods,
  factory: goods,
  inspection: goods,
  business: stay,
  translation: stay,
};

/** How the assistant asks for something, so that it fits the kind of service. */
export const questionFor = (dimension: Dimension, category: string): TextKey =>
  (ofCategory[category] ?? general)[dimension];

/** What a line of the assistant asks for, in whichever language it was written. */
export const askedBy = (line: string): Dimension | undefined =>
  dimensions.find((dimension) =>
    [general, goods, stay].some((questions) =>
      locales.some((locale) => pageText(questions[dimension], locale) === line),
    ),
  );
