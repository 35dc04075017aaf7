/*
 * Covers health credits, rewards and vouchers, from the pure voucher functions up to whole flows
 * on the screen. The tables render a component with given props and compare all its texts, then
 * press and compare the calls. The voucher flows render Payment through showTo, which lets
 * useVoucher send its query, and wait for each message before typing on. Every flow uses a mobile
 * number of its own.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { HealthCredits } from './HealthCredits';
import { PayWithRewards } from './PayWithRewards';
import { redemption, voucherState, writtenVoucher } from './voucher';
import { Vouchers } from './Vouchers';

/**
 * The pattern matches any text that is not empty, so a comparison with this list also fails on a
 * text too many. It relies on each Text having one string as its child, which is why the
 * components build their sentences beforehand.
 */
const texts = () => screen.queryAllByText(/./).map((text) => text.props.children as string);

// The columns are credits, HCSelected, amount, burnHc and the texts after the title and the label.
// In the third row 99.5 credits less 98.5 leave 1, and 1.5 remains to be paid, so the remainder
// text stands where the second row has the button.
test.each([
  ['not chosen', 500, false, 300, 0, ['Available Credits: 500 HCs', '300 HCs']],
  ['enough', 500, true, 0, 300, ['Available Credits: 200 HCs', '300 HCs', 'PLACE ORDER']],
  [
    'nearly enough',
    99.5,
    true,
    1.5,
    98.5,
    ['Available Credits: 1 HCs', '98.50 HCs', 'Now pay remaining ₹1.5 with \nother payment method'],
  ],
  [
    'too few',
    40,
    true,
    260,
    40,
    ['Available Credits: 0 HCs', '40 HCs', 'Now pay remaining ₹260 with \nother payment method'],
  ],
])('health credits: %s', async (_name, credits, HCSelected, amount, burnHc, expected) => {
  const choose = jest.fn();
  const placeOrder = jest.fn();
  await render(
    <HealthCredits
      {...{ credits, HCSelected, amount, burnHc }}
      onPressHCoption={choose}
      onPressPlaceOrder={placeOrder}
    />,
  );
  expect(texts()).toEqual(['VELORA HEALTH CREDITS', 'Use Health Credits', ...expected]);
  // The query by checked state also proves that aria-checked follows HCSelected.
  await fireEvent.press(screen.getByRole('checkbox', { checked: HCSelected }));
  expect(choose.mock.calls).toEqual([[!HCSelected]]);
  // Of these rows, the one with amount 0 has credits in use, which is what brings up the button.
  if (amount === 0) await fireEvent.press(screen.getByText('PLACE ORDER'));
  expect(placeOrder).toHaveBeenCalledTimes(amount === 0 ? 1 : 0);
});

/**
 * An eligible method with points; each row below replaces just the properties it is about.
 */
const twid = {
  payment_method_code: 'TWID',
  payment_method_name: 'Reward Points',
  reward_details: { balance: 120, is_eligible: true },
} as PaymentMethod;

// A balance of 0 still pays but shows no balance, while missing details refuse the press. In the
// outage row is_eligible stays true, so it is the outage alone that blocks the payment.
test.each<[string, Partial<PaymentMethod>, pays: boolean, text: string | null]>([
  ['a usable one', {}, true, 'Redeemable Balance : ₹120'],
  ['one without points', { reward_details: { ...twid.reward_details!, balance: 0 } }, true, null],
  [
    'one that fails now and then',
    {
      outage_list: [{ outage_status: 'FLUCTUATE', bank_code: null }],
      reward_details: { ...twid.reward_details!, balance: null },
    },
    false,
    'Experiencing high failures.',
  ],
  ['one without an account', { reward_details: null }, false, null],
])('rewards: %s', async (_name, change, pays, text) => {
  // The version is part of a configuration shared by the tests, so the old value is kept and put
  // back at the end.
  const installed = AppConfig.Configuration.Android_Version;
  updateAppConfig('Android_Version', '6.1');
  const pay = jest.fn();
  // One of the three may show: the second has another code, and the third asks for version 999.0
  // while 6.1 is set.
  const methods = [
    { ...twid, ...change },
    { ...twid, payment_method_code: 'OTHER', payment_method_name: 'Other points' },
    { ...twid, payment_method_name: 'Newer points', minimum_supported_version: '999.0' },
  ];
  await render(<PayWithRewards methods={methods} onPressPayWithRewards={pay} />);
  // Both sides are sorted, so this fixes which texts appear but not their order.
  expect(texts().sort()).toEqual(['REWARDS', 'Reward Points', ...(text ? [text] : []), 'PAY NOW'].sort());
  await fireEvent.press(screen.getByText('PAY NOW'));
  expect(pay.mock.calls).toEqual(pays ? [['TWID', false, methods[0]!.reward_details?.balance]] : []);
  updateAppConfig('Android_Version', installed);
});

// Separators are dropped and letters become capitals before grouping by four. A number of 19
// digits ends in a group of three.
test('a voucher number is written in groups, whatever stood between its digits', () => {
  expect(writtenVoucher('6001-0000 ab.cd,0001')).toBe('6001 0000 ABCD 0001');
  expect(writtenVoucher('6001000000000001234')).toBe('6001 0000 0000 0001 234');
});

// The day is passed in as 20260105, so the result does not depend on the clock. On its last day a
// voucher still counts as valid although the answer's message calls it expired. A redeemCount of 1
// ends a voucher for one use, but not one for several.
test.each([
  ['that ends today', { getMarketingMessage: 'Card is Expired', getExpiryDate: '20260105' }, false],
  ['that ended yesterday', { getMarketingMessage: 'Card is Expired', getExpiryDate: '20260104' }, true],
  ['for one use, used', { oneTimeRedemption: 'Yes', redeemCount: 1, getExpiryDate: '20270101' }, true],
  ['for more than one use', { oneTimeRedemption: 'No', redeemCount: 1 }, false],
])('a voucher %s has expired: %#', (_name, answer, isExpired) => {
  expect(voucherState(answer as never, '20260105').isExpired).toBe(isExpired);
});

// The single use note appears for a balance of 500 against 499, where one rupee would be left
// over. With a balance equal to the amount there is no note at all.
test('the button says what a voucher pays, and the note what becomes of the rest', () => {
  const voucher = (balance: number, oneTimeRedemption: string) =>
    voucherState({ balanceTotal: balance, oneTimeRedemption } as never);
  expect(redemption(500, true, voucher(500, 'No'))).toEqual({ title: 'REDEEM 500 POINTS' });
  expect(redemption(499, true, voucher(500, 'Yes'))).toEqual({
    title: 'REDEEM AND PLACE ORDER',
    note: expect.stringContaining('This is a single use voucher'),
  });
  expect(redemption(499, false, voucher(0.5, 'No'))).toEqual({ title: 'PAY USING VOUCHER' });
});

const redeem = jest.fn();

/**
 * Holds the two states that Vouchers leaves to its parent. The amount falls from 300 to 50 on
 * redeeming, which matches the voucher of 250 used below.
 */
function Payment() {
  const [isOpen, setIsOpen] = useState(false);
  const [isPartial, setIsPartial] = useState(false);
  return (
    <Vouchers
      voucherSelected={isOpen}
      setVoucherSelected={setIsOpen}
      amount={isPartial ? 50 : 300}
      onPressRedeemAndPlaceOrder={(voucher) => {
        redeem(voucher);
        setIsPartial(true);
      }}
      isPartialVoucherPayment={isPartial}
      onUnSelectPartialPayment={() => setIsPartial(false)}
    />
  );
}

/**
 * The number changes first, so when a whole PIN is left from before, a check with the old PIN
 * starts and is then replaced by the one for the new PIN. The tests therefore wait for the message
 * that belongs to the final pair.
 */
const type = async (number: string, pin: string) => {
  await fireEvent.changeText(screen.getByLabelText('Enter Voucher Number'), number);
  await fireEvent.changeText(screen.getByLabelText('Enter Pin'), pin);
};

test('a voucher is verified as soon as it is whole, applied, and taken back', async () => {
  const mobile = '9716300301';
  await showTo(mobile, Payment);
  await fireEvent.press(screen.getByText('Velora Pharmacy e-vouchers'));
  await type('6001000000000009', '100001');
  await screen.findByText('Invalid Voucher number');
  await type('6001000000000001', '000000');
  await screen.findByText('Incorrect Pin');
  await type('6001000000000004', '100004');
  await screen.findByText('Voucher Expired');

  // From here until restore is called, the voucher query is answered with an error, which has to
  // show a text to the user and also send an event.
  const restore = disturb('query voucherDetails', () => ({ errors: [{ message: 'DOWN' }] }));
  await type('6001000000000001', '100001');
  await screen.findByText('Unknown error ocurred, Please try again');
  await toldBy(mobile, 'Patient API_Error', { 'API Name': 'voucherDetails' });
  restore();

  // A PIN of five digits is not whole, so no request is made and the earlier failure is cleared.
  await type('6001000000000001', '10000');
  expect(screen.queryByText('Unknown error ocurred, Please try again')).toBeNull();
  await type('6001000000000001', '100001');
  await screen.findByText('Available balance 250');
  await fireEvent.press(screen.getByText('REDEEM 250 POINTS'));
  // The number is handed over without the spaces it is displayed with, together with the verified
  // balance.
  expect(redeem.mock.calls).toEqual([[{ cardNumber: '6001000000000001', cardPin: '100001', balance: 250 }]]);
  screen.getByText('Pay the remaining ₹ 50 with other payment method');
  expect(screen.queryByText('Velora Pharmacy e-vouchers')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Remove the voucher'));
  // The voucher is offered again without any typing, because Vouchers kept its state while the
  // applied box was shown.
  screen.getByText('REDEEM 250 POINTS');
});

test('what is known of a voucher is said of no other', async () => {
  const family = await showTo('9716300302', Payment);
  await fireEvent.press(screen.getByText('Velora Pharmacy e-vouchers'));
  await type('6001000000000001', '100001');
  // One digit fewer makes the number incomplete while the first request may still be running. Its
  // answer must not bring back a balance for a number that is no longer there.
  await fireEvent.changeText(screen.getByLabelText('Enter Voucher Number'), '600100000000000');
  // What is asked later is answered later.
  await family();
  expect(screen.queryByText('Verifying ...')).toBeNull();
  expect(screen.queryByText(/Available balance/)).toBeNull();
  expect(screen.getByRole('button', { name: 'PAY USING VOUCHER' })).toBeDisabled();
});

test('the terms are read in a sheet that only its cross closes', async () => {
  await showTo('9716300303', Payment);
  await fireEvent.press(screen.getByText('Terms and conditions'));
  await screen.findByText(/Only one e-voucher can be used/);
  await fireEvent.press(screen.getByLabelText('Close'));
  // The match is exact and case-sensitive, so it finds the heading with the capital C and not the
  // link. Waiting is needed because the sheet slides down before it is removed.
  await waitFor(() => expect(screen.queryByText('Terms and Conditions')).toBeNull());
  // The row was never opened, so opening the terms must not have toggled it on the way.
  expect(screen.queryByLabelText('Enter Pin')).toBeNull();
});
