import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { colors } from '@/components/ui/theme';

type TabBarProps = {
  onPressGoToHome: () => void;
  /** Leads a consultation to its room. */
  onPressGoToMyOrders: () => void;
  isConsult?: boolean;
};

/** The two ways on from a result page, always in sight below it. */
export const TabBar = ({ isConsult, ...ways }: TabBarProps) => (
  <View style={styles.bar}>
    <Button title="GO TO HOME" onPress={ways.onPressGoToHome} isOutlined style={styles.home} />
    <Button
      title={isConsult ? 'GO TO CONSULT ROOM' : 'GO TO MY ORDERS'}
      onPress={ways.onPressGoToMyOrders}
      style={styles.orders}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  home: { flex: 2, width: 'auto' },
  orders: { flex: 3, width: 'auto' },
});
