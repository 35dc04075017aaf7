/*
 * Shows the page with the user's plans and checks it from the outside: the texts on it, where a
 * press leads, and which events and alerts come of it. Most tests sign in a number whose plans the
 * test back end knows; `disturb` steps in for the one query of the plans where a failure, a count
 * or a made-up answer is needed. Subscriptions in the store outlive a test and are therefore reset
 * before each.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { tellNews } from '@/common/news';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../jest/showScreen';
import { planBuyer } from '../../../../jest/planBuyer';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import * as files from '@/platform/files';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { setMembershipPlans } from '@/store/orvanaMembership/slice';
import { resetSubscriptions } from '@/store/subscriptions/slice';
import { store } from '@/store/store';
import { MyMembership } from './MyMembership';

/**
 * The opening bracket is part of the text so that the longer query name, which goes on with `V2`,
 * does not contain it.
 */
const QUERY = 'GetAllUserSubscriptionsWithPlanBenefits(';
const NONE = 'You do not have any Membership Subscriptions currently';

const Page = () => (
  <DiagnosticsCartProvider>
    <MyMembership />
  </DiagnosticsCartProvider>
);
const open = (mobile: string) => showWidget(mobile, Page, [AppRoutes.MembershipDetails]);

/**
 * Replaces the system alert and records the calls, so that a test can tell whether the user was
 * told of a failure.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => {
  // Forgets the calls of the test before but keeps the empty implementation, so no real alert
  // comes back.
  told.mockClear();
  store.dispatch(resetSubscriptions());
});

test('a member finds the plan, its end and the way to its page', async () => {
  const mobile = '9800090009';
  await open(mobile);
  await screen.findByText('ORVANA PLAN');
  screen.getByText(/^Your membership will expire on 20\d\d-\d\d-\d\d$/);
  expect(screen.getAllByText(/doctor|medicines|tests/i)).toHaveLength(3);
  screen.getByText('ACTIVATE CORPORATE MEMBERSHIP');
  await fireEvent.press(screen.getByText('VIEW DETAILS'));
  const [route, params] = (await whereItLed())!;
  expect([route, params]).toMatchObject([
    'MembershipDetails',
    { membershipType: 'ORVANA PLAN', isActive: true, isExpired: false, isCorporatePlan: false },
  ]);
  await toldBy(mobile, 'App orvana - MyMembership - View Details', {
    navigation_source: 'MyAccount',
    member_type: 'active',
    'Orvana Member': 'Yes',
  });
});

test('the usual plan is offered while a renewal is due, and no more once it was bought on another phone', async () => {
  const mobile = '9899800456';
  // Another page has loaded the plans before.
  store.dispatch(setMembershipPlans([{ subPlanId: 'orvana-12' }]));
  await open(mobile);
  // The sale has to be open first; otherwise the last check would also pass on a page where it
  // never appeared.
  await waitFor(() => expect(screen.getByTestId('button-membershipPlans')).toBeEnabled());
  // The purchase is made past the page, with none of its buttons pressed, so the page has to
  // notice the new plan by itself.
  const { buy, begin } = await planBuyer(mobile);
  await begin(await buy(), 199);
  await waitFor(() => expect(screen.queryByTestId('button-closeMembershipPlans')).toBeNull());
});

test('who has no plan is told so', async () => {
  await open('9700000455');
  expect(await screen.findByText(NONE)).toBeTruthy();
});

test('a member without a connection is not told to have no plan, may activate one, and sees them once there is a connection', async () => {
  const reconnect = disturb(QUERY, 'noConnection');
  await open('9800000454');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  await screen.findByText('ACTIVATE CORPORATE MEMBERSHIP');
  // Plans that failed to load are unknown, which is not the same as having none.
  expect(screen.queryByText(NONE)).toBeNull();
  reconnect();
  await act(async () => tellNews());
  await screen.findByText('ORVANA PLAN');
});

test('the plans are asked for once a visit, not again on the way back from one of them', async () => {
  await open('9805100293');
  await screen.findByText('ORVANA PLAN');
  const askedAgain = jest.fn();
  // Set up only after the first load, so the mock counts nothing but queries made later in the
  // visit.
  disturb(QUERY, askedAgain);
  await fireEvent.press(screen.getByText('VIEW DETAILS'));
  await whereItLed();
  screen.getByText('ORVANA PLAN');
  expect(askedAgain).not.toHaveBeenCalled();
});

test('a plan that has ended, and one of an employer with an invoice that cannot be had', async () => {
  // The second button names an action that the app is expected not to know, and must therefore be
  // missing from the card.
  const details = {
    cta_details: [
      { label: 'USE', mobile_action: 'MembershipDetails' },
      { label: 'NEWER', mobile_action: 'Newer' },
    ],
  };
  // Builds an employer's plan that differs only in id, status and what `more` adds. Six o'clock
  // UTC falls on 30 September from UTC-6 to UTC+14, so the expected date holds in nearly every
  // time zone.
  const plan = (id: string, status: string, more: object) => ({
    _id: id,
    status,
    group_plan: { name: id, plan_id: id, meta: { is_corporate_plan: true } },
    aggregated_end_date: '2025-09-30T06:00:00.000Z',
    membership_card_details: details,
    benefits: [],
    ...more,
  });
  const subscriptions = [
    plan('Former', 'DISABLED', {}),
    plan('Present', 'ACTIVE', { payment_reference: { invoice_url: 'https://files.test/1' } }),
  ];
  disturb(QUERY, () => ({ data: { GetAllUserSubscriptionsWithPlanBenefits: { subscriptions } } }));
  jest.spyOn(files, 'saveFile').mockRejectedValue(new Error('No connection'));
  await open('9700000455');
  await screen.findByText('Former');
  screen.getByText('Your membership expired on 2025-09-30');
  expect(screen.queryByText('ACTIVATE CORPORATE MEMBERSHIP')).toBeNull();
  expect(screen.queryByText('NEWER')).toBeNull();

  // Both cards have a USE button, and they appear in the order of the answer: the ended plan
  // first, then the active one.
  const [former, present] = screen.getAllByText('USE');
  await fireEvent.press(former!);
  // An employer's plan that has ended gets no handler, so the press must lead nowhere.
  expect(screen.queryByText('Elsewhere')).toBeNull();
  await fireEvent.press(screen.getByText('Invoice'));
  await waitFor(() => expect(files.saveFile).toHaveBeenCalledTimes(1));
  // The spinner has to go away after a failed download too, or the page would stay blocked.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(told).not.toHaveBeenCalled();
  await fireEvent.press(present!);
  expect((await whereItLed())?.[1]).toMatchObject({ isCorporatePlan: true });
});
