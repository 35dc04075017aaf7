/*
 * Greets the user on a single line, with a font size fitted to the window's width and a drop-down
 * icon beside it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { fittedSize } from '@/components/ui/fittedSize';
import { DropDownProfile } from '@/components/ui/icons/DropDownProfile';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

export function HomeGreeting({ currentPatient }: { currentPatient?: Patient }) {
  // Without a patient both are undefined and the greeting reads 'Hi Guest'. A patient who has a
  // `uhid` but no first name is greeted the same way.
  const { uhid, firstName } = currentPatient ?? {};
  const { width } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, { fontSize: fittedSize(17, width) }]}>
        Hi {uhid && firstName ? firstName : 'Guest'}
      </Text>
      <DropDownProfile />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...fonts.IBMPlexSansSemiBold(), flexShrink: 1, maxWidth: '70%', color: colors.LIGHT_BLUE },
});
