import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { RescheduleCancelPopup } from '../../../room/popups/RescheduleCancelPopup';
import { ChangePopups } from '../../changes/ChangePopups';
import { isJustPast, isSoon } from '../../startTime';
import type { VisitParams } from '../model';
import { AboutDoctor } from './AboutDoctor';
import { Charges, Hospital, Visitor } from './sections';
import { useInPersonVisit } from './useInPersonVisit';

/** A visit to a clinic: to whom and when, the way there, for whom, and what it costs. */
export function AppointmentDetailsPhysical() {
  const { params } = useRoute<RouteProp<{ details: VisitParams }>>();
  const { id, appointmentDateTime, appointmentState, doctorInfo } = params.data;
  if (!doctorInfo) return <View style={viewStyles.container} />;
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}

function Details(params: VisitParams) {
  const visit = useInPersonVisit(params);
  const { appointment, minutesToStart } = visit;
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title="CLINIC VISIT"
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
