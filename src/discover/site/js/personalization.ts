import { personalization } from '@/discover/persona/persona';
import { whenReady } from '@/lib/ready';

export const Personalization = personalization();

whenReady(Personalization.init);
