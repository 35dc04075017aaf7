/*
 * Tests the page of a held package, the page that cancels it, the help line and the layout of the
 * doctors. The tests that sign a member in use a different mobile number for each scenario, so a
 * package bought or cancelled in one does not count in another. disturb changes how a named call
 * is answered until the function it returns is called, and whereItLed gives the route and the
 * params that a press led to. A listener to Back, renewed around each test, counts how often a
 * page was left.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { completeOrder } from '@/components/shared/payment/completeOrder';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { subscribe } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { orderPackage } from '../checkout/purchase';
import type { PackageSubscription } from '../types';
import { isGivenBack } from '../usablePackage';
import { ConsultPackageCancellation } from './cancellation/ConsultPackageCancellation';
import { ConsultPackagePostPurchase } from './page/ConsultPackagePostPurchase';
import { CustomerSupportDialer } from './page/CustomerSupportDialer';
import { inTwoRows } from './page/model';

const back = jest.fn();
let forget: () => void;
beforeEach(() => {
  forget = subscribe(PubSubTypes.Back, back);
});
// Without both steps a Back from one test would still count in the next, where exact numbers of
// calls are expected.
afterEach(() => {
  forget();
  back.mockClear();
});

const routes = [AppRoutes.ConfirmPackageConsult, AppRoutes.DoctorDetails];

/** Shows the package that a member holds. */
const show = (mobile: string, subPlanId = 'family-doctor-single') =>
  showWidget(mobile, ConsultPackagePostPurchase, routes, {}, { subPlanId });

/**
 * Signs the member in and reads the packages directly, past the page, so that tests can compare
 * ids and counts. The query takes the number with +91, the sign-in without it. packages is the
 * list inside response and not a copy.
 */
async function packagesOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getUserSubscriptions(client, `+91${mobile}`);
  const response = data.GetAllUserSubscriptionsWithPlanBenefitsV2!.response as Record<string, unknown>;
  return { client, response, packages: response.VELORA_CONSULT as PackageSubscription[] };
}

test('a consultation is booked for whoever is chosen, and a doctor is booked again', async () => {
  const mobile = '9829104001';
  const held = (await packagesOf(mobile)).packages[0]!;
  await show(mobile);
  await screen.findByText('3/ 4 left');
  await userEvent.press(screen.getByLabelText(/^BOOK CONSULTATION: /));
  await userEvent.press(screen.getByText('Rohan Rao'));
  await userEvent.press(screen.getByTestId('button-Submit'));
  // The ids must be those of the package read before the page was shown, and the patient must be
  // the one picked in the selector, not the member who signed in.
  expect(await whereItLed()).toEqual([
    AppRoutes.ConfirmPackageConsult,
    expect.objectContaining({
      benefitId: held.benefits![0]!._id,
      subscriptionId: held.subscription_id,
      patient: expect.objectContaining({ firstName: 'Rohan' }),
    }),
  ]);

  // The first press fails for want of a connection and must end in an alert; after end() the same
  // button must work, so a failure does not leave it blocked.
  const end = disturb('getDoctorNextAvailableSlot', 'noConnection');
  await userEvent.press(await screen.findByTestId('button-consultedDoctor'));
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  await userEvent.press(screen.getByTestId('button-alert'));
  end();
  await userEvent.press(screen.getByTestId('button-consultedDoctor'));
  // A doctor seen before leads straight to the confirmation, without the patient selector in
  // between.
  const [name, params] = (await whereItLed())!;
  expect(name).toBe(AppRoutes.ConfirmPackageConsult);
  expect(params).toMatchObject({
    benefitId: held.benefits![0]!._id,
    doctor: { displayName: expect.any(String) },
  });
});

test('what is used up is not booked: its doctor is shown', async () => {
  const mobile = '9829104002';
  const { response, packages } = await packagesOf(mobile);
  // packages points into response, so this change is also in the answer served below: 4 of 4 used,
  // 0 remaining, shown as '0/ 4 left'.
  packages[0]!.benefits![0]!.attribute_type = { total: 4, used: 4, remaining: 0 };
  disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', () => ({
    data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response } },
  }));
  await show(mobile);
  await screen.findByText('0/ 4 left');
  expect(screen.getByLabelText(/^BOOK CONSULTATION: /)).toBeDisabled();
  await userEvent.press(await screen.findByTestId('button-consultedDoctor'));
  expect((await whereItLed())![0]).toBe(AppRoutes.DoctorDetails);
});

test('a package that is gone is said, and leads back', async () => {
  await show('9829104003', 'womens-care-single');
  await screen.findByText(/^Seems like the plan dosen't exists anymore/);
  // With no package held, the header gets no menu, as there would be nothing to cancel.
  expect(screen.queryByLabelText('Options')).toBeNull();
  await userEvent.press(screen.getByTestId('button-alert'));
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
});

test('whoever comes back to a package that does not load again learns it', async () => {
  await show('9829104007');
  await userEvent.press(await screen.findByLabelText(/^BOOK CONSULTATION: /));
  await userEvent.press(screen.getByText('Rohan Rao'));
  await userEvent.press(screen.getByTestId('button-Submit'));
  // Begins only after the first load has brought up the page, so it is the load on coming back
  // that fails.
  const end = disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', 'noConnection');
  await whereItLed();
  await screen.findByText("Couldn't load the plan details. Please check internet connection.");
  end();
  await userEvent.press(screen.getByTestId('button-alert'));
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
});

describe('giving a package back', () => {
  // Shared by the tests of this block and not cleared between them: the refusal leaves it
  // uncalled, and the single call expected at the end builds on that.
  const done = jest.fn();

  async function showCancellation(mobile: string, subscriptionId: string) {
    const params = { subscriptionId, onSubscriptionCancelled: done };
    await showWidget(mobile, ConsultPackageCancellation, [], {}, params);
    await userEvent.press(screen.getByTestId('button-CANCEL SUBSCRIPTION'));
  }

  test('a refusal is said', async () => {
    const mobile = '9829104004';
    const { packages } = await packagesOf(mobile);
    await showCancellation(mobile, packages[0]!.subscription_id!);
    await screen.findByText("Couldn't cancel subscription. Please try again.");
    expect(done).not.toHaveBeenCalled();
  });

  // An expired package is over as well, but must not pass for a cancelled one: the cancellation
  // page would then report a success that never happened.
  test.each([
    ['runs', 'active', false],
    ['has expired', 'disabled', false],
    ['was cancelled', 'CANCELLED', true],
  ])('one that %s', (_, status, expected) => {
    expect(isGivenBack({ VELORA_CONSULT: [{ subscription_id: 'one', status }] }, 'one')).toBe(expected);
  });

  test('it is done once, also when the answer is lost, and leads on once', async () => {
    const mobile = '9829104005';
    const { client } = await packagesOf(mobile);
    // Buys a package just for this test, so that the member holds two and the cancellation has to
    // leave exactly one.
    const { subscriptionId, paymentId } = await orderPackage(client, {
      buyer: { id: '', mobileNumber: `+91${mobile}` },
      packageId: 'onetap-doctor',
      planId: 'onetap-doctor-single',
      amount: 299,
    });
    // Credits of 299 match the full amount of the order, and the new package counts among those
    // held afterwards.
    await completeOrder(client, paymentId, { credits: 299 });
    expect((await packagesOf(mobile)).packages).toHaveLength(2);

    // The server carries the cancellation out although its answer is lost, as the count falling to
    // one below shows. The page can therefore learn of the success only by reading the
    // subscriptions.
    const end = disturb('mutation CancelSubscription', 'lostAnswer');
    await showCancellation(mobile, subscriptionId);
    await screen.findByText('Package cancelled successfully.');
    end();
    expect((await packagesOf(mobile)).packages).toHaveLength(1);
    await userEvent.press(screen.getByTestId('button-alert'));
    expect(done).toHaveBeenCalledTimes(1);
    // The given callback takes the place of the page's own way back; if both ran, the user would
    // be led away twice.
    expect(back).not.toHaveBeenCalled();
  });
});

// The two numbers stand on either side of the limit: seven digits are shown but not dialled, eight
// are dialled.
test.each([
  ['1234567', 0],
  ['12345678', 1],
])('the help line %s is called %d times', async (contact, times) => {
  const call = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await showWidget('9829104006', function HelpLine() {
    const { setOneTapExotelCustomerSupport: set } = useAppCommonData();
    // Set in an effect because the state of a provider must not be changed while another component
    // renders.
    useEffect(() => set({ contact }), [set]);
    return <CustomerSupportDialer />;
  });
  await userEvent.press(await screen.findByText(contact));
  // One comparison covers both cases: times 0 gives an empty list, so no call may have been made,
  // and times 1 gives one call with the tel: address.
  expect(call.mock.calls).toEqual(Array.from({ length: times }, () => [`tel:${contact}`]));
  call.mockRestore();
});

test('five doctors stand in three columns', () => {
  // The first row takes the larger half: 5 / 2 rounded up is 3, which leaves two for the second.
  expect(inTwoRows([1, 2, 3, 4, 5])).toEqual([
    [1, 2, 3],
    [4, 5],
  ]);
});
