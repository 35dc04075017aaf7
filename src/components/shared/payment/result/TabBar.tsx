/*
 * Draws two buttons side by side, one leading home and one to the orders or the consult room, and
 * leaves all navigation to the handlers it is given.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { colors, viewStyles } from '@/components/ui/theme';

type TabBarProps = {
  onPressGoToHome: () => void;
  /** Leads a consultation to its room. */
  onPressGoToMyOrders: () => void;
  /**
   * Changes only the second button's title. The same handler runs either way, so the caller must
   * make it lead to the consult room when this is set.
   */
  isConsult?: boolean;
};

/** The two ways on from a result page, always in sight below it. */
export const TabBar = ({ isConsult, ...ways }: TabBarProps) => (
  <View style={styles.bar}>
    <Button
      title="GO TO HOME"
      onPress={ways.onPressGoToHome}
      style={styles.home}
      titleTextStyle={styles.homeText}
    />
    <Button
      title={isConsult ? 'GO TO CONSULT ROOM' : 'GO TO MY ORDERS'}
      onPress={ways.onPressGoToMyOrders}
      style={styles.orders}
      titleTextStyle={styles.text}
    />
  </View>
);

/**
 * Wrapping lets the second button drop to a new line where both titles do not fit.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.WHITE,
  },
  home: { width: 'auto', backgroundColor: 'transparent' },
  text: { fontSize: 13 },
  homeText: { fontSize: 13, color: colors.TANGERINE_YELLOW },
  orders: { ...viewStyles.shadowStyle, width: 'auto', paddingHorizontal: 16, borderRadius: 4 },
});
