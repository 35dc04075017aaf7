/*
 * Checks what OrvanaPurchase tells members and others about savings, credits and a plan bought
 * with the order. It is rendered inside the real cart provider, because membership comes from
 * there and not from a prop. Notice sets the membership in an effect, so the component first
 * renders with the provider's initial value and then with the one under test. The plan tests all
 * vary a single fixture.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { OrvanaPurchase } from './OrvanaPurchase';

type Props = Partial<Parameters<typeof OrvanaPurchase>[0]>;

/**
 * Sets all amounts to 0 and lets the given props override them, so each case names only what
 * matters to it.
 */
function Notice({ isMember, ...props }: Props & { isMember: boolean }) {
  const { setIsDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  useEffect(() => setIsDiagnosticOrvanaSubscription(isMember), [isMember, setIsDiagnosticOrvanaSubscription]);
  return (
    <OrvanaPurchase
      onPressBenefits={() => {}}
      orvanaSavings={0}
      orvanaCashback={0}
      cartSavings={0}
      {...props}
    />
  );
}

const show = (isMember: boolean, props: Props) =>
  render(
    <DiagnosticsCartProvider>
      <Notice isMember={isMember} {...props} />
    </DiagnosticsCartProvider>,
  );

// The first row rounds 12.6 credits to 13 and ignores the cart savings of 90, which do not count
// for a member. The last row ignores the 25 credits, which do not count for anybody else.
test.each([
  [true, { orvanaSavings: 40, orvanaCashback: 12.6, cartSavings: 90 }, 'You saved ₹40 and earned 13 HC.'],
  [true, { orvanaCashback: 25 }, 'You earned 25 HC on your order.'],
  [true, { orvanaSavings: 40 }, 'You saved ₹40 on your purchase'],
  [false, { cartSavings: 120, orvanaCashback: 25 }, 'You saved ₹120 on your purchase'],
])('a member (%s) with %j reads "%s"', async (isMember, props, text) => {
  await show(isMember, props);
  expect(screen.getByTestId('membershipSavings')).toHaveTextContent(text);
  // The button belongs to a bought plan, and none is passed here.
  expect(screen.queryByText('VIEW ALL BENEFITS')).toBeNull();
});

test.each([true, false])('without any advantage nothing is said to a member (%s)', async (isMember) => {
  await show(isMember, {});
  expect(screen.toJSON()).toBeNull();
});

/**
 * The price told is 99 paid plus 100 in credits, 199, and not the 299 of the group plan. The
 * months come from the summary whose subPlanId is 'three', so valid_duration is not used.
 */
const plan = {
  end_date: '2024-03-05T06:00:00.000Z',
  sub_plan_id: 'three',
  payment_reference: { amount_paid: 99, purchase_via_HC: true, HC_used: 100 },
  group_plan: {
    name: 'Orvana',
    price: 299,
    plan_id: 'ORVANAPlan',
    meta: null,
    valid_duration: 183,
    plan_summary: [{ subPlanId: 'three', durationInMonth: 3 }],
  },
};

// The amounts all stay 0, so the card appears because of the plan alone.
test('a plan that was bought along is told with its price, its end and the way to its benefits', async () => {
  const onPressBenefits = jest.fn();
  await show(true, { subscriptionInfo: plan, onPressBenefits });
  screen.getByText('Congrats! You have successfully purchased the 3 months (Trial) Orvana Plan for ₹199');
  screen.getByText('Valid till: Tue Mar 05 2024');
  await fireEvent.press(screen.getByText('VIEW ALL BENEFITS'));
  expect(onPressBenefits).toHaveBeenCalledTimes(1);
});

// 'six' has no summary, so its 183 days are converted: 183 / 30.42 is about 6.02, hence 6 months.
test.each([
  ['a length in days', { sub_plan_id: 'six' }, 'the 6 months (Trial) Orvana Plan for ₹199'],
  [
    'a price still to be paid in cash',
    { payment_reference: { selling_price: 299 } },
    'the 3 months (Trial) Orvana Plan for ₹299',
  ],
])('%s is told as what it is', async (_name, more, text) => {
  // The spread is shallow: a new payment_reference replaces the whole old one, so no amount paid
  // remains and selling_price is told.
  await show(true, { subscriptionInfo: { ...plan, ...more } });
  expect(screen.getByTestId('planPurchased')).toHaveTextContent(text, { exact: false });
});
