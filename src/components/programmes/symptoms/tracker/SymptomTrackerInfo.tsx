/*
 * Shows the steps of an assessment and the disclaimer on a scrolling page, with a button at the
 * foot. It keeps no state: pressing the button calls `onProceedClick`, with which the tracker
 * moves on to the choice of a patient.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { Steps } from './Steps';

/** What the user reads before an assessment. */
export const SymptomTrackerInfo = ({ onProceedClick }: { onProceedClick: () => void }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={styles.card}>
      <Steps />
      <Text role="heading" aria-level={2} style={styles.heading}>
        {symptomChecker.disclaimer}
      </Text>
      <Text style={styles.disclaimer}>{symptomChecker.disclaimerText}</Text>
      <View style={styles.foot}>
        <Button title={symptomChecker.proceed} onPress={onProceedClick} />
      </View>
    </View>
  </ScrollView>
);

/**
 * `page`, `card` and `foot` grow together, so a short text still fills the screen and leaves the
 * button at the bottom. Without one of them the button would move up beneath the text.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  card: { ...viewStyles.cardViewStyle, flexGrow: 1, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), marginTop: 24, color: colors.SHERPA_BLUE },
  disclaimer: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, marginTop: 4, color: colors.SHERPA_BLUE },
  foot: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24 },
});
