/*
 * Renders the scholarship detail page through the opportunity view, without guarded.
 */
import { scholarship } from '@/discover/opportunity/kinds';
import { OpportunityPage } from '@/discover/opportunity/view';

export default () => <OpportunityPage kind={scholarship} entries="discover.sch" picture="edu-banner" />;
