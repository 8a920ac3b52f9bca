/*
 * Once the page is ready, starts the merchant form in the `merchantForm` element.
 */
import { byId } from '@/lib/page/by-id';
import { whenReady } from '@/lib/page/ready';
import { startMerchantForm } from '@/requests/merchants/screen';

whenReady(() => startMerchantForm(byId('merchantForm')));
