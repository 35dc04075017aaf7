/*
 * Shows a menu of two cards whose titles and first destination depend on `isPharma`. The route's
 * params come from the screen before and are handed on: to the orders or appointments with
 * `isBack` added, to the payments as they are. The header's arrow publishes `PubSubTypes.Back`
 * instead of navigating itself.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { ListCard } from '@/components/ui/ListCard';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import type { MenuParams } from './params';

/**
 * Without `isPharma` the menu falls to the consult side, as a missing flag is falsy.
 */
export type OrdersAndTxnOptionsParams = MenuParams & { isPharma?: boolean };

/** The menu of one line of business: its orders or appointments, and their payments. */
export function OrdersAndTxnOptions() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ OrdersAndTxnOptions: OrdersAndTxnOptionsParams }>>();
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);
  // Read straight from `params`, so this route must be opened with a params object: `{ isPharma:
  // true }` gives 'Pharmacy Orders' and `MyOrdersScreen`, `false` gives 'Consult Appointments' and
  // `Consult`.
  const { isPharma } = params;
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title={`${isPharma ? 'Pharmacy Orders' : 'Consult Appointments'}  & Transactions`}
        titleTextProps={{ numberOfLines: 2 }}
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
      />
      <ScrollView bounces={false} contentContainerStyle={{ paddingVertical: 16 }}>
        <ListCard
          title={isPharma ? 'My Orders' : 'My Appointments'}
          onPress={() =>
            navigation.navigate(isPharma ? AppRoutes.MyOrdersScreen : AppRoutes.Consult, {
              ...params,
              isBack: true,
            })
          }
        />
        <ListCard
          title="My Transactions"
          onPress={() => navigation.navigate(AppRoutes.MyPaymentsScreen, params)}
        />
      </ScrollView>
    </View>
  );
}
