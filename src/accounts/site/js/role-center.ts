/*
 * Publishes the account reader at once and starts the role page through `whenReady`.
 */
import { getCurrentUser, startRoles } from '@/accounts/roles/screen';
import { whenReady } from '@/lib/page/ready';

window.KorvaRoleModelDemo = { getCurrentUser };
whenReady(startRoles);
