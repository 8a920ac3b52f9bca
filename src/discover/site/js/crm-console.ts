import { startConsole } from '@/discover/crm/console';
import { whenReady } from '@/lib/ready';

whenReady(startConsole);
