/*
 * Shows the rules for giving a package back above two buttons, one to leave and one to cancel.
 * Both actions and isBusy come from useCancellation. While the request runs, the spinner shows,
 * the cancel button is disabled and goBack does nothing, so the header arrow, the back press and
 * the other button wait as well. The cancel button sends at once, without a further question, and
 * the hook tells the outcome in an alert.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { general } from '@/config/strings/general';
import { useCancellation } from './useCancellation';

/**
 * Each text is also the React key of its paragraph, so no two may be equal. The numbers are part
 * of the texts and have to be changed by hand when a rule is added or moved.
 */
const policy = [
  '1.Cancellation of the plan is eligible from buying a package latest up to 3 days after booking the first consultation but no later than that.',
  "2. An amount equivalent to the doctor's consultation charge will be cut and the rest will be refunded back to your bank account/wallet.",
  '3. The refunded amount will reflect in your bank account/ wallet within 5-7 business days',
];

/** Tells what it means to cancel a package, and cancels it. */
export function ConsultPackageCancellation() {
  const { isBusy, cancel, goBack } = useCancellation();
  useBackPress(useIsFocused(), goBack);
  return (
    <View style={viewStyles.container}>
      <Header title={texts.cancelSubscription} leftIcon="backArrow" onPressLeftIcon={goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <SectionName leftText={texts.cancellationPolicy} isInside />
        {policy.map((text) => (
          <Text key={text} style={styles.text}>
            {text}
          </Text>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Button
          title={general.goBack}
          onPress={goBack}
          style={styles.white}
          titleTextStyle={{ color: colors.APP_YELLOW }}
        />
        <Button title={texts.cancelSubscription} disabled={isBusy} onPress={cancel} style={styles.wide} />
      </View>
      <Spinner visible={isBusy} />
    </View>
  );
}

/**
 * The two buttons need at least 60 + 12 + 150 = 222 points; in a narrower row the second wraps
 * below the first. Where both fit they share the space 1 to 2: a screen 320 wide leaves 280 inside
 * the padding and 268 after the gap, about 89 and 179.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 21, color: colors.SHERPA_BLUE },
  foot: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 20, paddingVertical: 12 },
  white: { flex: 1, width: 'auto', minWidth: 60, backgroundColor: colors.WHITE },
  wide: { flex: 2, width: 'auto', minWidth: 150 },
});
