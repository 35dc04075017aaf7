/*
 * Draws a checkbox beside a sentence that has the WhatsApp icon in it. The caller owns the choice:
 * `isSelected` comes in, a tap calls `onPress`, and the box looks the same until a new value
 * arrives.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { WhatsAppIcon } from '@/components/ui/icons/WhatsAppIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type WhatsAppStatusProps = { isSelected: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Lets the user have news of a booking or an order sent by WhatsApp. */
export function WhatsAppStatus({ isSelected, onPress, style }: WhatsAppStatusProps) {
  // The name starts with a capital because JSX would take a lower-case one for a built-in element.
  const Box = isSelected ? CheckBoxFilled : CheckBox;
  // Only the box reacts to a tap, not the sentence. Its label speaks the whole sentence, which on
  // the screen is split around the icon.
  return (
    <View style={[styles.row, style]}>
      <Touchable
        {...generateTestID('button-whatsAppStatus')}
        accessibilityLabel="Receive status updates on Whatsapp"
        role="checkbox"
        aria-checked={isSelected}
        onPress={onPress}
        style={styles.target}
      >
        <Box resizeMode="contain" style={styles.box} />
      </Touchable>
      <Text style={styles.text}>Receive status updates on</Text>
      <WhatsAppIcon resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>Whatsapp</Text>
    </View>
  );
}

/**
 * A box of 18 centred in a target of 25 leaves 3.5 on each side that can also be tapped.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // The box itself stands at the edge of the page.
  target: { width: 25, height: 25, marginLeft: -6, alignItems: 'center', justifyContent: 'center' },
  box: { width: 18, height: 18 },
  icon: { width: 20, height: 20 },
  text: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
});
