/*
 * Checks the pure rules behind the consultation home: which tab opens first, which packages are
 * offered or count as bought, and which specialities are usual. The inputs are small hand-made
 * records, except for the specialities, which come from the real settings.
 */
import { AppConfig } from '@/config/AppConfig';
import type { Tab } from '../types';
import { boughtPackages, firstTab, sortPackages, usualSpecialities } from './model';

/**
 * The last type is none of those that `firstTab` looks for by name, so it can only be reached as
 * the first tab that is not one-tap.
 */
const [oneTap, hospital, video, other]: Tab[] = [
  'ONETAP_CONSULT',
  'HOSPITAL_VISIT',
  'VIDEO_CONSULT',
  'PHYSICAL_CONSULT',
].map((tab_type) => ({ tab_type }));
const all = [oneTap!, hospital!, video!];
const usual = { isFromConsultDoctor: false, isHospitalVisit: false, params: {} };
const byLink = (params: object) => ({ ...usual, params: { isDeeplink: true, ...params } });

// Each row holds a title, the tabs, the steering and the expected tab. One-tap comes first in
// `all` but is passed over, which is why "the first one" is the hospital tab.
test.each([
  ['video consults', all, usual, video],
  ['a visit, for who asked for one', all, { ...usual, isHospitalVisit: true }, hospital],
  ['visits, where there is no video', [oneTap!, hospital!], usual, hospital],
  ['the first one of those with sections', all, { ...usual, isFromConsultDoctor: true }, hospital],
  ['what the link names', all, byLink({ isVideoConsultTabSelected: true }), video],
  [
    'the first one where the link names a missing one',
    [hospital!],
    byLink({ isVideoConsultTabSelected: true }),
    hospital,
  ],
  ['whatever there is', [other!], usual, other],
  ['nothing', [], usual, undefined],
])('the page opens with %s', (_, tabs, steering, tab) => {
  // `toBe` compares identity, so the very tab from the list has to come back and not a copy.
  expect(firstTab(tabs, steering)).toBe(tab);
});

test('the one-tap package stands apart from the first three others', () => {
  // The flag sits on the second plan, so looking at the first one alone would miss it.
  const offered = ['a', 'b', 'tap', 'c', 'd'].map((PackageIdentifier) => ({
    PackageIdentifier,
    PackagePlanDetails: [{}, { PackagePlanIsOneTap: PackageIdentifier === 'tap' }],
  }));
  const { oneTap: found, others } = sortPackages(offered);
  expect(found?.PackageIdentifier).toBe('tap');
  // The one-tap package is taken out before the cut to three: 'c' still gets in, and 'd' is the
  // one left out.
  expect(others.map((one) => one.PackageIdentifier)).toEqual(['a', 'b', 'c']);
});

test('only running packages of consultations count, with all that is used of them', () => {
  const held = {
    plan_vertical: 'Consult',
    status: 'active',
    subscriptionStatus: 'active',
    benefits: [{ attribute_type: { used: 2 } }, { attribute_type: null }, { attribute_type: { used: 1 } }],
  };
  // Each entry after the first departs from a running package. A deferred one counts only with the
  // one-tap mark, and the benefits add up to 2 + 0 + 1 = 3.
  const found = boughtPackages([
    { ...held, name: 'Family' },
    { ...held, name: 'Pharmacy', plan_vertical: 'Pharma' },
    { ...held, name: 'Ended', subscriptionStatus: 'disabled' },
    { ...held, name: 'Later', status: 'deferred_active' },
    { ...held, name: 'One tap', status: 'deferred_active', is_one_tap_consultation_plan: 1 },
  ]);
  expect(found.map(({ name, booked }) => [name, booked])).toEqual([
    ['Family', 3],
    ['One tap', 3],
  ]);
});

test('usual specialities are those for everybody and for the own gender', () => {
  const table = AppConfig.Configuration.TOP_SPECIALITIES;
  // Each speciality is named after its gender in the settings, so the names in the result tell
  // which genders were let through.
  const known = table.map(({ speciality_id: id, gender }) => ({ id, name: gender }));
  const genders = (gender?: string) => new Set(usualSpecialities(known, gender).map(({ name }) => name));
  expect(genders('MALE')).not.toContain('FEMALE');
  expect(genders('FEMALE')).toContain('FEMALE');
});
