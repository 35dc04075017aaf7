/*
 * Tries the membership page as different people see it: members, former members, someone whose
 * payment is pending, an employer's staff and customers of the partner bank. Each test uses a
 * mobile number of its own, opens the page with the params that choose the plan, presses benefits
 * and checks the alert or the page that follows. `disturb` changes the answer to one named
 * request, to bring about refusals and failures.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { storage } from '@/platform/storage';
import { resetOrvanaMembershipSlice, setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { disturb } from '../../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { joinEmployer } from '../loads/testFrame';
import { MembershipDetails } from './MembershipDetails';

const elsewhere = [
  AppRoutes.CommonWebView,
  AppRoutes.ConsultHomeScreen,
  AppRoutes.DoctorSearchListing,
  AppRoutes.HEALTH_RECORDS,
  AppRoutes.MEDICINES,
  AppRoutes.MyMembership,
  AppRoutes.TabBar,
  AppRoutes.TESTS,
  AppRoutes.BookedVaccineScreen,
  AppRoutes.VaccineTermsAndConditions,
];
const open = (mobile: string, params: object) =>
  showWidget(mobile, MembershipDetails, elsewhere, undefined, params);
/**
 * The ids end in the benefit's identifier, so one helper serves every kind of plan here.
 */
const tap = (benefit: string) => fireEvent.press(screen.getByTestId(`button-benefit-${benefit}`));
const orvana = { membershipType: 'ORVANA PLAN', comingFrom: 'Home' };

// One test puts a subscription id into the store; the reset keeps it from the tests that follow.
beforeEach(() => void store.dispatch(resetOrvanaMembershipSlice()));

test('a member sees what the plan saved, and uses its benefits', async () => {
  const mobile = '9805190001';
  await open(mobile, orvana);
  await screen.findByText('AVAILABLE BENEFITS');
  // Only the form of the date is checked, because the day itself can differ between runs.
  screen.getByText(/^Membership expires on \d\d\/\d\d\/20\d\d$/);
  await screen.findByText(/^Total Savings .*₹915\.00$/);
  expect(screen.queryByText('RENEW NOW')).toBeNull();

  await tap('orvana-medicines');
  expect(await whereItLed()).toEqual(['MEDICINES', { comingFrom: 'MembershipDetails' }]);
  await tap('orvana-free-consultation');
  await fireEvent.press(screen.getByText('PROCEED'));
  expect(await whereItLed()).toMatchObject(['DoctorSearchListing', { isOrvanaOnly: true }]);

  // Replaced so that no mail or chat app is really opened.
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValueOnce(true);
  await tap('orvana-mail');
  await waitFor(() => expect(opened).toHaveBeenLastCalledWith('mailto:second-opinion@example.com'));
  await tap('orvana-chat');
  // The closing `$` makes the phone number the last part of the link, right after the end of the
  // message.
  expect(opened).toHaveBeenLastCalledWith(expect.stringMatching(/^whatsapp:.*member\.&phone=918000000000$/));
  await toldBy(mobile, 'Orvana Benefit Clicked', { user_type: 'Repeat' });
});

test('a doctor calls four times a month, and the page knows how often is left', async () => {
  const mobile = '9805190002';
  store.dispatch(setOrvanaSubscriptionId('membership'));
  await open(mobile, orvana);
  await screen.findByText('AVAILABLE BENEFITS');
  // The counter goes from 1/4 to 4/4, so the tap after the loop is the fifth and must be refused.
  for (let call = 1; call <= 4; call++) {
    await tap('orvana-doctor-on-call');
    await fireEvent.press(await screen.findByText('PROCEED TO CONNECT'));
    await screen.findByText('You will receive the call shortly.');
    // The message has to be gone before the next round, which would otherwise find the old one and
    // take it for its own.
    await waitFor(() => expect(screen.queryByText('You will receive the call shortly.')).toBeNull());
    await screen.findByText(`${call}/4`);
  }
  await tap('orvana-doctor-on-call');
  await screen.findByText(/exhausted the monthly usage limit/);
});

test('the questions about diabetes reach the care team once; a refusal is said', async () => {
  await open('9805100111', orvana);
  await screen.findByText('AVAILABLE BENEFITS');
  // A refusal that arrives as a proper answer, not as a lost connection. The mock also keeps the
  // request, so that its content can be checked below.
  const answers = jest.fn((_request: string) => ({ data: { addDiabeticQuestionnaire: { success: false } } }));
  const reconnect = disturb('addDiabeticQuestionnaire', answers);
  const answer = async () => {
    await tap('orvana-diabetes');
    await fireEvent.press(screen.getByText('CONFIRM'));
    await fireEvent.press(screen.getByText('Type 1 Diabetes'));
    await fireEvent.press(screen.getByText('Type 2 Diabetes'));
    // The second choice replaces the first, so one radio button is checked and not two.
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    await fireEvent.press(screen.getByText('SUBMIT'));
  };
  await answer();
  await screen.findByText('Error while connecting to the Doctor, Please try again');
  // The last choice is what gets sent. No year was chosen, and it goes out as an empty text.
  expect(answers.mock.calls[0]?.[0]).toContain('"diabetic_type":"Type 2 Diabetes","diabetic_year":""');
  await fireEvent.press(screen.getByText('OK, GOT IT'));
  // From here on the request gets its usual answer, and the same steps must succeed.
  reconnect();
  await answer();
  await screen.findByText('Your information has been submitted');
  expect(screen.queryByText('SUBMIT')).toBeNull();
});

test('whoever was a member can renew, and uses no benefit', async () => {
  await open('9899700464', orvana);
  await screen.findByText('Membership has expired');
  await tap('orvana-medicines');
  // The benefit is still listed after the plan has expired, but pressing it must not leave the
  // page.
  expect(screen.queryByText('Elsewhere')).toBeNull();
  await fireEvent.press(screen.getByText('RENEW NOW'));
  expect(await whereItLed()).toMatchObject(['CommonWebView', { helpButton: true, source: 'Home' }]);
});

test('whoever still waits for the bank is no member yet', async () => {
  const benefits = [
    { _id: 'medicines', cta_action: { type: 'REDIRECT', meta: { action: 'PHARMACY_LANDING' } } },
  ];
  // The end date lies far ahead, so only the pending status can keep this plan from counting as
  // active.
  const plan = {
    _id: 'p1',
    status: 'payment_pending',
    subscriptionEndDate: '2099-01-01T00:00:00Z',
    benefits,
  };
  disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', () => ({
    data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response: { VELORA: [plan] } } },
  }));
  await open('9700000469', orvana);
  await screen.findByText('AVAILABLE BENEFITS');
  // The pattern would match "Membership expires on" as well as "Membership has expired"; neither
  // may be said while the payment is open.
  expect(screen.queryByText(/^Membership /)).toBeNull();
});

test("an employer's plan: vaccinations, and a doctor who calls", async () => {
  const mobile = '9700000465';
  const { client } = await signInForTests(mobile);
  // Joined before the page opens, so that the plan is already there when the page asks for it.
  await joinEmployer(client, mobile);
  await open(mobile, { membershipType: 'Corporate Care', planId: 'corporate-care', isCorporatePlan: true });
  await screen.findByText('Dedicated benefits for You');
  // The id isn't known beforehand; any text that is not empty will do.
  const plan = { subscriptionId: expect.stringMatching(/./) };
  await tap('corporate-vaccination');
  expect(await whereItLed()).toEqual(['VaccineTermsAndConditions', plan]);
  // Without this note the benefit led to the terms. With it, the same press goes straight to the
  // booked vaccines.
  await storage.set('hasAgreedVaccineTnC', 'yes');
  await tap('corporate-vaccination');
  expect(await whereItLed()).toEqual(['BookedVaccineScreen', plan]);

  await tap('corporate-doctor-on-call');
  await fireEvent.press(await screen.findByText('PROCEED TO CONNECT'));
  await screen.findByText('You will receive the call shortly.');
});

test('the plan of the partner bank, and what the next ones ask for', async () => {
  const mobile = '9800000467';
  await open(mobile, { membershipType: 'SILVER+ PLAN' });
  await screen.findByText('EXPLORE NOW');
  await fireEvent.press(screen.getByText('OPEN'));
  expect((await whereItLed())?.[0]).toBe('HEALTH RECORDS');
  await toldBy(mobile, 'VARA Digitization PHR Click', { Plan: 'SILVER' });
  await fireEvent.press(screen.getByText('Benefits Consumed'));
  // A plain string has to match the whole text, so an "UNLIMITED" would not be counted here.
  expect(screen.getAllByText('LIMITED')).toHaveLength(1);
  expect(screen.queryByText('UNLIMITED')).toBeNull();

  await open(mobile, { membershipType: 'PLATINUM+ PLAN', source: 'Menu' });
  await fireEvent.press(await screen.findByText('AVAIL NOW'));
  expect(screen.getByTestId('availNow')).toHaveTextContent(
    /100000 or more .* unlock Platinum\+ plan membership/,
  );
  await fireEvent.press(screen.getByTestId('button-closePopup'));
  await fireEvent.press(screen.getByLabelText('Back'));
  // The source given on opening is handed on when the user goes back.
  expect(await whereItLed()).toEqual(['MyMembership', { source: 'Menu', comingFrom: 'MembershipDetails' }]);
});

test('what cannot be loaded is said, and the page keeps what it says to everybody', async () => {
  // This failure is told by the system's alert, which is caught here instead of shown.
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', 'noConnection');
  await open('9800000468', orvana);
  await waitFor(() => expect(told).toHaveBeenCalled());
  // The benefits and questions still appear without the user's plans, but nothing may be said
  // about a membership that could not be looked up.
  await screen.findByText('AVAILABLE BENEFITS');
  screen.getByText('FREQUENTLY ASKED QUESTIONS');
  expect(screen.queryByText(/^Membership /)).toBeNull();
});
