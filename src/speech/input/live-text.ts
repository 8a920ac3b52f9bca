import { type Field, tell } from './field';

/**
 * Text that grows and changes in a field while the learner speaks, in place of what was selected. Typing meanwhile is
 * never undone: beside the live text it stays there, and within it, it makes all of it the learner's own.
 */
export function capStart(field: Field) {
  const { value } = field;
  const from = field.selectionStart ?? value.length;
  const to = field.selectionEnd ?? value.length;
  let [before, shown, after] = [value.slice(0, from), value.slice(from, to), value.slice(to)];
  let gapDue = from === value.length;
  let heard = '';
  /** How much of what was heard is the learner's own by now. */
  let taken = 0;
  let open = true;

  function followTyping(): void {
    const { value } = field;
    if (value === before + shown + after) return;
    if (shown && value.startsWith(before + shown)) after = value.slice((before + shown).length);
    else if (value.endsWith(shown + after)) before = value.slice(0, value.length - (shown + after).length);
    else {
      if (!value.endsWith(after)) after = '';
      before = value.slice(0, value.length - after.length);
      taken = heard.length;
    }
  }

  /** Right after the live text, unless the learner is writing elsewhere. */
  function placeOfCaret(): number {
    const at = field.selectionEnd ?? 0;
    const fromEnd = field.value.length - at;
    if (at < Math.min(before.length, field.value.length)) return at;
    return (before + shown + after).length - Math.min(fromEnd, after.length);
  }

  function capShow(text: string): void {
    if (!open) return;
    followTyping();
    heard = text;
    shown = text.slice(taken);
    if (gapDue && shown) {
      gapDue = false;
      if (/\S$/.test(before)) before += ' ';
    }
    const caret = placeOfCaret();
    field.value = before + shown + after;
    field.setSelectionRange(caret, caret);
    tell(field, 'input');
  }

  function capEnd(text = ''): void {
    if (!open) return;
    if (text) capShow(text);
    tell(field, 'change');
    open = false;
  }

  return { capShow, capEnd };
}
