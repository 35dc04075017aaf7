/*
 * Tests the hooks that prepare a customer for paying: the id at the payment service, the start of
 * the payment kit and the balance of health credits. Small components show what each hook returns
 * as text, and the tests wait for that text. Answers of the back end are bent with disturb before
 * the screen is shown, so that the first request already meets them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useGetClientAuthToken } from '@/components/payments/pay/useGetClientAuthToken';
import { Text } from '@/components/ui/Text';
import { getHealthCredits } from '@/helpers/payments/healthCredits';
import { initiateSDK } from '@/platform/payments';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { planBuyer } from '../../../../../jest/planBuyer';
import { disturb, familyOf, showTo } from '../../../../../jest/showScreen';
import { useFetchHealthCredits } from './useFetchHealthCredits';
import { useGetJuspayId } from './useGetJuspayId';
import { usePaymentKit } from './usePaymentKit';

// Only initiateSDK is replaced, to read its arguments; the rest of the module stays real.
jest.mock('@/platform/payments', () => ({
  ...jest.requireActual<object>('@/platform/payments'),
  initiateSDK: jest.fn(),
}));

/**
 * Renders nothing while the id is being fetched, so the fallback to the patient's id can't be
 * mistaken for the final answer.
 */
function Seller() {
  const { cusId, isfetchingId } = useGetJuspayId();
  const patient = useCurrentPatient();
  const token = useGetClientAuthToken(cusId, 'pharma');
  if (isfetchingId) return null;
  return (
    <>
      <Text>{cusId === patient?.id ? 'is the patient' : 'is a customer'}</Text>
      {!!token && <Text>may pay</Text>}
    </>
  );
}

test.each([
  ['the customer, where the back end knows them', '9705100008', false, 'is a customer'],
  ['the patient, where it cannot be asked', '9705100009', true, 'is the patient'],
])('a seller opens the payment service for %s', async (_name, mobile, isOffline, payer) => {
  // With the connection gone, useGetJuspayId falls back to the patient's id, and a token must
  // still be given for it.
  if (isOffline) disturb('generateUniqueCustomerId', 'noConnection');
  await showTo(mobile, Seller);
  await screen.findByText(payer);
  expect(await screen.findByText('may pay')).toBeOnTheScreen();
});

test.each([
  ['their own id', '9705100790', 0],
  ['the id of the one for whom they buy', '9705100791', 1],
])(
  'whoever has no number at the payment service starts the kit with %s, and pays without one',
  async (_id, mobile, place) => {
    // The request succeeds here but names no customer, which is different from failing: the id
    // becomes empty, not the patient's.
    disturb('generateUniqueCustomerId', () => ({
      data: { generateUniqueCustomerId: { customer_id: null } },
    }));
    const buyer = (await (await familyOf(mobile))())[place]!;
    await showTo(mobile, () => {
      // Place 0 passes no buyer, so the kit falls back to the current patient; place 1 passes the
      // second of the family.
      const { isReady, customerId } = usePaymentKit('merchant', place ? buyer : undefined);
      return isReady && <Text>{`pays as "${customerId}"`}</Text>;
    });
    await screen.findByText('pays as ""');
    // The kit is started with the buyer's id although the hook reports an empty customerId.
    expect(initiateSDK).toHaveBeenLastCalledWith(buyer.id, buyer.id, 'merchant');
  },
);

/**
 * A press sets the shared balance to 77 without asking the back end, which gives the failure test
 * a value to keep.
 */
function Credits() {
  const { healthCredits } = useFetchHealthCredits('diagnostics');
  const { setHealthCredits } = useAppCommonData();
  return <Text onPress={() => setHealthCredits(77)}>{`${healthCredits} credits`}</Text>;
}

test('the balance is the one of the back end, and stays through a failure', async () => {
  const mobile = '9705100010';
  const { availableHC } = await (await planBuyer(mobile)).credits();
  // Zero is also what the second half starts from, so a balance of 0 would prove nothing.
  expect(availableHC).toBeGreaterThan(0);
  await showTo(mobile, Credits);
  await screen.findByText(`${availableHC} credits`);
  // The balance is also stored on the device, and this may finish after the text has appeared.
  await waitFor(async () => expect(await getHealthCredits()).toMatchObject({ healthCredit: availableHC }));
  await screen.unmount();

  const asked = jest.fn(() => ({ errors: [{ message: 'no answer' }] }));
  disturb('getOneVeloraUser', asked);
  await showTo('9705100011', Credits);
  await fireEvent.press(screen.getByText('0 credits'));
  await waitFor(() => expect(asked).toHaveBeenCalled());
  // The failed request must neither clear the balance nor set it to 0.
  screen.getByText('77 credits');
});
