/*
 * Turns what is known of a learner into a list of linked cards. The rules decide which steps
 * appear and in what order; here each step gets its icon, address and words. The same record goes
 * to the rules and to the addresses, so a link fits the level and lesson that put its step on the
 * list.
 */
import lesson from 'icon:lucide/book-a';
import reading from 'icon:lucide/book-open';
import drills from 'icon:lucide/dumbbell';
import check from 'icon:lucide/gauge';
import papers from 'icon:lucide/graduation-cap';
import headphones from 'icon:lucide/headphones';
import map from 'icon:lucide/map';
import notebook from 'icon:lucide/notebook-pen';
import play from 'icon:lucide/play';
import due from 'icon:lucide/repeat';
import words from 'icon:lucide/sparkles';
import { lessonAddress } from '@/lib/progress/lesson-now';
import { bandOf } from '@/syllabus/levels';
import { Icon } from '@/ui/icon';
import { hasPapers, type Known, type Step, stepsFor } from './rules';
import { say } from './texts';

const icons = {
  sitting: play,
  lesson,
  words,
  due,
  mistakes: notebook,
  drills,
  map,
  listening: headphones,
  reading,
  papers,
  check,
};

const addressOf = (step: Step, { sitting, lesson }: Known): string => {
  const { level } = lesson;
  // Exam questions take nearly all words of the level; before, learners hear and read what is within reach.
  const isNearExam = hasPapers(level) && lesson.lesson > 12;
  // All addresses are built and one is picked, so those of steps that aren't offered must not
  // throw: without an open exam, the paper is just empty. For listening at level 1, lesson 12
  // still leads to story-practice.html?level=1, and lesson 13 to the exam paper.
  const addresses: Record<Step, string> = {
    sitting: `exam-test.html?paper=${encodeURIComponent(sitting?.paperKey ?? '')}`,
    lesson: lessonAddress(lesson),
    words: 'vocab-center.html?words=new',
    due: 'vocab-center.html?words=due',
    mistakes: 'error-book.html',
    drills: `hsk${level}-unit.html`,
    map: 'level-map.html',
    listening: isNearExam ? 'exam-test.html?paper=hsk1_listening' : `story-practice.html?level=${level}`,
    reading: isNearExam ? 'exam-test.html?paper=hsk1_reading' : `reading-practice.html?level=${level}`,
    papers: 'exams.html?level=1',
    check: `level-test.html?target=${level}`,
  };
  return addresses[step];
};

/** The first step stands out. */
export function Steps({ known }: { known: Known }) {
  const { sitting, lesson } = known;
  const hsk = bandOf(lesson.level);
  // Shared by the texts of all steps. The title of a lesson takes its own values instead, where
  // hsk is the level itself and not its band.
  const values = { a: sitting?.answered, b: sitting?.total, n: known.mistakes, due: known.due, hsk };
  // A step serves as the key of its card, so it may appear once at most. The rules name "check"
  // twice, but under conditions that exclude each other.
  return stepsFor(known).map((step, place) => {
    // A lesson already begun changes the description and the button, while title, icon and address
    // stay those of "lesson".
    const about = step === 'lesson' && lesson.begun ? 'lessonOn' : step;
    return (
      <li key={step}>
        <a class={place ? 'card step' : 'card step step-first'} href={addressOf(step, known)}>
          <span class="icon-tile">
            <Icon of={icons[step]} />
          </span>
          <span class="step-text">
            {!place && <span class="small">{say('now')}</span>}
            <strong>
              {say(
                step,
                step === 'lesson' ? { hsk: lesson.level, n: lesson.lesson, title: lesson.title } : values,
              )}
            </strong>
            <span class="soft">{say(`${about}Text`, values)}</span>
          </span>
          <span class={place ? 'step-go' : 'btn'}>{say(`${about}Go`)}</span>
        </a>
      </li>
    );
  });
}
