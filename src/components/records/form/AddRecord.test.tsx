/*
 * Drives the record forms as a user would and compares what the lists of records hold before and
 * after. A test starts the app with its own mobile number, opens a form by its route, fills it,
 * uploads, and waits until the app is back at its start before it reads the records again.
 * `disturb` spoils one named operation, and the function it returns ends that. Failures are
 * counted through `told`, which is shared by the tests and counts on within each of them.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { disturb } from '../../../../jest/showScreen';
import { ownerOf } from '../whose';
import { conditions } from './kinds/conditions';
import { bill, hospitalization, insurance, prescription } from './kinds/documents';
import type { Kind } from './kinds/kind';
import { severalTests, singleTest } from './kinds/testReports';
import {
  attach,
  backAtStart,
  pickDay,
  press,
  saveUnchanged,
  startWith,
  toEdit,
  type,
  type App,
} from './testFrame';
import { passTime } from '../../../../jest/passTime';

// Each file that is read yields the same content here, so the tests tell files apart by name and
// number alone. Jest lifts this call above the imports, so the forms already load with the
// replacement.
jest.mock('@/platform/files', () => ({ pickFiles: jest.fn(), readBase64: async () => 'cGhvdG8=' }));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Clearing forgets the earlier calls but keeps the silent implementation. Without it the counts of
// one test would run on into the next.
beforeEach(() => void told.mockClear());

/**
 * Runs `add` and resolves with the records whose `documentId` was not in the list before. The
 * second reading waits for the form to close, since the list may lack the record until then. A
 * record that was merely changed under the same `documentId` does not count as added.
 */
async function addedBy(app: App, kind: Kind, add: () => Promise<void>) {
  const before = await app.records(kind);
  await add();
  await backAtStart(app.isAtStart);
  const known = before.map((record) => kind.identify(record).documentId);
  return (await app.records(kind)).filter((record) => !known.includes(kind.identify(record).documentId));
}

type Adding = [name: string, kind: Kind, button: string, fill: () => Promise<void>];

test.each<Adding>([
  [
    'bill',
    bill,
    'UPLOAD BILL',
    () => type({ 'Enter Record hospital name': 'Lotus Clinic', 'Enter Record bill number': 'B-7/12' }),
  ],
  [
    'discharge summary',
    hospitalization,
    'UPLOAD DISCHARGE SUMMARY',
    () =>
      type({
        'Enter Record doctor’s name': 'Meena Pillai',
        'Enter Record from': 'Lotus Clinic',
        'Enter Additional Notes': 'Rest, 2 weeks!',
      }),
  ],
  [
    'prescription',
    prescription,
    'UPLOAD PRESCRIPTION',
    () => type({ 'Enter Record name': 'Eye drops', 'Enter Record prescribed by': 'Meena Pillai' }),
  ],
  [
    'insurance',
    insurance,
    'UPLOAD INSURANCE',
    async () => {
      await type({ 'Enter Record name': 'Family cover', 'Enter Record insurance amount ': '500000' });
      // An insurance has two days: its end is picked here, its issue date in the part that all
      // cases share.
      await pickDay('Record end date', true);
    },
  ],
])('a new %s is what was entered, and saving it again changes nothing', async (_, kind, button, fill) => {
  // The length of the button's text makes the last two digits, so each case has its own user: 11
  // for the bill, 24 for the discharge summary, 19 for the prescription and 16 for the insurance.
  // A further case needs a text of another length, again with two digits.
  const app = await startWith(`98000260${button.length}`);
  const heard = jest.fn();
  const added = await addedBy(app, kind, async () => {
    await app.open('AddRecord', { recordType: kind.type, onRecordAdded: heard });
    await attach('page.pdf', 'page.pdf');
    await fill();
    await pickDay(kind === insurance ? 'Record issue date' : 'Record date');
    await press(button);
  });
  expect(added).toHaveLength(1);
  expect(heard).toHaveBeenCalledTimes(1);
  await saveUnchanged(app, kind, added[0]!, button);
  expect(told).not.toHaveBeenCalled();
});

/**
 * Picks an option from a dropdown. The form for conditions shows several dropdowns with the same
 * test id, and `getByTestId` throws when it finds more than one, so `part` has to narrow the
 * search there. The option itself is looked for on the whole screen.
 */
async function choose(name: string, part = screen.root!) {
  await fireEvent.press(within(part).getByTestId('skuReminderList'));
  await fireEvent.press(await screen.findByLabelText(name));
}

test('health conditions are added one after the other, none of them twice, and stay as they are', async () => {
  const app = await startWith('9800002610');
  // The counts stand in the order of `conditions`, so two results can be compared place by place.
  const counts = () => Promise.all(conditions.map(async (kind) => (await app.records(kind)).length));
  const before = await counts();
  const partOf = (type: string) => screen.getByTestId(type);
  await app.open('AddRecord', { recordType: 'MEDICALCONDITION' });
  await pickDay('Record date');
  // A day alone is not enough: at least one question must be answered with Yes. This message does
  // not go through `Alert`, or the later check for exactly one call of `told` would fail.
  await press('UPLOAD HEALTH CONDITIONS');
  await screen.findByText('Please select any one option to proceed');
  await press('alert');
  for (const { type } of conditions)
    await fireEvent.press(within(screen.getByTestId(type)).getByTestId('button-Yes'));

  await type({ 'Enter name of allergy': 'Pollen' }, partOf('ALLERGY'));
  await choose('Life Threatening', partOf('ALLERGY'));
  // The reaction and the notes are among the details, which are rendered only while they are open.
  await press('detailsALLERGY');
  await type(
    { 'Enter allergy reaction': 'Sneezing', 'Enter Additional Notes': 'In spring' },
    partOf('ALLERGY'),
  );
  // Neither closed details nor an answer that is taken back and given again lose anything.
  await press('detailsALLERGY');
  // Both presses go to Yes, because either box switches the answer: the first press takes it back
  // to No, the second gives it again. The words in the list name the answer after each press.
  for (const _ of ['No', 'Yes']) await fireEvent.press(within(partOf('ALLERGY')).getByTestId('button-Yes'));
  await type({ 'Enter name of medicine': 'Cetirizine 10 mg' }, partOf('MEDICATION'));
  await press('detailsMEDICATION');
  await press('Noon');
  await type({ 'Enter name of health restriction': 'No nuts' }, partOf('HEALTHRESTRICTION'));
  await choose('Dietary', partOf('HEALTHRESTRICTION'));
  await type(
    { 'Enter name of medical condition': 'Asthma', 'Enter name of doctor': 'Meena Pillai' },
    partOf('MEDICALCONDITION'),
  );
  await choose('Chronic', partOf('MEDICALCONDITION'));
  await type({ 'Enter name of medical history': 'Asthma' }, partOf('FAMILY_HISTORY'));
  await press('detailsFAMILY_HISTORY');
  // An age of 101 is refused before anything is sent, while 61.5 further down is accepted, so
  // fractions are allowed.
  await type({ 'Enter the age of relative': '101' }, partOf('FAMILY_HISTORY'));
  // Within one open form, the upload button is pressed again only after `passTime`.
  passTime();
  await press('UPLOAD HEALTH CONDITIONS');
  await screen.findByText('Please enter correct age');
  await press('alert');
  await type({ 'Enter the age of relative': '61.5' }, partOf('FAMILY_HISTORY'));

  // Each condition goes by itself, so the first try may save some of them while this one fails.
  // The second try must send only what is not there yet.
  const reconnect = disturb('mutation addPatientMedicalConditionRecord', 'noConnection');
  passTime();
  await press('UPLOAD HEALTH CONDITIONS');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  reconnect();
  // This time the answer gets lost rather than the request. The form has to find out by itself
  // that the record has arrived, for `told` must stay at one call.
  disturb('mutation savePatientFamilyHistory', 'lostAnswer');
  passTime();
  await press('UPLOAD HEALTH CONDITIONS');
  await backAtStart(app.isAtStart);
  expect(told).toHaveBeenCalledTimes(1);
  // One more of each kind: a record sent twice would give two more, a lost one none.
  expect(await counts()).toEqual(before.map((count) => count + 1));
  expect(await app.records(conditions[0]!)).toContainEqual(
    expect.objectContaining({ allergyName: 'Pollen', reactionToAllergy: 'Sneezing', notes: 'In spring' }),
  );

  for (const kind of conditions)
    for (const record of await app.records(kind))
      await saveUnchanged(app, kind, record, 'UPLOAD HEALTH CONDITIONS');
});

test('the end of every kind of condition can be set', async () => {
  const app = await startWith('9800002611');
  const withEnd = conditions.filter(({ details }) => details.some((row) => row.row === 'date'));
  // Guards the loop below, which would pass without checking anything if the filter found no kind.
  expect(withEnd).toHaveLength(4);
  for (const kind of withEnd) {
    const first = async () => (await app.records(kind))[0] as { endDateTime: string | null };
    await app.open('AddRecord', toEdit(kind, await first()));
    await pickDay('End Date', true);
    await press('UPLOAD HEALTH CONDITIONS');
    await backAtStart(app.isAtStart);
    // The end is kept as midnight of the picked day. An end that was not saved is null, and
    // `toMatch` fails on that too.
    expect((await first()).endDateTime).toMatch(/T00:00:00/);
  }
});

test('what another phone has saved of a condition shows in its form, and outlasts it', async () => {
  const app = await startWith('9800002612');
  const kind = conditions.find(({ type: name }) => name === 'MEDICATION')!;
  const stored = async () => (await app.records(kind))[0]!;
  const listed = await stored();
  const { date, entry } = kind.read(listed);
  const { id, documentId, uhid = null } = kind.identify(listed);
  // Plays the other phone by sending past the form. Only the notes differ from `stored`, and
  // `listed` is out of date from here on.
  await kind.send(app.client(), {
    date,
    entry: { ...entry, notes: 'Insulin at night' },
    stored: entry,
    files: [],
    uhid,
    filing: {
      id: id!,
      documentId: documentId ?? '',
      patientId: ownerOf(app.whose(), { uhid })?.id,
      isUserNotSelected: false,
      newUhid: '',
      mobileNumber: '',
    },
  });

  // Without the list the form cannot learn of the newer notes, so uploading must end in an alert
  // instead of overwriting them. After the reconnection the new name and the notes from the other
  // phone must both be there.
  const reconnect = disturb('query getPatientLumyxMedicalRecords_V3', 'noConnection');
  await app.open('AddRecord', toEdit(kind, listed));
  await type({ 'Enter name of medicine': 'Metformin' });
  await press('UPLOAD HEALTH CONDITIONS');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  reconnect();
  passTime();
  await press('UPLOAD HEALTH CONDITIONS');
  await backAtStart(app.isAtStart);
  expect(await stored()).toMatchObject({ medicineName: 'Metformin', notes: 'Insulin at night' });

  // The form is opened with the same outdated `listed` and still has to show the newer notes.
  await app.open('AddRecord', toEdit(kind, listed));
  await screen.findByDisplayValue('Insulin at night');
});

test('a report keeps what laboratories write in place of numbers', async () => {
  const app = await startWith('9800002620');
  const added = await addedBy(app, severalTests, async () => {
    await app.open('AddMultiTestRecord', { recordType: 'TEST_REPORT' });
    await attach('report.pdf');
    await type({ 'Enter Record name': 'Blood', 'Enter Record doctor’s name': 'Meena Pillai' });
    await press('+ ADD TEST');
    // Values stay text: as a number, 12.50 would lose its last zero, and "< 200" could not be kept
    // at all.
    await type({
      'Enter Test Name': 'Lipids',
      'Enter name': 'Cholesterol',
      '0': '12.50',
      min: '< 200',
    });
    await press('+ ADD PARAMETER');
    await pickDay('Record date');
    await press('UPLOAD TEST REPORT');
  });
  const [{ reports }] = added as [{ reports: { labTestResults: object[] }[] }];
  // The second row goes as it was left: empty.
  expect(reports[0]?.labTestResults).toMatchObject([
    { parameterName: 'Cholesterol', result: '12.50', range: '< 200' },
    { parameterName: '' },
  ]);
  // Only reports whose source is `self` are saved again through this form.
  for (const record of await app.records(severalTests))
    if ((record as { labTestSource?: string }).labTestSource === 'self')
      await saveUnchanged(app, severalTests, record, 'UPLOAD TEST REPORT');

  // The report also appears among the single tests, under the name of its test and not as "Blood".
  // Saving it through the other form must change nothing either.
  const tests = (await app.records(singleTest)) as { labTestName: string }[];
  const lipids = tests.find(({ labTestName }) => labTestName === 'Lipids')!;
  await saveUnchanged(app, singleTest, lipids, 'UPLOAD TEST REPORT');
});

type Bill = { id: string; uhid: string | null; hospitalName: string; billFiles: { fileName: string }[] };
const billForm = { 'Enter Record hospital name': 'Lotus Clinic', 'Enter Record bill number': '7' };

test('a bill is added once and its files are right, however often the connection is lost', async () => {
  const app = await startWith('9800002630');
  const [added] = (await addedBy(app, bill, async () => {
    await app.open('AddRecord', { recordType: 'MEDICALBILL' });
    await attach('a.pdf', 'a.pdf', 'b.pdf');
    await type(billForm);
    await pickDay('Record date');
    const answerAgain = disturb('mutation addPatientMedicalBillRecord', 'lostAnswer');
    // The list does answer, but with an error code and no bills. Such an empty list must not be
    // taken as proof that the bill is missing, or the next try would add it a second time.
    const listAgain = disturb('query getPatientLumyxMedicalRecords_V3', () => ({
      data: { getPatientLumyxMedicalRecords_V3: { medicalBills: { response: [], errorCode: 500 } } },
    }));
    await press('UPLOAD BILL');
    await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
    answerAgain();
    // While nobody can tell whether the bill is there it must not go again.
    passTime();
    await press('UPLOAD BILL');
    await waitFor(() => expect(told).toHaveBeenCalledTimes(2));
    listAgain();
    // The bill may already be stored with number 7. The third try has to bring the change to that
    // bill instead of adding another with number 8.
    await type({ 'Enter Record bill number': '8' });
    passTime();
    await press('UPLOAD BILL');
  })) as Bill[];
  const saved = async () => ((await app.records(bill)) as Bill[]).filter(({ id }) => id === added?.id);
  // `added` is just the first of the new bills, so this total is what would reveal a second copy.
  expect((await app.records(bill)).length).toBe(4);
  expect(await saved()).toMatchObject([{ bill_no: '8', billFiles: [{}, {}, {}] }]);

  await app.open('AddRecord', toEdit(bill, added!));
  await fireEvent.press(screen.getAllByLabelText('Remove a.pdf')[0]!);
  await attach('a.pdf');
  const reconnect = disturb('mutation addPatientMedicalBillRecord', 'noConnection');
  await press('UPLOAD BILL');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(3));
  reconnect();
  passTime();
  // A stored file is deleted by its place, and the failed try may already have removed one. This
  // shows that the right file still goes.
  await fireEvent.press(screen.getByLabelText('Remove b.pdf'));
  await press('UPLOAD BILL');
  await backAtStart(app.isAtStart);
  // Three files, less one, plus one, less one, leave two: the stored one of the same title, and
  // the new one, whose name gets its type once more.
  expect(await saved()).toMatchObject([{ billFiles: [{ fileName: 'a.pdf' }, { fileName: 'a.pdf.pdf' }] }]);
});

// Choosing the entry "Select UHID" and choosing nothing both leave the record without an owner,
// which is stored as a null `uhid`.
test.each([
  ['Rohan, Husband', 'Rohan', '9800002640'],
  ['Select UHID', undefined, '9800002641'],
  ['', undefined, '9800002642'],
])('a record for "%s" is theirs or nobody’s, and stays so', async (choice, name, mobile) => {
  const app = await startWith(mobile);
  const [added] = (await addedBy(app, bill, async () => {
    await app.open('AddRecord', { recordType: 'MEDICALBILL', allProfileClick: true });
    if (choice) await choose(choice);
    await type(billForm);
    await pickDay('Record date');
    await press('UPLOAD BILL');
  })) as Bill[];
  const owner = app.whose().family.find(({ firstName }) => firstName === name);
  expect(added?.uhid).toBe(owner?.uhid ?? null);
  await saveUnchanged(app, bill, added!, 'UPLOAD BILL', true);
});

test('a record goes to whom the user names in the end, and not for somebody else', async () => {
  const app = await startWith('9800002650');
  const uhidOf = (name: string) => app.whose().family.find(({ firstName }) => firstName === name)?.uhid;
  const added = (await addedBy(app, bill, async () => {
    await app.open('AddRecord', { recordType: 'MEDICALBILL', allProfileClick: true });
    await choose('Rohan, Husband');
    await type(billForm);
    await pickDay('Record date');
    // The bill may have been stored for Rohan, and with the list out of reach too the form cannot
    // tell. The user then names Asha.
    const answerAgain = disturb('mutation addPatientMedicalBillRecord', 'lostAnswer');
    const listAgain = disturb('query getPatientLumyxMedicalRecords_V3', 'noConnection');
    await press('UPLOAD BILL');
    await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
    answerAgain();
    listAgain();
    await choose('Asha, Me');
    passTime();
    await press('UPLOAD BILL');
  })) as Bill[];
  // The array must match in length as well, so no bill for Rohan may remain beside the one for
  // Asha.
  expect(added).toMatchObject([{ uhid: uhidOf('Asha') }]);

  await app.open('AddRecord', { recordType: 'MEDICALBILL', allProfileClick: true });
  await choose('Rohan, Husband');
  await type(billForm);
  await pickDay('Record date');
  const reconnect = disturb('mutation addPatientMedicalBillRecord', 'noConnection');
  await press('UPLOAD BILL');
  // The count includes the alert from the first half of the test.
  await waitFor(() => expect(told).toHaveBeenCalledTimes(2));
  reconnect();
});
