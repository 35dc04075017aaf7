import { emptyEntry, filters, isAccepted } from './entry';
import { conditions } from './kinds/conditions';
import { insurance } from './kinds/documents';
import { entryToSend, problemIn, type Section } from './sections';

const kindOf = (type: string) => conditions.find((kind) => kind.type === type)!;
const onRecord = { ...emptyEntry, name: 'Pollen', doctor: 'Meena Pillai', notes: 'In spring' };
const typed = { ...onRecord, name: 'Dust', doctor: 'Arjun Shetty', notes: 'At home' };

test.each([
  ['ALLERGY', true, { name: 'Dust', doctor: 'Arjun Shetty', notes: 'At home' }],
  ['ALLERGY', false, { name: 'Dust', doctor: 'Meena Pillai', notes: 'In spring' }],
  ['HEALTHRESTRICTION', false, { name: 'Dust', doctor: 'Meena Pillai', notes: 'At home' }],
  ['MEDICALCONDITION', false, { name: 'Dust', doctor: 'Arjun Shetty', notes: 'In spring' }],
])(
  'of a changed %s open details go out, and closed ones as they are on record (open: %s)',
  (type, isOpen, sent) => {
    const section = { kind: kindOf(type), entry: typed, stored: onRecord, isAnswered: true, isOpen };
    expect(entryToSend(section)).toMatchObject(sent);
  },
);

const cover = { ...emptyEntry, name: 'Cover', amount: '1', endDate: '2026-03-05' };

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

test('a name that could not be typed can be corrected', () => {
  const stored = 'Lotus Clinic, Lake Road';
  expect(isAccepted(filters.text, stored, `${stored} 2`)).toBe(true);
  expect(isAccepted(filters.text, 'Lotus', 'Lotus  ')).toBe(false);
});
