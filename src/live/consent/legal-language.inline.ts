import { currentLocale, followLocale } from '@/i18n/t';
import { safeStore, writeText } from '@/lib/device/storage';
import { languageOf } from '@/lib/locale';
import { legalLanguage } from './keeping';

// The boxes of the booking form follow it where no booking has set a language.
followLocale(() => void writeText(safeStore(), legalLanguage, languageOf(currentLocale())));
