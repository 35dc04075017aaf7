type Text = string | null | undefined;

/** A number as laboratories write it. With a comma it may be thousands as well as a fraction. */
export function numberIn(text: Text) {
  const digits = text?.trim() ?? '';
  return /^(?:\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : undefined;
}

/** The range to show. Forms that were left empty are stored as "0 - 0". */
export const rangeIn = (range: Text) => (/^[\s0.–-]*$/.test(range ?? '') ? '' : range!);

/** Both ends of a range such as "70 - 100". */
export function limitsIn(range: Text): [number, number] | undefined {
  const ends = rangeIn(range).split(/[-–]/).map(numberIn);
  const [from, to] = ends;
  return ends.length === 2 && from !== undefined && to !== undefined && from <= to ? [from, to] : undefined;
}

/** Numbers from one to another. An open span ends at a number that does not belong to it, as "< 200" does. */
type Span = { from: number; to: number; isOpen?: boolean };

/** Whoever gives a range nothing but its upper end has "- 200" on record. */
function spanIn(text: Text): Span | undefined {
  const [, sign = '', isOrEqual, end] = /^\s*([<>≤≥]|- )(=?)(.*)$/.exec(text ?? '') ?? [];
  const limit = numberIn(end);
  if (limit === undefined) {
    const [from, to] = limitsIn(text) ?? [];
    return from === undefined || to === undefined ? undefined : { from, to };
  }
  const isOpen = '<>'.includes(sign) && !isOrEqual;
  return ['<', '≤', '- '].includes(sign)
    ? { from: 0, to: limit, isOpen }
    : { from: limit, to: Infinity, isOpen };
}

/** Laboratories write "> 500" for what is too much to be measured, and "2 - 3" for what they count. */
function resultIn(text: Text) {
  const value = numberIn(text);
  return value === undefined ? spanIn(text) : { from: value, to: value };
}

/** Whether all numbers of the one lie above those of the other. */
const isAbove = (one: Span, other: Span) =>
  one.from > other.to || (one.from === other.to && Boolean(one.isOpen || other.isOpen));

type Classification = 'NORMAL' | 'ABNORMAL' | 'UNKNOWN';

/** Tells whether a result lies within its range, both ends included. */
export class LabTestParameterClassifier {
  /** On which side of its range the result lies; empty within it. */
  readonly side: 'Low' | 'High' | '' | undefined;

  constructor(range: Text, result: Text) {
    const usual = spanIn(range);
    const value = resultIn(result);
    if (!usual || !value) return;
    if (isAbove(value, usual)) this.side = 'High';
    else if (isAbove(usual, value)) this.side = 'Low';
    else if (value.from >= usual.from && value.to <= usual.to) this.side = '';
  }

  getClassification(): Classification {
    if (this.side === undefined) return 'UNKNOWN';
    return this.side ? 'ABNORMAL' : 'NORMAL';
  }
}

type Judged = { range?: Text; result?: Text; outOfRange?: boolean | null };
/** `word` says what is wrong with a value, so that nobody has to tell it by its colour. */
export type Verdict = { classification: Classification; word: string };

const unknown: Verdict = { classification: 'UNKNOWN', word: '' };
const normal: Verdict = { classification: 'NORMAL', word: '' };

/**
 * What every page says of a value. The flag of a laboratory counts where there is nothing to compare; where it
 * contradicts the numbers it is not believed, and neither does a value that it warns of count as normal.
 */
export function verdictOn({ range, result, outOfRange }: Judged, isOwn = false): Verdict {
  const { side } = new LabTestParameterClassifier(range, result);
  const flag = isOwn ? undefined : outOfRange;
  if (side) return { classification: 'ABNORMAL', word: side };
  if (side === '') return flag ? unknown : normal;
  // The flag of a number without a range comes from a comparison with the zeros that stand for it.
  const isCompared = Boolean(range) && !rangeIn(range) && numberIn(result) !== undefined;
  if (flag == null || isCompared) return unknown;
  return flag ? { classification: 'ABNORMAL', word: 'Out of range' } : normal;
}
