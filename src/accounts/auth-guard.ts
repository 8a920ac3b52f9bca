import type { CloudUser } from '@/cloud/sdk';
import type {} from '@/frame/private-area';
import { settings } from '@/lib/settings';
import { accountService } from './form';
import { returnToQuery } from './rules';

type GuardedUser = CloudUser & { name?: string; roles?: string[]; activeRole?: string };

/** For pages that need an account. */
export interface AuthGuard {
  /** The signed-in user; without one, the page gives way to the sign-in page, which leads back here. */
  requireAuth(options?: { redirectTo?: string; redirect?: boolean }): Promise<GuardedUser | null>;
}

declare global {
  interface Window {
    AuthGuard?: AuthGuard;
  }
}

export const authGuard: AuthGuard = {
  async requireAuth({ redirectTo = 'login.html', redirect = true } = {}) {
    if (window.KORV_DEMO_MODE === true && new URLSearchParams(location.search).get('demo') === '1')
      return {
        id: 'DEMO-USER',
        email: settings.demoEmail,
        name: 'Korvanest 演示用户',
        roles: ['member'],
        activeRole: 'member',
      };
    const user = await accountService().getCurrentUser();
    if (!user && redirect)
      location.replace(redirectTo + returnToQuery(location.pathname.slice(1) + location.search));
    return user;
  },
};
