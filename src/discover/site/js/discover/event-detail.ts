/*
 * Starts the opportunity screen with the events computed when the script runs.
 */
import { eventsOn } from '@/discover/content/events';
import { event } from '@/discover/opportunity/kinds';
import { opportunityScreen } from '@/discover/opportunity/screen';

opportunityScreen(event, eventsOn());
