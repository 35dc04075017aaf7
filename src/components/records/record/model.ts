/*
 * Describes a health record of any kind and derives what the page says about it. `categoryOf`
 * turns the flags of the page into a category with its fixed texts, and `linesOf` and `datesOf`
 * combine that category with the record to fill the card. A record does not name its own kind, so
 * both need the category passed in. `filesOf` and `notesOf` look at the record alone.
 */
import { compact } from 'es-toolkit/array/compact';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { common } from '@/config/strings/common';
import { type Instant, dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { getSourceName } from '@/helpers/records/healthRecords';
import { countOf, doctorTitled } from '@/helpers/text';
import type { RecordFile } from '../download/model';
import { sourceText } from '../parts/cardTexts';

type Text = string | null | undefined;
type Files = readonly (RecordFile | null)[] | null;
type Measured = { parameterName?: Text; range?: Text; unit?: Text; result?: Text } | null;

/** A record of any kind: each kind has some of these. */
export type HealthRecord = {
  /**
   * All fields are optional and may be null, so an empty object is a valid record.
   */
  [
    name in
      | 'id'
      | 'uhid'
      | 'siteDisplayName'
      | 'source'
      | 'fileUrl'
      | 'notes'
      | 'labTestName'
      | 'labTestRefferedBy'
      | 'labTestSource'
      | 'additionalNotes'
      | 'hospitalName'
      | 'doctorName'
      | 'diagnosisNotes'
      | 'bill_no'
      | 'insuranceCompany'
      | 'policyNumber'
      | 'allergyName'
      | 'severity'
      | 'reactionToAllergy'
      | 'doctorTreated'
      | 'medicineName'
      | 'medicalCondition'
      | 'restrictionName'
      | 'suggestedByDoctor'
      | 'nature'
      | 'medicalConditionName'
      | 'illnessType'
      | 'diseaseName'
      | 'familyMember'
  ]?: Text;
} & {
  [
    name in
      'date' | 'dateOfHospitalization' | 'billDateTime' | 'startDateTime' | 'endDateTime' | 'recordDateTime'
  ]?: Instant;
} & { [name in (typeof fileLists)[number]]?: Files } & {
  [name in 'morning' | 'noon' | 'evening']?: boolean | null;
} & { age?: number | null; sumInsured?: string | number | null; labTestResults?: readonly Measured[] | null };

/**
 * The order counts: `filesOf` takes the first list that is there. The type of a record draws its
 * file fields from these names, so a new list is added here only.
 */
const fileLists = [
  'testResultFiles',
  'hospitalizationFiles',
  'insuranceFiles',
  'billFiles',
  'medicationFiles',
  'attachmentList',
  'familyHistoryFiles',
] as const;

/**
 * Uses one list and does not join several. An empty array counts as there and ends the search;
 * null entries within the chosen list are dropped.
 */
export const filesOf = (record: HealthRecord) =>
  compact(fileLists.map((name) => record[name]).find(Boolean) ?? []);

/**
 * `document` completes the button, as in "DOWNLOAD BILLS", `prefix` and `source` are handed to the
 * download, and `dateHeading` stands above the date. The order of the keys decides which kind wins
 * if several flags are set.
 */
const categories = {
  hospitalization: {
    title: 'HOSPITALIZATION',
    dateHeading: 'Discharge Date',
    document: 'DISCHARGE SUMMARY',
    prefix: 'DischargeSummary_',
    source: 'Hospitalization',
  },
  medicalBill: {
    title: 'BILL',
    dateHeading: 'Checkup Date',
    document: 'BILLS',
    prefix: 'Bill_',
    source: 'Bills',
  },
  medicalInsurance: {
    title: 'INSURANCE',
    dateHeading: 'Insurance Date',
    document: 'INSURANCE REPORT',
    prefix: 'InsuranceReport_',
    source: 'Insurance',
  },
  healthCondition: {
    title: 'Health Condition',
    dateHeading: 'Checkup Date',
    document: 'HEALTH CONDITION REPORT',
    prefix: 'HealthConditionReport_',
    source: 'Test Reports',
  },
  labResult: {
    title: 'TEST REPORTS DETAIL',
    dateHeading: 'Checkup Date',
    document: 'TEST REPORT',
    prefix: 'TestReport_',
    source: 'Test Reports',
  },
};

type CategoryName = keyof typeof categories;
export type Category = (typeof categories)[CategoryName] & { name: CategoryName };
type Flags = { [name in CategoryName]?: boolean } & { healthHeaderTitle?: string };

/** What kind of record a page was opened for, and its texts. */
export function categoryOf(flags: Flags): Category {
  const names = Object.keys(categories) as CategoryName[];
  // No flag means a laboratory result. The page's own `labResults` parameter is not among these
  // names and ends in the same default.
  const name = names.find((one) => flags[one]) ?? 'labResult';
  const category = { name, ...categories[name] };
  // Only a health condition can take its title from the page. An empty title falls back to the
  // fixed one.
  return name === 'healthCondition'
    ? { ...category, title: flags.healthHeaderTitle || category.title }
    : category;
}

/** The back end also writes 0 where there is no date. */
export const isDate = (date: Instant) => Number(date ?? 0) !== 0;

/**
 * Gives `05 Mar, 2024`, with a comma.
 */
const day = (date: Instant) => dateFormatterDDMM(storedDayRead(date), common.date_placeholder_text);

export function datesOf({ name, dateHeading }: Category, record: HealthRecord) {
  const { date, startDateTime, billDateTime, recordDateTime } = record;
  // Only a stay and an insurance have a beginning and an end. For other kinds `from` and `to` stay
  // undefined and a single day is shown.
  const spans: Partial<Record<CategoryName, [Instant, Instant]>> = {
    hospitalization: [record.dateOfHospitalization, date],
    medicalInsurance: [startDateTime, record.endDateTime],
  };
  const [from, to] = spans[name] ?? [];
  // The fallback when a span is incomplete. An insurance that starts on 5 March 2024 and ends at 0
  // has no `date`, so `startDateTime` is found and the text is "On 05 Mar, 2024".
  const on = [date, startDateTime, billDateTime, recordDateTime].find(isDate);
  const text = isDate(from) && isDate(to) ? `From ${day(from)} to ${day(to)}` : on && `On ${day(on)}`;
  return {
    heading: name === 'healthCondition' && isDate(recordDateTime) ? 'Updated' : dateHeading,
    text: text || '',
  };
}

type CardLine = { text: string; isLarge?: boolean; hasTick?: boolean };

const sourceOf = ({ labTestSource, siteDisplayName, source }: HealthRecord) =>
  getSourceName(labTestSource, siteDisplayName, source);

/** The user uploaded it, or wrote it down. */
const isOwn = (record: HealthRecord) => sourceOf(record) === common.clicnical_document_text;

/** What the card of a record says, from top to bottom. */
export function linesOf({ name: category }: Category, record: HealthRecord): CardLine[] {
  const { doctorName, hospitalName, siteDisplayName, source, familyMember, age } = record;
  const isStay = category === 'hospitalization';
  const isInsurance = category === 'medicalInsurance';
  // The first filled name is the large line. A stay leaves out `hospitalName` here, because
  // `stayedAt` handles it further down.
  const name = [
    record.labTestName,
    isStay ? '' : hospitalName,
    record.insuranceCompany,
    record.allergyName,
    record.medicineName,
    record.restrictionName,
    record.medicalConditionName,
  ].find(Boolean);
  // This and `stayedAt` are functions so that they run only for the kinds that show them.
  const cameFrom = () => sourceText(record, sourceOf(record));
  // The hospital's name is used only if the user entered the stay; otherwise it is the site's
  // name, or a dash. Only `source` is passed to `isOwn`, so the site's name has no part in that
  // decision.
  const stayedAt = () => (hospitalName && isOwn({ source }) ? hospitalName : siteDisplayName || '-');
  // One entry for each possible line, in the order of the card; a falsy text leaves its line out.
  // For a family history this gives "Diabetes", "Mother" and "1 Yr", and the disease name keeps
  // the source from being shown. An age of 0 adds no line.
  const lines: [text: Text | false, look?: Omit<CardLine, 'text'>][] = [
    [name, { isLarge: true, hasTick: true }],
    [
      isStay && typeof doctorName === 'string' && (doctorTitled(doctorName) || 'Dr. '),
      { isLarge: true, hasTick: true },
    ],
    [record.diseaseName, { isLarge: true }],
    [doctorTitled(record.labTestRefferedBy)],
    [familyMember && upperFirst(familyMember.toLowerCase())],
    [category === 'medicalBill' && record.bill_no],
    [isInsurance && record.policyNumber],
    [doctorTitled(record.suggestedByDoctor)],
    [doctorTitled(record.doctorTreated)],
    [!isStay && doctorTitled(doctorName)],
    [!isStay && !isInsurance && !record.diseaseName && cameFrom()],
    [!!age && countOf(age, 'Yr')],
    [isStay && stayedAt()],
  ];
  // Drops the empty entries and merges the look into the line in one pass.
  return lines.flatMap(([text, look]) => (text ? [{ text, ...look }] : []));
}

/**
 * Only the first filled text is shown; the notes are not joined.
 */
export const notesOf = ({ additionalNotes, notes, diagnosisNotes }: HealthRecord) =>
  additionalNotes || notes || diagnosisNotes;
