import { whenReady } from '@/lib/ready';
import { korvaConsent } from '@/live/consent/recording';

if (!window.KorvaConsent) {
  const widget = korvaConsent();
  window.KorvaConsent = widget;
  whenReady(() => widget.mount());
}
