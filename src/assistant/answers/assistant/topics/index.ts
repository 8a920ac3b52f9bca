/**
 * What the assistant knows of China, its language, life there and the app. Facts that change are left to official sources, or
 * carry their date; `{{…}}` is worked out when it is asked.
 */
import type { Language } from '@/lib/locale';
import { cityTopics } from '../cities';
import type { PageName } from '../pages';
import { account } from './account';
import { admission } from './admission';
import { app } from './app';
import { application } from './application';
import { arts } from './arts';
import { campus } from './campus';
import { care } from './care';
import { culture } from './culture';
import { daily } from './daily';
import { goods } from './goods';
import { help } from './help';
import { jobs } from './jobs';
import { journeys } from './journeys';
import { language } from './language';
import { learners } from './learners';
import { learning } from './learning';
import { living } from './living';
import { manners } from './manners';
import { more } from './more';
import { occasions } from './occasions';
import { office } from './office';
import { orders } from './orders';
import { places } from './places';
import { say } from './say';
import { script } from './script';
import { settling } from './settling';
import { sights } from './sights';
import { society } from './society';
import { sounds } from './sounds';
import { study } from './study';
import { subjects } from './subjects';
import { terms } from './terms';
import { trade } from './trade';
import { travel } from './travel';
import { usage } from './usage';

/**
 * One answer, written out in full for each language. Since the record is keyed by `Language`, an
 * entry lacking one of its texts doesn't type-check, so a new member of that union has to be
 * matched by a new text in every topic before the program compiles. The compiler checks only that
 * a text is there, not that the versions agree: change a price or an age in one, and the others
 * must be changed by hand. `page` sits beside the texts as a sibling key, so code that loops over
 * an entry's keys meets it too and mustn't take it for a language.
 */
export type Topic = Record<Language, string> & {
  /** Has more. */
  page: PageName;
};
/**
 * Topics by key, the shape shared by the single modules and the merged table. With `string` as the
 * index the exact key names are lost: a misspelt key still type-checks and, unless the compiler is
 * set to check indexed access, is typed as a `Topic` though it gives `undefined` when run. Look a
 * key up with care if it comes from elsewhere. The topic modules import this type from the index,
 * which imports their values in turn; `import type` is erased, so that no circular import through
 * them is left at run time.
 */
export type Topics = Record<string, Topic>;

/**
 * Merged once, when the module loads. The spread order decides clashes: a later module replaces a
 * topic of the same key without any error, so `help` wins over all before it, and if `jobs` and
 * `journeys` both had `cashStill`, the text from `journeys` would be kept. The loser's whole entry
 * goes, `page` included; languages aren't merged one by one. Keep keys unique across modules, and
 * check for clashes before moving a line. The copy is shallow: an entry here is the same object as
 * in its own module. A new module needs both its import and a line here to be found.
 */
export const topics: Topics = {
  ...language,
  ...usage,
  ...say,
  ...sounds,
  ...script,
  ...occasions,
  ...learning,
  ...learners,
  ...study,
  ...application,
  ...campus,
  ...admission,
  ...subjects,
  ...terms,
  ...living,
  ...settling,
  ...care,
  ...daily,
  ...jobs,
  ...office,
  ...travel,
  ...journeys,
  ...sights,
  ...trade,
  ...goods,
  ...orders,
  ...culture,
  ...manners,
  ...society,
  ...arts,
  ...more,
  ...places,
  ...cityTopics,
  ...app,
  ...account,
  ...help,
};
