/*
 * Shows a checkbox beside the words "Receive status updates on Whatsapp", with the app's icon
 * between them. It keeps no state: the parent passes `isSelected` and must change it in `onPress`,
 * or the box stays as it was.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * `onPress` gets no new value, so the parent has to invert its own.
 */
type WhatsappStatusProps = { isSelected: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Whether the user wants to hear of the order on WhatsApp. */
export function WhatsappStatus({ isSelected, onPress, style }: WhatsappStatusProps) {
  // Capitalised because JSX would take a lower-case name for a built-in element. Only this box
  // reacts to presses; the texts lie outside the Touchable, which therefore carries the whole
  // sentence as its label.
  const Box = isSelected ? CheckBoxFilled : CheckBox;
  return (
    <View style={[styles.row, style]}>
      <Touchable
        {...generateTestID('button-whatsappStatus')}
        accessibilityLabel="Receive status updates on Whatsapp"
        role="checkbox"
        aria-checked={isSelected}
        onPress={onPress}
      >
        <Box style={styles.icon} />
      </Touchable>
      <Text style={styles.text}>Receive status updates on</Text>
      <WhatsAppIcon style={styles.icon} />
      <Text style={styles.text}>Whatsapp</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
