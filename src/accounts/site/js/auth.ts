/*
 * Does the same for accounts kept on the device; its session reader accepts any session and comes
 * without `clearSession`.
 */
import { initDeviceOnboarding, initDeviceRegister, initDeviceSignIn } from '@/accounts/device-accounts';
import { carryReturnTo } from '@/accounts/rules';
import { readAnySession } from '@/cloud/session-record';

window.KorvaAuthDemo = { readSession: () => readAnySession() ?? null };
carryReturnTo();
initDeviceSignIn();
initDeviceRegister();
initDeviceOnboarding();
