/*
 * Drives the carousel by tapping it: a wrapper renders it with the app's shared data, a test puts
 * one banner into that data, presses it and checks the route, popup or analytics event that
 * follows. The helpers share the banner id b1 and the two mocks, so showWidget must have rendered
 * the wrapper before show can set any data.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { toOrvanaPlan } from '@/helpers/membership/heldPlans';
import { useAppCommonData, type AppCommonData } from '@/providers/AppCommonData';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { AppRoutes } from '@/common/routes';
import { showWidget, toldBy, whereItLed } from '../../../../../../jest/showWidget';
import { AppConfig } from '@/config/AppConfig';
import { CarouselBanners } from './CarouselBanners';
import type { Banner } from './types';

/**
 * Receives the shared data at each render of Banners, which lets a test outside React read it and
 * call its setters.
 */
const shared = jest.fn<void, [AppCommonData]>();
/**
 * Takes the newest render's data. It throws while Banners has not rendered yet, as lastCall is
 * then undefined.
 */
const app = () => shared.mock.lastCall![0];
const tell = jest.fn();

function Banners() {
  shared(useAppCommonData());
  return (
    <CarouselBanners
      from="HOME"
      source="HOME"
      orvanaEventSource="Landing Home Page banners"
      postHomeBannerEvent={tell}
    />
  );
}

/**
 * Replaces the banner list with a card, which the carousel filters out, and the banner b1. The
 * fields of more are spread last, so a cta_action in it replaces the whole default one, url
 * included.
 */
const show = (type: string, meta: object, more?: Banner) =>
  act(() =>
    app().setBannerData([
      { _id: 'card', banner_display_type: 'card' },
      {
        _id: 'b1',
        banner_display_type: 'banner',
        banner: 'a.png',
        cta_action: { type, meta, url: '' },
        ...more,
      },
    ]),
  );
const tap = () => fireEvent.press(screen.getByTestId('button-banner-b1'));

const { VARA_HEALTHY_LIFE_URL } = AppConfig.Configuration;
const page = (url: string) => ({ type: 'WEB_VIEW', meta: { action: 'ABSOLUTE_URL' }, url });

test('each banner leads where the operator wants', async () => {
  const routes = [
    AppRoutes.CommonWebView,
    AppRoutes.ConsultHomeScreen,
    AppRoutes.CovidScan,
    AppRoutes.DealPageWebView,
    AppRoutes.DoctorSearchListing,
    AppRoutes.MedicineListing,
    AppRoutes.MembershipDetails,
    AppRoutes.TabBar,
    AppRoutes.TestDetails,
  ];
  await showWidget('9800300231', Banners, routes);
  expect(screen.queryByTestId(/^button-banner/)).toBeNull();

  const category = { category_id: '5', category_name: 'Devices' };
  // A row holds type, meta, expected route, some of its params and, for web pages, the url. An
  // address ending in /deal/12 contains "deal", so the deal page opens with dealId 12, whereas the
  // type OTHER takes /test/7 to the test with itemId 7.
  const cases: [type: string, meta: object, route: string, params: object, url?: string][] = [
    ['REDIRECT', { action: 'SPECIALITY_LISTING' }, AppRoutes.ConsultHomeScreen, {}],
    [
      'Cardiology',
      { action: 'SPECIALITY_LISTING' },
      AppRoutes.DoctorSearchListing,
      { specialities: ['Cardiology'] },
    ],
    ['REDIRECT', { action: 'MEMBERSHIP_DETAIL' }, AppRoutes.CovidScan, { covidUrl: VARA_HEALTHY_LIFE_URL }],
    [
      'REDIRECT',
      { action: 'MEMBERSHIP_DETAIL_ORVANA' },
      AppRoutes.MembershipDetails,
      { comingFrom: 'HOME banners' },
    ],
    [
      'REDIRECT',
      { app_action: 'MEDICINE_LISTING', ...category },
      AppRoutes.MedicineListing,
      { title: 'Devices' },
    ],
    ['REDIRECT', { action: 'MEDICINE_LISTING' }, AppRoutes.TabBar, {}],
    ['WEB_VIEW', page('').meta, AppRoutes.DealPageWebView, { dealId: '12' }, 'https://a.test/deal/12'],
    ['WEB_VIEW', page('').meta, AppRoutes.CommonWebView, { url: 'https://a.test/b' }, 'https://a.test/b'],
    ['OTHER', page('').meta, AppRoutes.TestDetails, { itemId: '7' }, 'https://a.test/test/7'],
  ];
  for (const [type, meta, route, params, url = ''] of cases) {
    // The url has to go in through more, as show itself sets an empty one.
    await show(type, meta, { cta_action: { type, meta, url } });
    await tap();
    const [name, told] = (await whereItLed())!;
    expect(name).toBe(route);
    // Some routes open without params, and toMatchObject needs an object. It also lets further
    // params pass unchecked.
    expect(told ?? {}).toMatchObject(params);
  }
  expect(tell).toHaveBeenCalledTimes(cases.length);
  // The position is 1 although the banner is second in the data, because the card before it is
  // filtered out first.
  expect(tell).toHaveBeenLastCalledWith(1, false, 'b1', JSON.stringify(page('').meta));
});

test('sells the membership over the page', async () => {
  await showWidget('9800300234', () => (
    <DiagnosticsCartProvider>
      <Banners />
    </DiagnosticsCartProvider>
  ));
  await show('REDIRECT', { action: 'UPGRADE_ORVANA' });
  await tap();
  await screen.findByText('Orvana Membership Plans');
  await fireEvent.press(screen.getByTestId('button-closeMembershipPlans'));
  expect(screen.queryByText('Orvana Membership Plans')).toBeNull();
});

test('a doctor calls a member who has calls left', async () => {
  const mobile = '9800300232';
  await showWidget(mobile, Banners);
  await show('CALL_API', { action: 'CALL_EXOTEL_API' });
  await tap();
  // Without a CALL_API benefit the calls left count as 0, so the alert comes instead of the popup.
  await screen.findByText(/exhausted the monthly usage limit/);
  await fireEvent.press(screen.getByText('OK, GOT IT'));

  const benefit = { _id: 'call', available_count: 2, cta_action: { type: 'CALL_API' } };
  await act(() => app().setOrvanaSubscription(toOrvanaPlan({ benefits: [benefit] })));
  await tap();
  await screen.findByText('Connect to the doctor');
  await toldBy(mobile, 'App - orvana - Doc on Call Banner Clicked', {
    from: 'CALL_EXOTEL_API',
  });
});

test('words stand over a picture, and their button does the same without counting as the banner', async () => {
  await showWidget('9800300233', Banners, [AppRoutes.ConsultHomeScreen]);
  // Taps counted in earlier tests would otherwise fail the last expectation.
  tell.mockClear();
  await show(
    '',
    { action: 'SPECIALITY_LISTING' },
    {
      banner_template_info: { headerText1: 'Doctors of <orvana> for you', Button: 'BOOK' },
    },
  );
  screen.getByText('Doctors of');
  screen.getByText('for you');
  await fireEvent.press(screen.getByText('BOOK'));
  expect((await whereItLed())?.[0]).toBe(AppRoutes.ConsultHomeScreen);
  expect(tell).not.toHaveBeenCalled();
});
