/*
 * Checks the text and grouping helpers of the item's blocks with small literal inputs. Each
 * expected value is the text or order that a user would see, so a change of wording, letter case
 * or spacing in the helpers shows up here.
 */
import type { TestInfo } from '../types';
import { genderOf, groupObservations, plainDescription, reportLineOf, samplesOf } from './model';

const observation = (observationID: number, isHeader = 'no') => ({ observationID, isHeader });

test('what follows a heading belongs to it, once', () => {
  // Observations 1 and 2 come before the first heading and stand alone. The repeated 4 is dropped
  // under heading 3 but appears again under 6, because repeats are looked for within one heading
  // only.
  const listed = [
    observation(1),
    observation(2),
    observation(3, 'Yes'),
    observation(4),
    observation(4),
    observation(5),
    observation(6, 'YES'),
    observation(4),
  ];
  const groups = groupObservations(listed).map((group) => [
    group.observation.observationID,
    ...group.children.map(({ observationID }) => observationID),
  ]);
  expect(groups).toEqual([[1], [2], [3, 4, 5], [6, 4]]);
});

const customer = { diagnosticReportCustomerText: 'in a day' };
/**
 * With both texts given, the customer text has to win over the generation time.
 */
const both = { ...customer, diagnosticReportGenerationTime: '24 hours' };
test.each([
  ['Get reports BY TOMORROW NIGHT', both, 'Get reports: By tomorrow night'],
  ['Reports in: 24 hours', both, 'Reports in: 24 hours'],
  ['Reports soon', both, 'Reports soon: in a day'],
  ['', both, 'Reports in a day'],
  ['', { diagnosticReportGenerationTime: '24 hours' }, 'Reports 24 hours'],
  ['', {}, ''],
])('tells of "%s" when the report comes', (reportTat, content, expected) => {
  // With no text at all the result is undefined, which the empty defaults turn into ''.
  const { label = '', value = '' } = reportLineOf(reportTat, content) ?? {};
  expect(label + value).toBe(expected);
});

test.each([
  ['for men and women', 'F', 'For Men And Women'],
  ['', 'F', 'For Female'],
  ['', 'B', 'For Male And Female'],
  ['', 'X', 'Both'],
])('for whom it is: "%s", %s', (diagnosticGender, Gender, expected) => {
  expect(genderOf({ diagnosticGender }, { Gender } as TestInfo)).toBe(expected);
});

test('names each kind of sample once', () => {
  // "BLOOD" and "blood" become equal only once formatted, and the empty name must not leave a
  // stray comma.
  const diagnosticInclusionName = ['BLOOD', 'blood', '', 'urine'].map((sampleTypeName) => ({
    sampleTypeName,
  }));
  expect(samplesOf({ diagnosticInclusionName })).toBe('Blood, Urine');
});

test('the short description is plain text', () => {
  expect(
    plainDescription(
      '<p>Iron &amp; more.</p><p>Take&lt;b&gt; it&lt;/b&gt;&nbsp;<i>daily</i>, 2<br>times</p>',
    ),
  ).toBe('Iron & more. Take it daily, 2 times');
});
