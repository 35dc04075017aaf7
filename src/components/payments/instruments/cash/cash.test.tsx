/*
 * Checks the cash rule on its own, then through the two components that offer it. The table lays
 * changes over a base set of rules in which nothing refuses cash, and compares the whole result of
 * cashRule. The last test takes PayByCash and PayByCashPopUp through the same presses, with one
 * mock shared by both.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PayByCashRules } from '../../sections';
import { cashRule } from './cashRule';
import { PayByCash } from './PayByCash';
import { PayByCashPopUp } from './PayByCashPopUp';

const rules: PayByCashRules = {
  businessLine: 'pharma',
  HCselected: false,
  showDiagCOD: true,
  diagMsg: '',
  pharmaDisableCod: false,
  isPartialVoucherPayment: false,
  disabled: false,
};
const labTest = { businessLine: 'diagnostics', diagMsg: 'Of the settings' } as const;
const discouraged = { pharmaDisincentivizeCodMessage: 'Pay online and save' };
const CREDITS = 'COD option is not available along with OneVelora Health Credits.';
const LAB_TESTS = 'We are currently not allowing Cash On Delivery for home sample collections.';

// The rows with two reasons fix the order of the messages: the credits text wins over the
// pharmacy's advice and over diagMsg, and the lab test refusal wins over diagMsg as well. Advice
// alone leaves cash available.
test.each<[Partial<PayByCashRules>, boolean, string | undefined]>([
  [{}, true, undefined],
  [discouraged, true, 'Pay online and save'],
  [{ ...discouraged, HCselected: true }, false, CREDITS],
  [{ pharmaDisableCod: true }, false, undefined],
  [{ isPartialVoucherPayment: true }, false, undefined],
  [labTest, true, 'Of the settings'],
  [{ ...labTest, showDiagCOD: false }, false, LAB_TESTS],
  [{ ...labTest, HCselected: true }, false, CREDITS],
])('with %j cash is available: %p, and the user reads: %s', (change, isAvailable, message) => {
  expect(cashRule({ ...rules, ...change })).toEqual({ isAvailable, message });
});

test('the page and the sheet place an order once, and only where cash is taken', async () => {
  const place = jest.fn();
  const button = () => screen.queryByRole('button', { name: 'PLACE ORDER' });
  const sections = [
    (change: Partial<PayByCashRules>) => <PayByCash {...rules} {...change} onPressPlaceOrder={place} />,
    (change: Partial<PayByCashRules>) => <PayByCashPopUp {...rules} {...change} onPressPayNow={place} />,
  ];
  for (const section of sections) {
    place.mockClear();
    await render(section({ pharmaDisableCod: true }));
    await fireEvent.press(button()!);
    // Rerendering keeps the component mounted, so the presses refused up to here must not use up
    // the one order that is allowed below.
    await screen.rerender(section({ disabled: true }));
    await fireEvent.press(button()!);
    expect(place).not.toHaveBeenCalled();
    await screen.rerender(section({}));
    await fireEvent.press(button()!);
    await fireEvent.press(button()!);
    expect(place).toHaveBeenCalledTimes(1);
  }
  await render(<PayByCash {...rules} businessLine="consult" onPressPlaceOrder={place} />);
  expect(button()).toBeNull();
});
