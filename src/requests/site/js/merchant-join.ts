import { byId } from '@/lib/by-id';
import { whenReady } from '@/lib/ready';
import { startMerchantForm } from '@/requests/merchants/screen';

whenReady(() => startMerchantForm(byId('merchantForm')));
