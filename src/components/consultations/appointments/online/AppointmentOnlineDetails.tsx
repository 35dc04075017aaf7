import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { News } from '@/components/ui/News';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { ActionBar } from './ActionBar';
import { AppointmentFacts } from './AppointmentFacts';
import { DetailsFrame } from './DetailsFrame';
import { GuidelineSection } from './GuidelineSection';
import { linesOf, timeText, type OnlineDetailsParams } from './model';
import { PaymentDetails } from './PaymentDetails';
import { useOnlineDetails, type OnlineDetails } from './useOnlineDetails';

/** An online consultation: what is known of it, and what can be done with it. */
export function AppointmentOnlineDetails() {
  const { params } = useRoute<RouteProp<{ details: OnlineDetailsParams }>>();
  // A message to the phone opens its appointment in place of the one that shows.
  const { id, appointmentDateTime, appointmentState } = params.data;
  return <Details key={`${id} ${appointmentDateTime} ${appointmentState ?? ''}`} {...params} />;
}

function Details(params: OnlineDetailsParams) {
  const details = useOnlineDetails(params);
  return (
    <DetailsFrame actions={details}>
      {details.isLoading ? <Spinner backgroundColor={colors.CLEAR} /> : <Content details={details} />}
    </DetailsFrame>
  );
}

function Content({ details }: { details: OnlineDetails }) {
  const { appointment, summary, retry } = details;
  return (
    <>
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <AppointmentFacts
          appointment={appointment}
          time={timeText(appointment)}
          summary={summary}
          onPressDoctor={details.openDoctor}
        />
        {retry && (
          <News role="alert" style={styles.failure}>
            <Text style={styles.text}>The payment details could not be loaded.</Text>
            <Button title="TRY AGAIN" onPress={retry} style={styles.retry} />
          </News>
        )}
        {summary && <PaymentDetails appointment={appointment} lines={linesOf(summary)} />}
        <GuidelineSection guidelines={summary?.guidelines} />
      </ScrollView>
      <ActionBar
        actions={details}
        afterwards={{ title: 'VIEW PRESCRIPTION', onPress: details.openPrescription }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { paddingBottom: 24 },
  failure: { alignItems: 'center', gap: 16, margin: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE, textAlign: 'center' },
  retry: { width: 160 },
});
