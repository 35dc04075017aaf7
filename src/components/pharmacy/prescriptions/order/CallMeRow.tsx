/*
 * Renders one line that says when the pharmacist will call, the fixed words from the strings and
 * the time in bold.
 */
import { StyleSheet, View } from 'react-native';
import { CallIcon } from '@/components/ui/icons/CallIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useCallTime } from './callTime';

export function CallMeRow() {
  // The hook does more than give the text: it also dispatches it to the store each time it
  // changes, so this row must be mounted for that to happen here.
  const callTime = useCallTime();
  return (
    <View style={styles.row}>
      <CallIcon style={styles.icon} />
      <Text style={styles.text}>
        {`${pharmacyStrings.veloraPharmaWillCall} `}
        <Text style={styles.bold}>{callTime}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 4 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansRegular(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(14),
});
