/*
 * Shows the appointment from the route parameters with its facts, payment, guidelines and a bar of
 * actions. The outer component checks the parameters, and `Details` does the work:
 * `useCurrentAppointment` supplies the appointment to show, and `useDetailActions` turns it into
 * one `actions` object that the frame, the facts and the bar share.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { ActionBar } from '../online/ActionBar';
import { AppointmentFacts } from '../online/AppointmentFacts';
import { DetailsFrame } from '../online/DetailsFrame';
import { PaymentDetails } from '../online/PaymentDetails';
import { useDetailActions } from '../online/useDetailActions';
import { useCurrentAppointment } from '../useCurrentAppointment';
import { Guidelines } from './Guidelines';
import { longTime, paymentLines, type OldDetailsParams } from './model';

/** The page of an online consultation without the back end's summary; the settings choose between the two pages. */
export function AppointmentDetailsOld() {
  // Without `doctorInfo` nothing is drawn, and the hooks of `Details` do not run.
  const { params } = useRoute<RouteProp<{ AppointmentDetailsOld: OldDetailsParams }>>();
  // A message to the phone opens its appointment in place of the one that shows.
  return params.data.doctorInfo ? <Details key={params.data.id} {...params} /> : null;
}

/**
 * Mounted anew for another appointment id, so no state carries over from one appointment to the
 * next.
 */
function Details(params: OldDetailsParams) {
  const appointment = useCurrentAppointment(params.data);
  // Formatted once, so the facts and the actions give the time in the same words.
  const time = longTime(appointment.appointmentDateTime);
  // The bar below checks the doctor again on `actions.appointment`, since the check of the
  // parameters says nothing about that one; without a doctor there is no PROCEED. PROCEED and the
  // button for afterwards both call `enterRoom`.
  const actions = useDetailActions({
    route: AppRoutes.AppointmentDetailsOld,
    params,
    appointment,
    timeText: time,
    waitsForReader: true,
    clearsStack: true,
    darkness: 0.8,
  });
  return (
    <DetailsFrame actions={actions}>
      <View style={styles.card}>
        <AppointmentFacts
          appointment={appointment}
          time={time}
          nameLabel="Patient Name : "
          onPressDoctor={actions.openDoctor}
        />
      </View>
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <PaymentDetails appointment={appointment} lines={paymentLines(appointment)} isViewDownload />
        <Guidelines />
      </ScrollView>
      <ActionBar
        actions={actions}
        room={actions.appointment.doctorInfo ? { title: 'PROCEED', onPress: actions.enterRoom } : undefined}
        afterwards={{ title: common.viewConsultation, onPress: actions.enterRoom }}
      />
    </DetailsFrame>
  );
}

/**
 * The card stands outside the scroll view, so the facts stay in place while payment and guidelines
 * scroll; `fill` gives the scroll view the height that is left.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 16, paddingBottom: 16 },
  fill: { flex: 1 },
  page: { paddingBottom: 24 },
});
