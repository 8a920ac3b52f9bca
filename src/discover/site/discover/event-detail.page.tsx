/*
 * Renders the event detail page through the shared opportunity view, guarded.
 */
import { event } from '@/discover/opportunity/kinds';
import { OpportunityPage } from '@/discover/opportunity/view';

export default () => <OpportunityPage kind={event} entries="discover.evd" picture="event-banner" guarded />;
