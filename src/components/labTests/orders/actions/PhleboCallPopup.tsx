/*
 * Draws a sheet that explains a call in two numbered steps and lets the user go back or proceed.
 * It keeps no state and makes no call itself: each press goes to a callback of the caller, who
 * also decides when the sheet disappears. The wording comes from the string tables and the number
 * from the configuration.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';

/**
 * onPressBack serves both the sheet's own closing and the go-back button, so it should do no more
 * than withdraw the question. Neither callback hides the sheet by itself; the caller has to stop
 * drawing it.
 */
type PhleboCallPopupProps = { onPressBack: () => void; onPressProceed: () => void };

/** Explains how the user is connected with the collector. Draw it only while it is open. */
export function PhleboCallPopup({ onPressBack, onPressProceed }: PhleboCallPopupProps) {
  const { phleboConnectCall, phleboFollowSteps, phleboTextOne, phleboTextTwo } = diagnostics;
  // Only shown, between the two halves of the first step's sentence; nothing here dials it.
  const number = AppConfig.Configuration.DIAGNOSTICS_PHLEBO_CALL_NUMBER;
  // The explicit space after the number is needed because JSX drops white space that contains a
  // line break; without it the number would run into the text that follows.
  return (
    <Sheet
      darkness={0.6}
      backdropID="button-pheloCallPopup"
      name={phleboConnectCall}
      onClose={onPressBack}
      style={styles.sheet}
    >
      <Text role="heading" aria-level={2} style={styles.title}>
        {phleboConnectCall}
      </Text>
      <Text style={styles.text}>{phleboFollowSteps}</Text>
      <View style={styles.steps}>
        <Step number={1}>
          <Text>{phleboTextOne}</Text> <Text style={styles.strong}>{number}</Text>{' '}
          <Text>{phleboTextTwo}</Text>
        </Step>
        <Step number={2}>
          <Text>{diagnostics.phleboWaitText}</Text>
        </Step>
      </View>
      <Text style={styles.text}>{diagnostics.phleboPleaseNote}</Text>
      <View style={styles.buttons}>
        <TextButton title={common.goBack} testID="goBack" onPress={onPressBack} />
        <Button title={common.proceedCta} onPress={onPressProceed} style={styles.button} />
      </View>
    </Sheet>
  );
}

/**
 * The children are put inside a Text, so the pieces of a sentence and the bare spaces between them
 * can be passed as they are. React Native does not accept loose strings directly in a View.
 */
const Step = ({ number, children }: { number: number; children: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.badge}>
      <Text style={styles.badgeText}>{number}</Text>
    </View>
    <Text style={styles.stepText}>{children}</Text>
  </View>
);

/**
 * The steps stand side by side, and flex 1 gives them equal widths: a row 312 wide leaves (312 -
 * 12) / 2 = 150 for each, of which 124 remain for text after padding and border. The badge is
 * round because its radius of 12 is half its side of 24.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  steps: { flexDirection: 'row', gap: 12 },
  step: {
    flex: 1,
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.SHERPA_BLUE,
  },
  badgeText: { ...fonts.IBMPlexSansBold(12), color: colors.WHITE },
  stepText: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(13),
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  // Grows where half the sheet is too narrow for its title.
  button: { width: 'auto', minWidth: '50%', paddingHorizontal: 8 },
});
