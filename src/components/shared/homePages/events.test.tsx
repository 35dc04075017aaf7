/*
 * Renders a small component that calls the home event hook and checks which attributes leave with
 * five events. One press fills the membership and the pharmacy user type, a second press sends the
 * events, and the recorded ones are compared by name. The two presses stay apart because the
 * hook's functions read the values of the render that made them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { toPlanSummary } from '@/helpers/membership/heldPlans';
import { useAppCommonData } from '@/providers/AppCommonData';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { UTM_PARAMS } from '@/common/storageKeys';
import { showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { reported } from '../../../../jest/reported';
import { useHomeEvents } from './events';

function Home() {
  const { postHomeCleverTapEvent, postWidgetCleverTapEvent } = useHomeEvents();
  const { setVaraUserSubscriptions, setPharmacyUserType } = useAppCommonData();
  // The first three calls wait for the campaign, so the two widget events go out before them
  // although they are called last.
  const press = () => {
    void postHomeCleverTapEvent('Pharmacy Buy Medicines Clicked', 'Home Screen');
    void postHomeCleverTapEvent('Consult Active appointments', 'Home Screen');
    void postHomeCleverTapEvent('Explore VARA Tile Clicked on Homepage');
    postWidgetCleverTapEvent('My Cart Clicked');
    postWidgetCleverTapEvent('Check Risk Level Clicked');
  };
  const prepare = () => {
    setVaraUserSubscriptions(toPlanSummary({ name: 'GOLD+ PLAN', subscriptionStatus: 'active' }));
    setPharmacyUserType('REPEAT');
  };
  return (
    <>
      <Text onPress={prepare}>Prepare</Text>
      <Text onPress={press}>Press</Text>
    </>
  );
}

const Screen = () => (
  <ConsultDataProvider>
    <Home />
  </ConsultDataProvider>
);

test('each event tells what belongs to it', async () => {
  const mobile = '9800300103';
  // The stored campaign reaches an event only because the route carries isDeeplink; otherwise the
  // hook passes null as campaign.
  await showTo(mobile, Screen, { isDeeplink: true }, { [UTM_PARAMS]: '{"utmSource":"sms"}' });
  await fireEvent.press(screen.getByText('Prepare'));
  const events = await reported(mobile, () => fireEvent.press(screen.getByText('Press')), 5);
  // Keyed by name, the check does not depend on the order of sending.
  const told = Object.fromEntries(events.map(({ name, data }) => [name, data]));
  expect(told).toMatchObject({
    'Pharmacy Buy Medicines Clicked': {
      'Nav src': 'hero banner',
      Source: 'Home Screen',
      User_Type: 'REPEAT',
      'Orvana Member': 'Not Added',
    },
    'Consult Active appointments': { 'Nav src': 'Homepage', 'Package holder': 'No', utmSource: 'sms' },
    'Explore VARA Tile Clicked on Homepage': { VARAMembershipState: 'Active', VARAMembershipLevel: 'GOLD' },
    'My Cart Clicked': { 'Nav src': 'Vaccine Widget' },
    'Check Risk Level Clicked': { 'Nav src': 'undefined' },
  });
});
