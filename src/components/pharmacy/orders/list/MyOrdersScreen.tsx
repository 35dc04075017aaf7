/*
 * Puts a header over the list of orders and decides where its back arrow leads. The list's own
 * header is turned off, as there would be two otherwise.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { orders } from '@/config/strings/pharmacyOrders';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { YourOrdersScene } from './YourOrdersScene';

/**
 * Undefined is allowed, since the screen can be opened without params; `leave` reads them with
 * `?.` for that reason.
 */
export type MyOrdersScreenParams = { goToHomeOnBack?: boolean } | undefined;

/** The orders under a header that can lead home. */
export function MyOrdersScreen() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ orders: MyOrdersScreenParams }>>();

  // The press is logged without waiting for it. With `goToHomeOnBack` the tabs are opened; in the
  // other case going back is published on the bus, not done through `navigation`.
  function leave() {
    void CommonLogEvent(AppRoutes.MyOrdersScreen, 'Go back clicked');
    if (params?.goToHomeOnBack) navigation.navigate(AppRoutes.TabBar);
    else publish(PubSubTypes.Back);
  }

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title={orders.urOrders} onPressLeftIcon={leave} />
      <YourOrdersScene showHeader={false} />
    </View>
  );
}
