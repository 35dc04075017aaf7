import { common } from '@/config/strings/common';
import type { GET_MEDICAL_LUMYX_RECORD_V3 } from '@/graphql/documents/records/reading';
import type { ResultOf } from '@/graphql/graphql';
import type { Instant } from '@/helpers/dates';
import { doctorTitled } from '@/helpers/text';
import type { Attributes } from '@/platform/analytics';
import { appVersion } from '@/platform/device';
import { osName } from '@/platform/os';
import { dayToTell } from '../events';
import type { RecordType } from '../form/params';

type Text = string | null | undefined;

type Answer = NonNullable<ResultOf<typeof GET_MEDICAL_LUMYX_RECORD_V3>['getPatientLumyxMedicalRecords_V3']>;
type Group = 'medicalBills' | 'hospitalizations' | 'medicalInsurances';
type RecordOf<Name extends Group> = NonNullable<NonNullable<NonNullable<Answer[Name]>['response']>[number]>;

/** What the records of every list have. */
export type ListedRecord = {
  id: string;
  uhid?: Text;
  userName?: Text;
  documentId?: Text;
  source?: Text;
  siteDisplayName?: Text;
  fileUrl?: Text;
};

/** Everything in which the lists differ. */
export type RecordKind<Data extends ListedRecord> = {
  type: RecordType;
  /** Names the list where failures are recorded. */
  screen: string;
  /** The kind of record that `initialSortByDays` needs to put records into sections. */
  category: string;
  header: string;
  /** Stands above the list. */
  title: string;
  /** Names the titles of the sections for tests, which otherwise go by their texts. */
  sectionID?: string;
  addText: string;
  /** The word for a record in the question before it is deleted. */
  word: string;
  /** The parameter that tells the page of a record which kind it shows. */
  detailsFlag: string;
  /** How events name the list. */
  eventSources: { seen: string; added: string; deleted: string };
  recordsIn: (answer: Answer) => readonly (Data | null)[] | null | undefined;
  titleOf: (record: Data) => string;
  dateOf: (record: Data) => Instant;
  /** A record without a source is the user's own. */
  isOwnWithoutSource?: boolean;
  /** Attributes that only events of this kind of record have. */
  toTell: (record: Data) => Attributes;
};

export const bills: RecordKind<RecordOf<'medicalBills'>> = {
  type: 'MEDICALBILL',
  screen: 'BillScreen',
  category: 'bills',
  header: 'BILLS',
  title: 'Bills',
  addText: common.addBillText,
  word: 'bill',
  detailsFlag: 'medicalBill',
  eventSources: { seen: 'Bills', added: 'Bill', deleted: 'Bills' },
  recordsIn: ({ medicalBills }) => medicalBills?.response,
  titleOf: ({ hospitalName }) => hospitalName || 'Bill',
  dateOf: ({ billDateTime }) => billDateTime,
  isOwnWithoutSource: true,
  toTell: ({ billDateTime, hospitalName, bill_no, notes }) => ({
    AppVersion: appVersion,
    OS: osName,
    billDate: dayToTell(billDateTime),
    hospitalName,
    bill_no,
    notes,
  }),
};

export const hospitalizations: RecordKind<RecordOf<'hospitalizations'>> = {
  type: 'HOSPITALIZATION',
  screen: 'HospitalizationScreen',
  category: 'hospitalizations',
  header: 'HOSPITALIZATION',
  title: 'Hospitalization',
  sectionID: 'sectionTitle',
  addText: common.addDischargeSummaryText,
  word: 'discharge summary',
  detailsFlag: 'hospitalization',
  eventSources: { seen: 'Hospitalizations', added: 'Hospitalization', deleted: 'Hospitalization' },
  recordsIn: (answer) => answer.hospitalizations?.response,
  titleOf: ({ doctorName }) => doctorTitled(doctorName) || 'Discharge Summary',
  dateOf: ({ date, dateOfHospitalization }) => (date && dateOfHospitalization) || date,
  toTell: ({ doctorName, hospitalName, diagnosisNotes, date }) => ({
    doctorName,
    hospitalName,
    diagnosisNotes,
    dischargeDate: date,
  }),
};

export const insurances: RecordKind<RecordOf<'medicalInsurances'>> = {
  type: 'MEDICALINSURANCE',
  screen: 'InsuranceScreen',
  category: 'insurance',
  header: 'INSURANCE',
  title: 'Insurance',
  addText: common.addInsuranceText,
  word: 'insurance',
  detailsFlag: 'medicalInsurance',
  eventSources: { seen: 'Insurance', added: 'Insurance', deleted: 'Insurance' },
  recordsIn: ({ medicalInsurances }) => medicalInsurances?.response,
  titleOf: ({ insuranceCompany }) => insuranceCompany || '',
  dateOf: ({ startDateTime }) => startDateTime,
  toTell: ({ userName, insuranceCompany, policyNumber, sumInsured, notes, ...dates }) => ({
    userName,
    insuranceCompany,
    policyNumber,
    sumInsured,
    notes,
    startDate: dayToTell(dates.startDateTime),
    endDate: dayToTell(dates.endDateTime),
  }),
};
