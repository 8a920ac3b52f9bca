/*
 * Starts the technology catalogue as soon as it runs.
 */
import { startCatalogue } from '@/discover/technology/catalogue';

startCatalogue();
