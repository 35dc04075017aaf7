import { useRoute, type RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ChangePopups } from '../changes/ChangePopups';
import { ActionBar } from './ActionBar';
import { AppointmentFacts } from './AppointmentFacts';
import { GuidelineSection } from './GuidelineSection';
import type { OnlineDetailsParams } from './model';
import { MoreMenu } from './MoreMenu';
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
    <View style={viewStyles.newContainer}>
      <Header
        leftIcon="backArrow"
        title="CONSULT DETAILS"
        onPressLeftIcon={details.leave}
        rightComponent={
          details.mayMove && (
            <Touchable
              {...generateTestID('button-more')}
              accessibilityLabel="More"
              aria-expanded={details.isMenuOpen}
              onPress={details.openMenu}
            >
              <More />
            </Touchable>
          )
        }
      />
      {details.isLoading ? <Spinner backgroundColor={colors.CLEAR} /> : <Content details={details} />}
      {details.isMenuOpen && <MoreMenu onPressCancel={details.pressCancel} onClose={details.closeMenu} />}
      <ChangePopups reschedule={details.reschedule} cancel={details.cancel} />
    </View>
  );
}

function Content({ details }: { details: OnlineDetails }) {
  const { appointment, summary, retry } = details;
  return (
    <>
      <ScrollView style={styles.fill} contentContainerStyle={styles.page}>
        <AppointmentFacts appointment={appointment} summary={summary} onPressDoctor={details.openDoctor} />
        {retry && (
          <View role="alert" style={styles.failure}>
            <Text style={styles.text}>The payment details could not be loaded.</Text>
            <Button title="TRY AGAIN" onPress={retry} style={styles.retry} />
          </View>
        )}
        {summary && <PaymentDetails appointment={appointment} summary={summary} />}
        <GuidelineSection guidelines={summary?.guidelines} />
      </ScrollView>
      <ActionBar details={details} />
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
