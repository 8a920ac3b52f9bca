/*
 * Creates one shared personalization object, exports it, and runs its init once the page is ready.
 */
import { personalization } from '@/discover/persona/persona';
import { whenReady } from '@/lib/page/ready';

export const Personalization = personalization();

// init is passed without its object, so it must not rely on this.
whenReady(Personalization.init);
