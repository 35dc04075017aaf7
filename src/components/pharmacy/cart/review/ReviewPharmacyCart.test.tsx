/*
 * Runs the review page against a customer and the real store, with navigation requests collected
 * from the bus instead of a payment screen being opened. A common helper resets the store, signs a
 * customer in, renders the page and fills the cart, in that order. The tests then cover the three
 * things that can be settled here: the name on the bill, the consent to messages, and the patient
 * that a prescription imposes.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { rupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart, setConsultProfile } from '@/store/pharmacyCart/slice';
import { resetPharmacyHomePageData } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { passTime } from '../../../../../jest/passTime';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { ReviewPharmacyCart } from './ReviewPharmacyCart';

/**
 * The subscription is made once for the whole module, so requests from one test are still in the
 * list when the next begins. Tests clear it or count from its current length.
 */
const opened: { name?: string; params?: { amount?: number } }[] = [];
subscribe(PubSubTypes.Navigation, (request) => void opened.push(request as never));

const Review = () => (
  <DiagnosticsCartProvider>
    <ReviewPharmacyCart />
  </DiagnosticsCartProvider>
);
const cart = () => store.getState().pharmacyCart;

/**
 * Both slices are reset because the store is shared between tests. The change itself is not
 * awaited; the wait for the expected number of lines shows that the cart has arrived. The returned
 * `family` reads the patients again, which lets a test check what was really saved.
 */
async function show(mobile: string, medicineOrderCartLineItems: ReturnType<typeof lines>) {
  await act(() => {
    store.dispatch(resetPharmacyCart());
    store.dispatch(resetPharmacyHomePageData());
  });
  const { change } = await pharmacyCustomer(mobile);
  const family = await showTo(mobile, Review);
  await act(() => void change('ADD_TO_CART', { medicineOrderCartLineItems }));
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(medicineOrderCartLineItems.length));
  await screen.findByText('Bill To* :');
  return { family, change };
}

test('an order waits for the name on the bill, and asks for the amount that it showed', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await show('9800000641', lines({ vitamins: 2 }));
  await userEvent.press(screen.getByTestId('button-editName'));
  const field = await screen.findByDisplayValue('Asha Rao');
  const save = () => userEvent.press(screen.getByText('Save'));
  await userEvent.clear(field);
  // The leading space is refused, so just the 7 remains. A name must begin with a letter, so
  // saving it brings up the alert instead of a request.
  await userEvent.type(field, ' 7');
  expect(field).toHaveDisplayValue('7');
  await save();
  await userEvent.press(await screen.findByText('OK, GOT IT'));

  await userEvent.clear(field);
  await userEvent.type(field, 'Kiran Rao');
  // Makes the address update fail until `reconnect` is called. Editing has to survive that
  // failure, with the typed name kept and payment blocked.
  const reconnect = disturb('updatePatientAddress', 'noConnection');
  await save();
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(field).toHaveDisplayValue('Kiran Rao');
  expect(screen.getByText('Please save the billing name before proceeding')).toBeOnTheScreen();
  expect(screen.getByTestId('button-PROCEED TO PAY')).toBeDisabled();
  reconnect();
  await save();
  // Once stored, the name is a button again that opens the family menu. A pick from there is saved
  // without pressing Save.
  await userEvent.press(await screen.findByText('Kiran Rao'));
  await userEvent.press(await screen.findByRole('menuitem', { name: 'Rohan Rao' }));
  await waitFor(() => expect(screen.getByTestId('skuReminderList')).toHaveTextContent('Rohan Rao'));

  // The total appears in more than one place on the page, and the payment request has to carry
  // exactly that amount.
  const { estimatedAmount } = cart().serverCartAmount!;
  expect(screen.getAllByText(rupees(estimatedAmount)).length).toBeGreaterThan(1);
  await userEvent.press(screen.getByText('PROCEED TO PAY'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened).toMatchObject([{ name: 'PaymentMethods', params: { amount: estimatedAmount } }]);
});

test.each([
  ['wants no messages', '9800000643', false],
  ['has not said whether they want messages', '9800000644', null],
])('only a tap on the box answers for a patient who %s', async (_, mobile, said) => {
  // Drops the requests gathered by earlier tests.
  opened.length = 0;
  const { client, patientId } = await pharmacyCustomer(mobile);
  // For null nothing is sent, so the patient keeps having no answer on record.
  if (said !== null) await whatsAppUpdateAPICall(client, said, said, patientId);
  const { family } = await show(mobile, lines({ vitamins: 1 }));
  // Without an answer the box shows as ticked, although nothing has been saved.
  const box = () => screen.getByRole('checkbox', { name: /Whatsapp/, checked: said ?? true });
  const order = async () => {
    const before = opened.length;
    await userEvent.press(screen.getByText('PROCEED TO PAY'));
    await waitFor(() => expect(opened).toHaveLength(before + 1));
    passTime();
  };
  // Ordering without touching the box must leave the record alone, including a null that is
  // displayed as a tick.
  await order();
  expect((await family())[0]).toMatchObject({ whatsAppMedicine: said });

  // The tap flips what is shown: a stored false becomes true, and an unanswered box, shown as
  // ticked, becomes false. Hence the expected value is `said === false`.
  await userEvent.press(box());
  await order();
  await waitFor(async () => expect((await family())[0]).toMatchObject({ whatsAppMedicine: said === false }));
});

test('a medicine on prescription is billed to its patient, which nobody can change', async () => {
  const metformin = { medicineSKU: 'velora-metformin-500-mg-tablet-15-s', quantity: 7 };
  const { change } = await show('9800000642', [metformin]);
  expect(screen.queryByTestId('button-editName')).toBeNull();
  expect(screen.getByText('UPLOAD PRESCRIPTION')).toBeOnTheScreen();
  // The consult profile and the prescription type together settle the name, so the page shows
  // Rohan in place of the account holder.
  await act(() => {
    store.dispatch(setConsultProfile({ id: 'rohan', firstName: 'Rohan' }));
    change('SET_PRESCRIPTION_TYPE', { prescriptionType: 'CONSULT' });
  });
  expect(await screen.findByText('Rohan')).toBeOnTheScreen();
  await userEvent.press(screen.getByTestId('button-billingNorms'));
  expect(screen.getByText(/bills for Rx medicines need to match/)).toBeOnTheScreen();
});
