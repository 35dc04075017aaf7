/*
 * Runs the whole symptom tracker, from the first screen to the report and what can be done with
 * it. The tests stand in for the web page: they read its address, post answers to the chatbot
 * service themselves and feed the reply to the web view as a message. A small component beside the
 * tracker exposes the cart and the patients, so effects outside the screen can be checked as well.
 * Files and alerts are mocked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Alert } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { storage } from '@/platform/storage';
import { openFile, saveContent } from '@/platform/files';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { showWidget, toldBy, whereItLed } from '../../../../../jest/showWidget';
import { SymptomTracker } from './SymptomTracker';

// Saving returns a description of the file without writing it, and opening does nothing, so the
// tests can look at the arguments instead.
jest.mock('@/platform/files', () => ({
  saveContent: jest.fn(async (uri: string, name: string, type: string) => ({ uri, name, type, size: 1 })),
  openFile: jest.fn(async () => {}),
}));
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// Clears the recorded alerts but keeps the empty implementation, so one test cannot pass on an
// alert from another.
beforeEach(() => told.mockClear());

const useEverything = () => ({ cart: useDiagnosticsCart(), ...useAllCurrentPatients() });
/**
 * The values of the latest commit. Read it again after each action, since a copy taken earlier
 * does not change.
 */
let now: ReturnType<typeof useEverything>;
function Reader() {
  const everything = useEverything();
  // Without a dependency list this runs after every render of Reader, and as a layout effect
  // before the commit is over, so now is up to date once act returns.
  useLayoutEffect(() => {
    now = everything;
  });
  return null;
}
const Tracker = () => (
  <DiagnosticsCartProvider>
    <SymptomTracker />
    <Reader />
  </DiagnosticsCartProvider>
);

/**
 * Needs a loaded family; an unknown name gives undefined in spite of the exclamation mark.
 */
const personCalled = (name: string) => now.allCurrentPatients.find((one) => one.firstName === name)!;
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Delivers text to the tracker the way the page inside the web view would post it.
 */
const say = (message: string) =>
  fireEvent(screen.getByTestId('webview'), 'message', { nativeEvent: { data: message } });
/**
 * Waits for the web view, so it also serves as a check that the conversation has opened.
 */
const pageAddress = async () =>
  new URL((await screen.findByTestId('webview')).props.source.uri as string).searchParams;

/** Answers the questions of the page that is open, and gives what the page then tells. */
const answer = async (...symptoms: string[]) =>
  answerFor((await pageAddress()).get('patientId')!, ...symptoms);

/**
 * Takes the patient separately from the page's address, so a test can answer for somebody other
 * than the one chosen.
 */
async function answerFor(patientId: string, ...symptoms: string[]) {
  const given = await pageAddress();
  // Each symptom becomes a field of the same name: Fever and Cough give
  // symptom=Fever&symptom=Cough, followed by the token and the patient.
  const form = new URLSearchParams(symptoms.map((symptom) => ['symptom', symptom]));
  form.set('token', given.get('utm_token')!);
  form.set('patient', patientId);
  return act(async () => {
    const reply = await fetch(`${AppConfig.Configuration.SYMPURL_CONFIG[0]}/api/v2/chatbot`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: form.toString(),
    });
    return reply.text();
  });
}

async function startConversation() {
  // The first press leads to the choice of the patient, the second opens the conversation for the
  // one already selected.
  await press('PROCEED');
  await press('PROCEED');
}

test('the report, the lab tests and the whole application are for whoever was chosen', async () => {
  await showWidget('9800319201', Tracker, [
    AppRoutes.EditProfile,
    AppRoutes.TestSlotSelection,
    AppRoutes.DoctorSearchListing,
  ]);
  await press('PROCEED');
  await press('Select Another Member');
  await press('+ADD MEMBER');
  // The second entry holds the parameters of the route. Calling its callback plays the part of the
  // page that adds a member, here with somebody who is already in the family.
  const [, adding] = (await whereItLed())!;
  const { goBackCallback } = adding as { goBackCallback: (added: Patient) => void };
  await act(() => goBackCallback(personCalled('Ishaan')));
  screen.getByText('Name - Ishaan Rao');

  await press('Select Another Member');
  await press('Rohan');
  const rohan = personCalled('Rohan');
  screen.getByText('Name - Rohan Rao');
  await press('PROCEED');
  expect((await pageAddress()).get('patientId')).toBe(rohan.id);

  // Neither message may disturb the conversation: the first is not JSON, the second is valid JSON
  // but holds no object. The real reply after them must still bring the report.
  await say('no message of ours');
  await say('null');
  await say(await answer('Fever'));
  await screen.findByText(/^Thank you Rohan\./);

  await fireEvent.press(screen.getAllByRole('button', { name: 'CONSULT DOCTOR' })[0]!);
  expect(await whereItLed()).toEqual([
    AppRoutes.DoctorSearchListing,
    { MoveDoctor: 'MoveDoctor', specialities: [expect.stringContaining('General Physician')] },
  ]);

  await press('BOOK LAB TESTS');
  expect(await whereItLed()).toEqual([AppRoutes.TestSlotSelection, undefined]);
  const { cartItems, patientCartItems, deliveryAddressId } = now.cart;
  // The panel contains the blood count, which is not paid for twice.
  expect(patientCartItems).toMatchObject([{ patientId: rohan.id }]);
  const own = patientCartItems[0]!.cartItems;
  const chosen = own.filter(({ isSelected }) => isSelected).map(({ name }) => name);
  expect(chosen).toContain('Fever Panel');
  expect(chosen).not.toContain('Complete Blood Count (CBC)');
  expect(cartItems.every(({ price }) => Number(price) > 0)).toBe(true);
  expect(now.cart.addresses.map(({ id }) => id)).toContain(deliveryAddressId);
  // The choice reaches beyond the tracker: Rohan is now the current patient of the whole
  // application, and his id is in storage as well.
  expect(now.currentPatient).toBe(rohan);
  expect(await storage.get('selectUserId')).toBe(rohan.id);
  await toldBy('9800319201', 'Symptoms_Book lab Test Clicked', {
    'Patient Name': 'Rohan Rao',
    'Suggested Lab Tests': expect.stringContaining('Complete Blood Count (CBC)'),
  });
});

test('lab tests that a child may not have are refused, and the cart stays', async () => {
  await showWidget('9800319206', Tracker);
  // Put in beforehand so that the end of the test can tell an untouched cart from one that was
  // emptied.
  const cartItems = [{ id: '104', name: 'Lipid Profile', mou: 1, inclusions: [104], isSelected: true }];
  await act(() => now.cart.setCartItems(cartItems as typeof now.cart.cartItems));
  await press('PROCEED');
  await press('Select Another Member');
  await press('Ishaan');
  await press('PROCEED');
  // The demonstration suggests tests to adults only; other services may not look at the age.
  await say(await answerFor(personCalled('Asha').id, 'Fever'));
  await press('BOOK LAB TESTS');
  await waitFor(() => expect(told.mock.lastCall?.[1]).toBe('Lab tests cannot be booked for below 10 years'));
  expect(now.cart.cartItems).toEqual(cartItems);
});

test('a page that fails opens again, and a report comes once the connection is back, without a second round of questions', async () => {
  await showWidget('9800319202', Tracker);
  await startConversation();
  await fireEvent(await screen.findByTestId('webview'), 'error');
  screen.getByText('The symptom checker could not be opened.');
  await press('RETRY');
  // Fetched while the network still works, because this helper uses the same fetch that is
  // replaced below.
  const end = await answer('Migraine');
  const send = globalThis.fetch;
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed');
  };
  await say(end);
  await waitFor(() => expect(told.mock.lastCall?.[0]).toBe('Uh oh.. :('));
  // The page must still be there after the failure, as the report has not arrived yet.
  screen.getByTestId('webview');
  globalThis.fetch = send;
  // The end message is not sent again: the news alone must make the tracker ask for the report
  // once more.
  await act(async () => tellNews());
  await screen.findByText('SYSTEM ASSESSMENT REPORT');

  // Its one suggestion is a test that only a hospital does.
  await press('BOOK LAB TESTS');
  // The empty title and the text come from the report's own check for bookable tests, and the cart
  // stays empty.
  expect(told).toHaveBeenLastCalledWith('', symptomChecker.testUnavailable, expect.any(Array));
  expect(now.cart.cartItems).toEqual([]);

  await press('DOWNLOAD REPORT');
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  const [content, name] = jest.mocked(saveContent).mock.lastCall!;
  // What is saved is base64, so it is decoded before looking for the mark with which a PDF begins.
  expect(Buffer.from(content, 'base64').toString()).toMatch(/^%PDF/);
  expect(name).toMatch(/^VeloraSymptomReport\d+\.pdf$/);

  // Only the next save fails. The last alert had an empty title, so the wait below can only end
  // with a new one.
  jest.mocked(saveContent).mockRejectedValueOnce(new Error('The disk is full'));
  await press('DOWNLOAD REPORT');
  await waitFor(() => expect(told.mock.lastCall?.[0]).toBe('Uh oh.. :('));
  // The spinner must be gone although saving failed, since loading ends with the fetch.
  expect(screen.queryByLabelText('Loading')).toBeNull();

  // Restarting leads back to the first screen with the explanation, not to the choice of the
  // patient.
  await press('RESTART ASSESSMENT');
  await screen.findByText('How it works ?');
});
