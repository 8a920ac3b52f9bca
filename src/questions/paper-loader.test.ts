/*
 * Checks how a paper key is read from a query string, and how that key decides which script tag is
 * written and which section minutes are recorded. Each simulated page is a plain object with a
 * mocked `document.write`, so no real page is touched and no paper script runs. The tests
 * therefore see just the two effects of `loadPaper`: the text it writes and the minutes it leaves
 * on the page.
 */
import { expect, test, vi } from 'vitest';
import { loadPaper, namedPaper } from './paper-loader';

// Each row is a query and the key expected from it. `%5F` decodes to an underscore, and the next
// `&` ends the value. An empty `paper=` is passed over because the pattern needs at least one
// character, so the second one counts. `xpaper` fails because the name must directly follow `?` or
// `&`. `%E0%A4%A` is a malformed escape: `decodeURIComponent` throws, and the catch turns that
// into an empty key.
test.each([
  ['?paper=hsk2_21555B', 'hsk2_21555B'],
  ['?x=1&paper=hsk2%5F21555B&y', 'hsk2_21555B'],
  ['?paper=&paper=hsk1_10901', 'hsk1_10901'],
  ['?xpaper=hsk1_10901', ''],
  ['?paper=%E0%A4%A', ''],
])('%s names "%s"', (query, key) => expect(namedPaper(query)).toBe(key));

test('only a paper of the list that is not there yet is loaded', () => {
  // Just the listening entry can survive: a section with 0 minutes and a null section are both
  // dropped, which leaves `{ listening: 20 }`.
  const sections = [{ key: 'listening', minutes: 20 }, { key: 'reading', minutes: 0 }, null];
  // Builds a fresh page and mock for every call, so neither written tags nor recorded minutes
  // carry over from one expectation to the next. `more` is spread last and can add to or replace
  // the page's fields.
  const visit = (search: string, more = {}) => {
    const write = vi.fn();
    const page = {
      location: { search },
      document: { write },
      KorvaPaperManifest: {
        papers: [
          { id: 'hsk1_1', sections },
          { id: 'hsk1_2', file: 'other/2.js' },
        ],
      },
      ...more,
    } as unknown as Window;
    // `loadPaper` catches and logs its own errors, so a failure inside it shows up here as missing
    // output and not as a thrown exception.
    loadPaper(page);
    // Joining the calls gives the bare tag when there was one call with one argument, and an empty
    // string when nothing was written.
    return { written: write.mock.calls.join(), minutes: page.KorvaPaperSections };
  };
  // This entry has no `file`, so the path is built from its id.
  expect(visit('?paper=hsk1_1')).toEqual({
    written: '<script src="papers/hsk1_1.js?v=dev"></script>',
    minutes: { hsk1_1: { listening: 20 } },
  });
  // The entry's own `file` takes precedence over the path built from the id. Without a `sections`
  // list the paper still gets its record, an empty one.
  expect(visit('?paper=hsk1_2')).toMatchObject({
    written: '<script src="other/2.js?v=dev"></script>',
    minutes: { hsk1_2: {} },
  });
  // The whole decoded key must equal an id in the list. This one matches none, so the function
  // returns before it creates `KorvaPaperSections`, which is why the minutes are undefined and not
  // an empty object.
  expect(visit('?paper=hsk1_3"><script>')).toEqual({ written: '', minutes: undefined });
  // A paper already present is not loaded again; even an empty object counts as present. Its
  // minutes are still recorded, because that step comes before the check for presence.
  expect(visit('?paper=hsk1_1', { ExamPapersV2: { papers: { hsk1_1: {} } } })).toMatchObject({
    written: '',
    minutes: { hsk1_1: { listening: 20 } },
  });
});
