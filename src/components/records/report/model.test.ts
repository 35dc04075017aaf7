/*
 * Checks how results are judged against their ranges, how measured values become a history with an
 * axis, and how one value of it leads back to its report. The first two tests run over tables, one
 * row a case; the other two build small records by hand and pass them through the functions of
 * both models.
 */
import { LabTestParameterClassifier, verdictOn } from './classifier';
import { changeAt, limitsOf, pointsOf, reportOf, stepFor } from './history/model';
import { filesOf, nameOf, reportIn, testsOf } from './model';

// A result may itself be a bound or a range, and is judged only where all it could mean falls on
// one side. '> 60' against '> 90' may be 70 or 95, so it stays UNKNOWN, while '< 0.4' lies wholly
// below '0.4 - 4'.
test.each([
  ['70 - 100', '70', 'NORMAL'],
  ['3.5-5.5', ' 5.6 ', 'ABNORMAL'],
  ['< 200', '180', 'NORMAL'],
  ['<200', '200', 'ABNORMAL'],
  ['<= 200', '200', 'NORMAL'],
  ['- 200', '201', 'ABNORMAL'],
  ['> 60', '>60', 'NORMAL'],
  ['> 60', '38.5', 'ABNORMAL'],
  ['> 90', '> 60', 'UNKNOWN'],
  ['0.4 - 4', '< 0.4', 'ABNORMAL'],
  ['0 - 5', '8 - 10', 'ABNORMAL'],
  ['0 - 5', '2-3', 'NORMAL'],
  // Half a range: nobody knows which half.
  ['40', '45', 'UNKNOWN'],
  ['70 - 100', 'Positive', 'UNKNOWN'],
  ['70 - 100', '1,200', 'UNKNOWN'],
  [undefined, '5', 'UNKNOWN'],
])('in the range %s the result %s is %s', (range, result, expected) => {
  expect(new LabTestParameterClassifier(range, result).getClassification()).toBe(expected);
});

// The last column is `isOwn`. When it is false the verdict follows `outOfRange`, even for 92
// within 70 - 100; when it is true the numbers decide, and 300 is ABNORMAL against a flag that
// says otherwise.
test.each([
  ['ABNORMAL', { result: '92', range: '70 - 100', outOfRange: true }, false],
  ['NORMAL', { result: 'Negative', outOfRange: false }, false],
  ['UNKNOWN', { result: '300', range: '70 - 100', outOfRange: null }, false],
  ['ABNORMAL', { result: '300', range: '70 - 100', outOfRange: false }, true],
  // Nobody has filled in the range.
  ['UNKNOWN', { result: '92', range: '0 - 0', outOfRange: true }, true],
])('%s is said of %j', (verdict, value, isOwn) => expect(verdictOn(value, isOwn)).toBe(verdict));

test('a history has numbers of one unit in the order of their dates', () => {
  const one = { parameterName: 'HbA1c', unit: '%', range: '4 - 5.7' };
  // The newest comes first here, so the expected order proves the sorting. The empty result and
  // the one in another unit have to drop out.
  const points = pointsOf(
    [
      { ...one, result: '5.9', resultDate: 30 },
      { ...one, result: '', resultDate: 20 },
      { ...one, result: '41', unit: 'mmol/mol', resultDate: 15 },
      { ...one, result: '6.3', resultDate: 10 },
    ],
    '%',
  );
  expect(points.map(({ value }) => value)).toEqual([6.3, 5.9]);
  // The first point has none before it; the second gives 5.9 - 6.3, with two decimals.
  expect([changeAt(points, 0), changeAt(points, 1)]).toEqual([undefined, '-0.40']);
  expect(limitsOf(points)).toEqual([4, 5.7]);
  // For 6.3 the five steps need 6.3 * 1.05 / 5 = 1.323 each, and the next round number is 2. A
  // highest value of 0 counts as 1, which gives 0.2 instead of a logarithm of zero.
  expect([6.3, 0.07, 212, 0].map((highest) => stepFor(highest, 5))).toEqual([2, 0.02, 50, 0.2]);
});

test('a value leads to the report of the same person', () => {
  const results = [{ parameterName: 'HbA1c', loincCode: '4548-4', result: '5.9', resultDate: 30 }];
  const file = { fileName: 'a.pdf', downloadUrl: 'https://files.test/a' };
  const own = {
    id: '1',
    uhid: 'V.1',
    documentId: 'd',
    documentName: 'Camp.pdf',
    labTestName: 'HbA1c',
    labTestResults: results,
    testResultFiles: [file],
  };
  // Both tests share document, name and time, so only `uhids` can keep the second one out.
  const tests = [own, { ...own, id: '2', uhid: 'V.2' }];
  const place = { testName: 'HbA1c', loincCode: '4548-4', uhids: ['V.1'], at: 30 };
  const found = reportOf(tests, place)!;
  expect(found.id).toBe('1');
  expect(testsOf(found)).toEqual([found]);
  // `reportOf` has already run the files through `filesOf`, which moves the address to `file_Url`;
  // a second pass must still find it there.
  expect(filesOf(found)).toHaveLength(1);
  // No test has this name, so the code of the result finds the report.
  expect(reportOf(tests, { ...place, testName: 'Diabetes Panel' })?.id).toBe('1');
  expect(reportOf(tests, { ...place, at: 31 })).toBeUndefined();

  const whole = reportIn(tests, 'd')!;
  // Without a `testSequence` both sort as 0 and keep their order.
  expect(testsOf(whole)).toEqual(tests);
  // A whole document is named after its file, without the ending, and a single test after itself.
  expect([nameOf(whole), nameOf(found)]).toEqual(['Camp', 'HbA1c']);
});
