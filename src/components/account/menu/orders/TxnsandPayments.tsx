/*
 * Builds the orders menu as a list of data and draws one card for each entry. A tap goes through
 * `follow`, which reports the entry's event, where it has one, and then navigates with the entry's
 * params. The params from the account menu are passed on only to the two entries that open
 * `OrdersAndTxnOptions`, and `isPharma` tells those apart. The payment kit supplies the customer
 * id for 'Manage Payments', and a spinner shows until the kit is ready.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { Navigation, ScreenName } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { usePaymentKit } from '@/components/shared/payment/customer/usePaymentKit';
import { Header } from '@/components/ui/Header';
import { ListCard } from '@/components/ui/ListCard';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { useAllCurrentPatients } from '@/providers/patients';
import { entryChosen } from '../events';
import type { MenuParams } from './params';

const { PHARMACY_MY_ORDERS_CLICKED, DIAGNOSTIC_MY_ORDERS_PAGE_VIEWED } = CleverTapEventName;

/**
 * `title` is also the React key of the card, so two entries must not share one. An entry without
 * `event`, such as 'HC Wallet', navigates without being reported.
 */
type Entry = { title: string; route: ScreenName; params?: object; event?: CleverTapEvent };

/** Leads to whatever the user has ordered, booked and paid. */
export function TxnsandPayments() {
  const navigation = useNavigation<Navigation>();
  // The params may be undefined; spreading undefined adds nothing, so the pharmacy entry then gets
  // just `{ isPharma: true }`.
  const { params } = useRoute<RouteProp<{ TxnsandPayments: MenuParams | undefined }>>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { isReady, customerId } = usePaymentKit(AppConfig.Configuration.pharmaMerchantId);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);

  // Built anew on each render, so that 'Manage Payments' carries the `customerId` of the latest
  // one.
  const entries: Entry[] = [
    {
      title: 'Pharmacy Orders & Transaction',
      route: AppRoutes.OrdersAndTxnOptions,
      params: { ...params, isPharma: true },
      event: PHARMACY_MY_ORDERS_CLICKED,
    },
    {
      title: 'Diagnostic Orders',
      route: AppRoutes.YourOrdersTest,
      params: { source: 'My Account' },
      event: DIAGNOSTIC_MY_ORDERS_PAGE_VIEWED,
    },
    {
      title: 'Consult Appointments & Transaction',
      route: AppRoutes.OrdersAndTxnOptions,
      params: { ...params, isPharma: false },
      // Analytics count this entry and "Diagnostic Orders" under one event.
      event: DIAGNOSTIC_MY_ORDERS_PAGE_VIEWED,
    },
    { title: 'Manage Payments', route: AppRoutes.ManagePayments, params: { customerId } },
    { title: 'HC Wallet', route: AppRoutes.OneVeloraMembership },
  ];

  // `params` is renamed to `given` because the route's own `params` is already in scope.
  const follow = ({ event, route, params: given }: Entry) => {
    if (event) entryChosen(event, { patient, family });
    navigation.navigate(route, given);
  };

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="Orders & Appointments"
        onPressLeftIcon={() => publish(PubSubTypes.Back)}
      />
      <ScrollView bounces={false} contentContainerStyle={{ paddingVertical: 16 }}>
        {entries.map((entry) => (
          <ListCard key={entry.title} title={entry.title} onPress={() => follow(entry)} />
        ))}
      </ScrollView>
      <Spinner visible={!isReady} />
    </View>
  );
}
