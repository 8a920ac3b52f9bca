import picture from './site/icons/icon.svg' with { type: 'text' };

/** The app's icon as part of the page: it is there with the text, and costs neither a request nor a document of its own. */
export const Logo = ({ size = 32 }: { size?: number }) => (
  <svg
    width={size}
    height={size}
    viewBox={picture.match(/viewBox="([^"]+)"/)![1]}
    aria-hidden="true"
    focusable="false"
    dangerouslySetInnerHTML={{ __html: picture.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '') }}
  />
);
