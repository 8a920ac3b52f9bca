/*
 * Draws the list of grammar points as entries that open and close. The list keeps no state: it is
 * told which positions are open and passes each entry a toggle already bound to its own position.
 * An open entry shows the explanation, the examples with their words, and links to the exercises
 * for the point's short id. The function for speaking is handed down through every layer, and its
 * absence removes the listen buttons.
 */
import chevron from 'icon:lucide/chevron-down';
import { currentLocale, t } from '@/i18n/t';
import { Icon } from '@/ui/icon';
import { Mixed } from '@/ui/mixed';
import { isInBank } from '../fill-in/bank';
import { type PointExample, type PublishedPoint, shortId } from '../point';

/** A sentence, then each of its words. */
function Example({ example, say }: { example: PointExample; say?(text: string): void }) {
  // Examples carry only French and English, so a reader of the Chinese interface gets English.
  const language = currentLocale() === 'fr' ? 'fr' : 'en';
  const { sentence, words } = example;
  return (
    <div class="gl-example">
      <p class="hanzi" lang="zh-CN">
        {sentence}
      </p>
      <p class="meaning">{example[language]}</p>
      <ul class="gl-words">
        {words.map((word, place) => (
          <li key={place}>
            <small lang="zh-CN">{word.pos}</small>
            <b class="hanzi" lang="zh-CN">
              {word.hanzi}
            </b>
            <span class="pinyin" lang="zh-Latn">
              {word.pinyin}
            </span>
            <span>{word[language]}</span>
          </li>
        ))}
      </ul>
      {say && (
        <button type="button" class="btn btn-secondary btn-small" onClick={() => say(sentence)}>
          {t('learn.grammarlist.playFull')}
        </button>
      )}
    </div>
  );
}

/**
 * The number counts from 1 and also forms the id that the button names as the part it controls.
 * Toggling takes no argument here, since the list has bound the number.
 */
type EntryProps = {
  point: PublishedPoint;
  n: number;
  isOpen: boolean;
  toggle(): void;
  say?(text: string): void;
};

/**
 * A point without details keeps its heading and its button, but has no body to open and no id to
 * refer to. The body is built only while the entry is open. The rolling exercise is linked for
 * every point with details, the fill-in exercise only where the bank has the point.
 */
function Entry({ point, n, isOpen, toggle, say }: EntryProps) {
  const { name, grammar_id, details } = point;
  // An id without g and digits yields g001, so both links then lead to that point.
  const id = shortId(grammar_id);
  const locale = currentLocale();
  // Undefined without details. The preview line tests for an empty text too and then shows a
  // general hint, while the body shows nothing in its place.
  const explanation = details && (locale === 'fr' ? details.explanationFr : details.explanationEn);
  return (
    <li class={isOpen ? 'gl-entry card open' : 'gl-entry card'}>
      <button
        type="button"
        class="gl-head"
        aria-expanded={isOpen}
        aria-controls={details && `point-${n}`}
        onClick={toggle}
      >
        <span>
          <strong lang="zh-CN">
            {n}. {name}
          </strong>
          <small>{grammar_id}</small>
          <span class="gl-preview">
            <Mixed
              text={(locale === 'zh-CN' ? details?.preview : explanation) || t('learn.grammarlist.preview')}
            />
          </span>
        </span>
        <Icon of={chevron} />
      </button>
      {details && isOpen && (
        <div id={`point-${n}`} class="gl-body">
          {details.explanation && <p lang="zh-CN">{details.explanation}</p>}
          <p class={details.explanation ? 'soft' : undefined}>
            <Mixed text={explanation ?? ''} />
          </p>
          {details.examples.map((example) => (
            <Example key={example.sentence} example={example} say={say} />
          ))}
          <p class="row">
            {isInBank(id) && (
              <a class="btn btn-small" href={`grammar-practice.html?g=${id}`}>
                {t('learn.grammarlist.fillBlank')}
              </a>
            )}
            <a class="btn btn-secondary btn-small" href={`grammar-rolling-practice.html?g=${id}`}>
              {t('learn.grammarlist.rollSentences')}
            </a>
          </p>
        </div>
      )}
    </li>
  );
}

/**
 * The open set and the toggle both speak of positions from 1, so the two must be changed together.
 */
type Props = {
  points: readonly PublishedPoint[];
  open: ReadonlySet<number>;
  toggle(n: number): void;
  /** Missing where the device has no Chinese voice. */
  say?(text: string): void;
};

/**
 * The first point, at place 0, is number 1 for the heading, the set and the toggle alike. Rows are
 * keyed by the point's full id, which therefore has to be unique in the list.
 */
export const PointList = ({ points, open, toggle, say }: Props) => (
  <ol class="gl-list">
    {points.map((point, place) => (
      <Entry
        key={point.grammar_id}
        point={point}
        n={place + 1}
        isOpen={open.has(place + 1)}
        toggle={() => toggle(place + 1)}
        say={say}
      />
    ))}
  </ol>
);
