import { unitHere } from '@/lib/progress/path';
import { familyOf, type PageName, signs } from '../pages';
import { onlyDue } from '../sets/vocabulary';
import type { PracticeShellConfig } from '../shell/shell';
import { centerName, pageText, typeNames } from './page-texts';
import { say } from './texts';

/** Where somebody goes who is done here: to the lesson or the path that led to the page, else to the training centre. */
export function wayBack(address: URLSearchParams): { href: string; children: string; isHome: boolean } {
  const lesson = address.get('from');
  if (lesson)
    return {
      href: `lecon.html?id=${encodeURIComponent(lesson)}`,
      children: say('toLesson'),
      isHome: false,
    };
  const unit = unitHere();
  return unit
    ? { href: `learning-path.html#${unit.level}`, children: say('toPath'), isHome: false }
    : { href: 'training.html', children: say('toTraining'), isHome: true };
}

/** The page that led here, for who wants to leave in the middle. Practices lead to each other, and never back. */
function cameFrom(): string | undefined {
  if (!document.referrer.startsWith(`${location.origin}/`)) return undefined;
  const name = new URL(document.referrer).pathname.replace(/^.*\/|\.html$/g, '');
  return name in signs || /^(login|register|onboarding)$/.test(name) ? undefined : document.referrer;
}

/** What the frame of a page says. */
export const frameOf = (
  page: PageName,
  address: URLSearchParams,
  { href, isHome } = wayBack(address),
): Partial<PracticeShellConfig> => ({
  title: pageText(page, 'title'),
  subtitle: onlyDue(address)
    ? say('review')
    : typeNames(address.get('types')?.split(',') ?? []) || pageText(page, 'text'),
  centerName: centerName(),
  homeUrl: 'training.html',
  backUrl: (isHome && cameFrom()) || href,
  trainingTypes: familyOf(page).map((name) => ({
    url: `${name}.html`,
    icon: signs[name],
    name: pageText(name, 'title'),
    desc: pageText(name, 'text'),
    current: name === page,
  })),
});
