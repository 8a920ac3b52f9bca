/** Which files of the site the app doesn't carry. Paths are compared as the web view writes them. */

/** Read from the network whenever it answers, and from the phone when it doesn't. */
export const coreFiles = [
  '/learn/hsk1/data/index.json',
  '/learn/hsk1/data/sentences.json',
  '/learn/hsk1/audio-manifest.json',
];

const media = /^\/learn\/hsk\d+\/(audio|img)\//;
const remote = /^\/(assets\/images|images|downloads|discover\/_data|audio)\//;

/** May lie on the phone. */
export const isPackPath = (path: string) =>
  !coreFiles.includes(path) &&
  (media.test(path) || /^\/learn\/hsk1\/(data\/|audio-manifest\.json)/.test(path));

export const isRemotePath = (path: string) => remote.test(path);

/** A path is also the name of a file on the phone, and must not lead out of its folder there. */
export const isMediaPath = (path: unknown): path is string =>
  typeof path === 'string' && media.test(path) && staysBelow(path);

/** Whether a path means the same to everybody, whether they read it as an address or as the name of a file. */
export function staysBelow(path: string): boolean {
  try {
    const isSettled = new URL(path, 'http://site').pathname === path;
    return isSettled && !/(^|[/\\])\.\.?([/\\]|$)|\0/.test(decodeURIComponent(path));
  } catch {
    return false;
  }
}
