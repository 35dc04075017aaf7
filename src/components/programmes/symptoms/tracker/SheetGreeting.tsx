/*
 * Draws the greeting with the patient's name, a mark for a primary UHID and a dropdown arrow. It
 * handles no touches itself; the sheet passes it to the profile menu as the view to show.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { LinkedUhidIcon } from '@/components/ui/icons/LinkedUhidIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { fullName } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';

/** Opens the menu of the family. */
export const SheetGreeting = ({ patient }: { patient?: Patient }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.text}>{`Hi ${fullName(patient)}`}</Text>
    {patient?.isUhidPrimary && <LinkedUhidIcon resizeMode="contain" style={styles.mark} />}
    <DropdownGreen />
  </View>
);

/**
 * The text may shrink, so a long name is cut short instead of pushing the mark and the arrow out
 * of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingBottom: 4,
    borderBottomWidth: 2,
    borderBottomColor: colors.APP_GREEN,
  },
  text: { ...fonts.IBMPlexSansSemiBold(18), flexShrink: 1, color: colors.SHERPA_BLUE },
  mark: { width: 20, height: 20 },
});
