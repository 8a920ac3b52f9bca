/*
 * Renders the competition detail page from the shared opportunity view, with guarded set.
 */
import { competition } from '@/discover/opportunity/kinds';
import { OpportunityPage } from '@/discover/opportunity/view';

export default () => (
  <OpportunityPage kind={competition} entries="discover.cpd" picture="competition-banner" guarded />
);
