import { View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { CartTotals } from './CartTotals';
import { useTop } from './useTop';

type CartBreakdownProps = {
  isOrvanaCart?: boolean;
  screen: 'cart' | 'review';
  /** Told how far down the page the breakdown stands. */
  setCartBreakdownPosition: (y: number) => void;
  onPressApplyCoupon?: () => void;
  onPressAddAddress?: () => void;
};

/** Stands directly in the scrolled column of its page. */
export const CartBreakdown = ({ screen, setCartBreakdownPosition, ...totals }: CartBreakdownProps) => (
  <View {...useTop(setCartBreakdownPosition)}>
    <SectionHeader leftText={pharmacyStrings.cartBreakdownHeading} style={{ marginHorizontal: 16 }} />
    <CartTotals isCartScreen={screen === 'cart'} {...totals} />
  </View>
);
