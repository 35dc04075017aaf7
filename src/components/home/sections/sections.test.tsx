/*
 * Exercises home sections and the popups around them through what a user sees and taps. Most tests
 * mount a widget with showWidget under a mobile number, then check the texts, the route reported
 * by whereItLed or the event reported by toldBy. Some first change the shared store or disturb a
 * named request to reach a special case. The store is one object for the whole file, so a test
 * sets the values it depends on.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { storePage } from '@/helpers/storePage';
import { useAppCommonData, type AppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { disturb } from '../../../../jest/showScreen';
import { AppConfig } from '@/config/AppConfig';
import { settings } from '@/config/settings';
import { setMembershipPlans, setShowOrvanaPlans } from '@/store/orvanaMembership/slice';
import { setReferralGlobalData, setReferralMainBanner } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { HomeContext, type HomeState } from '../HomeContext';
import { HomeBannerCarousel } from './HomeBannerCarousel';
import { OrvanaHomeBanner } from './OrvanaHomeBanner';
import { ReferralBanner } from '@/components/shared/referral/ReferralBanner';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { UpdateAppPopup } from '@/components/shared/homePages/UpdateAppPopup';
import { useConsultShortcuts } from './useConsultShortcuts';
import { VaraConnectPopup } from '@/components/shared/plans/VaraConnectPopup';
import { Text } from '@/components/ui/Text';

// Puts back spied functions, so that the failing Linking.openURL of one test does not reach the
// next.
afterEach(() => jest.restoreAllMocks());

test('invites to refer friends, and opens the link only with a campaign', async () => {
  await showWidget('9800300221', ReferralBanner, [AppRoutes.ShareReferLink]);
  // With no referral data at all the banner falls back to fixed amounts, 2000 to earn and 100 for
  // friends.
  await act(() => {
    store.dispatch(setReferralGlobalData(null));
    store.dispatch(setReferralMainBanner(null));
  });
  screen.getByText('Refer & Earn up to ₹2000');
  screen.getByText('Your friends get ₹100 on signup');
  // One value feeds both texts: "500" replaces the 2000 as well as the 100.
  await act(() => store.dispatch(setReferralGlobalData({ refereeInitialsEarnAmount: '500' })));
  screen.getByText('Refer & Earn up to ₹500');
  screen.getByText('Your friends get ₹500 on signup');

  // Without the campaign a tap must not lead on, but it is still told as an event. Waiting for
  // that event first gives the tap time to act before the test looks for another page.
  const repair = disturb('getCampaignInfo', 'noConnection');
  await fireEvent.press(screen.getByTestId('button-referralBanner'));
  await toldBy('9800300221', 'Referral Homepage Banner Clicked', {
    'Nav src': 'Homepage',
  });
  expect(screen.queryByText('Elsewhere')).toBeNull();
  repair();
  // The same tap works once the request does, so a failure does not block the banner for good. The
  // campaign and reward ids must be in the store by then; any text that is not empty will do.
  await fireEvent.press(screen.getByTestId('button-referralBanner'));
  expect(await whereItLed()).toEqual([AppRoutes.ShareReferLink, { comingFrom: 'Homepage' }]);
  expect(store.getState().referralProgram).toMatchObject({
    campaignId: expect.stringMatching(/./),
    rewardId: expect.stringMatching(/./),
  });
});

test('offers the second plan of the membership, and names no price that it cannot know', async () => {
  const mobile = '9900300222';
  // A single plan leaves no second one to offer, so the card must say that price and duration are
  // missing and not show the 99 of the first plan.
  const plan: MembershipPlan = { subPlanId: 'a', price: 99, durationInMonth: 3 };
  await act(() => store.dispatch(setMembershipPlans([plan])));
  await showWidget(mobile, () => <OrvanaHomeBanner comingFrom="HomeScreen" />, [AppRoutes.CommonWebView]);
  screen.getByText('Buy Orvana @ ₹Unable to Load for Unable to Load months');
  // An empty list, unlike a list of one, ends in a real offer. It takes a moment to appear, hence
  // findByText and not getByText.
  await act(() => store.dispatch(setMembershipPlans([])));
  await screen.findByText('Buy Orvana @ ₹299 for 6 months');

  await fireEvent.press(screen.getByTestId('button-BUY NOW'));
  expect(await whereItLed()).toEqual([
    AppRoutes.CommonWebView,
    expect.objectContaining({ url: AppConfig.Configuration.ORVANA_LANDING_URL, helpButton: true }),
  ]);
  await toldBy(mobile, 'Orvana Section Renew Now Clicked', {
    'Membership State': 'New User',
  });
});

test('shows the plans of the membership when another screen asks for them', async () => {
  await showWidget('9900300225', () => (
    <DiagnosticsCartProvider>
      <OrvanaHomeBanner comingFrom="HomeScreen" />
    </DiagnosticsCartProvider>
  ));
  // Stands in for the other screen: the flag in the store is all that it sets. The banner offers
  // by default, so the flag alone opens the plans.
  await act(() => store.dispatch(setShowOrvanaPlans(true)));
  await screen.findByText('Orvana Membership Plans');
  await fireEvent.press(screen.getByTestId('button-closeMembershipPlans'));
  // Closing must clear the flag in the store, or the plans would stay open.
  expect(store.getState().orvanaMembership.showOrvanaPlans).toBe(false);
});

/** Home before its banners turn, as a purchase of a membership has led there. */
const homeAfterPurchase = {
  isActivated: true,
  isBannerPlaceholderShown: true,
  bannerFirstImage: { banner: `${settings.localBackend}/nothing.png` },
} as HomeState;

// The placeholder flag is set on purpose. Activation together with the payment status "success"
// makes isGreeted true, so the carousel is mounted although home still waits for banners.
test('welcomes a new member at once, before the banners turn', async () => {
  const Home = () => (
    <HomeContext value={homeAfterPurchase}>
      <HomeBannerCarousel />
    </HomeContext>
  );
  await showWidget('9800300229', Home, [], undefined, { paymentStatus: 'success' });
  expect(await screen.findByText('Orvana Membership Activated!')).toBeOnTheScreen();
});

test('what a banner has opened stays when the banners are gone', async () => {
  // No placeholder and no activation, so the carousel mounts straight away.
  const home = { isActivated: false, isBannerPlaceholderShown: false } as HomeState;
  // Records the shared app data on every render. The last call holds the current setBannerData,
  // with which the test can add and remove banners from outside.
  const shared = jest.fn<void, [AppCommonData]>();
  function Home() {
    shared(useAppCommonData());
    return (
      <DiagnosticsCartProvider>
        <HomeContext value={home}>
          <HomeBannerCarousel />
        </HomeContext>
      </DiagnosticsCartProvider>
    );
  }
  await showWidget('9900300230', Home);
  // A banner whose tap offers an upgrade. Its _id "join" returns in the test ID
  // "button-banner-join".
  const cta_action = { type: 'REDIRECT', meta: { action: 'UPGRADE_ORVANA' } };
  await act(() =>
    shared.mock.lastCall![0].setBannerData([{ _id: 'join', banner_display_type: 'banner', cta_action }]),
  );
  await fireEvent.press(await screen.findByTestId('button-banner-join'));
  await screen.findByText('Orvana Membership Plans');
  // Taking away the banner that opened the plans must not close them.
  await act(() => shared.mock.lastCall![0].setBannerData([]));
  expect(screen.getByText('Orvana Membership Plans')).toBeOnTheScreen();
});

/**
 * Hooks run only inside a component, so this one puts the two handlers on plain texts that can be
 * tapped.
 */
function Shortcuts() {
  const { onHospitalVisitPress, onVideoConsultPress } = useConsultShortcuts();
  return (
    <>
      <Text onPress={onHospitalVisitPress}>Visit</Text>
      <Text onPress={onVideoConsultPress}>Video</Text>
    </>
  );
}

test('opens consultations in the way that was tapped', async () => {
  const mobile = '9700300223';
  // Stores the campaign "poster" as if left over from an earlier link.
  await showWidget(mobile, Shortcuts, [AppRoutes.ConsultHomeScreen], {
    UTM_PARAMS: JSON.stringify({ utmSource: 'poster' }),
  });
  await fireEvent.press(screen.getByText('Visit'));
  // Both ways open the same route and differ in this flag alone: false for the visit, true for the
  // video.
  const params = (isOnlineConsultMode: boolean) => ({ isOnlineConsultMode, consultTypeCta: 'Secondary' });
  expect(await whereItLed()).toEqual([AppRoutes.ConsultHomeScreen, params(false)]);
  // The page was not opened by a link, so the campaign of an earlier one is not told.
  expect(await toldBy(mobile, 'Consult Hospital Visit clicked')).not.toHaveProperty('utmSource');
  await fireEvent.press(screen.getByText('Video'));
  expect(await whereItLed()).toEqual([AppRoutes.ConsultHomeScreen, params(true)]);
});

// Covers an answer with an address of its own and one with null, where the tap must open
// storePage() instead.
test.each(['https://store.test/app', null])(
  'an outdated version leads to the update alone, at %s',
  async (redirectURI) => {
    // Opening the store fails here. The popup must survive that and stay, which the last line
    // checks by its heading.
    const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No store'));
    const answer = { message: 'Please update.', redirectURI };
    await render(<UpdateAppPopup depricatedAppData={{ data: { isAppVersionDeprecated: answer } }} />);
    screen.getByText('Please update.');
    await fireEvent.press(screen.getByText('Update now'));
    expect(openURL).toHaveBeenLastCalledWith(redirectURI ?? storePage());
    screen.getByText('Update your app');
  },
);

// Each row pairs a fault with the text it must lead to: no connection leaves the outcome open,
// while an answer with success false is a definite failure.
test.each<[RegExp, Parameters<typeof disturb>[1]]>([
  [/cannot tell yet whether a doctor will call/, 'noConnection'],
  [/could not connect to the doctor/, () => ({ data: { initiateCallForPartner: { success: false } } })],
])('has a doctor call once, and otherwise says %s', async (text, fault) => {
  const close = jest.fn();
  const Popup = () => (
    <VaraConnectPopup benefitId="orvana-doctor-on-call" userSubscriptionId="" onClose={close} />
  );
  await showWidget('9800300224', Popup);
  await fireEvent.press(screen.getByText('PROCEED TO CONNECT'));
  await screen.findByText('You will receive the call shortly.');
  // The good news must be readable for a while before the popup closes itself, and then it closes
  // exactly once.
  expect(close).not.toHaveBeenCalled();
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));

  // A lost answer must still end in the good news, unlike the missing connection in the table
  // above.
  disturb('initiateCallForPartner', 'lostAnswer');
  await showWidget('9800300224', Popup);
  await fireEvent.press(screen.getByText('PROCEED TO CONNECT'));
  await screen.findByText('You will receive the call shortly.');

  // A fresh popup for the fault of this row, since the one before has already been used.
  await showWidget('9800300224', Popup);
  disturb('initiateCallForPartner', fault);
  await fireEvent.press(screen.getByText('PROCEED TO CONNECT'));
  await screen.findByText(text);
});
