/*
 * Renders the textbook for one unit: a row of levels, a row of that level's units, the sentences
 * to listen to, and the way on. It keeps no state; moving to another unit is a plain link to
 * `#unit-…`, and the new place comes back in through `at`.
 */
import volume from 'icon:lucide/volume-2';
import { localised } from '@/i18n/t';
import { AppState, Loading } from '@/ui/app-state';
import { Hanzi } from '@/ui/hanzi';
import { Icon } from '@/ui/icon';
import type { SentenceRecord, UnitRecord } from './rules';
import { say } from './texts';

type Props = {
  units: UnitRecord[];
  /**
   * Counts from 0 through the units of all levels, while the links count from 1.
   */
  at: number;
  loading: boolean;
  onSpeak(sentence: string): void;
  onRetry(): void;
};

export function Textbook({ units, at, loading, onSpeak, onRetry }: Props) {
  // A place beyond the list, from an old address for example, falls back to the first unit.
  const unit = units[at] ?? units[0];
  // Loading and failure show only while there are no units at all. Kept units stay readable during
  // both.
  if (!unit) return loading ? <Loading>{say('loading')}</Loading> : <Failed onRetry={onRetry} />;
  // Counted from 1, so it is also the index of the next unit: at place 3 of 5 the button leads to
  // `#unit-4`, at 5 back to the lessons.
  const place = units.indexOf(unit) + 1;
  // The first unit of each run of one level: levels 1, 1, 2 give the first and the third unit.
  // Units of a level have to stand together, or the level would appear twice.
  const firsts = units.filter(({ hsk_level }, i) => hsk_level !== units[i - 1]?.hsk_level);
  const ofLevel = units.filter(({ hsk_level }) => hsk_level === unit.hsk_level);
  const chinese = unit.title['zh-CN'];
  const title = localised(unit.title);
  return (
    <>
      <nav class="tabs" aria-label={say('levels')}>
        {firsts.map((first) => (
          <a
            key={first.hsk_level}
            class="tab"
            href={`#unit-${units.indexOf(first) + 1}`}
            aria-current={ofLevel.includes(first) ? 'true' : undefined}
          >
            HSK {first.hsk_level}
          </a>
        ))}
      </nav>
      <nav class="tabs" aria-label={say('units')}>
        {ofLevel.map((each, i) => (
          <a
            key={each.stable_key}
            class="tab"
            href={`#unit-${units.indexOf(each) + 1}`}
            title={each.title['zh-CN']}
            aria-current={each === unit ? 'page' : undefined}
          >
            {i + 1}
          </a>
        ))}
      </nav>
      <header class="page-head">
        <h2 id="unitTitle" tabIndex={-1}>
          {say('unit', { n: ofLevel.indexOf(unit) + 1 })} · <span lang="zh-CN">{chinese}</span>
        </h2>
        {title !== chinese && <p>{title}</p>}
        <p class="small">{say('how')}</p>
      </header>
      <ol class="sentences">
        {unit.lesson_sentence.map((sentence) => (
          <Sentence key={sentence.sentence} of={sentence} onSpeak={onSpeak} />
        ))}
      </ol>
      {place < units.length ? (
        <a class="btn" href={`#unit-${place + 1}`}>
          {say('next')}
        </a>
      ) : (
        <a class="btn" href="lecons.html">
          {say('lessons')}
        </a>
      )}
    </>
  );
}

type SentenceProps = { of: SentenceRecord } & Pick<Props, 'onSpeak'>;

function Sentence({ of: { sentence, pinyin, meaning }, onSpeak }: SentenceProps) {
  return (
    <li>
      <button type="button" class="card sentence" onClick={() => onSpeak(sentence)}>
        <span>
          <Hanzi text={sentence} pinyin={pinyin} />
          <span class="meaning">{localised(meaning)}</span>
        </span>
        <Icon of={volume} />
      </button>
    </li>
  );
}

const Failed = ({ onRetry }: Pick<Props, 'onRetry'>) => (
  <AppState failed title={say('failedTitle')} text={say('failed')}>
    <button type="button" class="btn" onClick={onRetry}>
      {say('retry')}
    </button>
  </AppState>
);
