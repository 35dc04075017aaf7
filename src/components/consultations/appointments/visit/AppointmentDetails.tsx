/*
 * Shows the page of a clinic visit for the appointment in the route's params. The outer component
 * holds back records without a doctor and gives the inner one its key; useVisit then supplies the
 * appointment, the minutes to its start and the handlers. These are passed down to the header, the
 * sections, the action bar and the popups, so the page keeps no state of its own.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { RescheduleCancelPopup } from '../../room/popups/RescheduleCancelPopup';
import { ChangeHeader } from '../changes/ChangeHeader';
import { ChangePopups } from '../changes/ChangePopups';
import { appointmentTime, isOver, isVisit } from '../changes/model';
import { ActionBar } from '../online/ActionBar';
import { AppointmentFacts } from '../online/AppointmentFacts';
import { isJustPast, isSoon } from '../startTime';
import type { VisitParams } from './model';
import { Charges, Hospital, WaitingTime } from './sections';
import { useVisit } from './useVisit';

/** A visit to a clinic: to whom and when, the way there, for whom, and what it costs. */
export function AppointmentDetails() {
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  // These members make up the key below. If the params bring the same id with another time or
  // state, the key differs, and React discards the old Details with its state and mounts a new
  // one.
  const { id, appointmentDateTime, appointmentState, doctorInfo } = params.data;
  // Returning here keeps Details, and with it the hooks of useVisit, from ever running without a
  // doctor.
  if (!doctorInfo) return <View style={viewStyles.container} />;
  // A message to the phone opens another visit in the place of this one.
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}

function Details(params: VisitParams) {
  const visit = useVisit(params);
  // Read the appointment from here and not from params, so that the texts, the room button and the
  // popups all go by the same record.
  const { appointment, minutesToStart } = visit;
  // Decides both the title and the waiting time. At 20 minutes ahead the visit is upcoming unless
  // isOver says otherwise; at 0 it no longer is, as the comparison is strict.
  const isToCome = minutesToStart > 0 && !isOver(appointment);
  // The room button is left out for an appointment that isVisit accepts. In the popup at most one
  // of the two time flags can be true, because isSoon needs more than 0 minutes and isJustPast 0
  // or fewer.
  return (
    <View style={viewStyles.newContainer}>
      <ChangeHeader title={isToCome ? 'UPCOMING CLINIC VISIT' : 'CLINIC VISIT'} menu={visit} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <AppointmentFacts
          appointment={appointment}
          time={appointmentTime(appointment.appointmentDateTime)}
          onPressDoctor={visit.openDoctor}
        />
        <Hospital appointment={appointment} />
        {isToCome && <WaitingTime />}
        <Charges appointment={appointment} />
      </ScrollView>
      <ActionBar
        actions={visit}
        room={
          isVisit(appointment)
            ? undefined
            : {
                title: appointment.isConsultStarted ? 'CONTINUE CONSULTATION' : 'START CONSULTATION',
                onPress: visit.enterRoom,
              }
        }
      />
      {visit.isMenuOpen && (
        <RescheduleCancelPopup
          appointmentDateTime={appointment.appointmentDateTime}
          isAppointmentStartsInFifteenMin={isSoon(minutesToStart)}
          isAppointmentExceedsTenMin={isJustPast(minutesToStart)}
          onPressRescheduleAppointment={visit.pressReschedule}
          onPressCancelAppointment={visit.pressCancel}
          closeModal={visit.closeMenu}
        />
      )}
      <ChangePopups reschedule={visit.reschedule} cancel={visit.cancel} question={visit.question} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { gap: 24, paddingBottom: 24 } });
