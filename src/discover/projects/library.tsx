/*
 * Draws a card for each project of the chosen category into the grid: at the start, at a choice of
 * tab, and when window.renderProjects is called.
 */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { projects } from '../content/projects';
import { belongsTo, startTabs } from '../tabs';
import { ProjectCard } from './view';

/** Shows the projects of the chosen category, again in each language. */
export function startProjects(): void {
  // Lives outside renderProjects, so that a redraw asked for through window keeps the chosen tab.
  let category = 'all';
  function renderProjects(): void {
    const shown = projects.filter(({ cat }) => belongsTo(category, cat.join(' ')));
    render(
      shown.map((project) => <ProjectCard key={project.en} {...project} />),
      byId('pjGrid'),
    );
  }
  startTabs(byId('pjTabs'), (chosen) => {
    category = chosen;
    renderProjects();
  });
  window.renderProjects = renderProjects;
  renderProjects();
}
