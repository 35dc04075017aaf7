/*
 * Puts a question with two answers in an overlay and hands the answer to the caller. It has no
 * state and does not close itself, so the caller has to stop rendering it after either answer.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type CustomAlertProps = {
  /**
   * Also the name of the overlay, so it should make sense when heard alone.
   */
  description: string;
  /** The labels of the buttons for "no" and "yes". */
  answers: readonly [string, string];
  /**
   * Called for the "no" button and also when the overlay is closed, so it must leave everything as
   * it was.
   */
  onNoPress: () => void;
  onYesPress: () => void;
};

/** Asks before something is lost. */
export function CustomAlert({ description, answers: [no, yes], onNoPress, onYesPress }: CustomAlertProps) {
  return (
    <Overlay name={description} onClose={onNoPress}>
      <View style={styles.card}>
        <Text style={styles.text}>{description}</Text>
        <View style={styles.actions}>
          <Button
            title={no}
            onPress={onNoPress}
            style={[styles.action, styles.no]}
            titleTextStyle={styles.noText}
          />
          <Button title={yes} onPress={onYesPress} style={styles.action} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * With flex 1 both buttons get equal widths, however long their labels are.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 480,
    gap: 20,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, color: pharmaColors.defaultText },
  actions: { flexDirection: 'row', gap: 12 },
  action: { flex: 1, width: 'auto' },
  no: { borderWidth: 1, borderColor: pharmaColors.defaultBorderColor, backgroundColor: colors.WHITE },
  noText: { color: pharmaColors.defaultButtonColor },
});
