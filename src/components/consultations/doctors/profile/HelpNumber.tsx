/*
 * Shows the configured phone number as a button that reports the press and then opens the dialer.
 */
import { Linking, StyleSheet } from 'react-native';
import { CallIcon } from '@/components/ui/icons/CallIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';

/** Calls the operator, who helps with the booking. */
export function HelpNumber({ onPress }: { onPress: () => void }) {
  const { Ask_Velora_Number: number } = useConfiguration();
  const call = () => {
    // The callback runs first, so the press is reported even if the device can't open a `tel:`
    // link.
    onPress();
    // `openURL` returns a promise that rejects when nothing can handle the link, as on a tablet
    // without a dialer. The empty catch keeps that from surfacing as an unhandled rejection; the
    // user simply stays on the page.
    Linking.openURL(`tel:${number}`).catch(() => {});
  };
  return (
    <Touchable
      {...generateTestID('button-helpNumber')}
      accessibilityLabel={`Call ${number}`}
      onPress={call}
      style={styles.link}
    >
      <CallIcon style={styles.icon} />
      <Text style={styles.number}>{number}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18 },
  number: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
