type Text = string | null | undefined;

/** A number as laboratories write it. With a comma it may be thousands as well as a fraction. */
export function numberIn(text: Text) {
  const digits = text?.trim() ?? '';
  return /^(?:\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : undefined;
}

/** Both ends of a range such as "70 - 100". */
export function limitsIn(range: Text): [number, number] | undefined {
  const ends = (range ?? '').split(/[-–]/).map(numberIn);
  const [from, to] = ends;
  return ends.length === 2 && from !== undefined && to !== undefined && from <= to ? [from, to] : undefined;
}

export type Verdict = 'NORMAL' | 'ABNORMAL' | 'UNKNOWN';

/** Tells whether a result lies within its range, both ends included. */
export class LabTestParameterClassifier {
  readonly #limits;
  readonly #value;

  constructor(range: Text, result: Text) {
    this.#limits = limitsIn(range);
    this.#value = numberIn(result);
  }

  getClassification(): Verdict {
    if (!this.#limits || this.#value === undefined) return 'UNKNOWN';
    const [from, to] = this.#limits;
    return this.#value >= from && this.#value <= to ? 'NORMAL' : 'ABNORMAL';
  }
}

type Judged = { range?: Text; result?: Text; outOfRange?: boolean | null };

/** A laboratory's own verdict, which may depend on more than the range, comes first. */
export function verdictOn({ range, result, outOfRange }: Judged, isOwn: boolean): Verdict {
  if (isOwn || outOfRange == null) return new LabTestParameterClassifier(range, result).getClassification();
  return outOfRange ? 'ABNORMAL' : 'NORMAL';
}
