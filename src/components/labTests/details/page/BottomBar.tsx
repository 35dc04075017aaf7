/*
 * Shows the cart's button at the bottom of the page and, when wanted, the price to its left.
 * Title, state and action come ready from the page's cart.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { TestDetailsPriceBlock } from '../blocks/TestDetailsPriceBlock';
import type { TestDetailsPage } from './useTestDetails';

/** The way into the cart, beside the price once that has left the screen. */
export function BottomBar({ page }: { page: TestDetailsPage }) {
  const { testInfo, cart, paysMemberPrices } = page;
  // Both are needed: the scroll state may ask for the price before there is one. The button gives
  // up 30% of the width for it.
  const isPriceShown = testInfo && page.scroll.isPriceInBar;
  return (
    <StickyBottomComponent>
      {isPriceShown && (
        <View style={styles.price}>
          <TestDetailsPriceBlock testInfo={testInfo} isOrvanaSubscribed={paysMemberPrices} />
        </View>
      )}
      <Button
        title={cart.title}
        disabled={cart.isDisabled}
        onPress={cart.press}
        style={{ width: isPriceShown ? '70%' : '100%' }}
      />
    </StickyBottomComponent>
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 1 },
});
