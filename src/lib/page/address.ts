/** Pages stand at the root of the site or one folder below it. */
const rootFiles = ['', 'index.html', 'login.html', 'register.html', 'onboarding.html', 'user_feedback.html'];

const fileOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

export function isHomePage(path = location.pathname): boolean {
  return rootFiles.includes(fileOf(path));
}

/** What turns an address from the root into one from the current page. */
export function getPageBase(path = location.pathname): string {
  return isHomePage(path) ? '' : '../';
}

const areas = ['learn', 'discover', 'publish', 'messages', 'profile'];
const mainFiles = ['index.html', ...areas.map((area) => `${area}.html`)];

/** The entry of the main navigation that a page belongs to. */
export function getNavTargetFile(path = location.pathname): string {
  const file = fileOf(path) || 'index.html';
  if (mainFiles.includes(file)) return file;
  const folder = path.split('/').at(-2) ?? '';
  return areas.includes(folder) ? `${folder}.html` : file;
}
