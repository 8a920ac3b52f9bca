import type { ComponentChildren } from 'preact';
import type { TextKey } from '@/lib/text-key';
import { drawings } from './at-build/pictures/drawings';
import { Emoji } from './emoji';
import { cutOf, Picture, type PictureName } from './pictures';

export type BannerProps = {
  title: TextKey;
  sub: TextKey;
  /** Its sky goes on behind the words. */
  picture?: PictureName;
  /** In place of a picture: large, before hills. */
  emoji?: string;
  /** The page shows one entry, whose title is the heading. */
  entry?: boolean;
  children?: ComponentChildren;
};

/** The title of a page in the sky of its picture. */
export function Banner({ title, sub, picture, emoji, entry, children }: BannerProps) {
  const Title = entry ? 'p' : 'h1';
  const { light } = drawings[picture ? cutOf(picture)[0] : 'shenzhen'];
  return (
    <section class={`topic-banner view${picture ? '' : ' view-plain'}`} style={{ '--sky': light.sky.join() }}>
      {picture && <Picture of={picture} />}
      <div>
        <Title class="topic-title" data-i18n={title} />
        <p data-i18n={sub} />
      </div>
      {emoji && <Emoji of={emoji} size={116} />}
      {children}
    </section>
  );
}
