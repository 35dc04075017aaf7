/*
 * A large spinner, centred with room around it, for the time in which products are still loading.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

export const Waiting = () => (
  <View style={styles.block}>
    <ActivityIndicator size="large" color={colors.APP_GREEN} accessibilityLabel="Loading" />
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: 32, paddingHorizontal: 24 },
});
