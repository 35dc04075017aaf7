/*
 * Lays out the page of a visit in person. OpenedVisit reads the route, holds back a record without
 * a doctor and mounts Details under a key, so another appointment starts with fresh state. Within
 * Details, useInPersonVisit provides the data and the handlers, which go on to the header, the
 * sections and the popups.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { viewStyles } from '@/components/ui/theme';
import { RescheduleCancelPopup } from '../../../room/popups/RescheduleCancelPopup';
import { ChangeHeader } from '../../changes/ChangeHeader';
import { ChangePopups } from '../../changes/ChangePopups';
import { isJustPast, isSoon } from '../../startTime';
import type { VisitParams } from '../model';
import { OpenedVisit } from '../OpenedVisit';
import { AboutDoctor } from './AboutDoctor';
import { Charges, Hospital, Visitor } from './sections';
import { useInPersonVisit } from './useInPersonVisit';

/** A visit to a clinic: to whom and when, the way there, for whom, and what it costs. */
export const AppointmentDetailsPhysical = () => <OpenedVisit Page={Details} />;

function Details(params: VisitParams) {
  // The header, the menu popup and the change popups must all get this one object's members:
  // calling the hook again elsewhere would give a separate state, and closing the menu there would
  // not close it here.
  const visit = useInPersonVisit(params);
  const { appointment, minutesToStart } = visit;
  // The popup is mounted only while the menu is open. Its flags are worked out anew at each
  // render, so they follow the clock under an open menu: at 1 minute isSoon can hold, at 0 it no
  // longer does.
  return (
    <View style={viewStyles.container}>
      <ChangeHeader title="CLINIC VISIT" menu={visit} />
      <ScrollView contentContainerStyle={styles.page}>
        <AboutDoctor appointment={appointment} onPress={visit.openDoctor} />
        <Hospital appointment={appointment} />
        <Visitor appointment={appointment} visitor={visit.visitor} />
        <Charges appointment={appointment} />
      </ScrollView>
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

const styles = StyleSheet.create({ page: { gap: 24, padding: 20 } });
