/*
 * Draws the current question of a walk, either together with its answer or to be answered again.
 * The views keep no state: the run says which item is current and whether it is solved, and the
 * buttons call back to the owner, who passes in another run. Both views show the told copy of the
 * item and share the header, where `ids` keeps their element ids apart.
 */
import type { ComponentChildren } from 'preact';
import { Chinese } from '@/questions/chinese';
import { letter, pictureLabel } from '@/questions/in-words';
import { PastPicture, PastQuestion } from '@/questions/past-question';
import type { ImageItem, MaterialItem } from '@/questions/record';
import { Told } from '@/ui/told';
import { Answers, ReadAloud, told } from './parts';
import type { Run } from './rules';
import { say, shared } from './texts';

/**
 * `run.at` must be a valid place in `run.items`, since both views read the item there without a
 * check.
 */
type PracticeProps = { run: Run; onNext(): void; onExit(): void };

/**
 * The answer stands below the question from the start. A missing answer of the learner is replaced
 * by a text, because `Answers` would otherwise leave out that row.
 */
export function Practice({ run, onNext, onExit }: PracticeProps) {
  const item = told(run.items[run.at]!);
  return (
    <section id="errPracticeView" class="card stack eb-run" tabIndex={-1}>
      <Head run={run} title={shared('specialDrills')} ids="prac">
        <button type="button" id="btnExitPrac" class="btn btn-quiet btn-small" onClick={onExit}>
          {shared('exit')}
        </button>
      </Head>
      <PastQuestion id="pracQ" asked={item.asked} text={item.q || say('questionGone')} />
      <Answers item={item} mine={item.mine || say('notAnswered')} ids="prac" />
      <button type="button" id="btnPracNext" class="btn btn-wide" onClick={onNext}>
        {shared('nextQ')} →
      </button>
    </section>
  );
}

/** The pictures that options stand for, in their order: they belong on the buttons. */
const picturesToChoose = (parts: MaterialItem[] = []) =>
  parts.filter((part): part is ImageItem => part.kind === 'image' && !!pictureLabel(part).key);

/**
 * `place` counts the options from 0, like `item.ans` and `run.picked`, so the three can be
 * compared directly.
 */
type RedoProps = PracticeProps & {
  onAnswer(place: number): void;
  onShow(): void;
  onRetry(): void;
  onMaster(): void;
};

/**
 * Before the run is solved the options wait for a click; a question without options offers a
 * button to show the answer instead. Solved options are only `aria-disabled`, so clicks still
 * reach `onAnswer`, and its handler has to ignore them.
 */
export function Redo({ run, onAnswer, onShow, onRetry, onMaster, onNext, onExit }: RedoProps) {
  const item = told(run.items[run.at]!);
  const options = item.opts ?? [];
  const { asked } = item;
  // An option whose text is just its own letter shows the picture at the same place, so the second
  // such button takes `pictures[1]`. These pictures are taken out of the question below, or they
  // would appear twice. That filter compares objects, so both lists must come from the same
  // `asked`.
  const pictures = picturesToChoose(asked?.items);
  return (
    <section id="errRedoView" class="card stack eb-run" tabIndex={-1}>
      <Head run={run} title={shared('redoSingle')} ids="redo">
        <button type="button" id="btnExitRedo" class="btn btn-quiet btn-small" onClick={onExit}>
          {shared('backToList')}
        </button>
      </Head>
      <PastQuestion
        id="redoQ"
        asked={
          asked && { ...asked, items: asked.items.filter((part) => !pictures.includes(part as ImageItem)) }
        }
        text={item.q || say('questionGone')}
        isOpen={!run.solved}
      />
      <ReadAloud id="btnRedoSound" text={item.q} />
      <div id="redoOpts" class="stack">
        {options.map((option, place) => (
          <button
            key={place}
            type="button"
            class={`option${run.solved && place === item.ans ? ' is-right' : ''}${place === run.picked ? ' is-wrong' : ''}`}
            aria-disabled={run.solved}
            onClick={() => onAnswer(place)}
          >
            <b>{letter(place)}</b>
            {option !== letter(place) ? (
              <Chinese of={option} />
            ) : (
              pictures[place] && <PastPicture of={pictures[place]} isOpen={!run.solved} />
            )}
          </button>
        ))}
      </div>
      {!run.solved && !options.length && (
        <button type="button" id="btnRedoShow" class="btn" onClick={onShow}>
          {say('showAnswer')}
        </button>
      )}
      {run.solved && (
        <Told id="redoResult" class="stack">
          <Answers item={item} mine={run.picked === undefined ? undefined : options[run.picked]} ids="redo" />
          <div class="row">
            <button type="button" id="btnRedoRetry" class="btn btn-secondary" onClick={onRetry}>
              {shared('replayOne')}
            </button>
            {!options.length && (
              <button type="button" id="btnRedoMaster" class="btn btn-secondary" onClick={onMaster}>
                {say('redoMasterBtn')}
              </button>
            )}
            <button type="button" id="btnRedoNext" class="btn" onClick={onNext}>
              {shared('nextQ')} →
            </button>
          </div>
        </Told>
      )}
    </section>
  );
}

type HeadProps = { run: Run; title: string; ids: 'prac' | 'redo'; children: ComponentChildren };

/**
 * `run.at` counts from 0 and the learner from 1: the first of 5 items reads 1/5.
 */
function Head({ run, title, ids, children }: HeadProps) {
  return (
    <header class="eb-run-head">
      <h1 class="badge">{title}</h1>
      <p>
        {say('qNumLabel')} <b id={`${ids}Idx`}>{run.at + 1}</b>/
        <span id={`${ids}Total`}>{run.items.length}</span> {say('qUnit')}
      </p>
      {children}
    </header>
  );
}
