import { settings } from '@/lib/settings';

type PictureProps = { name: string; width: number; height: number; class?: string };

/** A decorative picture of the home page. */
export function Picture({ name, ...rest }: PictureProps) {
  return <img src={`${settings.hostingOrigin}/images/learn/${name}.jpg`} alt="" loading="lazy" {...rest} />;
}
