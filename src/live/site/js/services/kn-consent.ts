/*
 * Creates the consent widget unless `window` has one, and mounts it when the page is ready.
 */
import { whenReady } from '@/lib/page/ready';
import { korvaConsent } from '@/live/consent/recording';

if (!window.KorvaConsent) {
  const widget = korvaConsent();
  window.KorvaConsent = widget;
  whenReady(() => widget.mount());
}
