/*
 * Shows the steps of the assessment on a card in an overlay, with a cross above it. It has no
 * state of its own: both the cross and the overlay call onClose, and the parent decides whether it
 * is shown.
 */
import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Symptomtracker } from '@/components/ui/icons/Symptomtracker';
import { Overlay } from '@/components/ui/Overlay';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { Steps } from './Steps';

/** The steps of an assessment, for who wants to read them again. */
export const HowItWorks = ({ onClose }: { onClose: () => void }) => (
  <Overlay name="How it works" ignoresTaps onClose={onClose}>
    <View style={styles.column}>
      <Touchable
        {...generateTestID('button-close')}
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      >
        <CrossPopup style={styles.cross} />
      </Touchable>
      <View style={styles.card}>
        <Symptomtracker resizeMode="contain" style={styles.mark} />
        <Steps />
      </View>
    </View>
  </Overlay>
);

/**
 * The column takes 88% of its parent up to 420: about 317 in a parent 360 wide, with the limit
 * reached from about 477 on.
 */
const styles = StyleSheet.create({
  column: { width: '88%', maxWidth: 420 },
  close: { alignSelf: 'flex-end', marginBottom: 12 },
  cross: { width: 28, height: 28 },
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 20 },
  mark: { width: 48, height: 48 },
});
