import { whenReady } from '@/lib/ready';
import { startIntake } from '@/requests/intake/screen';

whenReady(() => {
  if (document.querySelector('.request-page')) startIntake();
});
