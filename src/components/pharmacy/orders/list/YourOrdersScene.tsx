import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { FamilyTabs } from '@/components/shared/people/who/FamilyTabs';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { orders } from '@/config/strings/pharmacyOrders';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { usePatientOf } from '@/providers/patients';
import { Orders } from './Orders';

export type YourOrdersSceneParams = { header?: string; source?: string; patientId?: string } | undefined;

const goBack = () => publish(PubSubTypes.Back);

/** The medicine orders of one of the family: at first of whoever is selected, or has just ordered. */
export function YourOrdersScene({ showHeader = true }: { showHeader?: boolean }) {
  const { params } = useRoute<RouteProp<{ list: YourOrdersSceneParams }>>();
  const [chosenId, setChosenId] = useState(params?.patientId);
  const patientId = usePatientOf(chosenId)?.id;
  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);
  useBackPress(useIsFocused(), goBack);
  return (
    <View style={viewStyles.container}>
      {showHeader && (
        <Header leftIcon="backArrow" title={params?.header || orders.urOrders} onPressLeftIcon={goBack} />
      )}
      <FamilyTabs chosenId={patientId} onChoose={({ id }) => setChosenId(id)} />
      <Orders key={patientId} patientId={patientId} renewsToken={!!params?.source} />
    </View>
  );
}
