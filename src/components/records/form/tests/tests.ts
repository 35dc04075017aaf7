import { getUuidV4 } from '@/common/uuid';

type Text = string | null | undefined;

type Values = { parameterName: string; unit: string; result: string; minimum: string; maximum: string };

/** A measured value of a test, as text: laboratories also write "Negative" or "< 200". */
export type Parameter = Values & {
  key: string;
  /** As it is on record. */
  stored?: Values;
};

export type TestEntry = { key: string; testName: string; parameters: Parameter[] };

type StoredParameter = { parameterName?: Text; unit?: Text; result?: Text; range?: Text };
type StoredTest = {
  labTestName?: Text;
  labTestResults?: readonly (StoredParameter | null)[] | null;
};

const names = ['parameterName', 'unit', 'result', 'minimum', 'maximum'] as const;
const noValues: Values = { parameterName: '', unit: '', result: '', minimum: '', maximum: '' };

export const newParameter = (): Parameter => ({ key: getUuidV4(), ...noValues });
export const newTest = (): TestEntry => ({ key: getUuidV4(), testName: '', parameters: [newParameter()] });

/** The minus of "4 - 5.7", but not that of a negative number or of "Non-reactive". */
const separator = /(?<=[\d%])\s*-\s*|(?:^|\s)-\s+/;

/** The two ends of a range. What has only one, such as "< 200", is all minimum. */
export function boundsOf(range: Text): [minimum: string, maximum: string] {
  const found = separator.exec(range ?? '');
  if (!range || !found) return [range?.trim() ?? '', ''];
  return [range.slice(0, found.index).trim(), range.slice(found.index + found[0].length).trim()];
}

const numberIn = (text: string) => (text.trim() === '' ? NaN : Number(text));
const isNumber = (text: string) => Number.isFinite(numberIn(text));
const shortest = (text: string) => (isNumber(text) ? String(Number(text)) : text);

function parameterOf(stored: StoredParameter): Parameter {
  const [minimum, maximum] = boundsOf(stored.range);
  const values = {
    parameterName: stored.parameterName ?? '',
    unit: stored.unit ?? '',
    result: stored.result ?? '',
    minimum,
    maximum,
  };
  return { key: getUuidV4(), ...values, result: shortest(values.result), stored: values };
}

export const testOf = ({ labTestName, labTestResults }: StoredTest): TestEntry => ({
  key: getUuidV4(),
  testName: labTestName ?? '',
  parameters: (labTestResults ?? []).flatMap((one) => (one ? [parameterOf(one)] : [])),
});

/** A single test, in whose form the ends of a range are numbers, too. */
export function singleTestOf(record: StoredTest): TestEntry {
  const parameters = testOf(record).parameters.map((one) => {
    const ends = { minimum: shortest(one.minimum), maximum: shortest(one.maximum) };
    return { ...one, ...ends, stored: one.stored && { ...one.stored, ...ends } };
  });
  return { key: getUuidV4(), testName: '', parameters };
}

/** What the user did not touch goes back as it was. */
function valuesOf({ parameterName, unit, result, minimum, maximum, stored }: Parameter): Values {
  const isAsStored = stored && result === shortest(stored.result);
  return { parameterName, unit, result: isAsStored ? stored.result : result, minimum, maximum };
}

const isUntouched = (parameter: Parameter) => {
  const { stored } = parameter;
  const values = valuesOf(parameter);
  return Boolean(stored) && names.every((name) => values[name] === stored?.[name]);
};

/** The parameters without the rows that were added and never filled. */
export const filledIn = (parameters: Parameter[]) =>
  parameters.filter((one) => one.stored ?? names.some((name) => one[name] !== ''));

/** The tests without those and their rows that say nothing. */
export const filledTests = (tests: TestEntry[]) =>
  tests
    .map((test) => ({ ...test, parameters: filledIn(test.parameters) }))
    .filter(({ testName, parameters }) => testName || parameters.length);

export const testsToSend = (tests: TestEntry[]) =>
  tests.map(({ testName, parameters }) => ({ testName, paramObjects: parameters.map(valuesOf) }));

const numberOrNothing = (text: string) => (isNumber(text) ? Number(text) : null);

const isInWords = ({ result, minimum, maximum }: Parameter) =>
  [result, minimum, maximum].some((text) => text !== '' && !isNumber(text));

const isUnchanged = (parameters: Parameter[], stored: Parameter[]) =>
  parameters.length === stored.length &&
  parameters.every((one, at) => one.key === stored[at]?.key && isUntouched(one));

/** The older form sends values as numbers. An empty field is no value, and not a zero. */
export function numbersToSend(parameters: Parameter[], stored: Parameter[]) {
  const filled = filledIn(parameters);
  // Words cannot be sent; what is left out stays as it is on record.
  if (isUnchanged(filled, stored) && filled.some(isInWords)) return undefined;
  return filled.map(({ parameterName, unit, result, minimum, maximum }) => ({
    parameterName,
    unit,
    result: numberOrNothing(result),
    minimum: numberOrNothing(minimum),
    maximum: numberOrNothing(maximum),
  }));
}

/** Words on record keep the other values from being changed: they would be lost. */
export const hasWordsToSend = (parameters: Parameter[], stored: Parameter[]) =>
  !isUnchanged(filledIn(parameters), stored) && parameters.some(isInWords);

export const hasWrongRange = (parameters: Parameter[]) =>
  parameters.some((one) => {
    const [low, high] = [numberIn(one.minimum) || 0, numberIn(one.maximum) || 0];
    return !isUntouched(one) && (low !== 0 || high !== 0) && high <= low;
  });

/** A comma stays in sight until the user has said what it means: without it 7,1 would be 71. */
const isNumberSoFar = (text: string) => /^-?[\d,]*\.?\d*$/.test(text);

/** What a number field holds after a change; words that were stored there go as a whole. */
export function typedNumber(before: string, after: string) {
  // What ends with a zero or a point may go on: 1.0 becomes 1.05.
  if (isNumberSoFar(after)) return /[0.]$/.test(after) ? after : shortest(after);
  return isNumberSoFar(before) ? before : '';
}
