/*
 * Explains what substitutes are and when they can be ordered, in two parts that a parent joins.
 * The button only reports a press, and the overlay only reports that it should close. Neither
 * keeps any state, so the parent has to hold whether the explanation is open and render the
 * overlay accordingly. The overlay and the X in its corner share the same onClose, so both ways of
 * closing end in the same place.
 */
import { StyleSheet, View } from 'react-native';
import { PendingIcon } from '@/components/ui/icons/PendingIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/** Opens the explanation. */
export const ExplainButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-whatAreSubstitutes')}
    accessibilityLabel="About substitutes"
    onPress={onPress}
  >
    <PendingIcon style={styles.icon} />
  </Touchable>
);

/** When a pharmacy may give another brand. */
export const ExplainSubstitutes = ({ onClose }: { onClose: () => void }) => (
  <Overlay name="Substitutes" onClose={onClose}>
    <View style={styles.box}>
      <Touchable
        {...generateTestID('button-closeExplanation')}
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      >
        <Text style={styles.heading}>X</Text>
      </Touchable>
      <Text style={styles.heading}>Substitutes are product with same molecular composition</Text>
      <Text style={styles.subheading}>Substitute brands can only be ordered</Text>
      <Text style={styles.text}>- If it’s mentioned on the prescription</Text>
      <Text style={styles.text}>- Or if the doctor has prescribed the salt</Text>
      <Text style={styles.text}>- Or if the doctor has written on prescription that substitute is ok</Text>
    </View>
  </Overlay>
);

/**
 * The X is a circle, as its radius of 15 is half its size of 30. Offsets of -14 let it hang over
 * the corner by almost half.
 */
const styles = StyleSheet.create({
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  box: { width: '75%', gap: 8, padding: 16, borderRadius: 10, backgroundColor: colors.WHITE },
  close: {
    position: 'absolute',
    top: -14,
    right: -14,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.PALE_LIGHT_GRAY,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  subheading: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
