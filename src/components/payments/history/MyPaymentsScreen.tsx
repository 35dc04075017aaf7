import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { FamilyTabs } from '@/components/shared/people/who/FamilyTabs';
import { useGoOnFor } from '@/components/shared/people/who/useGoOnFor';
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
  isPharma?: boolean;
  /** A message about a cancelled appointment: its payment opens by itself. */
  fromNotification?: boolean;
  appointmentId?: string;
};

/** What one of the family has paid for consultations and plans, or for medicines. */
export function MyPaymentsScreen() {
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
  const payerId = usePayer(params?.patientId || ownId, soughtId);
  const [chosenId, setChosenId] = useState<string>();
  const patientId = chosenId ?? payerId;
  const goOnFor = useGoOnFor();
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);

  const open = ({ item, payment }: Transaction, status: string = payment.code) =>
    'PaymentOrdersPharma' in item
      ? navigation.navigate(AppRoutes.PaymentStatusScreen, { item, patientId })
      : navigation.navigate(AppRoutes.ConsultPaymentScreen, { item, status, patientId });

  const payments = useGetPayments({
    line,
    patientId,
    soughtId: chosenId ? undefined : soughtId,
    onFound: (transaction) => open(transaction, 'TXN_REFUND'),
    onFailure() {
      navigation.popTo(AppRoutes.MyAccount);
      showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
    },
  });

  function goOn({ wayOn }: Transaction) {
    if (!wayOn) return;
    const open = () => navigation.navigate(wayOn.route, wayOn.params);
    if (wayOn.route === AppRoutes.PharmacyCart) void goOnFor(patientId, open, 'What you order goes');
    else open();
  }

  const goBack = () => {
    void CommonLogEvent(AppRoutes.MyPaymentsScreen, 'Go back clicked');
    publish(PubSubTypes.Back);
  };

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title="MY TRANSACTIONS" onPressLeftIcon={goBack} />
      <FamilyTabs chosenId={patientId} onChoose={({ id }) => setChosenId(id)} />
      <TransactionList
        // Each person's payments begin at their top.
        key={patientId}
        {...payments}
        patientId={patientId}
        onPress={(transaction) => open(transaction)}
        onGoOn={goOn}
      />
    </View>
  );
}
