import { startWorkbench } from '@/discover/crm/screen';
import { whenReady } from '@/lib/ready';

whenReady(startWorkbench);
