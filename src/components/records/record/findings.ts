/*
 * Turns a record into the rows that the page lists as its findings. The first telling field that
 * is filled decides the kind, and a record with none of them is searched for laboratory values.
 * Missing texts become "N/A", so a row keeps its place even when nothing is known.
 */
import { compact } from 'es-toolkit/array/compact';
import { dayText, type Instant } from '@/helpers/dates';
import { storedDay, storedDayRead, today } from '@/helpers/days';
import { rangeIn } from '../report/classifier';
import { isDate, type HealthRecord } from './model';

type Text = string | null | undefined;

/**
 * The title may be empty, as for the insured sum.
 */
export type Finding = {
  title: string;
  /** Stands beside the title. */
  value?: string;
  /** Stand below the title, for texts that may be long. */
  more?: string[];
};

export type Findings = {
  kind: 'insurance' | 'allergy' | 'medication' | 'restriction' | 'condition' | 'labTest';
  groups: { heading?: string; rows: Finding[] }[];
};

/**
 * `||` replaces an empty string as well as null and undefined.
 */
const orNone = (text: Text) => text || 'N/A';
/**
 * Gives `05 Mar 2024`; the function of the same name in `model.ts` puts a comma before the year.
 */
const day = (date: Instant) => dayText(storedDayRead(date));

/**
 * Whole days are compared, and with `<`, so something that ends today is still "Active" and reads
 * "Until". From the next day on it reads "Ended" and the value is empty. Without an end, which
 * includes an end of 0, it counts as active.
 */
function duration({ startDateTime, endDateTime }: HealthRecord): Finding {
  const hasEnd = isDate(endDateTime);
  const isOver = hasEnd && storedDay(endDateTime) < today();
  return {
    title: 'Duration',
    value: isOver ? '' : 'Active',
    more: compact([
      isDate(startDateTime) && `Started: ${day(startDateTime)}`,
      hasEnd && `${isOver ? 'Ended' : 'Until'}: ${day(endDateTime)}`,
    ]),
  };
}

/**
 * Morning and evening give `Morning, Evening`. With no time of day the result is empty and the
 * caller shows "N/A".
 */
function dosage({ morning, noon, evening }: HealthRecord) {
  return compact([morning && 'Morning', noon && 'Noon', evening && 'Evening']).join(', ');
}

/** What was found, measured or insured; nothing for a record that only has its card. */
export function findingsOf(record: HealthRecord): Findings | undefined {
  // Puts all rows into one group without a heading. The order of the checks below matters only for
  // a record that fills several of the fields.
  const found = (kind: Findings['kind'], ...rows: Finding[]) => ({ kind, groups: [{ rows }] });
  if (record.sumInsured)
    return {
      kind: 'insurance',
      groups: [{ heading: 'Insurance Amount', rows: [{ title: '', more: [`Rs ${record.sumInsured}`] }] }],
    };
  if (record.allergyName)
    return found('allergy', { title: 'Severity', value: orNone(record.severity) }, duration(record), {
      title: 'Reaction Type',
      more: [orNone(record.reactionToAllergy)],
    });
  if (record.medicineName)
    return found(
      'medication',
      { title: 'Medical Condition Name', value: orNone(record.medicalCondition) },
      duration(record),
      { title: 'Dosage Level', value: orNone(dosage(record)) },
    );
  if (record.restrictionName)
    return found('restriction', duration(record), {
      title: 'Nature of Condition',
      value: orNone(record.nature),
    });
  if (record.medicalConditionName)
    return found(
      'condition',
      duration(record),
      { title: 'Nature of Condition', value: orNone(record.illnessType) },
      { title: 'Medically Relevant Details', more: [orNone(record.notes)] },
    );
  // Null entries go first, so a list of nothing but nulls counts as no findings. Each remaining
  // value becomes a group headed by its parameter.
  const results = compact(record.labTestResults ?? []);
  if (!results.length) return undefined;
  return {
    kind: 'labTest',
    groups: results.map(({ parameterName, range, unit, result }) => ({
      heading: parameterName ?? '',
      rows: [
        { title: 'Normal Range', value: orNone(rangeIn(range)) },
        { title: 'Units', value: orNone(unit) },
        { title: 'Result', more: [orNone(result)] },
      ],
    })),
  };
}
