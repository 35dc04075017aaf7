/*
 * Frames the order list with an optional header and ties it to the patient who is selected now.
 * The header's arrow and the back press both run goBack, which publishes a Back event instead of
 * calling the navigator. The route's params may be absent, and of source only its presence counts:
 * it decides whether the list renews its token.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { orders } from '@/config/strings/pharmacyOrders';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { useCurrentPatient } from '@/providers/patients';
import { Orders } from './Orders';

export type YourOrdersSceneParams = { header?: string; source?: string } | undefined;

const goBack = () => publish(PubSubTypes.Back);

/** The medicine orders of the selected patient. */
export function YourOrdersScene({ showHeader = true }: { showHeader?: boolean }) {
  const { params } = useRoute<RouteProp<{ list: YourOrdersSceneParams }>>();
  const patientId = useCurrentPatient()?.id;
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);
  useBackPress(useIsFocused(), goBack);
  // The key mounts Orders anew when the patient changes, so replaced orders and the failure flag
  // of one patient don't reach the next.
  return (
    <View style={viewStyles.container}>
      {showHeader && (
        <Header leftIcon="backArrow" title={params?.header || orders.urOrders} onPressLeftIcon={goBack} />
      )}
      <Orders key={patientId} patientId={patientId} renewsToken={!!params?.source} />
    </View>
  );
}
