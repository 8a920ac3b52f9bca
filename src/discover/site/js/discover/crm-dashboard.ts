/*
 * Starts the CRM workbench once the page is ready.
 */
import { startWorkbench } from '@/discover/crm/screen';
import { whenReady } from '@/lib/page/ready';

whenReady(startWorkbench);
