import { folder } from './pictures';

/** The name of an emoji's drawing: its code, without what only asks for colours. */
export const codeOf = (emoji: string): string =>
  [...emoji]
    .map((sign) => sign.codePointAt(0)!.toString(16))
    .filter((code) => code !== 'fe0f')
    .join('-');

export const emojiAddress = (emoji: string): string => `${folder}emoji/${codeOf(emoji)}.svg`;

/** An emoji as a picture, alike on every device. The build draws each that stands in the files of Discover. */
export const Emoji = ({ of, size = 40 }: { of: string; size?: number }) => (
  <img
    class="emoji"
    src={emojiAddress(of)}
    width={size}
    height={size}
    alt=""
    loading="lazy"
    decoding="async"
  />
);
