/** Puts one question on the screen, with the answer it has, and hears of every new answer. */
import { byId } from '@/lib/page/by-id';
import type {} from '@/questions/components';
import type { ExamQuestionRecord, RawAnswer } from '@/questions/record';
import { hasAnswer } from '../engine/session';
import { listening } from './listening';
import { picture } from './picture';
import { say } from './texts';

export type Shown = {
  question: ExamQuestionRecord;
  index: number;
  paperKey: string;
  answer: RawAnswer;
  /** Whether recordings can be heard only as often as the question allows. */
  limited: boolean;
  onAnswer(answer: RawAnswer): void;
};

/** Draws question after question; only the one on screen is listened to. */
export function questionView() {
  const drawListening = listening();
  // One controller for each question. The writing box and the options stay in the page from
  // question to question, so without the abort an old listener would report new input as the
  // answer to the question before.
  let watcher = new AbortController();

  return (shown: Shown): void => {
    const { question, index, paperKey, answer, onAnswer } = shown;
    const [content, interaction] = [byId('passageBox'), byId('qOptions')];
    const writing = byId<HTMLTextAreaElement>('writingInput');
    watcher.abort();
    watcher = new AbortController();
    const { signal } = watcher;
    content.replaceChildren();
    interaction.replaceChildren();
    // Called for questions without sound too, since it also empties the area and stops what is
    // still playing.
    drawListening(byId('audioDemo'), question, paperKey, shown.limited);

    const isWriting = ['text_input', 'writing'].includes(question.interaction.type);
    interaction.hidden = isWriting;
    writing.hidden = !isWriting;

    const unified = convert(question);
    const renderer = window.UnifiedQRenderer;
    // Needs both the converted question and the renderer; if either is missing, `QE` draws the
    // record itself.
    if (unified && renderer) renderer.renderMaterialsOnly(content, unified);
    else content.append(window.QE?.renderContent(question.content) ?? '');

    if (isWriting) {
      // Set even when there is no answer, because the box still holds what was typed for the
      // question before.
      writing.value = hasAnswer(answer) ? String(answer) : '';
      writing.addEventListener('input', () => onAnswer(writing.value), { signal });
      const task = question.content.items
        .map((item) => (item.kind === 'text' ? item.text : ''))
        .join(' ')
        .trim();
      // Added only when the drawn content doesn't show the task yet, judged by its first ten
      // characters. An empty task adds nothing.
      if (task && !content.textContent?.includes(task.slice(0, 10))) content.prepend(requirement(task));
    } else if (unified && renderer) {
      renderer.renderInteraction(interaction, unified, { answer });
      // Starts from what the renderer reads back after drawing, so that a click which changes
      // nothing isn't reported as an answer.
      let last = renderer.collect(interaction) ?? answer;
      const collect = () => {
        const given = renderer.collect(interaction);
        // One choice can fire click, input and change in turn, and a text read again unchanged is
        // passed on only once. Objects are compared by identity, so one built anew would count as
        // new.
        if (given === null || given === last) return;
        last = given;
        onAnswer(given);
      };
      for (const event of ['click', 'input', 'change'])
        interaction.addEventListener(event, collect, { signal });
    } else {
      interaction.append(window.QE?.renderInteraction(question, { answer, onChange: onAnswer }) ?? '');
    }

    // Questions 96 to 100 of the HSK 4 papers are about a picture.
    if (['picture_writing', 'make_sentence'].includes(question.template.name) && index >= 95 && index <= 99)
      content.append(picture(paperKey, index - 94));
  };
}

/**
 * Gives undefined when the adapter is absent or throws on a record, and the caller then falls back
 * to `QE`.
 */
function convert(question: ExamQuestionRecord) {
  try {
    return window.QuestionAdapter?.fromExamPaper(question, 'hsk', '');
  } catch {
    return undefined;
  }
}

function requirement(task: string): HTMLElement {
  const box = document.createElement('p');
  box.className = 'note';
  const label = document.createElement('b');
  label.textContent = say('writingReq');
  // The task goes in as a text node, so any markup in it would show as plain characters.
  box.append(label, document.createElement('br'), task);
  return box;
}
