/*
 * Drives the cart bar through a real cart provider and the shared store, on a small page that
 * holds the open and small states as a screen would. The tests read the screen for what a user
 * sees, and the captured cart or the store for what lies behind it. Store and settings outlive a
 * single test, so a test that changes the membership id or the configuration puts it back at its
 * end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AppRoutes } from '@/common/routes';
import { showTo } from '../../../../../jest/showScreen';
import { AppConfig, updateAppConfig } from '@/config/AppConfig';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import {
  DiagnosticsCartProvider,
  useDiagnosticsCart,
  type DiagnosticsCart,
} from '@/providers/DiagnosticsCart';
import { setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { getCityNudgeMessage } from '../../plans/model';
import { resetOrvanaAddedValues } from '@/components/shared/plans/labTestPlans';
import { DiagnosticCartBottomBar } from './DiagnosticCartBottomBar';

const HYDERABAD = 9;
/**
 * The member price of 255 against the full 400 is what the sums further down are made of.
 */
const bloodCount: DiagnosticsCartItem = {
  id: '101',
  name: 'CBC',
  isSelected: true,
  groupPlan: 'ORVANA',
  price: 400,
  specialPrice: 300,
  orvanaPrice: 400,
  orvanaSpecialPrice: 255,
};

/**
 * The cart as of the last render, so that tests can call the provider from outside the component
 * tree.
 */
let cart: DiagnosticsCart;

function Page() {
  const labTestCart = useDiagnosticsCart();
  const [isOpen, setIsOpen] = useState(false);
  const [isSmall, setIsSmall] = useState(false);
  // There is no dependency list, so this runs after each render and the tests do not read an
  // outdated cart. Changes made through it belong in act, or the next expectation may run before
  // the render.
  useEffect(() => {
    cart = labTestCart;
  });
  const { getCityConfigDetails, isCityMsgVisible } = getCityNudgeMessage(undefined, HYDERABAD);
  return (
    <DiagnosticCartBottomBar
      isCartAvailable={labTestCart.cartItems.length > 0}
      cityId={HYDERABAD}
      source={AppRoutes.Tests}
      pageId="Home Page"
      callToOrderId="HOME"
      openCartSummary={isOpen}
      openCallCTA={isSmall}
      showCityLevelNudgeMsg={isCityMsgVisible}
      getCityConfigDetails={getCityConfigDetails}
      addToCartSource="Home page"
      pageViewedSource="Homepage"
      onChangeCallState={setIsSmall}
      onChangeShowCartSummaryState={setIsOpen}
    />
  );
}

const App = () => (
  <DiagnosticsCartProvider>
    <Page />
  </DiagnosticsCartProvider>
);

/**
 * Each test brings its own mobile number. Waiting for the item count makes sure that the bar has
 * rendered with the item before the test goes on.
 */
const showWithTest = async (mobile: string) => {
  await showTo(mobile, App);
  await act(async () => cart.addCartItem(bloodCount));
  await screen.findByText('01 Item added');
};
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test('a plan comes into the cart and goes again, and makes nobody a member before it is paid', async () => {
  await showWithTest('9700000471');
  // The plans arrive by a load of their own, so the test waits for all three before it asks for
  // them.
  await waitFor(() => expect(cart.orvanaMembershipPlans).toHaveLength(3));
  await press('UPGRADE');
  // 255 for a member and 499 for the plan that is offered first, though no patient is chosen yet.
  await screen.findByText('₹754');
  // The plan for three months costs 199, so the price becomes 255 + 199 = 454.
  await fireEvent.press(screen.getByTestId('button-plan-orvana-3'));
  await screen.findByText('₹454');
  // For two people the test costs twice as much, and the visit comes to it.
  await act(async () => {
    // The same test goes to two patients, and the charge for the visit is set by hand.
    cart.addPatientCartItem('asha', [bloodCount]);
    cart.addPatientCartItem('rohan', [bloodCount]);
    cart.setModifyHcCharges(50);
  });
  // Twice 255 for the test, 50 for the visit and 199 for the plan make 759.
  await screen.findByText('₹759');
  // Each patient saves 400 - 255 = 145, which makes 290 for two.
  screen.getByText('save ₹290');
  await press('SELECT PLAN');
  await screen.findByText('₹199 for 3 months');
  expect(screen.queryByText('UPGRADE')).toBeNull();
  // The plan is in the cart, yet the user does not count as a subscriber: these are two separate
  // flags.
  expect(cart).toMatchObject({ isOrvanaAddedToCart: true, isDiagnosticOrvanaSubscription: false });
  // The cart of medicines has nothing to do with it.
  expect(store.getState().orvanaMembership).toMatchObject({
    orvanaSubscriptionId: '',
    orvanaMembershipCharges: 0,
  });

  await fireEvent.press(screen.getByTestId('button-removePlan'));
  await screen.findByText('UPGRADE');
  expect(store.getState().orvanaMembership.isOrvanaSubscription).toBe(false);
  // Or the review of the order would put it back.
  expect(cart.selectedOrvanaPlan).toBeUndefined();
});

test('a membership that the user holds outlives the plan in the cart', async () => {
  await showWithTest('9700000472');
  await act(async () => {
    store.dispatch(setOrvanaSubscriptionId('S1'));
    resetOrvanaAddedValues(cart);
  });
  // Resetting what the plan added to the cart must leave a membership with an id of its own
  // untouched.
  expect(store.getState().orvanaMembership).toMatchObject({
    orvanaSubscriptionId: 'S1',
    isOrvanaSubscription: true,
  });
  // The store is shared by the tests, so the membership is taken away again.
  await act(async () => store.dispatch(setOrvanaSubscriptionId('')));
});

test('the summary closes with the last item, and the next one does not open it', async () => {
  await showWithTest('9700000474');
  await press('View details');
  await screen.findByText(/added to your cart$/);
  await screen.findByText(/more Recommendations?$/);
  await act(async () => cart.removeCartItem('101'));
  // The summary closes in an effect that follows the change of the count, hence the wait.
  await waitFor(() => expect(screen.queryByText(/added to your cart$/)).toBeNull());
  await act(async () => cart.addCartItem(bloodCount));
  await screen.findByText('View details');
  expect(screen.queryByText(/added to your cart$/)).toBeNull();
});

test('ordering by telephone stands above the cart where the settings offer it, and makes room', async () => {
  const asShipped = AppConfig.Configuration.DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER;
  // HOME is the callToOrderId that the page above passes, so the offer applies to it.
  const ctaDetailsDefault = { ...asShipped.ctaDetailsDefault, ctaProductPageArray: ['HOME'] };
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', { ...asShipped, ctaDetailsDefault });
  await showWithTest('9700000475');
  await screen.findByText('Call to Order');
  // The cross only makes the offer small; the call button that remains brings it back.
  await fireEvent.press(screen.getByTestId('button-cross'));
  expect(screen.queryByText('Call to Order')).toBeNull();
  await fireEvent.press(screen.getByTestId('button-call'));
  screen.getByText('Call to Order');
  updateAppConfig('DIAGNOSTICS_CITY_LEVEL_CALL_TO_ORDER', asShipped);
});
