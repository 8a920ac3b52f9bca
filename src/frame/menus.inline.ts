/** The rail and the bottom bar are those of the page's edition from the start; their script keeps them so. */
import { normalizePublicMenu } from './public-menu';
import { localizeBottomNav, localizeRail } from './rail-labels';

normalizePublicMenu();
localizeRail();
localizeBottomNav();
