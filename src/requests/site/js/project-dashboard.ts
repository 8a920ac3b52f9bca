import { whenReady } from '@/lib/ready';
import { startWorkspace } from '@/requests/workspace/screen';

whenReady(startWorkspace);
