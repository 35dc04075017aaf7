/*
 * Shows how many items have been added beside a button to the cart. It keeps no state: count and
 * the press handler both come from the parent, which also decides when the bar shows.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { itemCountText } from '../cart/bar/model';

type CartFootProps = { count: number; onPressCart: () => void };

/**
 * A count of 1 reads "01 item added"; other counts, 0 included, take "items".
 */
export const CartFoot = ({ count, onPressCart }: CartFootProps) => (
  <StickyBottomComponent position={false} style={styles.bar}>
    <Text {...generateTestID('itemCount')} role="status" style={styles.count}>
      {itemCountText(count)} {count === 1 ? 'item' : 'items'} added
    </Text>
    <Button title={diagnostics.goToCart.toUpperCase()} onPress={onPressCart} style={styles.button} />
  </StickyBottomComponent>
);

/**
 * The outer distances are margins on the text and the button, as the bar has no side padding. The
 * text may shrink, so it gives way before the button does.
 */
const styles = StyleSheet.create({
  // The button takes its part of the whole bar, edges included.
  bar: { gap: 8, paddingHorizontal: 0 },
  count: {
    ...fonts.IBMPlexSansSemiBold(14),
    flexShrink: 1,
    lineHeight: 20,
    marginLeft: 20,
    color: colors.SHERPA_BLUE,
  },
  button: { width: '60%', marginRight: 20 },
});
