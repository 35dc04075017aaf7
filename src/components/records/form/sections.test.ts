/*
 * Checks which message problemIn gives when several things are wrong: files come before fields for
 * a document, and the date comes first for a health condition.
 */
import { emptyEntry } from './entry';
import { conditions } from './kinds/conditions';
import { insurance } from './kinds/documents';
import { problemIn, type Section } from './sections';

const kindOf = (type: string) => conditions.find((kind) => kind.type === type)!;

const cover = { ...emptyEntry, name: 'Cover', amount: '1', endDate: '2026-03-05' };

// The end date must lie after the record date: the same day is refused, while a day earlier lets
// the check reach the missing amount. Eleven files are one too many, and are reported although the
// date is missing too.
test.each<[string, string, Section['kind'], Partial<typeof emptyEntry>]>([
  ['Please select correct end date', '2026-03-05', insurance, cover],
  ['Please enter record insurance amount', '2026-03-04', insurance, { ...cover, amount: '' }],
  ['Maximum of 10 documents can be uploaded', '', insurance, { files: Array(11).fill({ key: '' }) }],
  ['Please enter record date', '', kindOf('ALLERGY'), {}],
  ['Please select allergy severity', '2026-03-05', kindOf('ALLERGY'), { name: 'Dust' }],
])('the first fault is said: "%s"', (problem, date, kind, fields) => {
  const entry = { ...emptyEntry, ...fields };
  expect(problemIn(date, [{ kind, entry, stored: emptyEntry, isAnswered: true, isOpen: true }])).toBe(
    problem,
  );
});
