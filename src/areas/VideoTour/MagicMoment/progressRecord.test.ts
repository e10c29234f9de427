/*
 * Pins down how readProgress treats stored data: what is rejected as a whole, which versions are
 * accepted, and which single fields are repaired. The record cases spread one valid record and
 * change only the parts under test.
 */
import { readProgress } from './progressRecord';

const chapters = {
  welcome: { lastViewedIndex: 2, complete: false, status: 'in-progress' },
  'personalized-portfolio': { lastViewedIndex: 1, complete: true, status: 'completed' },
  'insights-deep-dive': { lastViewedIndex: 0, complete: false, status: 'locked' },
};
/**
 * The value 5 for initializedAt makes a kept time easy to tell from a fresh Date.now().
 */
const record = { completedAll: false, chapters, completedTourAt: null, initializedAt: 5, version: 2 };

test.each([
  ['nothing', null],
  ['an older version', { ...record, version: 1 }],
  ['no chapters', { ...record, chapters: undefined }],
  ['a list of chapters', { ...record, chapters: [] }],
  ['a text', 'record'],
])('%s is replaced', (_, stored) => expect(readProgress(stored)).toBeUndefined());

// A missing version becomes NaN, and NaN < 2 is false, so it passes the check just as 3 does.
test('a record that is newer or has no version is used unchanged', () => {
  expect(readProgress({ ...record, version: 3 })).toEqual({ ...record, version: 3 });
  expect(readProgress({ ...record, version: undefined })).toEqual({ ...record, version: undefined });
});

test('only damaged parts of a record are reset', () => {
  const damaged = {
    ...record,
    chapters: {
      welcome: { ...chapters.welcome, lastViewedIndex: -1 },
      'personalized-portfolio': { ...chapters['personalized-portfolio'], status: 'unheard of' },
    },
    completedTourAt: 'yesterday',
    initializedAt: null,
  };
  // A bad index costs the first chapter only its index, while an unknown status resets the whole
  // second chapter, including complete. The absent third chapter gets its initial state.
  expect(readProgress(damaged)).toEqual({
    ...record,
    chapters: {
      welcome: { ...chapters.welcome, lastViewedIndex: 0 },
      'personalized-portfolio': { lastViewedIndex: 0, complete: false, status: 'locked' },
      'insights-deep-dive': chapters['insights-deep-dive'],
    },
    completedTourAt: null,
    initializedAt: expect.any(Number),
  });
});
