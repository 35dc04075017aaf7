/*
 * Tells when the pharmacist calls and from which number, and copies the number at a tap. Two
 * timers drive its looks: one ends the highlight soon after the card appears, the other ends the
 * notice that follows a copy. SubmitPrescription mounts the card only while the call is selected,
 * so choosing it again starts the highlight anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CallRingIcon } from '@/components/ui/icons/CallRingIcon';
import { CopyBlue } from '@/components/ui/icons/CopyBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { settings } from '@/config/settings';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { useCallTime } from '../callTime';

/**
 * Milliseconds for which the card stays highlighted after it has appeared.
 */
const CATCHES_THE_EYE = 700;
/**
 * Milliseconds for which the notice about the copied number stays.
 */
const NOTICE = 1000;

const phone = settings.phones.pharmacyCare;

/** When the pharmacist calls, and from which number. */
export function ExpectCall() {
  const callTime = useCallTime();
  const [isNew, setIsNew] = useState(true);
  // Takes the value that copyText resolves to, so the notice shows only if that value is truthy.
  const [isCopied, setIsCopied] = useState(false);

  // The empty dependencies make this run once for each mount. The cleanup stops the timer if the
  // user selects another option within the 700 ms and the card goes away.
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), CATCHES_THE_EYE);
    return () => clearTimeout(timer);
  }, []);
  // Starts counting when the notice appears. A second tap while it is shown sets true over true,
  // which is no change, so the time is not extended: after copies at 0 and 600 ms the notice still
  // ends at about 1000.
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), NOTICE);
    return () => clearTimeout(timer);
  }, [isCopied]);

  return (
    <View style={[styles.card, isNew && styles.new]}>
      <CallRingIcon />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text style={styles.text}>Expect a Call from</Text>
          <Touchable
            {...generateTestID('button-copyNumber')}
            accessibilityLabel={`${phone}, copy the number`}
            onPress={() => void copyText(phone).then(setIsCopied)}
            style={styles.row}
          >
            <Text style={styles.phone}>{phone}</Text>
            <CopyBlue style={styles.copy} />
          </Touchable>
        </View>
        <Text style={styles.text}>{`${callTime}, that’s our pharmacist!`}</Text>
      </View>
      {isCopied && (
        <Text {...generateTestID('numberCopied')} role="status" style={styles.snackBar}>
          Number Copied
        </Text>
      )}
    </View>
  );
}

/**
 * The new style is laid over card, so its border of 2 replaces the one of 0.5 until the highlight
 * ends. The snackBar is positioned absolutely along the lower edge, so that it covers the card for
 * a moment instead of pushing its texts aside.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 0.5,
    borderRadius: 10,
    borderColor: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY,
    backgroundColor: colors.WHITE,
  },
  new: {
    ...viewStyles.shadowStyle,
    borderWidth: 2,
    borderColor: colors.APP_GREEN,
    backgroundColor: '#EDF9EC',
  },
  texts: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  phone: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  copy: { width: 16, height: 16, resizeMode: 'contain' },
  snackBar: {
    ...fonts.IBMPlexSansMedium(14),
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 14,
    borderRadius: 4,
    overflow: 'hidden',
    lineHeight: 20,
    color: colors.WHITE,
    backgroundColor: colors.PLATINUM_GREY,
  },
});
