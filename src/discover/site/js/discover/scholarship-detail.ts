/*
 * Starts the shared opportunity screen with the scholarship kind and its entries.
 */
import { scholarships } from '@/discover/content/scholarships';
import { scholarship } from '@/discover/opportunity/kinds';
import { opportunityScreen } from '@/discover/opportunity/screen';

opportunityScreen(scholarship, scholarships);
