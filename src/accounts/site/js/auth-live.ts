/*
 * Publishes the session functions, hands the return target on to links, then starts the forms.
 * Sign-in and registration do nothing on a page without their form.
 */
import { initOnboarding } from '@/accounts/onboarding';
import { initRegister } from '@/accounts/register';
import { carryReturnTo } from '@/accounts/rules';
import { initSignIn } from '@/accounts/sign-in';
import { clearSession, readSession } from '@/cloud/session-record';

window.KorvaAuthDemo = { readSession: () => readSession() ?? null, clearSession: () => clearSession() };
carryReturnTo();
initSignIn();
initRegister();
initOnboarding();
