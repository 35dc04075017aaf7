import { View } from 'react-native';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import type { CartBreakdownProps } from '../sections';
import { CartTotals } from './CartTotals';

export const CartBreakdown = ({ screen, setCartBreakdownPosition, ...totals }: CartBreakdownProps) => (
  <View onLayout={({ nativeEvent }) => setCartBreakdownPosition(nativeEvent.layout.y)}>
    <SectionHeader leftText={pharmacyStrings.cartBreakdownHeading} style={{ marginHorizontal: 16 }} />
    <CartTotals isCartScreen={screen === 'cart'} {...totals} />
  </View>
);
