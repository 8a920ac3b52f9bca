export type Field = HTMLInputElement | HTMLTextAreaElement;

const unfit =
  'password hidden file checkbox radio submit button reset range color image number date datetime-local month time week email url tel'.split(
    ' ',
  );

/** Whether one can dictate into an element. */
export function eligible(element: unknown): element is Field {
  if (element instanceof HTMLInputElement) {
    if (unfit.includes((element.getAttribute('type') ?? 'text').toLowerCase())) return false;
  } else if (!(element instanceof HTMLTextAreaElement)) return false;
  return !element.hasAttribute('data-no-voice') && !element.disabled && !element.readOnly;
}

export function tell(field: Field, ...events: ('input' | 'change')[]): void {
  for (const name of events) field.dispatchEvent(new Event(name, { bubbles: true }));
}

/** The blank between what stands in the field and a text added at its end; Chinese needs none. */
export function gap(value: string, text: string): string {
  const apart = !/\p{Script=Han}/u.test(text) && !/^[\s,.;:!?，。；：！？]/.test(text);
  return apart && /\S$/.test(value) ? ' ' : '';
}

/** Puts recognised text where the caret is, as if the learner had typed it. */
export function writeBack(field: Field, text: string): void {
  // The learner may be writing elsewhere by now.
  if (!document.activeElement?.matches('input, textarea, select')) field.focus();
  const end = field.value.length;
  const [from, to] = [field.selectionStart ?? end, field.selectionEnd ?? end];
  field.setRangeText((from === end ? gap(field.value, text) : '') + text, from, to, 'end');
  tell(field, 'input', 'change');
}
