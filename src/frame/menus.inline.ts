/** The rail and the bottom bar are those of the page's edition from the start; their script keeps them so. */
import { normalizePublicMenu } from './public-menu';
import { localizeBottomNav, localizeRail } from './rail-labels';

normalizePublicMenu();
// Pages without a rail get its script in the public edition only, whose menu has its labels by now.
if (document.querySelector('.kn-rail')) {
  localizeRail();
  localizeBottomNav();
}
