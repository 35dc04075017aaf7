/*
 * Tests the three ways to choose a bank: the short section, the sheet and the full screen. The
 * first two are rendered alone, and the codes that they report are gathered in one shared mock.
 * The full screen runs with an order from waysToPay and a newly initiated payment SDK, so its
 * tests follow a payment from the press to the order's status, and also the case where the order
 * cannot be prepared.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { updateAppConfig } from '@/config/AppConfig';
import { spacedRupees } from '@/helpers/money';
import { subscribe } from '@/platform/bus';
import { createHyperServiceObject, initiateSDK, terminateSDK } from '@/platform/payments';
import { payerPresses } from '../../../../../jest/payer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { failing, waysToPay } from '../../../../../jest/waysToPay';
import { NetBanking } from './NetBanking';
import { NetBankingPopup } from './NetBankingPopup';
import { OtherBanks } from './OtherBanks';

const AMOUNT = 199;
const FEW_DOWN = 'Few banks are currently disabled due to high failures. Please try another payment option.';
const FEW_FAIL = 'Few banks are experiencing high failures. Please try another payment option.';
/**
 * Receives the presses of both the section and the sheet, so it has to be cleared before each test
 * or the calls of one would be counted in the next.
 */
const choose = jest.fn();
beforeEach(() => choose.mockClear());
// The version that the section compares with each bank's minimum. Against 5.0.0, a bank that asks
// for 999.0.0 must not appear.
beforeAll(() => updateAppConfig('Android_Version', '5.0.0'));

test('the section shows four banks, those that fail as such, and none that this version cannot use', async () => {
  const { methodsOf } = await waysToPay('9716500001', AMOUNT);
  const [first, second, third, fourth] = methodsOf('FEATURED_BANKS');
  // The first four each stand for one case: unsteady, too new for this version, down and working.
  // The banks of OTHER_BANKS follow so that the list is longer than four and the cut is tested
  // too.
  const banks = [
    failing(first!, 'FLUCTUATE'),
    { ...second!, minimum_supported_version: '999.0.0' },
    failing(third!, 'DOWN'),
    fourth!,
    ...methodsOf('OTHER_BANKS'),
  ];
  await render(<NetBanking topBanks={banks} onPressBank={choose} onPressOtherBanks={() => choose('more')} />);
  screen.getByText(FEW_FAIL);
  for (const tile of screen.getAllByTestId('button-paymentCode')) await fireEvent.press(tile);
  await fireEvent.press(screen.getByRole('button', { name: /MORE BANKS/ }));
  // The first and fourth banks answer. The second has no tile, the third is down and its press
  // reports nothing, and no bank after the fourth shows up. Flattening turns the argument lists of
  // the calls into one plain list.
  expect(choose.mock.calls.flat()).toEqual(['NB_VARA', 'NB_HIMALAYA', 'more']);
});

test('the sheet lists every bank once, and takes all that work', async () => {
  const { modes } = await waysToPay('9716500002', AMOUNT);
  // Rebuilds the modes with two changes: the first featured bank goes down, and the second
  // featured bank is also put at the head of OTHER_BANKS, which makes it a duplicate that the
  // sheet must drop.
  const all = modes.map((mode) => {
    const banks = mode.payment_methods!;
    if (mode.name === 'FEATURED_BANKS')
      return { ...mode, payment_methods: [failing(banks[0]!, 'DOWN'), ...banks.slice(1)] };
    const featured = modes.find(({ name }) => name === 'FEATURED_BANKS')!.payment_methods!;
    return mode.name === 'OTHER_BANKS' ? { ...mode, payment_methods: [featured[1]!, ...banks] } : mode;
  });
  await render(<NetBankingPopup allPaymentModes={all} onPressBank={choose} />);
  screen.getByText(FEW_DOWN);
  expect(screen.getAllByText('Down')).toHaveLength(2);
  expect(screen.getAllByText('Low success')).toHaveLength(2);
  for (const tile of screen.getAllByTestId('button-topBank')) await fireEvent.press(tile);
  for (const row of screen.getAllByTestId('button-otherBank')) await fireEvent.press(row);
  // Tiles come first, then rows. NB_DECCAN is in both groups yet is reported once, by its tile;
  // the featured bank that was taken down reports nothing.
  expect(choose.mock.calls.flat()).toEqual([
    'NB_DECCAN',
    'NB_COASTAL',
    'NB_HIMALAYA',
    'NB_MALABAR',
    'NB_SUNRISE',
    'NB_PEOPLES',
  ]);
});

describe('the screen with all banks', () => {
  const leave = jest.fn();
  // Stands in for whatever handles Back in the app: the screen only publishes the message, so
  // counting it here shows whether the screen asked to leave.
  const unsubscribe = subscribe(PubSubTypes.Back, leave);
  afterAll(unsubscribe);
  beforeEach(() => leave.mockClear());
  afterEach(() => jest.restoreAllMocks());

  // Opens the screen for one buyer, checks how a choice behaves, and returns the buyer with Deccan
  // Bank chosen. Each test passes a mobile number of its own.
  async function show(mobile: string) {
    const buyer = await waysToPay(mobile, AMOUNT);
    // The order matters: any earlier session is ended before a service object is created, and that
    // object must exist before it is initiated.
    terminateSDK();
    createHyperServiceObject();
    initiateSDK('customer', 'customer', 'velorahub');
    const [vara, deccan, coastal] = buyer.methodsOf('FEATURED_BANKS');
    await showTo(mobile, OtherBanks, {
      paymentId: buyer.paymentId,
      amount: AMOUNT,
      businessLine: 'subscription',
      banks: [vara, deccan, { ...coastal, outage_status: 'DOWN' }],
      burnHc: 0,
      healthCredits: 0,
    });
    screen.getByText(`AMOUNT TO PAY : ${spacedRupees(AMOUNT)}`);
    const bank = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
    // Coastal Bank was passed in as down, so pressing it selects nothing and the pay button stays
    // away.
    await bank('Coastal Bank');
    expect(screen.queryByText('PAY SECURELY')).toBeNull();
    // Two choices in a row: the second must replace the first, which the paid order later proves
    // by naming NB_DECCAN.
    await bank('Vara Bank');
    await bank('Deccan Bank');
    return buyer;
  }

  test('pays with the bank chosen last, and leaves', async () => {
    const buyer = await show('9716500003');
    const payer = payerPresses('Pay');
    await fireEvent.press(screen.getByText('PAY SECURELY'));
    await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
    // The screen leaves as soon as the payment is handed to the SDK, so the order may reach its
    // final status only later and is asked for again until it does.
    await waitFor(async () =>
      expect(await buyer.order(buyer.paymentId)).toMatchObject({
        payment_status: 'TXN_SUCCESS',
        payment_method: 'NB_DECCAN',
      }),
    );
    expect(payer).toHaveBeenCalledTimes(1);
  });

  test('asks nobody for money when the order cannot be prepared, and says so', async () => {
    await show('9716500004');
    const payer = payerPresses('Pay');
    // The mutation disturbed here is the one used when there is no auth token yet. Its failure
    // must still lead away from the screen once, but never to the payer.
    disturb('mutation createOrder', 'noConnection');
    await fireEvent.press(screen.getByText('PAY SECURELY'));
    await screen.findByText('Oops! seems like we are having an issue. Please try again.');
    expect(leave).toHaveBeenCalledTimes(1);
    expect(payer).not.toHaveBeenCalled();
  });
});
