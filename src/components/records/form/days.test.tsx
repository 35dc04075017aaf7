/*
 * Guards against days that shift when a record is opened and saved again. In each of the time
 * zones given by inTimeZones it stores one record of every kind in the map, reads it back, and has
 * saveUnchanged save it through the form without edits. The records are sent through the kind's
 * own send and found again through its own read.
 */
import { inTimeZones } from '../../../../jest/timeZones';
import { vaccination } from '../vaccination/form/vaccination';
import { emptyEntry } from './entry';
import { conditions } from './kinds/conditions';
import { bill, hospitalization, insurance, prescription } from './kinds/documents';
import type { Kind } from './kinds/kind';
import { severalTests, singleTest } from './kinds/testReports';
import { saveUnchanged, startWith, type App } from './testFrame';

/**
 * The kinds to test, each with the button that saves it. A kind that is not in this map is not
 * tested.
 */
const buttons = new Map<Kind, string>([
  [prescription, 'UPLOAD PRESCRIPTION'],
  [bill, 'UPLOAD BILL'],
  [hospitalization, 'UPLOAD DISCHARGE SUMMARY'],
  [insurance, 'UPLOAD INSURANCE'],
  [severalTests, 'UPLOAD TEST REPORT'],
  [singleTest, 'UPLOAD TEST REPORT'],
  [vaccination, 'UPLOAD VACCINATION'],
  ...conditions.map((kind) => [kind, 'UPLOAD HEALTH CONDITIONS'] as const),
]);

/**
 * The last day of a year: a shift of one day forward would give 2025-01-01 and so change day,
 * month and year at once.
 */
const day = '2024-12-31';
const words = { name: 'Town', doctor: 'Meena Pillai', place: 'Town Clinic', number: '7', amount: '5' };
const page = { fileName: 'page.pdf', mimeType: 'application/pdf', content: 'cGFnZQ==' };

/** Puts a record of that day on record, as the form would. */
async function recordOf(app: App, kind: Kind) {
  // Later spreads win, so a kind's start values replace the words above, and endDate is set last
  // for all kinds.
  const { chosen } = app.whose();
  const entry = { ...emptyEntry, ...words, ...kind.start, endDate: '2025-12-31' };
  const options = kind.rows.find((row) => row.row === 'choice')?.options ?? [];
  await kind.send(app.client(), {
    date: day,
    entry: { ...entry, choice: options[0] ?? '' },
    stored: emptyEntry,
    files: [page],
    filing: { id: '', documentId: '', patientId: chosen?.id, isUserNotSelected: false, mobileNumber: '' },
    uhid: chosen?.uhid ?? null,
  });
  return (await app.records(kind)).find((record) => kind.read(record).date === day);
}

inTimeZones((zone) =>
  test('a record of any kind that is saved unchanged keeps its days', async () => {
    const app = await startWith(`98000267${zone.length}`);
    for (const [kind, button] of buttons) {
      const record = await recordOf(app, kind);
      // The type stands on both sides so that a failure names the kind. expect.anything() refuses
      // undefined, which is what recordOf returns if no record has that day.
      expect([kind.type, record]).toEqual([kind.type, expect.anything()]);
      await saveUnchanged(app, kind, record!, button);
    }
  }),
);
