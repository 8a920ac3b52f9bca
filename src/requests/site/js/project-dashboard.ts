/*
 * Starts the project workspace once the page is ready.
 */
import { whenReady } from '@/lib/page/ready';
import { startWorkspace } from '@/requests/workspace/screen';

whenReady(startWorkspace);
