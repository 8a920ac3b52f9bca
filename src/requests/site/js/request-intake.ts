/*
 * Starts the intake once the page is ready, if it has a `.request-page`.
 */
import { whenReady } from '@/lib/page/ready';
import { startIntake } from '@/requests/intake/screen';

whenReady(() => {
  if (document.querySelector('.request-page')) startIntake();
});
