import { expectedLocale } from '@/i18n/localisation';
import { storeLocale } from '@/i18n/preference';

// Whoever has never chosen a language keeps the one in which the first exam page opened.
storeLocale(expectedLocale());
