/*
 * Starts the CRM console once the page is ready.
 */
import { startConsole } from '@/discover/crm/console';
import { whenReady } from '@/lib/page/ready';

whenReady(startConsole);
