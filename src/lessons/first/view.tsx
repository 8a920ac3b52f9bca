/** What the page of the first lesson shows. */
import volume from 'icon:lucide/volume-2';
import type { ComponentChildren } from 'preact';
import { Hanzi } from '@/ui/hanzi';
import { Icon } from '@/ui/icon';
import { Mixed } from '@/ui/mixed';
import { Sound } from '@/ui/sound';
import { Sentence } from '../player/vocabulary/sentence';
import { type FirstLesson, type Line, nodeAt, type Point, type RingItem, type Word } from './rules';

/**
 * Marks a gap in the data of the lesson where the text would stand, so that a missing translation
 * is seen on the page and not passed over.
 */
const Todo = ({ children }: { children: ComponentChildren }) => (
  <span class="badge badge-amber">{children}</span>
);
/**
 * An empty meaning counts as a missing one, because the test is `||` and not `??`.
 */
const Sense = ({ fr }: { fr?: string }) => <>{fr || <Todo>TODO sens FR</Todo>}</>;

/** Says a text, or plays its recording. The page listens for all of them. */
const Listen = ({ say, file, label }: { say: string; file?: string; label: string }) => (
  <Sound class="sound lc-aud" data-say={say} data-file={file} aria-label={label} />
);

/**
 * One example sentence with its sound button. `Sentence` is given an empty text when there is no
 * translation, and the badge below then tells of the gap. The recording is optional too: without
 * one the button has no `data-file`, and the page's sound channel speaks the text with the voice
 * of the device.
 */
const Example = ({ of: { zh, py, fr, audio } }: { of: Line }) => (
  <div class="lc-line">
    <Sentence
      zh={zh}
      py={py}
      meaning={fr ?? ''}
      sound={<Listen say={zh} file={audio} label="Écouter la phrase" />}
    />
    {!fr && <Todo>TODO traduction FR</Todo>}
  </div>
);

/**
 * Takes the whole lesson as its props, so the counts come from the lists themselves and can't
 * differ from what the page shows. Duration and level are shown as the file gives them.
 */
export const Meta = ({ words, grammar, duration_min, hsk_level }: FirstLesson) => (
  <>
    <span>{words.length} mots</span>
    <span>{grammar.length} points de grammaire</span>
    <span>≈ {duration_min} min</span>
    <span>Niveau HSK {hsk_level}</span>
  </>
);

/**
 * The circle keeps no state. A touch is reported through `onNode`, and the marked node comes back
 * as a prop when the page draws the circle again.
 */
type CircleProps = {
  word: Word;
  /** The node that was touched last. */
  chosen?: RingItem;
  /** A character is told of in the caption. */
  told?: RingItem;
  /**
   * Receives the item itself, not its id, because an item need not refer to a word. Whoever draws
   * the circle decides whether to move to another word or to tell of the item.
   */
  onNode(item: RingItem): void;
  /**
   * Left out in the sheet, where the word is open already; the centre is still drawn there, but a
   * touch on it does nothing.
   */
  onCentre?(): void;
};

/**
 * Sets the word in the middle and its ring around it, at the places that `nodeAt` gives for the
 * length of the ring: of four nodes, the second stands at 91.0% from the left and 50.0% from the
 * top. The caption tells of `told` if there is one, or else of the word. It is a polite live
 * region, so a screen reader announces the change when a node is touched. A node is marked by
 * identity, so `chosen` must be an object of this very ring.
 */
export function Circle({ word, chosen, told, onNode, onCentre }: CircleProps) {
  // The first example alone is shown under the caption; a word without examples has nothing there.
  const { hanzi, py, fr, ring, examples } = word;
  return (
    <div class="lc-map">
      <div class="lc-circle" role="group" aria-label={`Carte circulaire du mot ${hanzi}`}>
        <button type="button" class="lc-centre" aria-label={`Ouvrir la fiche de ${hanzi}`} onClick={onCentre}>
          <b class="hanzi" lang="zh-CN">
            {hanzi}
          </b>
          <span class="pinyin">{py}</span>
        </button>
        {ring.map((item, i) => (
          <button
            key={`${word.id} ${item.t}`}
            type="button"
            class={`lc-node ${item.kind}${item === chosen ? ' on' : ''}`}
            style={nodeAt(i, ring.length)}
            aria-label={item.fr ? `${item.t} : ${item.fr}` : item.t}
            onClick={() => onNode(item)}
          >
            <span class="hanzi" lang="zh-CN">
              {item.t}
            </span>
            {item.py && <span class="pinyin">{item.py}</span>}
          </button>
        ))}
      </div>
      <p class="lc-caption" aria-live="polite">
        {told ? (
          <>
            <span class="badge">caractère</span> <b lang="zh-CN">{told.t}</b> · <Sense fr={told.fr} />
          </>
        ) : (
          <>
            <b lang="zh-CN">{hanzi}</b> · {py} · <Sense fr={fr} />
          </>
        )}
      </p>
      {examples[0] && <Example of={examples[0]} />}
    </div>
  );
}

/**
 * `seen` has the ids of words as its keys. Any truthy value counts as seen, the same test that
 * `seenShare` makes for the progress bar, so tiles and count agree.
 */
type WordsProps = { words: Word[]; seen: Record<string, unknown> };

/**
 * Each tile carries the id of its word in `data-open`, and the click listener of the page opens
 * the sheet from it. The tiles are drawn again after each opening, which is how the tick appears
 * on a word that was just seen. The `!!` makes a real boolean of the stored value, since a 0, for
 * one, would be printed as text.
 */
export const Tiles = ({ words, seen }: WordsProps) =>
  words.map(({ id, hanzi, py, fr }) => (
    <button
      key={id}
      type="button"
      class={seen[id] ? 'card lc-tile seen' : 'card lc-tile'}
      data-open={id}
      aria-label={`Fiche de ${hanzi} : ${fr || 'TODO sens FR'}`}
    >
      {!!seen[id] && <span class="lc-check">✓</span>}
      <b class="hanzi" lang="zh-CN">
        {hanzi}
      </b>
      <span class="pinyin">{py}</span>
      <span class="small">
        <Sense fr={fr} />
      </span>
    </button>
  ));

/**
 * The lines are keyed by their Chinese text, so the same sentence should not stand twice in the
 * text.
 */
export const MiniText = ({ lines }: { lines: Line[] }) =>
  lines.map((line) => <Example key={line.zh} of={line} />);

/**
 * Lists each word with its sound and its first example. Taking `[example]` from an empty list
 * gives undefined, which puts the badge in the example's place. The large characters open the
 * sheet through `data-open`, as the tiles do, while the sound button has `data-say`, so that one
 * doesn't open it.
 */
export const Vocabulary = ({ words }: { words: Word[] }) =>
  words.map(({ id, hanzi, py, fr, audio, examples: [example] }) => (
    <article key={id} class="lc-entry">
      <header>
        <button
          type="button"
          class="lc-big hanzi"
          data-open={id}
          aria-label={`Ouvrir la fiche de ${hanzi}`}
          lang="zh-CN"
        >
          {hanzi}
        </button>
        <p>
          <span class="pinyin">{py}</span>
          <Sense fr={fr} />
        </p>
        <Listen say={hanzi} file={audio} label={`Écouter ${hanzi}`} />
      </header>
      {example ? (
        <div class="soft">
          <Hanzi text={example.zh} pinyin={example.py} />
          <p>{example.fr || <Todo>TODO traduction FR</Todo>}</p>
        </div>
      ) : (
        <Todo>TODO exemple</Todo>
      )}
    </article>
  ));

export const Grammar = ({ points }: { points: Point[] }) =>
  points.map(({ name_fr, name_zh, pattern, pattern_src, explanation_fr, examples }) => (
    <article key={name_fr} class="card stack">
      <header>
        <h2>{name_fr}</h2>
        <p class="hanzi soft" lang="zh-CN">
          {name_zh}
        </p>
      </header>
      <p class="lc-pattern">
        <Mixed text={pattern} />
      </p>
      {pattern_src?.startsWith('TODO') && <Todo>TODO : schéma à valider</Todo>}
      <p>
        <Mixed text={explanation_fr} />
      </p>
      {examples.map((example) => (
        <Example key={example.zh} of={example} />
      ))}
    </article>
  ));

/**
 * Fixed text that reads nothing from the lesson, so it has to be edited by hand when one of the
 * things it lists is done.
 */
export const ToDo = () => (
  <>
    <b>À faire (prototype) :</b> fichiers audio des mots (aujourd'hui : voix du navigateur), schéma de la
    question en 什么 à valider, texte vivant, exercices, répétition espacée, score et récompenses, version
    EN/中文 de l'interface.
  </>
);

/** The sheet of a word. Its map and its strokes are drawn into it afterwards. */
export const Fiche = ({ word, place, count }: { word: Word; place: number; count: number }) => (
  <div key={word.id} class="stack">
    <header>
      <p class="pinyin">{word.py}</p>
      <p>
        <Sense fr={word.fr} />
      </p>
    </header>
    <div id="lcFicheCircle" />
    <button
      type="button"
      class="btn btn-secondary lc-aud"
      data-say={word.hanzi}
      data-file={word.audio}
      data-on="0"
    >
      <Icon of={volume} /> Écouter le mot
    </button>
    <section>
      <h3>Caractères et traits</h3>
      {word.chars.map(({ c, fr, hint }, i) => (
        <div key={c} class="lc-char">
          <button
            type="button"
            id={`lcStroke${i}`}
            class="copybook hanzi"
            lang="zh-CN"
            title="Toucher pour revoir les traits"
          >
            {c}
          </button>
          <p>
            <b lang="zh-CN">{c}</b> · <Sense fr={fr} />
            {hint && <span class="soft">Astuce : {hint}</span>}
          </p>
        </div>
      ))}
    </section>
    <section>
      <h3>Exemples</h3>
      {word.examples.map((example) => (
        <Example key={example.zh} of={example} />
      ))}
    </section>
    <div class="dock">
      <button type="button" class="btn btn-secondary" data-nav="-1" disabled={place === 1}>
        ← Précédent
      </button>
      <button type="button" class="btn" data-nav="1" disabled={place === count}>
        Suivant →
      </button>
    </div>
  </div>
);
