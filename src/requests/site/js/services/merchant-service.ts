/*
 * Puts a merchant service on `window` as soon as the script runs.
 */
import { merchantService } from '@/requests/merchants/merchant-service';

window.KorvaMerchantService = merchantService();
