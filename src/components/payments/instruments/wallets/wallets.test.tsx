/*
 * Covers the wallet and pay-later sections and the linking of a wallet by a code. The section
 * tests let every handler record into one mock, with its own name first, so a whole series of taps
 * is compared in one go. The linking tests join the wallet list and the modal in a small screen,
 * read the codes that were sent from the outbox of the local backend, and disturb single
 * operations to lose an answer or the connection.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { settings } from '@/config/settings';
import { LIST_USER_WALLETS } from '@/graphql/documents/payments/instruments';
import type { WalletBalance } from '@/platform/payments';
import { waysToPay } from '../../../../../jest/waysToPay';
import type { WalletLinkingHandle, WalletsProps } from '../../sections';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { PayLaterWallets } from './PayLaterWallets';
import { actionOf, isUsable } from './payLater';
import { WalletLinkingModal } from './WalletLinkingModal';
import { Wallets } from './Wallets';
import { passTime } from '../../../../../jest/passTime';

/**
 * Chosen to lie between the balances used below: 100 is too little, 200 is enough.
 */
const AMOUNT = 199;
/**
 * All rows share one testID, so the index is the position of the row among those shown.
 */
const press = (testID: string, index = 0) => fireEvent.press(screen.getAllByTestId(testID)[index]!);

const called = jest.fn();
// The mock is shared between the tests, and each compares the full list of calls, so earlier ones
// must be gone.
beforeEach(() => called.mockClear());
const handlers = {
  onPressPayNow: (...given: unknown[]) => called('pay', ...given),
  onPressLinkWallet: (...given: unknown[]) => called('link', ...given),
  onPressDirectDebit: (...given: unknown[]) => called('debit', ...given),
  onPressSelfLink: (...given: unknown[]) => called('selfLink', ...given),
};
const section: Omit<WalletsProps, 'wallets'> = {
  ...handlers,
  linked: [],
  createdWallet: {},
  walletLinking: '',
  amount: AMOUNT,
  showPhonePeWallet: false,
};
const account = (wallet: string, current_balance?: number): WalletBalance => ({
  linked: true,
  token: `token-${wallet}`,
  wallet,
  current_balance,
});

test('a linked wallet pays when it is chosen, and says when it holds too little', async () => {
  const { methodsOf } = await waysToPay('9616520001', AMOUNT);
  const createdWallet = { AMAZONPAY: account('AMAZONPAY', 100), PAYTM: account('PAYTM', 200) };
  await showTo('9616520001', () => (
    <Wallets {...section} wallets={methodsOf('WALLET')} createdWallet={createdWallet} />
  ));
  // The section hides PhonePe here, which makes PAYTM the row with index 1.
  expect(screen.queryByText('PhonePe')).toBeNull();
  screen.getByText('Low Balance: ₹100');
  // Selects the row, which brings up its pay button; the debit is recorded only after the press
  // that follows.
  await press('button-wallet');
  await fireEvent.press(screen.getByText('ADD MONEY AND PAY'));
  await press('button-wallet', 1);
  // Only one wallet can be selected, so choosing PAYTM has to take the button away from AMAZONPAY.
  expect(screen.queryByText('ADD MONEY AND PAY')).toBeNull();
  await fireEvent.press(screen.getByText('PAY ₹199'));
  // Both wallets are debited through the same handler, even the one with 100 for an amount of 199;
  // each balance is passed on as the last argument.
  expect(called.mock.calls).toEqual([
    ['debit', 'AMAZONPAY', 'token-AMAZONPAY', undefined, false, 100],
    ['debit', 'PAYTM', 'token-PAYTM', undefined, false, 200],
  ]);
});

test('other wallets are linked first, or pay in their own app', async () => {
  const { methodsOf } = await waysToPay('9616520002', 500);
  await showTo('9616520002', () => <Wallets {...section} wallets={methodsOf('WALLET')} showPhonePeWallet />);
  screen.getByText('₹60 cashback with Amazon Pay');
  await press('button-wallet');
  // PAYTM only opens its number field and records nothing yet. The tap on PHONEPE after it pays
  // and must leave that field open.
  await press('button-wallet', 2);
  await press('button-wallet', 1);
  const number = screen.getByTestId('textInput-walletNumber');
  expect(number.props.value).toBe('9616520002');
  // Too short, so the press is refused and no handler runs.
  await fireEvent.changeText(number, '5123');
  await press('button-getOTP');
  // Cleaned to 5123456789, which has the right length but is no valid number, so this press is
  // without effect too.
  await fireEvent.changeText(number, '5,123.456789');
  await press('button-getOTP');
  // The blank has taken the place of the last digit.
  await fireEvent.changeText(number, '91234 5678');
  await press('button-getOTP');
  // Cleaned to 9123456789, the only entry that reaches onPressSelfLink.
  await fireEvent.changeText(number, '9,123.456789');
  await press('button-getOTP');
  expect(called.mock.calls).toEqual([
    ['link', 'AMAZONPAY', expect.objectContaining({ offer_id: 'offer-amazonpay-60' }), false],
    ['pay', 'PHONEPE', undefined, false],
    ['selfLink', 'PAYTM', '9123456789'],
  ]);
});

type Details = Partial<NonNullable<PaymentMethod['pay_later_details']>>;
/**
 * Holds only the fields that a case needs; the cast covers the rest, so the rows see no name, logo
 * or offer.
 */
const payLater = (payment_method_code: string, details: Details, upstream_mode = 'WALLET') =>
  ({ payment_method_code, upstream_mode, pay_later_details: details }) as PaymentMethod;

// Each case gives a method, whether it can be used for 199, and its label. SIMPL passes with 200
// and fails with 100, while LAZYPAY passes with 100 because its balance is not compared. The
// second case is linked but not eligible, and readiness from the details needs both, so it reads
// LINK AND PAY.
test.each<[PaymentMethod, boolean, string]>([
  [payLater('SIMPL', { linked: true, eligible: true, balance: 200 }), true, 'PLACE ORDER'],
  [payLater('SIMPL', { linked: true, eligible: false, balance: 100 }), false, 'LINK AND PAY'],
  [payLater('LAZYPAY', { linked: true, eligible: true, balance: 100 }), true, 'PLACE ORDER'],
  [payLater('SIMPL', { linked: false, eligible: false }), false, 'LINK AND PAY'],
  [payLater('SIMPL', { eligible: true }, 'CONSUMER_FINANCE'), true, 'PAY NOW'],
  [payLater('LAZYPAY', { eligible: true, payment_flow: 'FIRST_LINK_THEN_PAY' }), true, 'LINK ACCOUNT'],
])('to pay later with %j is possible: %p, by "%s"', (method, isPossible, action) => {
  // With isLinked false throughout, readiness rests on the method's own details alone.
  expect([isUsable(method, AMOUNT), actionOf(method, false)]).toEqual([isPossible, action]);
});

test('an account that was linked at its provider pays with the token of its own details', async () => {
  // SIMPL is in no list of linked wallets, so its token comes from its details. LAZYPAY also gets
  // an account through createdWallet, whose token must win over the old one.
  const wallets = [
    payLater('SIMPL', {
      linked: true,
      eligible: true,
      balance: 300,
      wallet_token: 'own',
      due_date: '3 Jan',
    }),
    payLater('LAZYPAY', { eligible: true, balance: 500, wallet_token: 'old' }),
  ];
  await showTo('9616520003', () => (
    <PayLaterWallets
      {...section}
      {...handlers}
      wallets={wallets}
      createdWallet={{ LAZYPAY: account('LAZYPAY') }}
      eligibleApps={[{ paymentMethod: 'LAZYPAY', balance: 700 }]}
    />
  ));
  screen.getByText('Repayment by 3 Jan');
  // Exactly one limit may be on the screen: SIMPL has no linked account and shows none. The 700
  // comes from eligibleApps, while the debit below carries the 500 of the details.
  expect(screen.getByTestId('availableLimit')).toHaveTextContent('Available Limit : 700');
  await press('button-wallet');
  await press('button-wallet', 1);
  expect(called.mock.calls).toEqual([
    ['debit', 'SIMPL', 'own', undefined, false, 300],
    ['debit', 'LAZYPAY', 'token-LAZYPAY', undefined, false, 500],
  ]);
});

describe('linking by a code', () => {
  const told = jest.fn();
  beforeEach(() => told.mockClear());

  // Plays the part of the parent: it starts the linking through the ref and keeps the code of the
  // wallet being linked, which the rows receive as walletLinking.
  function Screen({ wallets }: { wallets: PaymentMethod[] }) {
    const [walletLinking, setLinking] = useState('');
    const linking = useRef<WalletLinkingHandle>(null);
    return (
      <>
        <Wallets
          {...section}
          wallets={wallets}
          walletLinking={walletLinking}
          onPressSelfLink={(code, number) => {
            setLinking(code);
            // As by somebody who taps twice.
            linking.current?.sendOTP(code, number);
            linking.current?.sendOTP(code, number);
          }}
        />
        <WalletLinkingModal
          ref={linking}
          businessLine="consult"
          onSuccessLinking={() => told('linked')}
          onFailCreateWallet={() => {
            told('given up');
            // Without this the row would still count as linking after a failure, and the last test
            // could not press its button again.
            setLinking('');
          }}
          onPressTermCondition={told}
        />
      </>
    );
  }

  // Opens the number field of PAYTM and returns two readers that ask the backend, not the screen,
  // for the codes sent and the wallets held.
  async function ask(mobile: string) {
    const { methodsOf, client } = await waysToPay(mobile, AMOUNT);
    const wallets = methodsOf('WALLET');
    await showTo(mobile, () => <Screen wallets={wallets} />);
    await press('button-wallet', 1);
    return {
      codes: async () => {
        const answer = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
        const sent = (await answer.json()) as { text: string }[];
        // A message of another kind yields an empty array, which flatMap drops; a match yields the
        // digits as one string, which stays whole.
        return sent.flatMap(({ text }) => /^(\d+) is your code to link/.exec(text)?.[1] ?? []);
      },
      linked: async () => {
        const { data } = await client.query({ query: LIST_USER_WALLETS });
        return data.listUserWallets?.list?.map((wallet) => wallet?.wallet);
      },
    };
  }
  const enter = (code: string) =>
    fireEvent.changeText(screen.getAllByTestId('textInput-createOTP')[0]!, code);
  // Adds one and keeps six digits, so the result always differs from a six-digit code: 000041
  // gives 000042, and 999999 wraps round to 000000.
  const wrongFor = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

  test('tells of every wrong code, and links with the right one', async () => {
    const user = await ask('9616520004');
    await press('button-getOTP');
    await screen.findByText('An OTP has been sent to your mobile number +919616520004');
    const [code = '', ...more] = await user.codes();
    // The screen calls sendOTP twice for one press, so a single code shows that the second call
    // was ignored.
    expect(more).toEqual([]);
    await enter('12');
    expect(screen.getByRole('button', { name: 'LINK WALLET' })).toBeDisabled();
    // Two different wrong codes, the right one plus one and plus two, to see that a second mistake
    // is reported like the first.
    for (const wrong of [wrongFor(code), wrongFor(wrongFor(code))]) {
      await enter(wrong);
      // Typing has to clear the message of the round before, or the search after the press would
      // find the old one.
      expect(screen.queryByText('Incorrect OTP')).toBeNull();
      passTime();
      await press('button-linkWallet');
      await screen.findByText('Incorrect OTP');
    }
    await enter(code);
    passTime();
    await press('button-linkWallet');
    await waitFor(() => expect(told.mock.calls).toEqual([['linked']]));
    expect(screen.queryByText('OTP Verification')).toBeNull();
    // The callback alone would not show that the backend holds the wallet as linked.
    expect(await user.linked()).toEqual(['PAYTM']);
  }, 15_000);

  test('succeeds although the answer is lost', async () => {
    const user = await ask('9616520005');
    await press('button-getOTP');
    await screen.findByText('OTP Verification');
    await enter((await user.codes())[0]!);
    // Only the linking mutation is disturbed; the list query still works and can tell that the
    // wallet is linked.
    disturb('linkUserWallet', 'lostAnswer');
    await press('button-linkWallet');
    await waitFor(() => expect(told.mock.calls).toEqual([['linked']]));
  });

  test('that cannot begin says so and can be tried again, also for a new code', async () => {
    const user = await ask('9616520006');
    const restore = disturb('createWallet', 'noConnection');
    await press('button-getOTP');
    await screen.findByText('Oops! seems like we are having an issue. Please try again.');
    // One entry although sendOTP was called twice, since the second call never became a request.
    expect(told.mock.calls).toEqual([['given up']]);
    restore();
    await press('button-getOTP');
    await screen.findByText('OTP Verification');
    await press('button-resend');
    // The failed attempt sent nothing, so the two codes come from the second press and from the
    // resend.
    await waitFor(async () => expect(await user.codes()).toHaveLength(2));
  });
});
