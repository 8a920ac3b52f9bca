import { settings } from '@/lib/settings';

/** Where the site is published, beside the app's own copy of its pages; empty when that is nowhere else. */
export function hostingOrigin(): string {
  const named = window.KorvaNative?.hostingOrigin || settings.hostingOrigin;
  const origin = named && new URL(named).origin;
  return origin === location.origin ? '' : origin;
}
