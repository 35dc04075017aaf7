import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { statusBarHeight } from '@/helpers/deviceFacts';
import { HomePage } from './HomePage';

/** Where a signed-in user lands: what goes on with their health, and a way into everything. */
export const HomeScreen = () => (
  <View style={styles.screen}>
    <HomePage />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: statusBarHeight(), backgroundColor: colors.WHITE },
});
