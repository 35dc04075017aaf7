/*
 * Runs the choice of an outcome against the test back end, from a bought order to the status that
 * order holds afterwards. payAs prepares the buyer, starts a card payment and opens the screen;
 * the tests then press a button and compare what goOn received with what the back end says. The
 * last test calls the processes directly, without a screen.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { planBuyer } from '../../../../../jest/planBuyer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { MockPaymentStatusSelectionScreen } from './MockPaymentStatusSelectionScreen';
import {
  createMockTransactionStatus,
  initiateCardMockPaymentProcess,
  initiateNetbankingMockPaymentProcess,
} from './processes';

const Stack = createNativeStackNavigator();
const goOn = jest.fn();
// goOn is shared by the tests, and they compare its whole list of calls, so it has to start empty.
beforeEach(() => goOn.mockClear());

/**
 * The order matters: a payment needs a bought order that has been begun, and the screen needs the
 * transaction id of that payment. Returns a reader that asks the back end anew on each call.
 */
async function payAs(mobile: string) {
  const buyer = await planBuyer(mobile);
  const order_id = await buyer.buy();
  await buyer.begin(order_id);
  const txnID = await initiateCardMockPaymentProcess(buyer.client, {
    order_id,
    card_security_code: '',
    card_token: '',
    payment_method_type: 'CARD',
    redirect_after_payment: false,
    save_to_locker: false,
  });

  // Stands in for the screen the choice was opened from, so that going back has somewhere to lead.
  function PaymentScreen() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const params = { txnID, emulateMockPaymentStatus: goOn };
    return <Text onPress={() => navigation.navigate('Choice', params)}>Ways to pay</Text>;
  }
  await showTo(mobile, () => (
    <Stack.Navigator>
      <Stack.Screen name="Payment" component={PaymentScreen} />
      <Stack.Screen name="Choice" component={MockPaymentStatusSelectionScreen} />
    </Stack.Navigator>
  ));
  await fireEvent.press(screen.getByText('Ways to pay'));
  await screen.findByText('Please select the status of the transaction');
  return { status: async () => (await buyer.order(order_id)).payment_status };
}

test.each([
  ['Success', '9716300201', 'SUCCESS', 'TXN_SUCCESS'],
  ['Failure', '9716300202', 'FAILED', 'TXN_FAILURE'],
  ['Pending', '9716300203', 'PENDING', 'PENDING'],
])(
  '%s is what the back end holds and the payment screen goes on with',
  async (title, mobile, outcome, held) => {
    const { status } = await payAs(mobile);
    await fireEvent.press(screen.getByText(title));
    // The exact list proves that the outcome is passed on once, and goOn is reached only after the
    // back end has recorded it.
    await waitFor(() => expect(goOn.mock.calls).toEqual([[outcome]]));
    expect(await status()).toBe(held);
    // The heading is gone because the screen goes back by itself.
    expect(screen.queryByText('Please select the status of the transaction')).toBeNull();
  },
);

test('an outcome that the back end refuses can be chosen again', async () => {
  const { status } = await payAs('9716300204');
  // An answer with an error in it, not a failed request: the process itself has to turn it into a
  // rejection.
  const refusal = { data: { mockTransactionStatus: { success: false, error: 'No' } } };
  const restore = disturb('mockTransactionStatus', () => refusal);
  await fireEvent.press(screen.getByText('Success'));
  await screen.findByText('Uh oh! :(');
  expect(goOn).not.toHaveBeenCalled();
  // The back end answers for real again from here, so the second choice can be recorded. The first
  // left no trace in goOn.
  restore();
  await fireEvent.press(screen.getByText('OK, GOT IT'));
  await fireEvent.press(screen.getByText('Failure'));
  await waitFor(() => expect(goOn.mock.calls).toEqual([['FAILED']]));
  expect(await status()).toBe('TXN_FAILURE');
});

test('each process says what it lacks', async () => {
  const { client } = await planBuyer('9716300205');
  const processes = [
    [initiateNetbankingMockPaymentProcess, 'Invalid netbanking payment payload'],
    [initiateCardMockPaymentProcess, 'Invalid mock card payment payload'],
    [createMockTransactionStatus, 'Invalid mock payment payload'],
  ] as const;
  for (const [start, text] of processes) {
    // The payload is empty here too, yet the missing client is what gets reported; with a client
    // the text about the payload follows.
    await expect(start(null, {} as never)).rejects.toThrow('Please provide valid api client');
    await expect(start(client, {} as never)).rejects.toThrow(text);
  }
  // A filled payload passes the first check, so this refusal comes from the answer to an id that
  // does not exist.
  const unknown = createMockTransactionStatus(client, { status: 'SUCCESS', txn_id: 'none' });
  await expect(unknown).rejects.toThrow('Unknown transaction');
});
