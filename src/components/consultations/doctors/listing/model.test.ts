/*
 * Checks the pure functions that lead from a link or chosen filters to a question for the back
 * end, and from the answer to rows and event texts. The cases run through the real criteria
 * builders, so they also cover how the filter model, params and model fit together.
 */
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import {
  choicesOf,
  filtersAppliedText,
  toggled,
  withDay,
  withoutChoices,
  type FilterGroup,
} from '../filter/model';
import { filterInput, rowsOf, specialityNamed } from './model';
import { openingCriteriaOf, askedTabOf, valuesInLink, type ListingParams } from './params';

const range = (minimum: number, maximum: number | null) => ({ minimum, maximum });

/**
 * Starts from the criteria that the params would open with, then replaces all choices by those
 * given; groups not named are empty.
 */
const ask = (chosen: Partial<Record<FilterGroup, string[]>>, params: ListingParams = {}) =>
  filterInput(
    { ...openingCriteriaOf(params), choices: choicesOf((group) => chosen[group] ?? []) },
    { params, patientId: 'p' },
  );

describe('what is chosen becomes a question', () => {
  // The time has no zone and so is local, which keeps "Today" on 5 March wherever the tests run.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-05T15:42:00') }));
  afterEach(() => jest.useRealTimers());

  // Only the keys named in a row are compared, but their arrays must match in full. "Next 3 Days"
  // starts tomorrow, on 6 March.
  test.each([
    [{ experience: ['11 - 15', '15+'] }, { experience: [range(11, 15), range(15, null)] }],
    [{ fee: ['0-500'] }, { fees: [range(0, 500)] }],
    [{ availability: ['Today', 'Tomorrow'] }, { availability: ['2026-03-05', '2026-03-06'] }],
    [{ availability: ['Next 3 Days'] }, { availability: ['2026-03-06', '2026-03-07', '2026-03-08'] }],
    [{ availability: ['2026-04-01'] }, { availability: ['2026-04-01'] }],
    [
      { gender: ['FEMALE'], brands: ['EYE'] },
      { gender: ['FEMALE'], doctorType: ['EYE'] },
    ],
  ])('%j', (chosen, expected) => expect(ask(chosen)).toMatchObject(expected));

  test('now is the minute in Greenwich', () => {
    // The Z is needed because availableNow is written in UTC; with a local time the expected
    // minute would depend on the machine's zone.
    jest.setSystemTime(new Date('2026-03-05T15:42:00Z'));
    expect(ask({ availability: ['Now'] })).toMatchObject({
      availability: [],
      availableNow: '2026-03-05 15:42',
    });
  });

  // No speciality id is given, so the speciality is an empty text, which is no UUID and ends up as
  // the slugName.
  test('the route outweighs the filters, and names specialities in place of an id', () => {
    const chosen = { brands: ['VELORA'], city: ['Mumbai'] };
    const params = { city: 'hyderabad', brand: 'EYE', specialities: 'Dietetics', sortBy: 'Location' };
    expect(ask(chosen, params)).toMatchObject({
      city: ['hyderabad'],
      doctorType: ['EYE'],
      specialtyName: ['Dietetics'],
      specialtySearchType: 'NAME',
      slugName: '',
      sort: 'distance',
    });
  });
});

test('a link opens the list as it says', () => {
  // The city value ends at the "&" and is decoded before it is split at commas. The lone "%" makes
  // decodeURIComponent throw, which valuesInLink answers with an empty list.
  const urlParams = ['s1', 'city=New%20Delhi,Mumbai&x=1', 'sortBy=distance', 'consultType=PHYSICAL', 'fee=%'];
  const params = { urlParams, doctorType: 'partners' };
  const { choices, mode, sorting } = openingCriteriaOf(params);
  const asked = { value: 'distance', label: 'distance' };
  expect(choices.city.chosen).toEqual(['New Delhi', 'Mumbai']);
  expect([mode, sorting, askedTabOf(params)]).toEqual(['PHYSICAL', asked, 'PARTNERS']);
  expect(valuesInLink(params, 'fee')).toEqual([]);
});

test('a speciality is known by the names that links use', () => {
  const specialities = [
    { id: '1', name: 'Dermatology', specialistPluralTerm: 'Skin Doctors' },
    { id: '2', name: 'Obstetrics & Gynaecology', slugName: 'gynaecology' },
    { id: '3', name: 'Ear&Nose Care' },
  ];
  // In turn these match a slugName, a plural term and a name with "and" read as "&"; the last two
  // match nothing.
  const named = ['gynaecology', 'skin-doctors', 'earandnose-care', 'nobody', ''].map((slug) =>
    specialityNamed(slug, specialities),
  );
  expect(named).toEqual(['2', '1', '3', undefined, undefined]);
});

test('each doctor who can be consulted that way has one row', () => {
  const doctors = (
    [
      ['visits', 'PHYSICAL'],
      ['a', 'ONLINE'],
      ['a', 'ONLINE'],
      ['b', 'BOTH'],
    ] as const
  ).map(([id, consultMode]) => ({ id, consultMode }) as DoctorRecord);
  // The doctor who only takes visits and the second "a" drop out before numbering, so the row
  // numbers have no gap.
  const rows = rowsOf(doctors, 'ONLINE').map(({ doctor, rowId }) => [doctor.id, rowId]);
  expect(rows).toEqual([
    ['a', 1],
    ['b', 2],
  ]);
});

test('events name a group as the user last saw it', () => {
  // A group set by a link is labelled "In Years" until a press renames it "Experience"; clearing
  // the choices keeps the newer label.
  const fromLink = choicesOf((group) => (group === 'experience' ? ['0-5'] : []));
  expect(filtersAppliedText(fromLink)).toBe('[{"In Years":["0-5"]}]');
  const day = new Date('2026-03-05T00:00');
  const pressed = withDay(toggled(fromLink, 'experience', '15+'), day);
  expect(filtersAppliedText(pressed)).toBe('[{"Experience":["0-5","15+"]},{"Availability":["2026-03-05"]}]');
  expect(withoutChoices(pressed).experience).toEqual({ label: 'Experience', chosen: [] });
});
