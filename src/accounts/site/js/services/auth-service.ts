/*
 * Builds the account service once and publishes it as `window.KorvaAuth`.
 */
import { authService } from '@/accounts/auth-service';

window.KorvaAuth = authService();
