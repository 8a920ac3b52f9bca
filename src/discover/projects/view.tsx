/*
 * Builds the card of one small industry project, for the grid that startProjects fills. The
 * project's own texts go through say, while the fixed labels go through word, which hands tt a key
 * and the Chinese wording. Screen width is read once per drawing, to decide whether the case
 * starts open.
 */
import type { TextBelow } from '@/lib/text-key';
import type { SmallIndustryProject } from '../content/projects';
import { Emoji } from '../emoji';
import { say, tt } from '../tt';

/**
 * Puts the common prefix before the name: "cat.x" becomes discover.projects.cat.x.
 */
const word = (name: TextBelow<'discover.projects'>, chinese: string) =>
  tt(`discover.projects.${name}`, chinese);

/** On a phone the cases stay folded, or eleven cards would never end. */
const hasRoom = () => matchMedia('(min-width: 768px)').matches;

export function ProjectCard(project: SmallIndustryProject) {
  // "micro" gets no badge of its own, but it stays in project.cat, which the tabs filter by.
  const kinds = project.cat.filter((kind) => kind !== 'micro');
  // At 768px the case starts open, at 767px folded; resizing the window does not by itself draw
  // the card again.
  return (
    <article class="card project">
      <header>
        <Emoji of={project.emoji} size={56} />
        <div>
          <h3>{say(project.name)}</h3>
          <p class="soft small" lang="en">
            {project.en}
          </p>
        </div>
        <p class="invest">
          <strong>{say(project.invest)}</strong>
          <span>{say(project.investNote)}</span>
        </p>
      </header>
      <p class="kinds">
        <span class={`badge ${project.lvClass}`}>{say(project.lv)}</span>
        {kinds.map((kind) => (
          <span key={kind} class="badge badge-quiet">
            {word(`cat.${kind}`, kind)}
          </span>
        ))}
      </p>
      <dl class="metrics">
        {project.metrics.map(([label, value]) => (
          <div key={label.key}>
            <dt>{say(label)}</dt>
            <dd>{say(value)}</dd>
          </div>
        ))}
      </dl>
      <div class="needs">
        <p>
          <b>{word('partsLabel', '零部件：')}</b>
          {say(project.parts)}
        </p>
        <p>
          <b>{word('marketLabel', '适合市场：')}</b>
          {say(project.market)}
        </p>
      </div>
      <details class="case" open={hasRoom()}>
        <summary>{say(project.caseTitle)}</summary>
        <p>{say(project.caseText)}</p>
        <p class="soft">{say(project.src)}</p>
      </details>
      <a class="btn btn-secondary" href="../pages/publish.html">
        {word('cta', '帮我落地 →')}
      </a>
    </article>
  );
}
