import { getCurrentUser, startRoles } from '@/accounts/roles/screen';
import { whenReady } from '@/lib/ready';

window.KorvaRoleModelDemo = { getCurrentUser };
whenReady(startRoles);
