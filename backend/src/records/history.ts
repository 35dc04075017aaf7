/*
 * Supplies the starting records and first documents of a demo account by assigning `history.of`
 * and `firstDocuments.of`, so importing this module is what puts them in place. Ages in days from
 * the demo data become dates, and short lists of lines become PDF pages held as stored files. An
 * account that is not a member, or has nobody in it, gets an empty list from both functions. They
 * share one document id per account, which ties the first document to the records of the same
 * report.
 */
import { randomUUID } from 'node:crypto';
import {
  hospitalReport,
  productReport,
  recordRows,
  strayReport,
  unbilledReport,
  unreadPolicy,
  writtenReport,
  type RecordRow,
  type WrittenReport,
} from '../../demo/records.ts';
import { isOnBadDay, type Account, type Person } from '../core/accounts.ts';
import { pdfOf } from '../core/pdf.ts';
import { firstDocuments } from './clinicalDocuments.ts';
import { dayAgo, dayIn } from './dates.ts';
import { keepFile, type StoredFile } from './files.ts';
import type { Kind } from './kinds.ts';
import { reportRecords } from './labForms.ts';
import { history, newRecord } from './store.ts';

const daysAgo = (days: number) => Date.parse(dayAgo(days));

/**
 * The first entry serves as both the file name and the heading: ['Prescription', ...] is kept as
 * Prescription.pdf and opens with "# Prescription". The PDF is handed over as a function, not as
 * finished bytes.
 */
function keepPage(account: Account, [title, ...lines]: [string, ...string[]], id?: string) {
  return keepFile(account, `${title}.pdf`, () => pdfOf([`# ${title}`, ...lines]), id);
}

/**
 * `row.person` is a position in `account.people`. A position with nobody there gives null, which
 * files the record under the whole family.
 */
function recordIn(account: Account, row: RecordRow) {
  // These dates are spread after `row.fields` below, so a date wins over a field of the same name.
  const dates = Object.entries(row.dates).map(([name, days]) => [name, dayIn(dayAgo(days))]);
  return newRecord({
    kind: row.kind as Kind,
    owner: account.people[row.person] ?? null,
    source: row.source,
    site: row.site ?? '',
    addedAt: daysAgo(row.daysAgo),
    date: dayIn(dayAgo(row.daysAgo)),
    fields: { ...row.fields, ...Object.fromEntries(dates) },
    files: row.page ? [keepPage(account, row.page)] : [],
  });
}

/**
 * Whichever of the two functions runs first makes the id and the other finds it here. The weak key
 * lets an entry go together with its account.
 */
const writtenDocumentId = new WeakMap<Account, string>();
const documentIdOf = (account: Account) => {
  const id = writtenDocumentId.get(account) ?? randomUUID();
  writtenDocumentId.set(account, id);
  return id;
};

/**
 * Brings a demo report into the shape that reportRecords reads from a form, so the keys must match
 * that input, spelling included.
 */
const reportOf = ({ name, doctor, notes, observation, tests, daysAgo: days }: WrittenReport) => ({
  documentName: name,
  labTestDate: dayAgo(days),
  labTestRefferedBy: doctor,
  observation,
  additionalNotes: notes,
  labResultDetails: tests.map((test) => ({
    testName: test.name,
    paramObjects: test.values.map(([parameterName, result, unit, minimum, maximum]) => ({
      parameterName,
      result,
      unit,
      minimum,
      maximum,
    })),
  })),
});

type Origin = { source: string; site?: string; billNo?: string; files?: StoredFile[] };

/** A report that the family did not write down. */
const reportFrom = (
  owner: Person | null,
  report: WrittenReport,
  { source, site = '', billNo, files = [] }: Origin,
) =>
  reportRecords(reportOf(report), randomUUID(), owner, files).map((record) => ({
    ...record,
    source,
    site,
    addedAt: daysAgo(report.daysAgo),
    fields: { ...record.fields, labTestSource: source, billNo },
  }));

// Pages are kept before the records are built, because the records carry the stored files. The
// written report skips reportFrom and so keeps 'self' as its labTestSource.
history.of = (account) => {
  const [self, partner = null] = account.people;
  if (account.kind !== 'member' || !self) return [];
  // The prescription that an early medicine order came with.
  keepPage(account, ['Prescription', 'Amlodipine 5 mg, one tablet each morning'], 'old-1');
  const page = keepPage(account, [writtenReport.name, 'Values of the health camp']);
  const strayPage = keepPage(account, [strayReport.name, 'Vitamin D (25-OH): 24 ng/mL']);
  const productPages = productReport.tests.map(({ name, values }) =>
    keepPage(account, [name, ...values.map(([value, result]) => `${value}: ${result}`)]),
  );
  return [
    ...recordRows.map((row) => recordIn(account, row)),
    ...reportRecords(reportOf(writtenReport), documentIdOf(account), self, [page]),
    ...reportFrom(partner, strayReport, { source: '', files: [strayPage] }),
    ...reportFrom(self, productReport, { source: 'VLHB', files: productPages }),
    ...reportFrom(self, hospitalReport, {
      source: 'Hospital',
      site: 'Velora Hospitals, Lotus Hill',
      billNo: 'JH-20418',
    }),
    ...reportFrom(self, unbilledReport, { source: 'Hospital', billNo: '' }),
  ];
};

// `recordId` holds the document id of the report here, not the id of a single record.
firstDocuments.of = (account) => {
  const [self] = account.people;
  if (account.kind !== 'member' || !self) return [];
  return [
    { ...writtenReport, type: 'LabTest', line: 'Values of the health camp', recordId: documentIdOf(account) },
    // Nobody has read it yet.
    { ...unreadPolicy, type: 'Insurance', recordId: null },
  ].map(({ name, line, type, recordId, ...document }) => {
    const createdAt = daysAgo(document.daysAgo);
    return {
      id: randomUUID(),
      name,
      owner: self,
      createdAt,
      changedAt: createdAt,
      type,
      // Where nobody knows who uploaded it, its report opens as one of others.
      source: isOnBadDay(account) ? '' : 'hubself',
      files: [keepPage(account, [name, line])],
      recordId,
    };
  });
};
