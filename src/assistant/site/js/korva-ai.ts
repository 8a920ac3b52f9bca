import { boot, paintTexts } from '@/assistant/public/screen';
import { whenReady } from '@/lib/page/ready';

// What stands above this script can be read before the rest of the page has run.
paintTexts();
whenReady(boot);
