/*
 * Runs the hook behind the membership page inside the app's providers and checks what it returns,
 * what it puts into the shared data and which event it sends. `open` shows a small page that
 * copies both results into `shown` and `shared`, and resolves once the hook has stopped loading,
 * so tests read the two variables only after it.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from '../../../../jest/showScreen';
import { toldBy } from '../../../../jest/showWidget';
import { signInForTests } from '../../../../jest/signIn';
import { joinEmployer } from './testFrame';
import { useMembershipDetails, type MembershipOpening } from './useMembershipDetails';

let shown: ReturnType<typeof useMembershipDetails>;
let shared: ReturnType<typeof useAppCommonData>;

async function open(mobile: string, opening: MembershipOpening) {
  function Page() {
    const details = useMembershipDetails(opening);
    const app = useAppCommonData();
    // Without a dependency list the effect runs after each render of the page, so both variables
    // follow later updates too.
    useEffect(() => {
      shown = details;
      shared = app;
    });
    return <Text>{details.isLoading ? 'loading' : 'loaded'}</Text>;
  }
  await showTo(mobile, () => (
    <ConsultDataProvider>
      <Page />
    </ConsultDataProvider>
  ));
  // Covers the plans and the employer's page, but not the savings: they do not count towards
  // `isLoading`, so the test that needs them waits again.
  await screen.findByText('loaded');
}

test('a member sees the plan, what it saved and the calls that are left', async () => {
  // `isExpired: true` is wrong on purpose. The plan that is held decides, and the opening is
  // believed only where no such plan is found.
  await open('9805100002', { membershipType: 'ORVANA PLAN', isExpired: true, orvanaEventSource: 'Home' });
  expect(shown).toMatchObject({ isExpired: false, planName: 'ORVANA PLAN' });
  await waitFor(() => expect(shared.totalOrvanaSavings?.callsTotal).toBeGreaterThan(0));
  expect(shared.totalOrvanaSavings).toMatchObject({ callsUsed: expect.any(Number) });
  expect(shared.orvanaSubscription).toMatchObject({ name: 'ORVANA PLAN' });
  await toldBy('9805100002', 'Orvana membership page viewed', {
    navigation_source: 'Home',
    user_type: 'Repeat',
  });
});

test("an employer's page leaves the plan as it is", async () => {
  const mobile = '9700000432';
  const { client } = await signInForTests(mobile);
  await joinEmployer(client, mobile);
  await open(mobile, { membershipType: 'Corporate Care', planId: 'corporate-care', isCorporatePlan: true });
  expect(shown.corporatePage).toMatchObject({
    corporateName: 'Example Industries',
    packFAQs: [{ faqQuestion: 'Does my employer see my health data?' }],
    packageBenefitData: expect.arrayContaining([
      expect.objectContaining({ benefitCTAAction: 'SPECIALITY_LISTING' }),
    ]),
  });
  expect(shown.corporatePlan?.benefits.length).toBeGreaterThan(0);
  expect(shared.corporateSubscriptions).toEqual([shown.corporatePlan]);
});

test('the page of an employer that cannot be loaded is said', async () => {
  // Sends the request for page content to a local address where it fails, while the plans still
  // come from the usual back end.
  jest.replaceProperty(AppConfig.Configuration, 'DRUPAL_CONFIG', ['http://127.0.0.1:9', '']);
  await open('9805100004', { planId: 'corporate-care', isCorporatePlan: true });
  expect(await screen.findByText('Something went wrong, please try again later')).toBeOnTheScreen();
});
