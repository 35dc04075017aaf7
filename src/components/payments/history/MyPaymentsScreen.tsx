/*
 * Shows the payments of one patient and leads on from them. The route params choose between
 * consultations and medicines, and may name one appointment whose payment is to open unasked. The
 * patient is settled first, then the payments hook loads the rows for that patient and reports a
 * found payment or a failure back to the page. The list draws the rows and hands presses back,
 * which end in navigation.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import type { Transaction } from './model';
import { TransactionList } from './TransactionList';
import { useGetPayments } from './useGetPayments';
import { usePayer } from './usePayer';

export type MyPaymentsScreenParams = {
  patientId?: string | null;
  /**
   * Left out, the page shows consultations and plans.
   */
  isPharma?: boolean;
  /** A message about a cancelled appointment: its payment opens by itself. */
  fromNotification?: boolean;
  /**
   * Looked at only together with `fromNotification`, and not for medicines.
   */
  appointmentId?: string;
};

/** What one patient has paid for consultations and plans, or for medicines. */
export function MyPaymentsScreen() {
  // The params serve as the key below: when they change, React drops the old list with its state
  // and mounts a new one.
  const { params } = useRoute<RouteProp<{ MyPaymentsScreen: MyPaymentsScreenParams | undefined }>>();
  // A message may ask for another list while one is open.
  return <Payments key={JSON.stringify(params)} params={params} />;
}

function Payments({ params }: { params?: MyPaymentsScreenParams }) {
  const navigation = useNavigation<StackNavigation>();
  const ownId = useCurrentPatient()?.id;
  const { showVelAlert } = useUIElements();
  const line = params?.isPharma ? 'pharmacy' : 'consult';
  const soughtId = params?.fromNotification && line === 'consult' ? params.appointmentId : undefined;
  // An empty patient id falls back to the current patient just as a missing one does, because of
  // the `||`.
  const patientId = usePayer(params?.patientId || ownId, soughtId);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);

  // The key 'PaymentOrdersPharma' marks an order of medicines and so picks the screen. The status
  // is the payment's own code unless the caller gives another, as the sought payment does with
  // 'TXN_REFUND'.
  const open = ({ item, payment }: Transaction, status: string = payment.code) =>
    'PaymentOrdersPharma' in item
      ? navigation.navigate(AppRoutes.PaymentStatusScreen, { item, paymentFor: line, status, patientId })
      : navigation.navigate(AppRoutes.ConsultPaymentScreen, { item, paymentFor: line, status, patientId });

  const payments = useGetPayments({
    line,
    patientId,
    soughtId,
    onFound: (transaction) => open(transaction, 'TXN_REFUND'),
    // The page is left before the alert is asked for, so the user reads it in the account and not
    // over an empty list.
    onFailure() {
      navigation.popTo(AppRoutes.MyAccount);
      showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
    },
  });

  const goBack = () => {
    // The log is not awaited, so going back does not depend on it.
    void CommonLogEvent(AppRoutes.MyPaymentsScreen, 'Go back clicked');
    publish(PubSubTypes.Back);
  };

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="MY TRANSACTIONS" onPressLeftIcon={goBack} />
      <TransactionList
        {...payments}
        onPress={(transaction) => open(transaction)}
        onGoOn={({ wayOn }) => wayOn && navigation.navigate(wayOn.route, wayOn.params)}
      />
    </View>
  );
}
