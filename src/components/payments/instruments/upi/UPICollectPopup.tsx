/*
 * Renders the form in which a UPI ID is typed, completed with a handle and verified before
 * payment. The state and the rules live in useUpiId; this component maps them to the field, the
 * message, the handle chips and the button. While a check runs, a status text takes the place of
 * the button, but the field and the chips stay usable, and using them abandons that check. Taps on
 * the chips count even while the keyboard is open.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import type { UPICollectPopupProps } from '../../sections';
import { CardField } from '../cards/CardField';
import { handles } from './upiId';
import { useUpiId } from './useUpiId';

/** Asks the owner of a UPI id for the money. */
export function UPICollectPopup({ amount, ...props }: UPICollectPopupProps) {
  // Only the button's title needs the amount; the other props go to the hook, which pays through
  // them. The keyboard's submit key calls verify directly, past the disabled state of the button,
  // so verify has to refuse a malformed id itself. isMarked can be true without a problem to show,
  // so the red field and the message are decided separately.
  const { id, problem, isMarked, isReady, isVerifying, type, choose, verify } = useUpiId(props);
  return (
    <View style={styles.form}>
      <View ref={hideSectionForUxCam}>
        <CardField
          testID="textInput-upiId"
          placeholder="Enter UPI Id"
          value={id}
          onChangeText={type}
          keyboardType="email-address"
          autoCapitalize="none"
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the sheet is opened to type it
          autoFocus
          submitBehavior="submit"
          onSubmitEditing={verify}
          isWrong={isMarked}
          style={!isMarked && styles.valid}
        />
      </View>
      {problem && (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={isMarked ? styles.chipsBelowProblem : styles.chips}
      >
        {handles.map((handle, index) => (
          <Touchable
            key={handle}
            {...generateTestID('button-upiBanking')}
            opacity={0.5}
            onPress={() => choose(handle)}
            style={[styles.chip, index > 0 && styles.next]}
          >
            <Text style={styles.handle}>{handle}</Text>
          </Touchable>
        ))}
      </ScrollView>
      {isVerifying ? (
        <Text {...generateTestID('Verifying')} role="status" style={styles.verifying}>
          Verifying ...
        </Text>
      ) : (
        <Button
          title={`VERIFY AND PAY ₹${amount}`}
          disabled={!isReady}
          onPress={verify}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The verifying text has the same top margin as the button, and its line height equals its height,
 * which centres the words vertically.
 */
const styles = StyleSheet.create({
  form: { paddingHorizontal: 16 },
  valid: { paddingHorizontal: 10, borderWidth: 2, borderColor: colors.APP_GREEN },
  problem: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    marginTop: 6,
    color: colors.FAILURE_STATUS_TEXT,
  },
  chips: { flexGrow: 0, marginTop: 32 },
  chipsBelowProblem: { flexGrow: 0, marginTop: 15 },
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.D4_GRAY,
  },
  next: { marginLeft: 12 },
  handle: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  button: { marginTop: 20 },
  verifying: {
    ...fonts.IBMPlexSansMedium(14),
    height: 40,
    marginTop: 20,
    lineHeight: 40,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
