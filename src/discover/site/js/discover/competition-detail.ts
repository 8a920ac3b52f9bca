/*
 * Starts the shared opportunity screen with the competition kind and its entries.
 */
import { competitions } from '@/discover/content/competitions';
import { competition } from '@/discover/opportunity/kinds';
import { opportunityScreen } from '@/discover/opportunity/screen';

opportunityScreen(competition, competitions);
