/*
 * Connects `HomeHeader` to the providers: it supplies the patient, the counts and the handlers,
 * which report a tap and then navigate. The header's remaining reporting callbacks come from
 * `useTopBarEvents`.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCarts } from '@/providers/carts';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useHomeEvents } from '@/components/shared/homePages/events';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { useTopBarEvents } from './events';
import { HomeHeader } from './HomeHeader';

const SOURCE = 'Top bar';

/** Home's top bar, with what the application knows of the user. */
export function TopBar() {
  const navigation = useNavigation<HomeNavigation>();
  const { notificationCount } = useAppCommonData();
  const carts = useCarts();
  const { postWidgetCleverTapEvent } = useHomeEvents();

  function openCart() {
    postWidgetCleverTapEvent('My Cart Clicked', SOURCE);
    // The carts choose the route, given the one to use for lab tests. Comparing the answer with
    // that same route makes `openWidget` true for lab tests and false for the medicine cart or the
    // chooser.
    const route = carts.routeTo(AppRoutes.TESTS);
    navigation.navigate(route, { openWidget: route === AppRoutes.TESTS });
  }

  return (
    <HomeHeader
      {...useTopBarEvents()}
      currentPatient={useCurrentPatient()}
      cartItemsCount={carts.count}
      notificationCount={notificationCount}
      onPressCart={openCart}
      onClickNotificationIcon={() => {
        // Reports before navigating, as the cart and account buttons do, with the same source for
        // all three.
        postWidgetCleverTapEvent('Notification Center Clicked', SOURCE);
        navigation.navigate(AppRoutes.NotificationScreen);
      }}
      onClickAccountIcon={() => {
        postWidgetCleverTapEvent('My Account Clicked', SOURCE);
        navigation.navigate(AppRoutes.MyAccount);
      }}
    />
  );
}
