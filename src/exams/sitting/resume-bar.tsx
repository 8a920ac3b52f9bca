/*
 * Tells how much of a saved sitting was answered and when it was saved, and leaves both choices to
 * the caller.
 */
import { spelling } from '@/i18n/date';
import { dayKey } from '@/lib/day';
import { hasAnswer } from '../engine/session';
import type { SavedSittingRecord } from './saved';
import { say } from './texts';

/**
 * The saved answers have a place for each question, answered or not, so their length is the total
 * and only filled places count as done.
 */
type Props = { saved: SavedSittingRecord; onResume(): void; onDiscard(): void };

/** Offers a sitting that was interrupted. */
export function ResumeBar({ saved, onResume, onDiscard }: Props) {
  const at = new Date(saved.savedAt);
  // When both day keys match, the spread of false adds no options and the date is left out.
  const t = at.toLocaleString(spelling(), {
    // The time alone means today.
    ...(dayKey(at) !== dayKey() && { day: 'numeric', month: 'short' }),
    hour: 'numeric',
    minute: '2-digit',
  });
  return (
    <>
      <p>
        📝 {say('resumeTip')}
        {say('resumeState', { a: saved.answers.filter(hasAnswer).length, b: saved.answers.length, t })}
      </p>
      <button id="btnResume" type="button" class="btn btn-small" onClick={onResume}>
        {say('resumeContinue')}
      </button>
      <button id="btnDiscard" type="button" class="btn btn-small btn-secondary" onClick={onDiscard}>
        {say('resumeDiscard')}
      </button>
    </>
  );
}
