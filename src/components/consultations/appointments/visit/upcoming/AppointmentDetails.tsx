import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ChangePopups } from '../../changes/ChangePopups';
import { isAwaitingMove, isCalledOff, isVisit } from '../../changes/model';
import { MoreMenu } from '../../online/MoreMenu';
import { cancelQuestion, type VisitParams } from '../model';
import { useUpcomingVisit, type UpcomingVisit } from './useUpcomingVisit';
import { VisitCard } from './VisitCard';

/** A visit that is to come, opened above all to move it. */
export function AppointmentDetails() {
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  // A message to the phone opens its appointment in place of the one that shows.
  const { id, appointmentDateTime, appointmentState, doctorInfo } = params.data;
  if (!doctorInfo) return <View style={viewStyles.container} />;
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}

function Details(params: VisitParams) {
  const visit = useUpcomingVisit(params);
  const { appointment } = visit;
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="UPCOMING CLINIC VISIT"
        onPressLeftIcon={visit.leave}
        rightComponent={
          visit.mayMove && (
            <Touchable
              {...generateTestID('button-more')}
              accessibilityLabel="More"
              aria-expanded={visit.isMenuOpen}
              onPress={visit.openMenu}
            >
              <More />
            </Touchable>
          )
        }
      />
      <ScrollView style={styles.fill}>
        <VisitCard appointment={appointment} />
      </ScrollView>
      <ActionBar visit={visit} />
      {visit.isMenuOpen && (
        <MoreMenu title="Cancel" onPressCancel={visit.pressCancel} onClose={visit.closeMenu} />
      )}
      <ChangePopups
        reschedule={visit.reschedule}
        cancel={visit.cancel}
        question={cancelQuestion(appointment)}
      />
    </View>
  );
}

function ActionBar({ visit }: { visit: UpcomingVisit }) {
  const { appointment, mayMove } = visit;
  const hasRoom = !isAwaitingMove(appointment) && !isCalledOff(appointment) && !isVisit(appointment);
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
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 12, padding: 16 },
  button: { flex: 1, width: 'auto' },
  wide: { flex: 1.5, width: 'auto' },
  long: { fontSize: 12 },
  narrow: { width: 120 },
  light: { backgroundColor: colors.WHITE },
  lightTitle: { color: colors.APP_YELLOW },
});
