import { h } from 'preact';
import { developed, photograph, Thing } from '@/discover/at-build/pictures/photograph';
import type { Cut } from '@/discover/pictures';

/** The technologies that the catalogue shows with a picture: where they are used, and the thing itself. */
const technologies: Record<string, [emoji: string, Cut]> = {
  'tech-001': ['sheaf-of-rice', ['terraces', 40, 270, 560]],
  'tech-002': ['sun', ['energy', 640, 130, 540]],
  'tech-003': ['mobile-phone', ['fair', 0, 330, 540]],
  'tech-004': ['droplet', ['fields', 0, 400, 500]],
  'tech-005': ['automobile', ['shenzhen', 200, 170, 620]],
};

export default await developed(technologies, ([emoji, cut]) => photograph(cut, h(Thing, { emoji })));
