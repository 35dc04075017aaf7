/*
 * Turns an answer grouped by kind into one sorted list of entries that the screen and the events
 * can treat alike. Each group passes through listed together with the constant that describes its
 * kind and a small reader that picks the name and the attributes for analytics. The record itself
 * stays whole in data.
 */
import { HEALTH_CONDITIONS_TITLE as titles } from '@/config/tables/records';
import type { Instant } from '@/helpers/dates';
import { phrSortByDate } from '@/helpers/records/recordGroups';
import type { Attributes } from '@/platform/analytics';
import { dayToTell } from '../events';
import type { Groups } from '../form/kinds/kind';
import type { RecordType } from '../form/params';

type Text = string | null | undefined;
/**
 * Just the fields that code for all kinds may read. Those of a single kind are reached in the
 * readers of entriesOf, where the record still has its full type.
 */
type Condition = {
  id: string;
  uhid?: Text;
  userName?: Text;
  documentId?: Text;
  source?: Text;
  siteDisplayName?: Text;
  notes?: Text;
  startDateTime?: Instant;
  endDateTime?: Instant;
  recordDateTime?: Instant;
  familyMember?: Text;
};

/** What all conditions of a kind have in common. */
type ConditionKind = { type: RecordType; label: string; title: string };

export type ConditionEntry = {
  /**
   * The same for all entries, so kind.type is what tells an allergy from a medicine.
   */
  type: 'health-conditions';
  data: Condition;
  kind: ConditionKind;
  name: string;
  /** Attributes that only events of this kind of condition have. */
  toTell: Attributes;
};

/**
 * Data is inferred from the group, which lets read take fields that Condition lacks. A missing
 * group or response gives no entries, null records are skipped, and a record without a name gets
 * an empty one: [null, a] becomes a single entry for a.
 */
const listed = <Data extends Condition>(
  group: { response: readonly (Data | null)[] | null } | null | undefined,
  kind: ConditionKind,
  read: (record: Data) => [name: Text, toTell: Attributes],
) =>
  (group?.response ?? []).flatMap((data): ConditionEntry[] => {
    if (!data) return [];
    const [name, toTell] = read(data);
    return [{ type: 'health-conditions', data, kind, name: name ?? '', toTell }];
  });

/**
 * Without as const the type would widen to string and no longer fit RecordType. The same holds for
 * the kinds below.
 */
const medication = { type: 'MEDICATION', label: 'Medications', title: titles.MEDICATION } as const;
const illness = {
  type: 'MEDICALCONDITION',
  label: 'Medical Conditions',
  title: titles.MEDICAL_CONDITION,
} as const;
const restriction = {
  type: 'HEALTHRESTRICTION',
  label: 'Health Restrictions',
  title: titles.HEALTH_RESTRICTION,
} as const;
const allergy = { type: 'ALLERGY', label: 'Allergies', title: titles.ALLERGY } as const;
const familyHistory = {
  type: 'FAMILY_HISTORY',
  label: 'Family History',
  title: titles.FAMILY_HISTORY,
} as const;

export const conditionTypes = [allergy, medication, restriction, illness, familyHistory].map(
  ({ type }) => type,
);

/**
 * The start comes first, and the day of recording fills in when the start is missing or empty, as
 * with a family history that has only recordDateTime.
 */
export const dateOf = ({ data }: ConditionEntry) => data.startDateTime || data.recordDateTime;

/** The conditions of every kind in one list, the newest first. */
export const entriesOf = (answer: Partial<Groups> | null | undefined) =>
  phrSortByDate([
    ...listed(answer?.medications, medication, (record) => {
      const { medicineName, doctorName, medicalCondition, morning, noon, evening } = record;
      return [medicineName, { medicineName, doctorName, medicalCondition, noon, morning, evening }];
    }),
    ...listed(answer?.medicalConditions, illness, ({ medicalConditionName, doctorTreated, illnessType }) => [
      medicalConditionName,
      { medicalConditionName, doctorTreated, illnessType },
    ]),
    ...listed(answer?.healthRestrictions, restriction, ({ restrictionName, suggestedByDoctor, nature }) => [
      restrictionName,
      { restrictionName, suggestedByDoctor, nature },
    ]),
    ...listed(answer?.allergies, allergy, ({ allergyName, doctorTreated, severity }) => [
      allergyName,
      { allergyName, doctorTreated, severity },
    ]),
    ...listed(answer?.familyHistory, familyHistory, (record) => {
      // The date is passed through dayToTell, and a null age becomes undefined while an age of 0
      // is kept.
      const { diseaseName, familyMember, recordDateTime, age } = record;
      return [
        diseaseName,
        {
          diseaseName,
          familyMember,
          recordDate: dayToTell(recordDateTime),
          age: age ?? undefined,
        },
      ];
    }),
  ]);
