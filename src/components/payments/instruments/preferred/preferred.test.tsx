/*
 * Tests the preferred methods from two sides. Plain data goes into preferredMethods and
 * payLaterState to check what they return, and PreferredPayments is rendered and pressed to check
 * which callback goes out with which arguments. The callbacks all report to one mock under a short
 * name, so its record shows both the kind and the order of calls. The first test queries its
 * methods for a planned buyer, while the later ones make their data by hand.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { PaymentMethod, PaymentMode, PreferredMethods } from '@/components/shared/payment/types';
import { GET_PAYMENT_METHODS } from '@/graphql/documents/payments/orders';
import { planBuyer } from '../../../../../jest/planBuyer';
import { showTo } from '../../../../../jest/showScreen';
import type { PreferredPaymentsProps } from '../../sections';
import { preferredMethods } from './model';
import { payLaterState } from './payLaterState';
import { PreferredPayments } from './PreferredPayments';

const GOOGLE_PAY = 'com.google.android.apps.nbu.paisa.user';
const pressed = jest.fn();
/**
 * Puts the name in front of the arguments, so a press on a wallet is recorded as 'wallet' followed
 * by what the callback was given.
 */
const handler =
  (name: string) =>
  (...given: unknown[]) =>
    pressed(name, ...given);
// The mock is shared by the whole file, and the linking test compares its full list of calls,
// which leftovers from an earlier test would spoil.
beforeEach(() => pressed.mockClear());

/**
 * A user with nothing to prefer: empty lists, no linked wallets and the PhonePe wallet switched
 * off. Tests override only what they are about.
 */
const known: PreferredPaymentsProps = {
  amount: 199,
  preferredPayments: null,
  allModes: [],
  cardTypes: [],
  availableUPIApps: [],
  eligibleApps: [],
  createdWallets: {},
  walletLinking: '',
  showPhonePeWallet: false,
  onPressSavedCardPayNow: handler('card'),
  onPressWallet: handler('wallet'),
  onPressDirectDebit: handler('debit'),
  onPressLinkWallet: handler('link'),
  onPressLinkandPay: handler('linkAndPay'),
  onPressSelfLink: handler('selfLink'),
  onPressUPIApp: handler('app'),
  onPressPayWithRewards: handler('rewards'),
};

test('a member finds a card, a wallet and an app, one of them open at a time', async () => {
  const mobile = '9816300601';
  const buyer = await planBuyer(mobile);
  const { data } = await buyer.client.query({
    query: GET_PAYMENT_METHODS,
    variables: { payment_order_id: await buyer.buy(), prepaid_amount: 199 },
  });
  const { all_payment_modes, preferred_payment_methods } = data.getPaymentMethodsV3!;
  // Only the amount changes between the two renders: the wallet holds 640, which covers 199 but
  // not 700.
  const show = (amount: number) =>
    showTo(mobile, () => (
      <PreferredPayments
        {...known}
        amount={amount}
        preferredPayments={preferred_payment_methods}
        allModes={all_payment_modes as PaymentMode[]}
        availableUPIApps={[{ packageName: GOOGLE_PAY }]}
      />
    ));

  await show(199);
  screen.getByText('PREFERRED PAYMENT METHODS');
  await fireEvent.press(screen.getByText('Amazon Pay'));
  await fireEvent.press(screen.getByText('PAY ₹199'));
  // The token differs from run to run, so any string will do. The undefined is the absent offer,
  // and 640 is the balance passed along with the payment.
  expect(pressed).toHaveBeenLastCalledWith('debit', 'AMAZONPAY', expect.any(String), undefined, true, 640);

  // The wallet's button reads 'PAY ₹199' and the card's 'PAY ₹199.00', so the exact texts tell
  // which of the two is open. Opening the card must close the wallet.
  await fireEvent.press(screen.getByTestId('button-savedCard'));
  expect(screen.queryByText('PAY ₹199')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('CVV'), '123');
  await fireEvent.press(screen.getByText('PAY ₹199.00'));
  expect(pressed).toHaveBeenLastCalledWith('card', expect.anything(), '123', undefined, false);

  // An app opens nothing, yet its tap still has to close the card, so the CVV field goes.
  await fireEvent.press(screen.getByText('Google Pay'));
  expect(screen.queryByLabelText('CVV')).toBeNull();
  expect(pressed).toHaveBeenLastCalledWith(
    'app',
    expect.objectContaining({ payment_method_code: GOOGLE_PAY }),
    true,
  );
  await screen.unmount();

  await show(700);
  screen.getByText('Low Balance: ₹640');
  await fireEvent.press(screen.getByText('Amazon Pay'));
  expect(screen.getByText('ADD MONEY AND PAY')).toBeOnTheScreen();
});

/**
 * The name repeats the code unless a test overrides it, so filters that go by name see the code
 * here.
 */
const method = (code: string, more: Partial<PaymentMethod> = {}) =>
  ({ payment_method_code: code, payment_method_name: code, ...more }) as PaymentMethod;
const mode = (name: string, ...payment_methods: PaymentMethod[]) =>
  ({ name, payment_methods }) as PaymentMode;
/**
 * Each linked wallet gets the token 'own' and a balance of 120, both of which the last test
 * expects back in the payment.
 */
const preferredOf = (recent: PaymentMode[], linked: string[] = [], offers: object[] = []) =>
  ({
    recently_used_or_defined: recent,
    linked_wallets: linked.map((wallet) => ({
      wallet,
      linked: true,
      token: 'own',
      current_balance: 120,
      offers,
    })),
  }) as PreferredMethods;

const amazonPay = method('AMAZONPAY', { is_linkable_app: true });
/**
 * Differs from Amazon Pay by its editable number, which makes a tap ask for the number instead of
 * linking directly.
 */
const paytm = method('PAYTM', { is_linkable_app: true, linking_mobile_number_editable: true });
const simpl = method('SIMPL', { upstream_mode: 'CONSUMER_FINANCE' });
const allModes = [mode('WALLET', amazonPay, paytm, method('PHONEPE')), mode('PAY_LATER', simpl)];

const codes = (recent: PaymentMode[], linked?: string[], more?: Partial<PreferredPaymentsProps>) => {
  const found = preferredMethods({
    ...known,
    allModes,
    preferredPayments: preferredOf(recent, linked),
    ...more,
  });
  // The expected arrays follow this order: wallets, apps, pay-later accounts, rewards. A block
  // that is not shown and one with empty lists both come out as an empty array.
  const listed = [
    ...(found?.wallets ?? []).map((wallet) => wallet.method),
    ...(found?.apps ?? []),
    ...(found?.payLater ?? []).map((entry) => entry.method),
    ...(found?.rewards ?? []),
  ];
  return listed.map((one) => one.payment_method_code);
};

test('a way is listed only where it can be used, and for each of the reasons why it is preferred', () => {
  // Amazon Pay appears once as used lately and once as linked, PAYTM only as linked.
  expect(codes([mode('WALLET', amazonPay)], ['AMAZONPAY', 'PAYTM'])).toEqual([
    'AMAZONPAY',
    'AMAZONPAY',
    'PAYTM',
  ]);
  expect(codes([mode('WALLET', method('PHONEPE'), amazonPay)])).toEqual(['AMAZONPAY']);
  expect(codes([mode('WALLET', method('PHONEPE'))], [], { showPhonePeWallet: true })).toEqual(['PHONEPE']);
  // A linkable wallet has to be among the offered ones, and GONE is not in allModes.
  expect(codes([mode('WALLET', method('GONE', { is_linkable_app: true }))])).toEqual([]);
  const lazyPay = { payment_method_name: 'LazyPay' };
  // Without the linkable flag the name 'LazyPay' is checked and passes. With the flag the code
  // 'LAZYPAY' is checked, and the wallet is dropped.
  expect(codes([mode('WALLET', method('LAZYPAY', lazyPay))])).toEqual(['LAZYPAY']);
  expect(codes([mode('WALLET', method('LAZYPAY', { ...lazyPay, is_linkable_app: true }))])).toEqual([]);
  expect(codes([mode('UPI', method(GOOGLE_PAY))])).toEqual([]);
  // The phone reports the app by its link here and by its package name in the first test, and both
  // have to count as installed.
  expect(
    codes([mode('UPI', method(GOOGLE_PAY))], [], { availableUPIApps: [{ packageName: 'tez://upi/pay' }] }),
  ).toEqual([GOOGLE_PAY]);
});

test('an account that is linked has offers of its own', () => {
  const forAll = { offers: [{ offer_id: 'for all' }] } as PaymentMethod;
  // The offered methods carry 'for all' and the linked accounts 'own'. SIMPL is joined with the
  // offered methods a second time, so its own offer has to survive that as well.
  const found = preferredMethods({
    ...known,
    preferredPayments: preferredOf([], ['AMAZONPAY', 'SIMPL'], [{ offer_id: 'own' }]),
    allModes: [mode('WALLET', { ...amazonPay, ...forAll }), mode('PAY_LATER', { ...simpl, ...forAll })],
  })!;
  const listed = [...found.wallets, ...found.payLater];
  expect(listed.map(({ method: { offers } }) => offers?.[0]?.offer_id)).toEqual(['own', 'own']);
});

test('reward points and accounts that cannot pay are no reason to show anything', () => {
  const points = method('TWID', { reward_details: { balance: 250 } as PaymentMethod['reward_details'] });
  const recent = [mode('REWARD', points), mode('PAY_LATER', simpl)];
  const eligible = (balance: number) => [{ paymentMethod: 'SIMPL', isEligible: true, balance }];
  // Both are recent, but SIMPL has no eligibility entry, so nothing gives a reason for the block.
  expect(codes(recent)).toEqual([]);
  // 100 is less than the 199 to pay. In the next case the balance equals the amount, which is
  // enough, and the reward then shows too.
  expect(codes(recent, [], { eligibleApps: eligible(100) })).toEqual([]);
  expect(codes(recent, [], { eligibleApps: eligible(199) })).toEqual(['SIMPL', 'TWID']);
});

// Limits are compared one by one and not added up: 1000 and 800 would cover 1500 together, yet the
// result is 'none'. The same figures with linking_required give 'link', since linking again may
// help. An unpaid bill outweighs even two limits of 2000.
test.each([
  ['enough', { balance: 2000 }, undefined, 'ready'],
  ['enough in the linked account', { balance: 100 }, 1500, 'ready'],
  ['too little in both', { balance: 1000 }, 800, 'none'],
  [
    'too little, and a link that has run out',
    { balance: 1000, gatewayErrorCode: 'linking_required' },
    800,
    'link',
  ],
  ['enough, but no link', { balance: 2000, gatewayErrorCode: 'linking_required' }, undefined, 'link'],
  ['an unpaid bill', { balance: 2000, gatewayErrorCode: 'pending_bill' }, 2000, 'none'],
  ['nothing known', undefined, undefined, 'link'],
])('an account for ₹1500 with %s: %#', (_name, eligible, held, state) => {
  // An undefined balance in the table stands for no linked account at all, not for an account
  // without a balance.
  const account = held === undefined ? undefined : { current_balance: held };
  expect(payLaterState(1500, eligible && { paymentMethod: 'SIMPL', ...eligible }, account)).toBe(state);
});

test('what is not linked yet is linked first, or asks for the number', async () => {
  const recent = [mode('WALLET', amazonPay, paytm), mode('PAY_LATER', simpl)];
  await showTo('9716300602', () => (
    <PreferredPayments {...known} allModes={allModes} preferredPayments={preferredOf(recent)} />
  ));
  await fireEvent.press(screen.getByText('Amazon Pay'));
  await fireEvent.press(screen.getByText('SIMPL'));
  await fireEvent.press(screen.getByText('PAYTM'));
  await fireEvent.press(screen.getByText('GET OTP'));
  // Four presses leave three calls, because the tap on PAYTM only opens the number field. GET OTP
  // then sends the number given to showTo without any typing.
  expect(pressed.mock.calls).toEqual([
    ['link', 'AMAZONPAY', undefined, true],
    ['linkAndPay', 'SIMPL', 'CONSUMER_FINANCE', undefined, true, undefined],
    ['selfLink', 'PAYTM', '9716300602'],
  ]);
});

test('an account that pays at once keeps its offer while its service is unsteady', async () => {
  const offer = { offer_id: 'ten', description: { description: 'Ten back' } };
  const unsteady = { ...simpl, outage_list: [{ outage_status: 'FLUCTUATE' }] } as PaymentMethod;
  await showTo('9716300603', () => (
    <PreferredPayments
      {...known}
      amount={100}
      allModes={[mode('PAY_LATER', unsteady)]}
      preferredPayments={preferredOf([], ['SIMPL'], [offer])}
    />
  ));
  // The unsteady service hides the offer's text, but the payment below still has to carry the
  // offer itself. The linked balance of 120 covers the 100, so the account is ready to pay.
  expect(screen.queryByText('Ten back')).toBeNull();
  await fireEvent.press(screen.getByText('Available Limit : 120'));
  expect(pressed).toHaveBeenCalledWith('debit', 'SIMPL', 'own', offer, true, 120);
});
