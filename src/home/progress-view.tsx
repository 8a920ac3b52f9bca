/*
 * Lays out the side column with starting values only; the real figures are written in later by
 * `renderContinue` and `renderStats`. The ids are the contract between the two sides, so renaming
 * one here means renaming it there. Labels carry a `data-i18n` key in place of text. Until the
 * figures arrive, the cards show a learner at the very start: HSK1, 0 % and no goal reached.
 */
import books from 'icon:fluent-emoji-flat/books';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { Picture, pictureAddress } from './picture';

/** The side column: the way back into study, the lessons, today's figures and the goals of the day. */
export function ProgressCards() {
  // Elements that depend on the record start out hidden: the training title, the badge and the
  // button for due words, which has no text until there is a count. The three goal names and their
  // measures of 20, 5 and 10 repeat those of `dailyPlan` and have to change with them. The picture
  // is 400 pixels wide on large screens, so the 416 file is enough at density 1, while density 2
  // calls for the one of 800.
  return (
    <div class="learn-side">
      <section class="card continue">
        <Picture
          name="greatwall"
          width={640}
          height={400}
          srcset={`${pictureAddress('greatwall-416')} 416w, ${pictureAddress('greatwall')} 800w`}
          sizes="(max-width: 1023px) 135px, 400px"
        />
        <div class="continue-text">
          <div class="continue-head">
            <h2>
              <span id="contCourse" data-i18n="learn.home.continueLearning" />
              <span id="contTraining" data-i18n="learn.home.trainingName" hidden />
            </h2>
            <span id="contStatus" class="badge" data-i18n="learn.home.inProgress" hidden />
          </div>
          <p id="contUnit">HSK1 · Unit 1 你好</p>
          <div class="continue-progress">
            <div class="progress" aria-hidden="true">
              <span id="contFill" style="width: 0%" />
            </div>
            <span id="contPct">0%</span>
          </div>
        </div>
        <a id="contBtn" class="btn btn-wide" href="/learn/training.html">
          Start →
        </a>
        <a id="dueBtn" class="btn btn-secondary btn-wide" href="/learn/vocab-center.html?words=due" hidden />
      </section>

      <a id="lessonsBtn" class="card lessons" href="/learn/lecons.html">
        <span class="icon-tile">
          <Icon of={books} size={30} />
        </span>
        <span>
          <strong data-i18n="nav.lessons" />
          <span class="soft small" data-i18n="nav.lessonsSub" />
          <span id="lessonsDone" class="small" />
        </span>
        <span class="arrow" aria-hidden="true">
          →
        </span>
      </a>

      <section id="statsCard" class="card">
        <h2 class="card-title">
          <span>
            <span data-i18n="learn.home.statsTitle" /> · <span id="statsLevel">HSK 1</span>
          </span>
        </h2>
        <dl class="figures">
          <Figure id="stWords" label="learn.home.statsWords" />
          <Figure id="stQuestions" label="learn.home.statsQuestions" />
          <Figure id="stMinutes" label="learn.home.statsMinutes" />
        </dl>
        <p class="soft small">
          <strong id="statsRate" /> <span id="statsHint" data-i18n="learn.home.statsHint" />
        </p>
      </section>

      <section id="planCard" class="card">
        <h2 class="card-title">
          <span>
            <span data-i18n="learn.home.planTitle" /> · <span id="planLevel">HSK 1</span>
          </span>
          <span id="planDone" class="badge">
            0/3
          </span>
        </h2>
        <Goal name="q" label="learn.home.planQuestions" value="0 / 20" />
        <Goal name="w" label="learn.home.planWords" value="0 / 5" />
        <Goal name="m" label="learn.home.planMinutes" value="0 / 10" />
      </section>
    </div>
  );
}

/**
 * The 0 stands until `renderStats` replaces the text of the `dd`, which it finds by `id`; the
 * label is kept apart in the `dt` and is not touched.
 */
function Figure({ id, label }: { id: string; label: TextKey }) {
  return (
    <div>
      <dt data-i18n={label} />
      <dd id={id}>0</dd>
    </div>
  );
}

function Goal({ name, label, value }: { name: string; label: TextKey; value: string }) {
  // Built by the same rule as in `renderStats`: `m` gives `planM` for the value and `planMBar` for
  // the bar.
  const id = `plan${name.toUpperCase()}`;
  // `data-goal` sits on the row because the class `is-done` is set there, for label, value and bar
  // together. The bar is hidden from screen readers, as the value beside it says the same in text.
  return (
    <div class="goal" data-goal={name}>
      <span data-i18n={label} />
      <span id={id}>{value}</span>
      <div class="progress" aria-hidden="true">
        <span id={`${id}Bar`} style="width: 0%" />
      </div>
    </div>
  );
}
