import volume from 'icon:lucide/volume-2';
import type { ButtonHTMLAttributes } from 'preact';
import { Icon } from './icon';

type Props = ButtonHTMLAttributes & {
  'aria-label': string;
  /** It speaks at this moment. */
  on?: boolean;
  /** Listening is the task of the screen. */
  big?: boolean;
};

/** The button that says the Chinese beside it. */
export function Sound({ on = false, big, ...rest }: Props) {
  return (
    <button type="button" class={big ? 'sound sound-big' : 'sound'} data-on={on ? '1' : '0'} {...rest}>
      <Icon of={volume} />
    </button>
  );
}
