import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useHomeEvents } from '../events';
import type { HomeNavigation } from '../types';
import { useTopBarEvents } from './events';
import { HomeHeader } from './HomeHeader';

const SOURCE = 'Top bar';

/** Home's top bar, with what the application knows of the user. */
export function TopBar() {
  const navigation = useNavigation<HomeNavigation>();
  const { notificationCount } = useAppCommonData();
  const medicines = useSelector(pharmacyCartSelector).serverCartItems?.length ?? 0;
  const labTests = useDiagnosticsCart().cartItems.length;
  const { postWidgetCleverTapEvent } = useHomeEvents();

  function openCart() {
    postWidgetCleverTapEvent(CleverTapEventName.MY_CART_CLICKED, SOURCE);
    if (labTests && !medicines) navigation.navigate(AppRoutes.TESTS, { openWidget: true });
    else {
      const cart = medicines && !labTests ? AppRoutes.PharmacyCart : AppRoutes.MedAndTestCart;
      navigation.navigate(cart, { openWidget: false });
    }
  }

  return (
    <HomeHeader
      {...useTopBarEvents()}
      currentPatient={useCurrentPatient()}
      cartItemsCount={medicines + labTests}
      notificationCount={notificationCount}
      onPressCart={openCart}
      onClickNotificationIcon={() => {
        postWidgetCleverTapEvent(CleverTapEventName.NOTIFICATION_CENTER_CLICKED, SOURCE);
        navigation.navigate(AppRoutes.NotificationScreen);
      }}
      onClickAccountIcon={() => {
        postWidgetCleverTapEvent(CleverTapEventName.MY_ACCOUNT, SOURCE);
        navigation.navigate(AppRoutes.MyAccount);
      }}
    />
  );
}
