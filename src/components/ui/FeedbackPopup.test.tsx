/*
 * Runs the feedback popup with a signed-in client and reads stored ratings back through that same
 * client. `beforeAll` signs in and picks the patient, `show` renders the popup with medicine
 * defaults, and `rate` and `submit` find its controls. The tests share the client and what was
 * stored through it, so the three that read a rating back each use a transaction ID of their own.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { signInForTests } from '../../../jest/signIn';
import { ClientProvider } from '@/graphql/client/context';
import { GET_PATIENT_FEEDBACK } from '@/graphql/documents/account/feedback';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { FeedbackPopup, type FeedbackPopupProps } from './FeedbackPopup';
import { SelectedPatientContext } from '@/providers/kitContexts';
import { UIElementsProvider, useUIElements } from './UIElements';
import type { UIElements } from './UIElementsContext';

const mobile = '9806203001';
const transactionId = 'order-6203';
/**
 * The client and the patient are set in `beforeAll`, so only tests and the helpers they call may
 * read them, not code that runs while the tests are being declared.
 */
let client: Awaited<ReturnType<typeof signInForTests>>['client'];
let patient: { id: string };
/**
 * `Reach` calls this mock at each render, so `ui()` gives the elements of the latest one. Call it
 * anew for each check: a result kept from before would still hold the old `loading`.
 */
const reach = jest.fn<void, [UIElements]>();
const ui = () => reach.mock.lastCall![0];

beforeAll(async () => {
  ({ client } = await signInForTests(mobile));
  const { data } = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  patient = data.getPatientByMobileNumber!.patients![0]!;
});

/**
 * Must stand inside `UIElementsProvider`, whose elements it hands to the test. It can wrap the
 * popup or stand alone.
 */
function Reach({ children }: { children?: ReactNode }) {
  reach(useUIElements());
  return children;
}

/**
 * The given props come last and replace the defaults, so `{ type: 'CONSULT' }` changes the type
 * and keeps the title and transaction. The returned mock shows whether the popup reported a stored
 * feedback.
 */
async function show(props: Partial<FeedbackPopupProps>) {
  const onComplete = jest.fn();
  await render(
    <ClientProvider value={client}>
      <SelectedPatientContext value={patient}>
        <UIElementsProvider>
          <Reach>
            <FeedbackPopup
              isVisible
              title="How was it?"
              type="PHARMACY"
              transactionId={transactionId}
              onComplete={onComplete}
              setShowFeedbackPopup={() => {}}
              {...props}
            />
          </Reach>
        </UIElementsProvider>
      </SelectedPatientContext>
    </ClientProvider>,
  );
  return onComplete;
}

const rate = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * `queryByTestId` gives null instead of throwing, so a test can check that the button is not there
 * yet.
 */
const submit = () => screen.queryByTestId('button-SUBMIT FEEDBACK');

/**
 * Gives undefined when no feedback is found, since each step of the chain may be missing.
 */
async function storedRating(of = transactionId) {
  const { data } = await client.query({
    query: GET_PATIENT_FEEDBACK,
    variables: { patientId: patient.id, transactionId: of },
  });
  return data.getPatientFeedback?.feedback?.[0]?.rating;
}

test('medicine feedback needs a reason again after the rating changes, and is then stored', async () => {
  const onComplete = await show({});
  expect(submit()).toBeNull();
  await rate('POOR');
  await fireEvent.press(screen.getByText('Packaging'));
  expect(submit()).toBeEnabled();
  // The new rating sets the reason back to '', so the button that "Packaging" had enabled is
  // disabled until another reason is picked.
  await rate('OKAY');
  expect(submit()).toBeDisabled();
  await fireEvent.press(screen.getByText('Delivery time'));
  await fireEvent.press(submit()!);
  await waitFor(() => expect(onComplete).toHaveBeenCalledWith('OKAY', 'Delivery time'));
  expect(await storedRating()).toBe('OKAY');
});

test('consultation feedback offers its button from the start', async () => {
  await show({ type: 'CONSULT' });
  // No rating is chosen here: for a consultation the button stands outside the part that waits for
  // one, and the missing reason disables it.
  expect(submit()).toBeDisabled();
});

test('lab-test feedback goes with a rating alone; "Others" asks for the own words', async () => {
  const onComplete = await show({ type: 'DIAGNOSTICS', transactionId: 'tests-6203' });
  await rate('POOR');
  await fireEvent.press(screen.getByText('Select reason'));
  await fireEvent.press(screen.getByText('Others'));
  expect(screen.getByPlaceholderText('Write your reason')).toBeOnTheScreen();
  await rate('GREAT');
  expect(screen.getByText('Select reason')).toBeOnTheScreen();
  await fireEvent.press(submit()!);
  // Only the rating is required for a lab test. The change from POOR to GREAT emptied the reason,
  // so '' is what arrives beside it.
  await waitFor(() => expect(onComplete).toHaveBeenCalledWith('GREAT', ''));
  expect(await storedRating('tests-6203')).toBe('GREAT');
});

test('a refused feedback stays open with its choices', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  // A named patient goes before the selected one, so the feedback is sent for somebody else and
  // the test expects it to be refused.
  const onComplete = await show({ patientId: 'somebody-else' });
  await rate('GOOD');
  await fireEvent.press(screen.getByText('Better offers'));
  await fireEvent.press(submit()!);
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(onComplete).not.toHaveBeenCalled();
  expect(screen.getByRole('radio', { name: 'Better offers' })).toBeChecked();
});

test('the page is free again when no answer to a feedback comes', async () => {
  // If an earlier spy on `alert` is still in place, `spyOn` returns that one with its calls.
  // Clearing them makes the last expectation depend on this test's alert alone.
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  await show({});
  await rate('GOOD');
  await fireEvent.press(screen.getByText('Better offers'));
  // A promise that never settles plays the missing answer. The fake clock starts before the press
  // on the button, so a time limit set by that press runs on it and 30 seconds pass at once.
  const sending = jest.spyOn(client, 'mutate').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  await fireEvent.press(submit()!);
  expect(ui().loading).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  // The real clock and the real `mutate` return before the last two expectations, so a failure
  // there does not carry them into the next test.
  jest.useRealTimers();
  sending.mockRestore();
  expect(ui().loading).toBe(false);
  expect(alert).toHaveBeenCalled();
});

test('the question after a delivery closes with thanks', async () => {
  await render(
    <ClientProvider value={client}>
      <SelectedPatientContext value={patient}>
        <UIElementsProvider>
          <Reach />
        </UIElementsProvider>
      </SelectedPatientContext>
    </ClientProvider>,
  );
  // No popup is rendered by the test itself here: the provider shows it once `setMedFeedback` is
  // called.
  await act(() =>
    ui().setMedFeedback({
      visible: true,
      title: 'Medicines — #1',
      subtitle: '',
      transactionId: 'delivery-1',
    }),
  );
  // `rate` throws as long as the faces are not on the screen, and `waitFor` repeats it until the
  // press succeeds.
  await waitFor(() => rate('GREAT'));
  await fireEvent.press(screen.getByText('Delivery time'));
  await fireEvent.press(submit()!);
  expect(await screen.findByText('Thanks :)')).toBeOnTheScreen();
  expect(screen.queryByText('Medicines — #1')).toBeNull();
  expect(await storedRating('delivery-1')).toBe('GREAT');
});
