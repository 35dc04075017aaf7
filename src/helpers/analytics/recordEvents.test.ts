/*
 * Checks how events of the health records choose their source, and that one kind of records is
 * reported once for as long as the caller keeps the usage text.
 */
import { reported } from '../../../jest/reported';
import { postCleverTapIfNewSession, postCleverTapPHR } from './recordEvents';

test('what the attributes name as source wins over the screen, and the screen over the extra ones', async () => {
  const events = await reported(
    '9111120003',
    () => {
      // The attributes are spread last, so their 'X' replaces the screen 'Y'.
      postCleverTapPHR({ Source: 'X', empty: '' }, 'PHR Click Record', 'Y');
      // Only the extra map names a source here, and the screen is written over it.
      postCleverTapPHR({ none: null }, 'PHR Click Record', 'Y', { Source: 'X' });
    },
    2,
  );
  expect(events.map(({ data }) => data)).toEqual([{ Source: 'X' }, { Source: 'Y' }]);
});

test('the use of a kind of records is reported once a session', async () => {
  let usage: string | undefined;
  // Reads `usage` anew on each call, so the second 'Bill' finds its key filled and stops before
  // saving.
  const open = (kind: string) =>
    postCleverTapIfNewSession(kind, {}, {}, usage, (saved) => {
      usage = saved;
    });
  const events = await reported('9111120004', () => ['Bill', 'Bill', 'Insurance'].forEach(open), 2);

  expect(events.map(({ data }) => data?.Source)).toEqual(['Bill', 'Insurance']);
  expect(JSON.parse(usage!)).toEqual({
    'consults-usage': null,
    'testReports-usage': null,
    'hospitalizations-usage': null,
    'healthConditions-usage': null,
    'bills-usage': expect.stringMatching(/^\d+$/),
    'insurance-usage': expect.stringMatching(/^\d+$/),
  });
});
