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

export type Verdict = 'NORMAL' | 'ABNORMAL' | 'UNKNOWN';

/** Tells whether a result lies within its range, both ends included. */
export class LabTestParameterClassifier {
  readonly #usual;
  readonly #value;

  constructor(range: Text, result: Text) {
    this.#usual = spanIn(range);
    this.#value = resultIn(result);
  }

  getClassification(): Verdict {
    const [usual, value] = [this.#usual, this.#value];
    if (!usual || !value) return 'UNKNOWN';
    if (isAbove(value, usual) || isAbove(usual, value)) return 'ABNORMAL';
    return value.from >= usual.from && value.to <= usual.to ? 'NORMAL' : 'UNKNOWN';
  }
}

type Judged = { range?: Text; result?: Text; outOfRange?: boolean | null };

/** A laboratory judges its values itself; those that users wrote down are compared with their range. */
export function verdictOn({ range, result, outOfRange }: Judged, isOwn: boolean): Verdict {
  if (isOwn) return new LabTestParameterClassifier(range, result).getClassification();
  if (outOfRange == null) return 'UNKNOWN';
  return outOfRange ? 'ABNORMAL' : 'NORMAL';
}
