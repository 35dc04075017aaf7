/*
 * Runs the whole offers section against the real store to check a refused coupon, the health
 * credits box and the sums behind it. `show` prepares a customer with one medicine in the cart,
 * hands in the coupon list and, if asked, a personal coupon, and waits for the heading. The tests
 * then press buttons and compare the screen with the store.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { CouponCategory } from '@/api/coupons';
import { useAppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { useCartChange } from '../shared/useCartChange';
import { useCartMessage } from '../shared/useCartMessage';
import { creditsFor } from './model';
import { OffersAndDiscounts } from './OffersAndDiscounts';

/**
 * A function, so each check inside a `waitFor` reads the newest state.
 */
const cart = () => store.getState().pharmacyCart;

async function show(mobile: string, validatedCouponsList: CouponCategory[], personalCode?: string) {
  await act(() => void store.dispatch(resetPharmacyCart()));
  const { change } = await pharmacyCustomer(mobile);
  await act(() => change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 3 }) }));
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(1));

  // Stands in for the cart screen. `useCartMessage` runs beside the section, because the section
  // only puts a refusal into the store and does not show it.
  function Offers() {
    const changeCart = useCartChange();
    useCartMessage();
    const nothing = () => {};
    return (
      <OffersAndDiscounts
        isOrvanaCart
        membershipPlans={[]}
        setShowMembershipPlans={nothing}
        setShowMembershipAddedToast={nothing}
        validatedCouponsList={validatedCouponsList}
        movedFrom="pharmacy"
        onPressApplyCoupon={nothing}
        onPressRemoveCoupon={() => void changeCart('COUPON_REMOVED_FROM_CART', { coupon: '' })}
        orvanaSavings={0}
        pharmacyUserType="REPEAT"
      />
    );
  }
  await showTo(mobile, function Cart() {
    const { setOffersList } = useAppCommonData();
    const [isReady, setIsReady] = useState(false);
    // The personal coupon is read once, when the coupon section mounts. The offers are therefore
    // set before `isReady` lets it mount; the other way round it would never appear. "PHARMACY"
    // still matches "pharmacy", as the vertical is lowercased first.
    useEffect(() => {
      const path = { vertical: 'PHARMACY' };
      if (personalCode) setOffersList([{ coupon_code: personalCode, cta: { path } }] as never);
      setIsReady(true);
    }, [setOffersList]);
    return (
      isReady && (
        <DiagnosticsCartProvider>
          <Offers />
        </DiagnosticsCartProvider>
      )
    );
  });
  await screen.findByText('OFFERS & DISCOUNTS');
}

/**
 * One category is enough, since the section only looks at the first; an empty list would hide the
 * coupon card and the personal coupon with it.
 */
const listed = (...coupons: object[]) => [{ category: 'All', couponDescList: coupons }] as CouponCategory[];

test('a refused coupon says why, and members keep their benefits', async () => {
  await show('9800000491', listed({ coupon: 'MEDS10' }), 'MONSOON30');
  expect(cart().cartSubscriptionDetails?.subscriptionApplied).toBe(true);
  await userEvent.press(screen.getByTestId('button-applyPersonalCoupon'));
  await screen.findByText('This coupon has expired.');
  // Applying a coupon can take the benefits away for a while, so the check waits for them to be
  // back.
  await waitFor(() => expect(cart().cartSubscriptionDetails?.subscriptionApplied).toBe(true));
  expect(cart().cartCoupon).toBeNull();
});

test('credits are ticked as the cart has them, also when it could not be told', async () => {
  await show('9800000493', []);
  // Looked up anew each time, so the checks see the box as it is now.
  const box = () => screen.getByTestId('button-useHealthCredits');
  await screen.findByText('Available Credits: 420 HCs');
  // Only turning the credits on is made to fail, which is what the first tap asks for.
  const restore = disturb('isHCPreferred":true', 'noConnection');
  await userEvent.press(box());
  await screen.findByText('OKAY, PROCEED');
  // The tap had ticked the box ahead of the answer; the failure has to take that back to what the
  // cart holds.
  expect(box()).not.toBeChecked();
  restore();
  await userEvent.press(screen.getByText('OKAY, PROCEED'));
  await userEvent.press(box());
  await waitFor(() => expect(cart().isHCPreferred).toBe(true));
  expect(box()).toBeChecked();

  // The second tap does not wait for the answer to the first.
  await userEvent.press(box());
  // The first tap asks for off, the second for on again, so the last wish is what both the store
  // and the box must end with.
  await userEvent.press(box());
  await waitFor(() => expect(cart().serverCartLoading).toBe(false));
  expect(cart().isHCPreferred).toBe(true);
  expect(box()).toBeChecked();
});

// With 500 credits for an order of 300, 200 remain if ticked and all 500 if not; 100 credits pay
// only 100 and leave none.
test.each([
  [300, 500, true, 300, 200],
  [300, 500, false, 300, 500],
  [300, 100, true, 100, 0],
])('of an order of %i and %i credits', (amount, credits, isTicked, redeemable, available) =>
  expect(creditsFor(amount, credits, isTicked)).toEqual({ redeemable, available }),
);
