import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Stands where somebody's orders would. */
export const NoOrders = () => <Text style={styles.text}>No orders yet</Text>;

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(14), margin: 16, textAlign: 'center', color: colors.SHERPA_BLUE },
});
