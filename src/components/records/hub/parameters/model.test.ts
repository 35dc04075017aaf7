/*
 * Checks the rules for medical parameters through tables: which typed text is stored or refused,
 * how a stored history is shown, and what is left of a weight while it is typed.
 */
import { checkParameter, parameterText, typedWeight } from './model';

const numeric = 'Please enter numeric values (eg. 0,1...)';
const feet = 'Please enter correct height(ft)';

// The last column holds either the stored text or the refusal. Weights and blood groups carry 'cm'
// only because the call needs a unit; it is read for heights alone.
test.each([
  ['height', 'cm', '399.9', '399.9'],
  ['height', 'cm', '400', numeric],
  ['height', 'cm', '0', '0'],
  ['height', 'cm', '', numeric],
  ['height', 'cm', '162,5', numeric],
  ['height', 'cm', '1.2.3', numeric],
  ['height', 'cm', "5'11", numeric],
  ['height', 'ft', '5\'11"', '5\'11"'],
  ['height', 'ft', '5’2', '5’2'],
  ['height', 'ft', '5', "5'0"],
  ['height', 'ft', '511', "5'11"],
  ['height', 'ft', "5'13", feet],
  ['height', 'ft', "0'5", feet],
  ['height', 'ft', '162', feet],
  ['weight', 'cm', '70', '70'],
  ['weight', 'cm', '7.', '7'],
  ['weight', 'cm', '.', numeric],
  ['weight', 'cm', '0', numeric],
  ['bloodGroup', 'cm', 'OPositive', 'OPositive'],
  ['bloodGroup', 'cm', '', 'Please select a blood group'],
] as const)('%s in %s: "%s" is stored or refused as %s', (parameter, unit, text, expected) => {
  // Only one of the two is set, so ?? yields the one to compare.
  const { value, refusal } = checkParameter(parameter, text, unit);
  expect(value ?? refusal).toBe(expected);
});

// A curly apostrophe marks feet as a straight one does, so no "cms" follows it.
test.each([
  [{ height: '162', weight: '58', bloodGroup: 'ABNegative' }, ['162 cms', '58 kgs', 'AB-']],
  [{ height: '5’11', weight: 'Not Recorded', bloodGroup: null }, ['5’11', '-', '-']],
  [{ height: 'No Idea', weight: '' }, ['-', '-', '-']],
  [null, ['-', '-', '-']],
])('%j shows as %j', (history, texts) => {
  const shown = (['height', 'weight', 'bloodGroup'] as const).map((one) =>
    parameterText(history as Parameters<typeof parameterText>[0], one),
  );
  expect(shown).toEqual(texts);
});

// A trailing point must survive, or 7.5 could not be typed.
test('only a weight can be typed', () => {
  expect(['7a', '007', '7.5', '7.', '70', 'abc', '1e5', '24,5', '24,'].map(typedWeight)).toEqual(
    ['7', '7', '7.5', '7.', '70', '', '15', '24.5', '24.'], // prettier-ignore
  );
});
