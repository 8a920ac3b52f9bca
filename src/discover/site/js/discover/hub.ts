/*
 * Starts the hub's filters, then its own section.
 */
import { startFilters } from '@/discover/hub/filter';
import { startOwn } from '@/discover/hub/own';

startFilters();
startOwn();
