/*
 * Draws a question with two answers on an overlay and leaves the deleting to its caller. It holds
 * no state: the cross, the cancel button and the overlay's own closing all lead to onPressClose,
 * and OK leads to onPressOK. Neither handler hides the popup by itself, so the caller has to stop
 * drawing it in both.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';

/**
 * The other properties of Overlay may be passed through. The three left out are set by the popup
 * itself, closing under the name onPressClose.
 */
type DeleteReportPopupProps = Omit<ComponentProps<typeof Overlay>, 'name' | 'children' | 'onClose'> & {
  onPressClose: () => void;
  /**
   * Called straight from the button, with no waiting state in between.
   */
  onPressOK: () => void;
  /** The word for what is deleted. */
  deleteRecordText?: string;
};

/** Asks before a record is deleted. Draw it only while it asks. */
export function DeleteReportPopup({ onPressClose, onPressOK, ...props }: DeleteReportPopupProps) {
  // The word is taken out first, so that only properties meant for Overlay are spread onto it.
  const { deleteRecordText, ...overlay } = props;
  // A function as the replacement keeps the word literal, whereas in a plain string replace would
  // read signs such as '$&' as patterns. A missing or empty word becomes 'record'.
  const question = common.delete_report_confirm_text.replace('{0}', () => deleteRecordText || 'record');
  // Properties before the spread are defaults that a caller can override, such as the darkness of
  // 0.3; onClose stands after it and stays fixed.
  return (
    <Overlay darkness={0.3} name={common.delete_report_text} ignoresTaps {...overlay} onClose={onPressClose}>
      <View style={styles.content}>
        <Touchable
          {...generateTestID('button-crossPopup')}
          accessibilityLabel="Close"
          onPress={onPressClose}
          style={styles.cross}
        >
          <CrossPopup />
        </Touchable>
        <View style={styles.card}>
          <View style={styles.strip}>
            <Text role="heading" aria-level={1} style={styles.heading}>
              {common.delete_report_text}
            </Text>
          </View>
          <Text style={styles.question}>{question}</Text>
          <View style={styles.buttons}>
            <Button
              title={general.cancel.toUpperCase()}
              onPress={onPressClose}
              style={[styles.button, styles.white]}
              titleTextStyle={{ color: colors.SHERPA_BLUE }}
            />
            <Button title="OK" onPress={onPressOK} style={styles.button} />
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The content takes 88% of the width it is given, up to 400: out of 360 it gets about 317, out of
 * 500 it would be 440 and is held at 400. The two buttons share their row evenly through flex, and
 * the card clips what would reach over its round corners.
 */
const styles = StyleSheet.create({
  content: { width: '88%', maxWidth: 400 },
  cross: { alignSelf: 'flex-end', marginBottom: 12 },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.WHITE },
  strip: { ...viewStyles.lightSeparatorStyle, paddingVertical: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), textAlign: 'center', color: colors.SHERPA_BLUE },
  question: {
    ...fonts.IBMPlexSansMedium(15),
    paddingVertical: 24,
    paddingHorizontal: 20,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  buttons: { flexDirection: 'row', gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
  button: { flex: 1, width: undefined },
  white: { borderWidth: 1, borderColor: colors.SHERPA_BLUE_LIGHT, backgroundColor: colors.WHITE },
});
