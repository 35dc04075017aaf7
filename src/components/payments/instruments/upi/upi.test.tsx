/*
 * Tests the UPI and CRED parts of the payment page from the outside: what is on the screen, what
 * can be pressed and what reaches the callbacks. The pure helpers for names and ids are checked
 * directly with small tables. The typed UPI ID is tested against answers to its verification,
 * including a lost connection and an edit made while the check is still running.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { updateAppConfig } from '@/config/AppConfig';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { failing, waysToPay } from '../../../../../jest/waysToPay';
import { CredPay } from './CredPay';
import { failingApps } from './failing';
import { UPIAppsPopup } from './UPIAppsPopup';
import { UPICollectPopup } from './UPICollectPopup';
import { isUpiId, withHandle } from './upiId';
import { UPIPayments } from './UPIPayments';

const AMOUNT = 199;
/**
 * Takes the first element with the id unless told otherwise, since tiles and handle chips share
 * one id each.
 */
const press = (testID: string, index = 0) => fireEvent.press(screen.getAllByTestId(testID)[index]!);

test('the apps that fail are named in one sentence', () => {
  // A working app always leads the list, so each expected sentence also shows that such an app is
  // left out.
  const named = (...names: string[]) =>
    failingApps([
      { payment_method_name: 'Works' } as PaymentMethod,
      ...names.map((payment_method_name) => failing({ payment_method_name } as PaymentMethod, 'FLUCTUATE')),
    ]);
  expect([named(), named('A'), named('A', 'B'), named('A', 'B', 'C')]).toEqual([
    '',
    'A is',
    'A, and B are',
    'A, B, and C are',
  ]);
});

// Covers the strip and the sheet with the same list of apps, so their differences come from the
// components alone.
test('three apps stand on the screen and all in the sheet; one that is down cannot be chosen', async () => {
  const { methodsOf } = await waysToPay('9716510001', AMOUNT);
  const [google, phonePe, ...others] = methodsOf('UPI');
  // The second app is put down by hand; the other failures in the expected sentences come with the
  // prepared methods.
  const apps = [google!, failing(phonePe!, 'DOWN'), ...others];
  const choose = jest.fn();
  const actions = { onPressUPIApp: choose, onPressUpiCollect: () => choose('id') };
  await render(
    <UPIPayments {...actions} upiApps={apps} onPressMoreApps={() => choose('more')} isVPAvalid={false} />,
  );
  // BHIM fails as well but is not among the first three, so it is named only in the sheet below.
  screen.getByText('PhonePe, and Paytm are experiencing high failures.');
  screen.getByText('Invalid UPI ID, please check again.');
  // Each tile is pressed, the one that is down included; its absence from the recorded calls
  // proves that it cannot be chosen. Paytm has high failures but can still be chosen.
  for (const tile of screen.getAllByTestId('button-upiApp')) await fireEvent.press(tile);
  await press('button-blackArrow');
  await press('button-upiCollect');
  expect(choose.mock.calls).toEqual([[google, false], [others[0], false], ['more'], ['id']]);

  await screen.rerender(<UPIAppsPopup {...actions} upiApps={apps} />);
  screen.getByText('PhonePe, Paytm, and BHIM are experiencing high failures.');
  expect(screen.getAllByTestId('button-upiApp')).toHaveLength(apps.length);
  // Without apps the heading goes, but the way to pay by UPI ID has to remain.
  await screen.rerender(<UPIAppsPopup {...actions} upiApps={[]} />);
  expect(screen.queryByText('VPA ID')).toBeNull();
  screen.getByText('Pay with UPI ID');
});

test('CRED is offered on its web page only where that is switched on', async () => {
  const pay = jest.fn();
  const layout = { ctaText: 'Pay via CRED', subText: 'With your own cards' };
  const [paymentMethod] = (await waysToPay('9716510002', AMOUNT)).methodsOf('CRED');
  const section = (flowType: string, method = paymentMethod!) => (
    <CredPay
      paymentMethod={method}
      credInfo={{ paymentMethod: 'CRED', flowType, layout }}
      onPressPayNow={pay}
    />
  );
  await render(section('web'));
  expect(screen.queryByText('CRED')).toBeNull();
  // The section appears without a new render from the test, so the component has to follow changes
  // of the configuration by itself.
  await act(async () => updateAppConfig('enableCredWebView', true));
  screen.getByText('CRED');
  // With the switch off again, the intent flow below shows that it does not depend on it.
  await act(async () => updateAppConfig('enableCredWebView', false));
  await screen.rerender(section('intent', failing(paymentMethod!, 'DOWN')));
  await press('button-renderCard');
  expect(pay).not.toHaveBeenCalled();
  await screen.rerender(section('intent'));
  await press('button-renderCard');
  expect(pay).toHaveBeenCalledTimes(1);
});

// The refused ones each break one rule: three characters before the @, a digit in the handle, a
// handle of two letters, a dot in the handle, and 21 characters before the @.
test.each([
  ['asha@upi', true],
  ['a.r-0@ybl', true],
  ['ash@upi', false],
  ['asha@ok1', false],
  ['asha@up', false],
  ['asha.rao@upi.in', false],
  [`${'a'.repeat(21)}@upi`, false],
])('%s has the form of a UPI id: %p', (text, expected) => {
  expect(isUpiId(text)).toBe(expected);
});

// With nothing typed the result is the bare handle, which isUpiId then refuses.
test('a handle takes the place of the one that was begun', () => {
  expect(['asha', 'asha@ok', ''].map((text) => withHandle(text, '@paytm'))).toEqual([
    'asha@paytm',
    'asha@paytm',
    '@paytm',
  ]);
});

describe('a typed UPI id', () => {
  const pay = jest.fn();
  // The mock is shared by the tests below, so its calls are cleared for the counts to start at
  // zero.
  beforeEach(() => pay.mockClear());
  const show = (mobile: string) =>
    showTo(mobile, () => <UPICollectPopup amount={199.5} onPressPay={pay} doctorId="doctor" />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('textInput-upiId'), text);
  const button = () => screen.getByRole('button', { name: 'VERIFY AND PAY ₹199.5' });
  const INVALID = 'Invalid UPI ID, please check again.';
  const UNKNOWN = 'Something went wrong. Please try again.';

  // Walks one mounted form through its answers in turn: invalid, unclear, invalid again and at
  // last known. The payment callback must stay untouched until the last.
  test('is paid with once the back end knows it; each refusal is told as what it is', async () => {
    await show('9716510003');
    await type('nobody');
    expect(button()).toBeDisabled();
    await press('button-upiBanking', 4);
    await fireEvent.press(button());
    await screen.findByText(INVALID);
    await type('unknown@upi');
    // Typing alone removes the message, before any new check.
    expect(screen.queryByText(INVALID)).toBeNull();
    await fireEvent(screen.getByTestId('textInput-upiId'), 'submitEditing');
    await screen.findByText(UNKNOWN);
    // The space is dropped while typing, so this is nobody@upi once more and gets the same refusal
    // as before.
    await type('no body@upi');
    await fireEvent(screen.getByTestId('textInput-upiId'), 'submitEditing');
    await screen.findByText(INVALID);
    expect(pay).not.toHaveBeenCalled();
    await type('asha.rao@upi');
    await fireEvent(screen.getByTestId('textInput-upiId'), 'submitEditing');
    await waitFor(() => expect(pay.mock.calls).toEqual([['asha.rao@upi']]));
  });

  test('that cannot be checked is not called wrong, and can be checked again', async () => {
    await show('9716510004');
    // Makes the verification fail for want of a connection until restore is called, so the second
    // attempt with the unchanged id can succeed.
    const restore = disturb('verifyVPA', 'noConnection');
    await type('asha.rao@upi');
    await fireEvent.press(button());
    await screen.findByText(UNKNOWN);
    restore();
    await fireEvent(screen.getByTestId('textInput-upiId'), 'submitEditing');
    await waitFor(() => expect(pay).toHaveBeenCalledTimes(1));
  });

  // Guards against paying with an id that is no longer in the field.
  test('that is changed while it is checked is not paid with', async () => {
    const family = await show('9716510005');
    await type('asha.rao@upi');
    await fireEvent.press(button());
    screen.getByText('Verifying ...');
    await type('asha.rao@ybl');
    // The button is back at once and enabled, as the new id is well formed and the old check no
    // longer counts as running.
    expect(button()).toBeEnabled();
    // What is asked later is answered later.
    await family();
    expect(pay).not.toHaveBeenCalled();
  });
});
