/*
 * Shows the outcome of a reading that has just been saved, from the answer and the input passed as
 * route params. The result card comes first, then the follow-up questions, and below them the past
 * readings for the same meal and reading type. useFollowUp decides what stands in the middle: the
 * questions until they are sent, then a short note, then nothing. A button at the bottom leads on
 * to the landing screen.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { goTo } from '@/helpers/goTo';
import { DTInsightsCTAClicked } from '@/helpers/programmes/glucose';
import type { ReadingInput } from '../form/model';
import type { SavedReading } from '../form/saveReading';
import { DateMealTypeFilterSection } from '../history/DateMealTypeFilterSection';
import type { LandingParams } from '../landing/params';
import { HeaderView } from '../patient/HeaderView';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { CALENDAR_YEAR_MONTH_DATE_FORMAT, getStartEndDate } from '../time';
import { GlucoseResultCard } from './GlucoseResultCard';
import { Questions } from './Questions';
import { useFollowUp } from './useFollowUp';

/**
 * The route's name is renamed because the component below is itself called SummaryScreen.
 */
const { SummaryScreen: ROUTE, HealthRecordsHome, DTLandingScreen } = AppRoutes;

/**
 * Whoever opens the screen must pass both the answer to the save and the input that was sent,
 * since the screen reads from both at once and the cast of the params checks nothing.
 */
export type SummaryScreenParams = {
  movedFrom?: string;
  responseResult: SavedReading;
  inputPayload: ReadingInput;
};

/** What a reading that was just saved means, and how it compares with those before. */
export function SummaryScreen() {
  const { responseResult, inputPayload } = useRoute().params as SummaryScreenParams;
  // The patient comes from the input, not from the current choice, because a reading may have been
  // saved for another member of the family.
  const { bloodGlucose, mealType, patientId } = inputPayload;
  const patient = useProgrammePatient(patientId);
  const followUp = useFollowUp(responseResult.id ?? '', patientId ?? '');
  // An empty selection stands for the last week, today included: on the 10th the window runs from
  // the 4th to the 10th.
  const { startDate, endDate } = getStartEndDate(CALENDAR_YEAR_MONTH_DATE_FORMAT, {});
  // The back press leads to the health records, not to the screen that was open before.
  useBackPress(useIsFocused(), () => goTo({ name: HealthRecordsHome }));

  // In the card the props after the spread win, so it shows the value that was entered even where
  // the saved answer holds one too.
  return (
    <View style={viewStyles.newContainer}>
      <HeaderView showProfileSwitch={false} showDiscardPopUp={false} patientId={patientId} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <GlucoseResultCard
          {...responseResult}
          bloodGlucose={bloodGlucose}
          mealType={mealType}
          readingType={inputPayload.readingType}
        />
        {followUp.isAsked && <Questions followUp={followUp} />}
        {followUp.isNoted && (
          <Text role="status" style={styles.note}>
            {texts.submittedText}
          </Text>
        )}
        <View style={[styles.past, !followUp.isNoted && styles.room]}>
          <DateMealTypeFilterSection
            patientId={patientId}
            source={ROUTE}
            headingText={texts.pastLunchTxt}
            mealTypeValue={mealType}
            readingValue={inputPayload.readingType ?? 'RANDOM'}
            startDateProps={startDate}
            endDateProps={endDate}
            isSymptomSectionShown={followUp.isAsked}
          />
        </View>
      </ScrollView>
      <StickyBottomComponent>
        <Button
          title={texts.viewInsights}
          onPress={() => {
            // The click is reported before the screen is left, with the patient of this reading.
            DTInsightsCTAClicked(patient);
            const landing: LandingParams = { movedFrom: ROUTE };
            goTo({ name: DTLandingScreen, params: landing });
          }}
          style={{ backgroundColor: colors.Cyan }}
        />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * The later style wins, so the past readings keep a gap of 56, which shrinks to 16 only while the
 * note stands above them.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  note: {
    ...fonts.IBMPlexSansMedium(14),
    padding: 16,
    textAlign: 'center',
    color: colors.Grey1,
    backgroundColor: colors.Grey7,
  },
  past: { marginTop: 16 },
  room: { marginTop: 56 },
});
