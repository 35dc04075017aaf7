import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { RescheduleCancelPopup } from '../../room/popups/RescheduleCancelPopup';
import { ChangeHeader } from '../changes/ChangeHeader';
import { ChangePopups } from '../changes/ChangePopups';
import { isAwaitingMove, isCalledOff, isOver, isVisit } from '../changes/model';
import { isJustPast, isSoon } from '../startTime';
import { AboutDoctor } from './AboutDoctor';
import type { VisitParams } from './model';
import { Charges, Hospital, Visitor, WaitingTime } from './sections';
import { useVisit, type Visit } from './useVisit';

/** A visit to a clinic: to whom and when, the way there, for whom, and what it costs. */
export function AppointmentDetails() {
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  const { id, appointmentDateTime, appointmentState, doctorInfo } = params.data;
  if (!doctorInfo) return <View style={viewStyles.container} />;
  // A message to the phone opens another visit in the place of this one.
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}

function Details(params: VisitParams) {
  const visit = useVisit(params);
  const { appointment, minutesToStart } = visit;
  const isToCome = minutesToStart > 0 && !isOver(appointment);
  return (
    <View style={viewStyles.container}>
      <ChangeHeader title={isToCome ? 'UPCOMING CLINIC VISIT' : 'CLINIC VISIT'} menu={visit} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <AboutDoctor appointment={appointment} onPress={visit.openDoctor} />
        <Hospital appointment={appointment} />
        {isToCome && <WaitingTime />}
        <Visitor appointment={appointment} visitor={visit.visitor} />
        <Charges appointment={appointment} />
      </ScrollView>
      {!isCalledOff(appointment) && <ActionBar visit={visit} />}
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

function ActionBar({ visit }: { visit: Visit }) {
  const { appointment, mayMove } = visit;
  const hasRoom = !isAwaitingMove(appointment) && !isVisit(appointment);
  return (
    <View style={styles.bar}>
      <Button
        title="RESCHEDULE"
        onPress={visit.pressReschedule}
        style={[styles.light, hasRoom ? styles.button : styles.narrow]}
        titleTextStyle={[styles.lightTitle, !mayMove && viewStyles.disabled]}
      />
      {hasRoom && (
        <Button
          title={appointment.isConsultStarted ? 'CONTINUE CONSULTATION' : 'START CONSULTATION'}
          onPress={visit.enterRoom}
          style={styles.wide}
          titleTextStyle={styles.long}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 24, padding: 20 },
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 12, padding: 16 },
  button: { flex: 1, width: 'auto' },
  wide: { flex: 1.5, width: 'auto' },
  long: { fontSize: 12 },
  narrow: { width: 120 },
  light: { backgroundColor: colors.WHITE },
  lightTitle: { color: colors.APP_YELLOW },
});
