import { settings } from '@/lib/settings';
import { bareAddress, withBareAddresses } from './addresses';

type Kind = 'resource' | 'error' | 'promise' | 'network';
type Place = { file: string; line: number; col: number };

declare global {
  interface Window {
    /** Where reports go instead of the hosting origin; to be set before the beacon loads. */
    KN_ERR_ENDPOINT?: string;
    __knErrBeacon?: boolean;
  }
}

const most = 5;

/** Reports what goes wrong on a page, a few times at most, and never becomes a problem itself. */
export function watchErrors(): void {
  const address = window.KN_ERR_ENDPOINT || `${settings.hostingOrigin}/err-log`;
  const sent = new Set<string>();

  function report(kind: Kind, problem: unknown, extra: Place | null = null): void {
    try {
      const message = withBareAddresses(String(problem ?? ''));
      const key = `${message.slice(0, 120)}@${location.pathname}`;
      if (sent.size >= most || sent.has(key)) return;
      sent.add(key);
      const body = JSON.stringify({
        kind,
        message: message.slice(0, 500),
        page: location.pathname,
        url: bareAddress(location.href),
        ua: navigator.userAgent,
        ts: new Date().toISOString(),
        extra,
      });
      if (navigator.sendBeacon) navigator.sendBeacon(address, new Blob([body], { type: 'application/json' }));
      else
        fetch(address, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body,
          keepalive: true,
        }).catch(() => {});
    } catch {}
  }

  // Elements that fail to load tell only those who listen on the way down.
  window.addEventListener(
    'error',
    (event) => {
      const failed = event.target;
      if (failed instanceof Element) {
        const { src, href } = failed as Partial<HTMLImageElement & HTMLLinkElement>;
        report('resource', `Echec chargement ${failed.tagName} ${src || href || ''}`);
      } else {
        const { message, filename, lineno, colno } = event;
        report('error', message || 'erreur inconnue', {
          file: bareAddress(filename),
          line: lineno,
          col: colno,
        });
      }
    },
    true,
  );
  window.addEventListener('unhandledrejection', ({ reason }) =>
    report('promise', reason?.message || (reason ?? 'rejet non gere')),
  );
  window.addEventListener('offline', () => report('network', 'navigateur hors ligne'));
}
