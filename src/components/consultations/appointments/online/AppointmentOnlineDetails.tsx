/*
 * Shows one online appointment, taken from the route and completed by useOnlineDetails. The outer
 * component only decides when to start afresh, Details waits for loading to end, and Content
 * spreads the result over the facts, payment, guidelines and action bar. The same details object
 * also drives the frame, so header, popups and buttons work on one state.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { useToday } from '@/helpers/useToday';
import { ActionBar } from './ActionBar';
import { AppointmentFacts } from './AppointmentFacts';
import { DetailsFrame } from './DetailsFrame';
import { GuidelineSection } from './GuidelineSection';
import { linesOf, timeText, type OnlineDetailsParams } from './model';
import { PaymentDetails } from './PaymentDetails';
import { useOnlineDetails, type OnlineDetails } from './useOnlineDetails';

/** The page of an online consultation: its facts, its payment, and the ways to move, cancel or join it. */
export function AppointmentOnlineDetails() {
  const { params } = useRoute<RouteProp<{ details: OnlineDetailsParams }>>();
  // A message to the phone opens its appointment in place of the one that shows.
  const { id, appointmentDateTime, appointmentState } = params.data;
  const today = useToday();
  // A change of any part of the key, the day included, mounts Details anew and drops its state, so
  // a text such as "Today, 05:30 PM" is written again on a new day.
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''} ${today}`} {...params} />;
}

function Details(params: OnlineDetailsParams) {
  const details = useOnlineDetails(params);
  if (details.isLoading) return <Spinner backgroundColor={colors.WHITE} />;
  return (
    <DetailsFrame actions={details}>
      <Content details={details} />
    </DetailsFrame>
  );
}

/**
 * Without a summary the payment is left out and the guidelines get undefined, yet the action bar
 * still works. Without doctorInfo there is no room to enter, so PROCEED isn't offered.
 */
function Content({ details }: { details: OnlineDetails }) {
  const { appointment, summary } = details;
  return (
    <>
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <AppointmentFacts
          appointment={appointment}
          time={timeText(appointment)}
          summary={summary}
          doctorStyle={styles.doctor}
          onPressDoctor={details.openDoctor}
        />
        {summary && <PaymentDetails appointment={appointment} lines={linesOf(summary)} />}
        <GuidelineSection guidelines={summary?.guidelines} />
      </ScrollView>
      <ActionBar
        actions={details}
        room={details.appointment.doctorInfo ? { title: 'PROCEED', onPress: details.enterRoom } : undefined}
        afterwards={{ title: 'VIEW PRESCRIPTION', onPress: details.openPrescription }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  doctor: { textTransform: 'capitalize' },
  page: { paddingBottom: 24 },
});
