import lesson from 'icon:lucide/book-a';
import reading from 'icon:lucide/book-open';
import papers from 'icon:lucide/graduation-cap';
import headphones from 'icon:lucide/headphones';
import words from 'icon:lucide/library';
import notebook from 'icon:lucide/notebook-pen';
import play from 'icon:lucide/play';
import due from 'icon:lucide/repeat';
import { lessonAddress } from '@/lib/lesson-now';
import { Icon } from '@/ui/icon';
import { type Known, type Step, stepsFor } from './rules';
import { say } from './texts';

const icons = {
  sitting: play,
  due,
  words,
  lesson,
  listening: headphones,
  reading,
  mistakes: notebook,
  papers,
};

const addresses: Record<Exclude<Step, 'sitting' | 'lesson'>, string> = {
  due: 'vocab-center.html?words=due',
  words: 'vocab-center.html',
  listening: 'exam-test.html?paper=hsk1_listening',
  reading: 'exam-test.html?paper=hsk1_reading',
  mistakes: 'error-book.html',
  papers: 'exams.html?level=1',
};

/** Exam questions exist for the first level; others hear and read texts of their own. */
const ofOwnLevel: Partial<Record<Step, string>> = {
  listening: 'story-practice.html',
  reading: 'reading-practice.html',
};

/** The first step stands out. */
export function Steps({ known }: { known: Known }) {
  const { sitting, lesson, level } = known;
  const hsk = level === '7' ? '7–9' : level;
  const values = { a: sitting?.answered, b: sitting?.total, n: known.mistakes, due: known.due, hsk };
  const address = (step: Step) => {
    if (step === 'sitting') return `exam-test.html?paper=${encodeURIComponent(sitting?.paperKey ?? '')}`;
    if (step === 'lesson') return lessonAddress(lesson);
    return (level > '1' && ofOwnLevel[step]) || addresses[step];
  };
  return stepsFor(known).map((step, place) => {
    const about = step === 'lesson' && lesson.begun ? 'lessonOn' : step;
    return (
      <li key={step}>
        <a class={place ? 'card step' : 'card step step-first'} href={address(step)}>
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
