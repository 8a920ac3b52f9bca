/*
 * Puts what commonPage returns on window, then starts the page with that same object.
 */
import { commonPage, startCommonPage } from '@/frame/common-page';

const page = commonPage();
Object.assign(window, page);
startCommonPage(page);
