/*
 * Lays out the page of an upcoming clinic visit: header, scrolling card, a bar of buttons below,
 * and the menu and popups over them. OpenedVisit is given Details to show, which calls
 * useUpcomingVisit once and passes the one result down, so that header, bar and popups work on the
 * same state. Presses go back into that hook, which decides what they start.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { ChangeHeader } from '../../changes/ChangeHeader';
import { ChangePopups } from '../../changes/ChangePopups';
import { isAwaitingMove, isCalledOff, isVisit } from '../../changes/model';
import { cancelQuestion } from '../../changes/texts';
import { MoreMenu } from '../../online/MoreMenu';
import type { VisitParams } from '../model';
import { OpenedVisit } from '../OpenedVisit';
import { useUpcomingVisit, type UpcomingVisit } from './useUpcomingVisit';
import { VisitCard } from './VisitCard';

/** A visit that is to come, opened above all to move it. */
export const AppointmentDetails = () => <OpenedVisit Page={Details} />;

/**
 * The popups are rendered whether or not a change is under way, whereas the menu exists only while
 * isMenuOpen is set.
 */
function Details(params: VisitParams) {
  const visit = useUpcomingVisit(params);
  const { appointment } = visit;
  return (
    <View style={viewStyles.container}>
      <ChangeHeader title="UPCOMING CLINIC VISIT" menu={visit} />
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
        question={{ ...cancelQuestion(appointment), wantsAnswer: true }}
      />
    </View>
  );
}

/**
 * A visit that may not be moved keeps its RESCHEDULE button: mayMove merely dims the title, and
 * pressReschedule decides what a press does, such as telling that the visit is completed.
 */
function ActionBar({ visit }: { visit: UpcomingVisit }) {
  const { appointment, mayMove } = visit;
  // While another time is awaited there is no second button, and RESCHEDULE takes a fixed width of
  // 120. Otherwise it shares the row as 1 to 1.5 with the room button, or fills it alone.
  const isAwaiting = isAwaitingMove(appointment);
  const hasRoom = !isAwaiting && !isCalledOff(appointment) && !isVisit(appointment);
  return (
    <View style={styles.bar}>
      <Button
        title="RESCHEDULE"
        onPress={visit.pressReschedule}
        style={[styles.light, isAwaiting ? styles.narrow : styles.button]}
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
