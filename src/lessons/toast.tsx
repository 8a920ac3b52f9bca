import { byId } from '@/lib/page/by-id';
import { tellText } from '@/lib/page/tell';

/** Where the short messages of lessons appear. */
export const Toast = () => <p id="lcToast" class="lm-toast" role="status" hidden />;

/** Shows messages there, the last one only. Each goes by itself. */
export function toaster(milliseconds = 3000): (message: string) => void {
  let timer = 0;
  return (message) => {
    const element = byId('lcToast');
    element.hidden = false;
    tellText(element, message);
    clearTimeout(timer);
    timer = window.setTimeout(() => (element.hidden = true), milliseconds);
  };
}
