/** Where the character stands in words, in which kinds of words, at which levels, and all these words. */
import { counted, number, say, screenLocale } from '../language';
import { levelLabel } from '../levels';
import { Feed, Marked } from '../sheet/view';
import { classNames } from '../word-classes';
import type { Word } from '../words';
import { byLevel, byPosition, type Position, positions, tallyOf, topClasses } from './rules';

/** Each position has its colour in the bars and in the contexts. */
const colours: Record<Position, string> = { Start: 'teal', Mid: 'indigo', End: 'amber' };

/**
 * `of` is the whole that `count` is a share of. At zero the bar shows the bare count, with no
 * percentage and an empty track.
 */
type BarProps = { name: string; count: number; of: number; colour: string };

function Bar({ name, count, of, colour }: BarProps) {
  // A whole of 0 short-circuits to 0, so nothing is divided by zero. Each share is rounded by
  // itself: three equal thirds read 33 % each and add up to 99.
  const percent = of && Math.round((100 * count) / of);
  // The fill is at least 2 % wide as soon as the whole isn't zero, so that small shares stay
  // visible: 1 of 300 reads 0 % but still fills 2 % of the track.
  return (
    <p class="ch-bar">
      <span>{name}</span>
      <span class="ch-barn">
        {number(count)}
        {of > 0 && ` · ${percent} %`}
      </span>
      <span class="ch-track">
        <span class={`ch-fill ${colour}`} style={{ width: `${of && Math.max(2, percent)}%` }} />
      </span>
    </p>
  );
}

/**
 * Shared by the three components below; only Usage reads `alone`, the word that decides which
 * closing note appears.
 */
type Props = { glyph: string; words: Word[]; alone?: Word };

/**
 * The three groups of bars don't share one whole: positions are measured against occurrences,
 * classes and levels against the number of words.
 */
export function Usage({ glyph, words, alone }: Props) {
  const tally = tallyOf(glyph, words);
  // The positions are divided by their own sum, so their shares make up a whole, but for rounding,
  // whatever the number of words.
  const occurrences = tally.Start + tally.Mid + tally.End;
  // An empty list puts the noWords line in place of the bars.
  const classes = topClasses(words, 4);
  return (
    <>
      <section>
        <h3>{say('syllabus.character.usagePos')}</h3>
        {positions.map((position) => (
          <Bar
            key={position}
            name={say(`syllabus.character.pos${position}`)}
            count={tally[position]}
            of={occurrences}
            colour={colours[position]}
          />
        ))}
      </section>
      <section>
        <h3>{say('syllabus.character.usageCls')}</h3>
        {classes.map(({ key, words: own }) => (
          <Bar
            key={key}
            name={classNames(key, screenLocale())}
            count={own.length}
            of={words.length}
            colour="teal"
          />
        ))}
        {!classes.length && <p class="soft">{say('syllabus.character.noWords')}</p>}
      </section>
      <section>
        <h3>{say('syllabus.character.usageLv')}</h3>
        {byLevel(words).map(({ key, words: own }) => (
          <Bar key={key} name={levelLabel(key)} count={own.length} of={words.length} colour="indigo" />
        ))}
      </section>
      <p class="ch-note">
        {alone ? say('syllabus.character.alone', { p: alone.p }) : say('syllabus.character.aloneNo')}
      </p>
    </>
  );
}

/**
 * The count above the list covers all words, however many cards Feed has drawn. Pinyin and word
 * class are left out of a card when a word has none.
 */
export const Words = ({ glyph, words }: Props) => (
  <>
    <p class="ch-note">
      {counted(words.length, 'syllabus.character.wordsCountOne', 'syllabus.character.wordsCount')}
    </p>
    <Feed
      class="ch-grid"
      items={words}
      unit={counted(words.length, 'syllabus.character.wordsOne', 'syllabus.character.words')}
      item={({ w, p, lv, pos, n }) => (
        <p class="ch-card">
          <Marked of={w} class="ch-hit" signs={glyph} />
          {p && <span class="pinyin">{p}</span>}
          <small>
            {levelLabel(lv)}
            {pos && <span lang="zh-CN"> · {pos}</span>} · <span>n° {n}</span>
          </small>
        </p>
      )}
    />
  </>
);

/**
 * Makes one section for each group that byPosition returns. The heading takes its colour from the
 * same table as the position bars in Usage, so a change there recolours both.
 */
export const Contexts = ({ glyph, words }: Props) =>
  byPosition(glyph, words).map(({ position, words: own }) => (
    <section key={position}>
      <h3 class={`ch-ctxh ${colours[position]}`}>
        {say(`syllabus.character.pos${position}`)} <small>{number(own.length)}</small>
      </h3>
      <Feed
        class="ch-chips"
        items={own}
        batch={10}
        unit={counted(own.length, 'syllabus.character.wordsOne', 'syllabus.character.words')}
        item={({ w, p }) => (
          <span class="ch-chip">
            <Marked of={w} class="ch-hit" signs={glyph} />
            {p && <small>{p}</small>}
          </span>
        )}
      />
    </section>
  ));
