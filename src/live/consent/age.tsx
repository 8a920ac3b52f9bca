/*
 * Asks for the birth year and, below 18, for a guardian's agreement, then says whether a booking
 * may go ahead and stores the answers. What is on the page counts first and the device's store
 * second, so the questions can be answered before the form is built. The booking form calls
 * `mount` and repeats it when the language changes. The screen asks `blockReason` before booking
 * and calls `record` afterwards, while the form still stands, because relation and contact are
 * read from its fields alone.
 */
import { render } from 'preact';
import type { LearnerKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { sha256 } from '../digest';
import { ageTexts } from './age-texts';
import {
  answered,
  type BookingContextRecord,
  type Kept,
  keepRow,
  mark,
  noDigest,
  widgetLanguage,
} from './keeping';
import { guardianText, version } from './version';

/** The part of the booking form that asks for the learner's birth year, and a minor's guardian for their agreement. */
export interface KorvaAge {
  version: string;
  /** Builds the questions into the element of that id. */
  mount(id?: string): void;
  /**
   * Null when neither the field nor the store has a number. A number out of range is returned as
   * it is; `blockReason` checks it.
   */
  birthYear(): number | null;
  isMinor(): boolean;
  guardianOk(): boolean;
  /** Why a lesson can't be booked yet, in the learner's language; an empty text when nothing is in the way. */
  blockReason(): string;
  textHash(): Promise<string>;
  /** Stores the age, and for a minor the guardian's agreement. Ask `blockReason` first. */
  record(context?: BookingContextRecord): Promise<Kept>;
  /** Stores that the guardian refuses, or no longer agrees. */
  decline(context?: BookingContextRecord): Promise<Kept>;
}

declare global {
  interface Window {
    KorvaAge?: KorvaAge;
  }
}

const yearKey = 'kn_birth_year' as LearnerKey<'accountsFirst'>;
/**
 * Exported because the booking screen removes this entry when a lesson comes back as refused.
 */
export const guardianKey = 'kn_guardian_v1' as LearnerKey<'accountsFirst'>;
/**
 * In the order of the options; the first is what the list starts with.
 */
const relations = ['parent', 'tuteur', 'autre'] as const;

/**
 * Null while the form isn't built, so callers have to allow for that. The element type is the
 * caller's word and isn't checked.
 */
const field = <T extends HTMLElement = HTMLInputElement>(id: string) =>
  document.getElementById(id) as T | null;

export function korvaAge(store = safeStore()): KorvaAge {
  const agreed = mark(store, guardianKey);
  const thisYear = () => new Date().getFullYear();
  // Both ends count: 1900 and the current year pass, 1899 and next year don't.
  const isYear = (year: number) => Number.isInteger(year) && year >= 1900 && year <= thisYear();

  // An empty field gives 0 and unreadable text NaN; both are falsy, so the stored year steps in,
  // and null if there is none.
  const birthYear = () => Number(field('knBirthYear')?.value) || Number(readText(store, yearKey)) || null;
  function isMinor(): boolean {
    const year = birthYear();
    // An unknown year counts as a minor's. Only years are compared: in 2030, 2012 gives 18 and is
    // no minor, 2013 gives 17 and is one.
    return !year || thisYear() - year < 18;
  }
  // With `??` an unticked box counts as a no; the stored mark is asked only when there is no box
  // on the page.
  const guardianOk = () => field('knGuardianCb')?.checked ?? agreed.isSet();
  const showGuardian = () => {
    const box = field('knGuardianBox');
    if (box) box.hidden = !isMinor();
  };

  const about = (context: BookingContextRecord) => ({
    booking_id: context.booking_id || null,
    offer_id: context.offer_id || null,
  });
  const textHash = async () => (await sha256(guardianText)) ?? noDigest;
  // Agreement and refusal share one kind of row; a refusal leaves relation and contact null.
  // Version and digest tie the answer to the wording it was given for.
  const keepGuardian = async (granted: boolean, context: BookingContextRecord): Promise<Kept> =>
    keepRow('guardian_consent', {
      ...about(context),
      relation: granted ? field<HTMLSelectElement>('knRelation')?.value || 'parent' : null,
      contact: (granted && field('knContact')?.value) || null,
      consent_version: version,
      text_sha: await textHash(),
      ...answered(granted),
      lang: widgetLanguage(store),
    });

  return {
    version,
    mount(id = 'ageSlot') {
      const slot = document.getElementById(id);
      if (!slot) return;
      const texts = ageTexts[widgetLanguage(store)];
      // Takes the old form down first, so that the inputs are created afresh with their starting
      // values from the store. Text typed but not stored is lost here; the booking form saves and
      // restores it around this call.
      render(null, slot);
      render(
        <>
          <div class="field">
            <label for="knBirthYear">{texts.year}</label>
            <input
              id="knBirthYear"
              type="number"
              min={1900}
              max={thisYear()}
              inputMode="numeric"
              placeholder="1998"
              defaultValue={readText(store, yearKey)}
              onInput={({ currentTarget: { value } }) => {
                // While 1998 is typed, 1, 19 and 199 fail the check, and only the full year is
                // stored.
                if (isYear(Number(value))) writeText(store, yearKey, String(Number(value)));
                showGuardian();
              }}
            />
            <p class="field-hint">{texts.yearHint}</p>
          </div>
          <div id="knGuardianBox" class="note note-amber stack" hidden>
            <p>{texts.minor}</p>
            <div class="field">
              <label for="knRelation">{texts.relation}</label>
              <select id="knRelation">
                {relations.map((relation) => (
                  <option key={relation} value={relation}>
                    {texts.rel[relation]}
                  </option>
                ))}
              </select>
            </div>
            <div class="field">
              <label for="knContact">{texts.contact}</label>
              <input id="knContact" type="text" maxLength={80} placeholder="parent@example.com" />
              <p class="field-hint">{texts.contactHint}</p>
            </div>
            <label class="check">
              <input
                id="knGuardianCb"
                type="checkbox"
                defaultChecked={agreed.isSet()}
                onChange={({ currentTarget }) => agreed.set(currentTarget.checked)}
              />
              <span>{texts.box}</span>
            </label>
            <a class="small" href="/legal/autorisation-parentale.html" target="_blank" rel="noopener">
              {texts.more}
            </a>
          </div>
        </>,
        slot,
      );
      // The guardian's part is built hidden, so a stored year has to be judged once without any
      // typing.
      showGuardian();
    },
    birthYear,
    isMinor,
    guardianOk,
    blockReason() {
      const texts = ageTexts[widgetLanguage(store)];
      const year = birthYear();
      // The year comes first, because an unknown one counts as a minor's and would otherwise bring
      // up the guardian's text.
      if (!year || !isYear(year)) return texts.needYear;
      return isMinor() && !guardianOk() ? texts.needGuardian : '';
    },
    textHash,
    async record(context = {}) {
      // Read once before waiting, so that the stored row and the step after it agree even if the
      // field changes meanwhile.
      const minor = isMinor();
      await keepRow('student_declaration', {
        ...about(context),
        birth_year: birthYear(),
        is_minor: minor,
        lang: widgetLanguage(store),
      });
      // Stores the agreement as given without looking at the box, which is why `blockReason` has
      // to be empty beforehand. An adult has no second row, hence null.
      return minor ? keepGuardian(true, context) : null;
    },
    decline: (context = {}) => keepGuardian(false, context),
  };
}
