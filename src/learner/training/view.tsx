import reading from 'icon:lucide/book-open';
import textbook from 'icon:lucide/book-text';
import papers from 'icon:lucide/graduation-cap';
import headphones from 'icon:lucide/headphones';
import notebook from 'icon:lucide/notebook-pen';
import play from 'icon:lucide/play';
import { Icon } from '@/ui/icon';
import { type Known, type Step, stepsFor } from './rules';
import { say } from './texts';

const icons = { sitting: play, textbook, listening: headphones, reading, mistakes: notebook, papers };

const addresses: Record<Exclude<Step, 'sitting'>, string> = {
  textbook: 'textbook.html',
  listening: 'exam-test.html?paper=hsk1_listening',
  reading: 'exam-test.html?paper=hsk1_reading',
  mistakes: 'error-book.html',
  papers: 'exams.html?level=1',
};

/** The first step stands out. */
export function Steps({ known }: { known: Known }) {
  const { sitting, mistakes } = known;
  const values = { a: sitting?.answered, b: sitting?.total, n: mistakes };
  const address = (step: Step) =>
    step === 'sitting'
      ? `exam-test.html?paper=${encodeURIComponent(sitting?.paperKey ?? '')}`
      : addresses[step];
  return stepsFor(known).map((step, place) => (
    <li key={step}>
      <a class={place ? 'card step' : 'card step step-first'} href={address(step)}>
        <span class="icon-tile">
          <Icon of={icons[step]} />
        </span>
        <span class="step-text">
          {!place && <span class="small">{say('now')}</span>}
          <strong>{say(step, values)}</strong>
          <span class="soft">{say(`${step}Text`, values)}</span>
        </span>
        <span class={place ? 'step-go' : 'btn'}>{say(`${step}Go`)}</span>
      </a>
    </li>
  ));
}
