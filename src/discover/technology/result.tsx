/*
 * Turns a finished assessment into the page of results. Result hands the same three props to each
 * part: the verdict and the scores on one side, the risks, the comparison with China and the
 * sources on the other. Nothing is scored here; levels and conditions only select colours, badges
 * and text keys. Those keys are put together from the values themselves, so a new level, dimension
 * or risk needs texts to match.
 */
import { Ring } from '@/ui/ring';
import type { Region, Technology } from './data';
import { nameOf, say } from './names';
import { type Assessment, type Condition, type Dimension, dimensions, type RiskLevel } from './rules';

/**
 * Builds the middle of text keys: “yellow” becomes “Yellow” for conclusionYellowTitle. The cast
 * keeps the literal type, so that say can still check the whole key. An empty word would throw.
 */
const capital = <Word extends string>(word: Word) =>
  (word[0]!.toUpperCase() + word.slice(1)) as Capitalize<Word>;

/** Shared by scores and risks: enough, middling, little. */
const colourOf = (score: number) => (score >= 65 ? '#22B573' : score >= 40 ? '#F4A340' : '#E85D75');

const icons: Record<Dimension, string> = {
  infrastructure: '⚡',
  cost: '💰',
  policy: '📜',
  talent: '👥',
  culture: '🌍',
  demand: '🎯',
};
const verdictIcons = { green: '🟢', yellow: '🟡', red: '🔴' };
/**
 * Conditions and risks share one table because their words do not overlap. Low is the good end
 * here, as it speaks of risk, and gets the same plain badge as ok.
 */
const badges: Record<Condition | RiskLevel, string> = {
  ok: 'badge',
  warn: 'badge badge-amber',
  fail: 'badge badge-red',
  low: 'badge',
  medium: 'badge badge-amber',
  high: 'badge badge-red',
};

/** What people earn in a region a year, in dollars, and how much of the result in China to expect there. */
const expected: Record<Region['id'], [gdp: string, ratio: string]> = {
  west: ['1000-2500', '50-70'],
  east: ['800-2000', '40-60'],
  south: ['1000-6000', '60-80'],
  north: ['2000-4000', '70-85'],
};

/**
 * One shape for all parts, so that Result can spread its props into each, even where a part reads
 * just one of them.
 */
type Props = { of: Assessment; technology: Technology; region: Region };

/**
 * The heading takes focus from a script but not from the Tab key; startAssessment moves there once
 * the result is drawn. The ring follows the limits of colourOf, 65 and 40, and the icon follows
 * the verdict, with 70 and 45.
 */
const Conclusion = ({ of: { score, level }, region }: Props) => (
  <section class="card conclusion">
    <div style={{ '--accent-area': colourOf(score) }}>
      <Ring done={score} of={100} size={92}>
        {score}
      </Ring>
    </div>
    <h2 tabIndex={-1}>
      <span aria-hidden="true">{verdictIcons[level]}</span> {say(`conclusion${capital(level)}Title`)}
    </h2>
    <p>{say(`conclusion${capital(level)}Desc`, { score, region: nameOf(region) })}</p>
  </section>
);

/**
 * The stylesheet gets colour and length as custom properties: a score of 40 gives the amber colour
 * and “40%”.
 */
const Breakdown = ({ of: { score, dimensions: scores } }: Props) => (
  <section class="scores">
    <h2>{say('scoreTitle', { score })}</h2>
    <ul>
      {dimensions.map((dimension) => (
        <li
          key={dimension}
          style={{ '--at': colourOf(scores[dimension]), '--score': `${scores[dimension]}%` }}
        >
          <span>
            {icons[dimension]} {say(`dim${capital(dimension)}`)}
          </span>
          <b>
            {scores[dimension]} {say('scoreUnit')}
          </b>
          <i />
        </li>
      ))}
    </ul>
  </section>
);

/**
 * The number beside the level is the score of the dimension, so a high number means a low risk: 85
 * is low, 30 is high. Each pair of risk and level has its own description and solution, as in
 * risks.natural.medium.desc.
 */
const Risks = ({ of: { risks } }: Props) => (
  <section>
    <h2>{say('riskTitle')}</h2>
    <ol class="risks">
      {risks.map(({ key, level, score }) => (
        <li key={key}>
          <div>
            <h3>{say(`risk${capital(key)}`)}</h3>
            <span class={badges[level]}>
              {say(`risk${capital(level)}`)} {score} {say('scoreUnit')}
            </span>
          </div>
          <p>{say(`risks.${key}.${level}.desc`)}</p>
          <p class="help">💡 {say(`risks.${key}.${level}.solution`)}</p>
        </li>
      ))}
    </ol>
  </section>
);

function Comparison({ of: { conditions }, technology: { chinaConditions }, region }: Props) {
  // Both are ranges kept as strings and go into the translated sentences as they are.
  const [gdp, ratio] = expected[region.id];
  const inChina = say('compareColChina');
  const there = say('compareColAfrica', { region: nameOf(region) });
  // The records stay Chinese in every language, so the text is marked as such for screen readers
  // and the choice of font.
  const chinese = (text: string) => <span lang="zh-CN">{text}</span>;
  // The keys give the order of the rows and must be those of chinaConditions and of the
  // conditions, which are looked up by the same name. A cost score of 30, for example, is “fail”
  // and puts a red badge beside the name of that row.
  const rows = {
    infrastructure: chinese(region.conditions.electricity),
    cost: say('compareCostAfrica', { gdp }),
    talent: chinese(region.conditions.talent),
    effect: say('compareEffectAfrica', { ratio }),
  };
  return (
    <section>
      <h2>{say('compareTitle')}</h2>
      <table class="compare">
        <thead>
          <tr>
            <th scope="col">{say('compareColDim')}</th>
            <th scope="col">{inChina}</th>
            <th scope="col">{there}</th>
          </tr>
        </thead>
        <tbody>
          {(Object.keys(rows) as (keyof typeof rows)[]).map((name) => (
            <tr key={name}>
              <th scope="row">
                {say(`compareDim${capital(name)}`)}
                <span class={badges[conditions[name]]}>{say(`status${capital(conditions[name])}`)}</span>
              </th>
              <td data-of={inChina}>{chinese(chinaConditions[name])}</td>
              <td data-of={there}>{rows[name]}</td>
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}

/**
 * The list is the same for each result; the names of technology and region are filled in below.
 * The literal types let say check both the source key and the tag made from its kind.
 */
const sources = [
  ['src1', 'Interview'],
  ['src2', 'Literature'],
  ['src3', 'Interview'],
  ['src4', 'Literature'],
  ['src5', 'Literature'],
] as const;

const Sources = ({ technology, region }: Props) => (
  <section>
    <h2>{say('sourcesTitle')}</h2>
    <ul class="sources">
      {sources.map(([name, kind]) => (
        <li key={name}>
          <span class={kind === 'Interview' ? 'badge badge-indigo' : 'badge badge-quiet'}>
            {say(`srcTag${kind}`)}
          </span>{' '}
          {say(name, { tech: nameOf(technology), region: nameOf(region) })}
        </li>
      ))}
    </ul>
  </section>
);

/**
 * The conclusion has to stay first, since startAssessment focuses the first h2 it finds in the
 * section. The link loads the page again with the same technology, which brings the form back.
 */
export const Result = (props: Props) => (
  <>
    <div class="verdict-side">
      <Conclusion {...props} />
      <Breakdown {...props} />
      <a class="btn btn-secondary" href={`tech-adaptation.html?tech=${props.technology.id}`}>
        {say('again')}
      </a>
    </div>
    <div class="reasons">
      <Risks {...props} />
      <Comparison {...props} />
      <Sources {...props} />
      <p class="soft small">{say('disclaimer')}</p>
    </div>
  </>
);
