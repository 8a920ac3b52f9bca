/*
 * Builds image addresses from a bare picture name and shows them, alone or on a linked card. A
 * card needs two hosted files: the plain name, 960 wide, and the same name with "-480".
 */
import type { ComponentChildren } from 'preact';
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';

type PictureProps = {
  name: string;
  width: number;
  height: number;
  srcset?: string;
  sizes?: string;
};

export const pictureAddress = (name: string) => `${settings.hostingOrigin}/images/learn/${name}.jpg`;

/** A decorative picture of the home page. */
export function Picture({ name, ...rest }: PictureProps) {
  return <img src={pictureAddress(name)} alt="" loading="lazy" decoding="async" {...rest} />;
}

type PictureCardProps = {
  href: string;
  picture: string;
  name: TextKey;
  text: TextKey;
  class?: string;
  children?: ComponentChildren;
};

/** The way into an area of the app, below its picture. */
export function PictureCard({ href, picture, name, text, class: kind = '', children }: PictureCardProps) {
  // The picture is laid out 360px wide: a screen of density 1 is served by the 480 file, while
  // density 2 needs 720 pixels and so the 960 one.
  return (
    <a class={`card picture-card ${kind}`} href={href}>
      <Picture
        name={picture}
        width={480}
        height={360}
        srcset={`${pictureAddress(`${picture}-480`)} 480w, ${pictureAddress(picture)} 960w`}
        sizes="360px"
      />
      <div>
        <h2 data-i18n={name} />
        <p data-i18n={text} />
        {children}
      </div>
    </a>
  );
}
