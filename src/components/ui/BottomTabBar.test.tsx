/*
 * Presses the shortcuts one after another and checks which analytics events go out, in which
 * order, and which route opens. The two reporting props are replaced by recorders that write into
 * one shared list, so the order between the services shows too.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, toldBy, whereItLed } from '../../../jest/showWidget';
import { BottomTabBar } from './BottomTabBar';

const mobile = '9805100040';
let told: string[] = [];
/**
 * Reads the variable at the time of the call, so events land in the new list after the loop
 * empties it.
 */
const tell = (service: string) => (event: string, source: string) =>
  void told.push(`${service}: ${event}, ${source}`);

test('each shortcut tells where the user goes and opens it', async () => {
  const Bar = () => (
    <BottomTabBar
      postHomeFireBaseEvent={tell('firebase')}
      postHomeCleverTapEvent={tell('cleverTap')}
      isDiagnosticOrvanaSubscription
      phrNotificationCount={3}
    />
  );
  await showWidget(mobile, Bar, [AppRoutes.TabBar, AppRoutes.MyAccount]);
  screen.getByText('3');
  // The account shortcut has no place: it opens a route of its own without params, and its
  // cleverTap event comes first.
  const journeys: [title: string, events: string[], place: unknown][] = [
    [
      'APPOINTMENTS',
      ['firebase: TABBAR_APPOINTMENTS_CLICKED', 'cleverTap: Consult Active appointments'],
      { screen: 'APPOINTMENTS' },
    ],
    [
      'MEDICINES',
      ['firebase: BUY_MEDICINES', 'cleverTap: Pharmacy Buy Medicines Clicked'],
      { screen: 'MEDICINES', params: { comingFrom: 'Velorahub Home bottom bar' } },
    ],
    [
      'LAB TESTS',
      ['firebase: ORDER_TESTS'],
      {
        screen: 'TESTS',
        params: { homeScreenAttributes: expect.objectContaining({ 'Nav src': 'Bottom bar' }) },
      },
    ],
    ['MY ACCOUNT', ['cleverTap: My Account Clicked', 'firebase: MY_ACCOUNT'], undefined],
  ];
  for (const [title, events, params] of journeys) {
    // Without a new list, events of the previous shortcut would count for this one.
    told = [];
    await fireEvent.press(screen.getByLabelText(title));
    expect(told).toEqual(events.map((event) => `${event}, Menu`));
    expect(await whereItLed()).toEqual([params ? AppRoutes.TabBar : AppRoutes.MyAccount, params]);
  }
  // This event does not pass through the recorded props, so it is looked up separately.
  await toldBy(mobile, 'Home page diagnostics CTA clicked', {
    'Orvana user': 'Yes',
    CTA: 'Bottom Bar',
  });
});
