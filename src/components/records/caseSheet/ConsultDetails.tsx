/*
 * Draws the page for one consultation from what useConsultDetails returns. The exported component
 * only reads the route and picks a key; the inner one calls the hook and turns its answer into a
 * header, the case sheet, an order button and the layers above them. The hook owns loading,
 * leaving, downloading and the follow-up, so the markup here holds no state. Order matters in the
 * markup: the spinner, the follow-up picker and the alert come last, so that they lie over the
 * content.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { ProfileImageComponent } from '../parts/ProfileImageComponent';
import { Findings } from './Findings';
import { FollowUpSlots } from './FollowUpSlots';
import type { ConsultDetailsParams } from './model';
import { SummaryCard } from './SummaryCard';
import { useConsultDetails } from './useConsultDetails';

/** What a doctor has written after a consultation, and the way to order it. */
export function ConsultDetails() {
  const { params } = useRoute<RouteProp<{ Page: ConsultDetailsParams | undefined }>>();
  // A message may lead from one consultation to another while the page is open.
  return <Consultation key={params?.CaseSheet} />;
}

/**
 * Takes no props, because the hook reads the same route parameters itself. The key given above
 * makes React mount a fresh copy for another appointment, so state such as an open follow-up
 * picker does not carry over.
 */
function Consultation() {
  const { state, sheet, orders, owner, isBusy, followUp, ...page } = useConsultDetails();
  // False while no sheet is there, for a sheet without a stored document, and for one written by a
  // JUNIOR doctor, even if it lists medicines.
  const canOrder = !!sheet?.details.blobName && sheet.details.doctorType !== 'JUNIOR';
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={page.leave}
        title="DOCTOR CONSULTATIONS DETAILS"
        rightComponent={<ProfileImageComponent currentPatient={owner} onPressProfileImage={page.leaveList} />}
      />
      {sheet && (
        <ScrollView bounces={false} style={styles.content}>
          <SummaryCard details={sheet.details} onDownload={page.download} />
          <Findings details={sheet.details} orders={orders} />
        </ScrollView>
      )}
      {canOrder && (
        <View style={styles.bottom}>
          <Button title="ORDER MEDICINES NOW" onPress={orders.orderMedicines} />
        </View>
      )}
      <Spinner visible={isBusy} />
      {followUp && <FollowUpSlots {...followUp} />}
      {state === 'none' && (
        <BottomPopUp
          title="Alert!"
          description="No consultation happened, hence there is no case sheet for this appointment"
          onPressBack={page.leave}
        >
          <Button title="OK, GOT IT" onPress={page.leave} style={styles.ok} />
        </BottomPopUp>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  bottom: { paddingVertical: 12, paddingHorizontal: 20 },
  ok: { width: 'auto', margin: 16 },
});
