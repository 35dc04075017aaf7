/*
 * Puts the landing page together from parts that share the chosen patient. The header can change
 * that patient, the greeting reads the name, and the filter section below loads and shows the
 * readings for the dates worked out here. The button at the foot leads on to logging a new value.
 * The page keeps no state of its own.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { ifKnown } from '@/helpers/text';
import { useEachMinute } from '@/helpers/useEachMinute';
import { publish } from '@/platform/bus';
import { DateMealTypeFilterSection } from '../history/DateMealTypeFilterSection';
import { HeaderView } from '../patient/HeaderView';
import { useNewReading } from '../patient/useNewReading';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { CALENDAR_YEAR_MONTH_DATE_FORMAT, getStartEndDate } from '../time';

/**
 * The empty options leave the length of the range to the defaults of getStartEndDate.
 */
const lastWeek = () => getStartEndDate(CALENDAR_YEAR_MONTH_DATE_FORMAT, {});

/** The home of the glucose diary: how the readings went, and the way to a new one. */
export function DTLandingScreen() {
  const patient = useProgrammePatient();
  // The route is handed on as movedFrom, which tells the next page where the user came from.
  const addReading = useNewReading(AppRoutes.DTLandingScreen);
  // Read through useEachMinute instead of once, so that the range can move on while the page stays
  // open, for instance past midnight. Each call picks a single string, so a date that has not
  // changed stays equal from one minute to the next.
  const startDate = useEachMinute(() => lastWeek().startDate);
  const endDate = useEachMinute(() => lastWeek().endDate);
  // A screen stays mounted while others lie on top of it. The focus flag keeps this page from
  // answering a back press that is meant for them.
  useBackPress(useIsFocused(), () => publish(PubSubTypes.Back));

  // Nothing is entered on this page, so the way home needs no question first.
  return (
    <View style={viewStyles.newContainer}>
      <HeaderView showProfileSwitch showDiscardPopUp={false} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text style={styles.greeting}>
          {'Hi '}
          <Text style={styles.name}>{ifKnown`${patient?.firstName}, `}</Text>
          {texts.youDoingGood}
        </Text>
        <SectionName leftText={texts.yourGlucoseInsights} style={styles.heading} />
        <DateMealTypeFilterSection
          source={AppRoutes.DTLandingScreen}
          readingValue="POST_MEAL"
          startDateProps={startDate}
          endDateProps={endDate}
        />
      </ScrollView>
      <StickyBottomComponent>
        <Button title={texts.addGlucoseValue} onPress={addReading} />
      </StickyBottomComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  // The bar at the foot never hides the chart.
  content: { paddingTop: 20, paddingBottom: 100 },
  greeting: {
    ...fonts.IBMPlexSansRegular(18),
    width: '60%',
    marginHorizontal: 16,
    lineHeight: 26,
    color: colors.SHERPA_BLUE,
  },
  name: fonts.IBMPlexSansSemiBold(18),
  heading: { marginTop: 32, marginHorizontal: 16, marginBottom: 12 },
});
