import { getDate } from './dates';
import * as text from './text';

test.each([
  ['FAMILY_HISTORY', 'title', 'Family History'],
  ['OTHER', 'title', 'Other'],
  [undefined, 'title', ''],
  ['2nd Sample pending', 'title', '2nd Sample Pending'],
  ['Zoë O’Neil-vitaminB12', 'title', 'Zoe Oneil Vitaminb 12'],
  ['राम कुमार', 'title', 'राम कुमार'],
  ['Family History', 'camel', 'familyHistory'],
  ['FAMILY_HISTORY', 'lower', 'family history'],
  ['familyHistory', 'upper', 'FAMILY HISTORY'],
  ['PHLEBO_CHECK_IN', 'custom', 'PHLEBO CHECK IN'],
  [undefined, 'custom', undefined],
  ['FAMILY_HISTORY', undefined, 'Family history'],
])('%s in style %s reads %s', (given, style, expected) => {
  expect(text.nameFormater(given, style)).toBe(expected);
});

test.each([
  ['Vitamin C', 2, 'Remove Vitamin C (2)'],
  ['Vitamin C', 0, 'Remove Vitamin C (0)'],
  [null, undefined, 'Remove'],
  ['', NaN, 'Remove'],
  [getDate(null), 0, 'Remove (0)'],
])('of a product named %j, %j times, the unknown is left out', (name, count, expected) => {
  expect(`Remove${text.ifKnown` ${name}`}${text.ifKnown` (${count})`}`).toBe(expected);
});

test.each([
  ['{currency}{Amount}, again {currency}', { currency: '₹', amount: 200 }, '₹200, again ₹'],
  ['{known} {constructor} {', { known: null }, ' {constructor} {'],
  [undefined, { a: 1 }, ''],
])('%s is filled', (template, values, expected) => {
  expect(text.replaceVariableInString(template, values)).toBe(expected);
});

test.each([
  ['&amp;lt;b&gt;rnTake&lt;/b&gt;rnt&lt;p&gt;r', '<b>Take</b><p>'],
  ['&lt;li&gt;redness&lt;li&gt;rntrembling', '<li>redness<li>trembling'],
  ['Once.tTwice&nbsp;a day, see www.test.in.t', 'Once.Twicea day, see www.test.in.'],
  [undefined, ''],
])('the medicine text %s loses its entities and no letter of a word', (given, expected) => {
  expect(text.filterHtmlContent(given)).toBe(expected);
});

test.each([
  ['Paracetamol 500mg & Café', 'paracetamol-500mg-and-cafe'],
  ['A/B_C · ŁÓDŹ ß', 'a-b-c-lodz-s'],
  [' ?!, ', ''],
  [650, '650'],
])('the slug of %s is "%s"', (given, expected) => {
  expect(text.readableParam(given)).toBe(expected);
});

test.each([
  ['Dolo 650', false, []],
  ['A <span>Dolo</span> 650', true, ['A ', 'Dolo', ' 650']],
  ['<span>Dolo</span> 650 and Dolo 500', true, ['', 'Dolo', ' 650 and Dolo 500']],
  ['<span>Dolo</span> 650 <span>Tab</span>let', true, ['', 'Dolo 650 Tab', 'let']],
  ['<span></span>Dolo', true, ['', '', 'Dolo']],
])('%s is cut at its mark without losing a word', (name, isNameHighLighted, nameArr) => {
  expect(text.getFormattedSearchResultName(name)).toEqual({ isNameHighLighted, nameArr });
});

test('small changes of texts and numbers', () => {
  expect(text.trimTextWithEllipsis('12345', 5)).toBe('12345');
  expect(text.trimTextWithEllipsis('123456', 5)).toBe('12345...');
  expect(text.removeWhiteSpaces(' a\n\u00a0b\t')).toBe('ab');
  expect(text.formatNameNumber({ name: 'Asha', mobileNumber: '98' })).toBe('Asha\n98');
  expect(text.formatNameNumber({ name: '', mobileNumber: 98 })).toBe('98');
  expect(text.getPhrHighlightText('{"note":["high <em>sugar</em>, <5 mg"]}')).toBe('note:high sugar, <5 mg');
  expect([1.005, -2.125, '2.50', 3.14159, 'x'].map((value) => text.parseNumber(value, 0))).toEqual([
    1,
    -2.13,
    2.5,
    3.14,
    NaN,
  ]);
  expect(text.isDiffLessThanDecidedPercentage(100, 95, 6)).toBe(true);
  expect(text.isDiffLessThanDecidedPercentage(100, 94, 6)).toBe(false);
  expect(text.isDiffLessThanDecidedPercentage(0, 0, 6)).toBe(false);
});

test('a doctor is recommended with what is known', () => {
  const doctor = {
    displayName: 'Dr. Rao',
    doctorHospital: [{ facility: { name: 'City Clinic', city: 'Pune' } }],
    specialty: { name: 'Cardiology' },
  };
  expect(
    text.getDoctorShareMessage({ ...doctor, gender: 'FEMALE', profile_deeplink: 'https://a.in/d' }),
  ).toBe(
    'Recommending Dr. Rao \n\nDr. Rao from City Clinic, Pune is one of the top Cardiology doctors in the country. \n\n' +
      'I strongly recommend her for any relevant health issues!\n\n' +
      'You can easily consult with Dr. Rao online over Velorahub App and Website. Click https://a.in/d to book!',
  );
  expect(text.getDoctorShareMessage(doctor)).toContain(
    'I strongly recommend  for any relevant health issues!',
  );
});

test('a long text costs one pass', () => {
  const long = ['a', 'A', '1', ' ', '-', ',', '{a', '<a', '<span>', '&gt;rn', '.t'].map((piece) =>
    piece.repeat(10_000),
  );
  const started = Date.now();
  for (const given of long) {
    for (const style of ['title', 'camel', 'upper']) text.nameFormater(given, style);
    text.replaceVariableInString(given, { a: 1 });
    text.filterHtmlContent(given);
    text.readableParam(given);
    text.getFormattedSearchResultName(given);
    text.getPhrHighlightText(given);
  }
  expect(Date.now() - started).toBeLessThan(1000);
});

test.each([
  ['Rahul Sen', 'Dr. Rahul Sen'],
  ['Dr. Rahul Sen', 'Dr. Rahul Sen'],
  ['dr Sen', 'Dr. Sen'],
  ['DR.Sen', 'Dr. Sen'],
  ['Drishti Rao', 'Dr. Drishti Rao'],
  ['null', ''],
  [undefined, ''],
])('the doctor %s has one title', (given, expected) => {
  expect(text.doctorTitled(given)).toBe(expected);
});

test.each([
  [text.countOf(1, 'item'), '1 item'],
  [text.countOf(0, 'item'), '0 items'],
  [text.countOf(2, 'try', 'tries'), '2 tries'],
])('counts "%s"', (counted, expected) => expect(counted).toBe(expected));
