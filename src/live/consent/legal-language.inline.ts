import { currentLocale, followLocale } from '@/i18n/t';
import { languageOf } from '@/lib/locale';
import { safeStore, writeText } from '@/lib/storage';
import { legalLanguage } from './keeping';

// The boxes of the booking form follow it where no booking has set a language.
followLocale(() => void writeText(safeStore(), legalLanguage, languageOf(currentLocale())));
