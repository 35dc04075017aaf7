/*
 * Asks in an overlay whether the user really wants to link or delink, and reports the answer
 * through two callbacks. `isDelinking` picks one of two sets of words around the same fixed
 * phrases. The X, the button NO and the overlay's own way of closing all lead to `onClose`; only
 * YES leads to `onConfirm`. It keeps no state, so whoever renders it decides when it appears and
 * goes.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Also serves as a test id and as the start of the overlay's name, so new wording changes those as
 * well.
 */
const QUESTION = 'Are you sure you want to';
/**
 * The spaces at both ends belong to the sentence, because the pieces are joined without any
 * between them.
 */
const PRIMARY = ' Primary UHID, ';

/**
 * `what` completes the question and starts with a space for that reason; `before` and `after`
 * enclose the bold words about the primary id.
 */
const texts = {
  link: {
    what: ' link your UHID’s.',
    before: 'Once you link your UHID’s to your',
    after: 'you can always Delink them later.',
  },
  delink: {
    what: ' Delink your UHID’s.',
    before: 'Once you delink your UHID’s from your',
    after: 'you can always link them back later.',
  },
};

/**
 * Neither answer hides the overlay by itself: the handlers have to make the caller stop rendering
 * it.
 */
type ConfirmLinkingProps = { isDelinking: boolean; onClose: () => void; onConfirm: () => void };

export function ConfirmLinking({ isDelinking, onClose, onConfirm }: ConfirmLinkingProps) {
  const { what, before, after } = texts[isDelinking ? 'delink' : 'link'];
  return (
    <Overlay name={`${QUESTION}${what}`} onClose={onClose} animationType="slide" style={styles.layer}>
      <View style={styles.card}>
        <Touchable
          {...generateTestID('button-X')}
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        >
          <Text style={styles.cross}>X</Text>
        </Touchable>
        <Text {...generateTestID(QUESTION)} style={styles.question}>
          {QUESTION}
          <Text style={styles.bold}>{what}</Text>
        </Text>
        <View style={styles.buttons}>
          <Button title="NO" onPress={onClose} style={styles.button} />
          <Button title="YES" onPress={onConfirm} style={styles.button} />
        </View>
        <Text {...generateTestID(before)} style={styles.note}>
          {before}
          <Text style={styles.boldNote}>{PRIMARY}</Text>
          {after}
        </Text>
      </View>
    </Overlay>
  );
}

/**
 * Where a shared style is spread, it comes first, so that the entries after it win when both set
 * the same key.
 */
const styles = StyleSheet.create({
  layer: { padding: 24 },
  card: { ...viewStyles.cardViewStyle, width: '100%', maxWidth: 440, padding: 20 },
  close: { alignSelf: 'flex-end' },
  cross: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  question: {
    ...fonts.IBMPlexSansMedium(17),
    lineHeight: 25,
    marginTop: 8,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  bold: fonts.IBMPlexSansBold(17),
  buttons: { flexDirection: 'row', gap: 16, marginVertical: 20 },
  button: { flex: 1 },
  note: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, textAlign: 'center', color: colors.SHERPA_BLUE },
  boldNote: fonts.IBMPlexSansBold(13),
});
