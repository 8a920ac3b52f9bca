/*
 * Starts the joined merchants part of the companies page.
 */
import { startJoined } from '@/discover/companies/joined';

startJoined();
