/*
 * Exercises the permission helpers with the platform's questions, dialogs and event sender mocked,
 * so each test scripts what the user answers and reads back the dialogs and reports. Button
 * presses are played by calling the handlers given to the mocked dialog. The helpers remember
 * which refusal dialogs are open in a set that outlives a single test, so tests that open one and
 * leave it must close it for those that follow.
 */
import { forgetUser } from '@/common/session';
import { cleverTap } from '@/platform/analytics';
import { showAlert, type AlertButton } from '@/platform/alerts';
import * as platform from '@/platform/permissions';
import { storage } from '@/platform/storage';
import * as permissions from './permissions';

jest.mock('@/platform/permissions');
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const { checkPermission, openSettings, requestPermission } = jest.mocked(platform);
const alert = jest.mocked(showAlert);
const event = jest.spyOn(cleverTap, 'event').mockResolvedValue();
const patient = { firstName: 'Asha', uhid: 'UHID1', gender: 'FEMALE' };
const asked = { screenName: 'Consult Chat Screen', patient };

type Answers = Partial<Record<platform.PermissionWord, platform.PermissionStatus>>;
/**
 * A permission that the case leaves out counts as undetermined, on which permissionHandler stops
 * without a report or a dialog.
 */
const answer = (answers: Answers) => async (word: platform.PermissionWord) => answers[word] ?? 'undetermined';

// Clears the recorded calls but keeps the mocked implementations, so a test has to set the answers
// it relies on.
beforeEach(() => jest.clearAllMocks());

/**
 * Looks in the newest dialog only, whose buttons are the third argument of showAlert. Where no
 * dialog was shown, nothing happens.
 */
const press = (text: string) =>
  alert.mock.calls
    .at(-1)?.[2]
    ?.find((button) => button.text === text)
    ?.onPress?.();

/** Lets chained questions and their answers go through. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

// The expected events carry a grant as true but a refusal as the word 'false', although the helper
// hands over a boolean in both cases.
test.each<[camera: string, Answers, reports: object[], alert: string[], isDone: boolean]>([
  [
    'both granted',
    { camera: 'authorized', microphone: 'authorized' },
    [{ Camera: true }, { Microphone: true }],
    [],
    true,
  ],
  ['the camera refused for good', { camera: 'restricted' }, [{ Camera: 'false' }], ['CAMERA'], false],
  [
    'the microphone refused',
    { camera: 'authorized', microphone: 'denied' },
    [{ Camera: true }, { Microphone: 'false' }],
    ['MICROPHONE'],
    false,
  ],
  ['no answer', {}, [], [], false],
])('a call with %s', async (_name, answers, reports, titles, isDone) => {
  requestPermission.mockImplementation(answer(answers));
  const done = jest.fn();
  await permissions.callPermissions(done, asked.screenName, asked.patient);
  // The microphone is asked for from within the camera's callback and not awaited there, so
  // callPermissions can resolve before the second answer has been dealt with.
  await settle();
  const sent = event.mock.calls.map(([, attributes]) => attributes);
  expect(sent).toHaveLength(reports.length);
  // Accepts the reports in any order; the length checked above rules out extra ones.
  expect(sent).toEqual(
    expect.arrayContaining(
      reports.map((report) =>
        expect.objectContaining({ ...report, 'Screen Name': asked.screenName, 'Patient name': 'Asha' }),
      ),
    ),
  );
  expect(alert.mock.calls.map(([title]) => title)).toEqual(titles);
  expect(done).toHaveBeenCalledTimes(isDone ? 1 : 0);
  // Takes the message out of the set of open offers. Without this, the next test that refuses the
  // camera would get no dialog.
  press('Cancel');
});

test('two refusals at a time are told once, and a later one or that of the next user again', async () => {
  requestPermission.mockImplementation(answer({ camera: 'restricted' }));
  // Both calls are refused with the same message; the second finds it in the set already and shows
  // nothing.
  await Promise.all([permissions.callPermissions(), permissions.callPermissions()]);
  expect(alert).toHaveBeenCalledTimes(1);
  press('Cancel');
  await permissions.callPermissions();
  expect(alert).toHaveBeenCalledTimes(2);
  // The second dialog is still open here, so the third can only appear because signing out empties
  // the set.
  await forgetUser();
  await permissions.callPermissions();
  expect(alert).toHaveBeenCalledTimes(3);
  press('Cancel');
});

test('a refusal leads to the settings, and the consult room learns of it', async () => {
  // Removes any earlier value, so that the one read below must come from pressing Ok.
  await storage.remove('permissionHandler');
  requestPermission.mockImplementation(answer({ storage: 'restricted' }));
  await permissions.storagePermissions();
  const [title, message] = alert.mock.calls[0]!;
  expect([title, message]).toEqual([
    'STORAGE',
    'Enable storage from settings for uploading documents during consultation.',
  ]);
  press('Ok');
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(await storage.get('permissionHandler')).toBe('true');
  // Only the camera and the microphone have a name for reports, so a refusal of the storage sends
  // none.
  expect(event).not.toHaveBeenCalled();
});

const explained = (text: RegExp) => [
  expect.objectContaining({ title: 'Hi Asha :)', description: expect.stringMatching(text) }),
];

// The doctor's name contains $&, which String.replace would expand to the matched text if it were
// given as a plain string. A restricted permission gets no explanation, even where the other one
// is still missing.
test.each<[Answers, alerts: unknown[]]>([
  [
    { camera: 'denied', microphone: 'undetermined' },
    explained(/^For .* with Dr\. \$& Rao, .* camera and microphone perm/),
  ],
  [{ camera: 'authorized', microphone: 'undetermined' }, explained(/your microphone permission/)],
  [{ camera: 'denied', microphone: 'authorized' }, explained(/your camera permission/)],
  [{ camera: 'authorized', microphone: 'authorized' }, []],
  [{ camera: 'restricted', microphone: 'denied' }, []],
])('before a consultation with %j', async (answers, alerts) => {
  checkPermission.mockImplementation(answer(answers));
  const showVelAlert = jest.fn();
  await permissions.overlyCallPermissions({
    ...asked,
    doctor: 'Dr. $& Rao',
    showVelAlert,
    hideVelAlert: jest.fn(),
  });
  expect(showVelAlert.mock.calls.flat()).toEqual(alerts);
});

test.each([
  ['NOT NOW', 'User clicked on Not now for permissions', 0],
  ['ALLOW', 'User clicked on Allow for permissions', 1],
])('%s', async (text, name, questions) => {
  checkPermission.mockResolvedValue('denied');
  // Ends the chain after the camera, so ALLOW leads to exactly one question and NOT NOW to none.
  requestPermission.mockResolvedValue('undetermined');
  const showVelAlert = jest.fn();
  const onChosen = jest.fn();
  const hideVelAlert = jest.fn();
  await permissions.overlyCallPermissions({
    ...asked,
    doctor: 'the doctor',
    showVelAlert,
    hideVelAlert,
    onChosen,
  });
  const { CTAs } = (showVelAlert.mock.calls as { CTAs: AlertButton[] }[][])[0]![0]!;
  CTAs.find((button) => button.text === text)?.onPress?.();
  expect(event.mock.calls).toEqual([[name, { screen: 'Appointment Screen' }]]);
  expect([hideVelAlert, onChosen].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(requestPermission).toHaveBeenCalledTimes(questions);
});

test('a check that fails says so', async () => {
  checkPermission.mockRejectedValue(new Error('no such facility'));
  await expect(permissions.checkPermissions(['camera'])).rejects.toThrow('Unable to get permissions.');
});
