/*
 * Publishes the shared guard as `window.AuthGuard` for scripts outside the modules.
 */
import { authGuard } from '@/accounts/auth-guard';

window.AuthGuard = authGuard;
