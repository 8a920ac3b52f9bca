/*
 * Creates the age widget unless `window` has one, and mounts it when the page is ready.
 */
import { whenReady } from '@/lib/page/ready';
import { korvaAge } from '@/live/consent/age';

if (!window.KorvaAge) {
  const widget = korvaAge();
  window.KorvaAge = widget;
  whenReady(() => widget.mount());
}
