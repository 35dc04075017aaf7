/*
 * Shows a card brand's logo, found by its code among the payment methods.
 */
import { StyleSheet } from 'react-native';
import CachedImage from '@/components/ui/CachedImage';
import type { PaymentMethod } from '../types';

type BrandLogoProps = { cardTypes: PaymentMethod[]; brand?: string | null };

export function BrandLogo({ cardTypes, brand }: BrandLogoProps) {
  // The first match counts. An unknown brand gets no picture, but the styled size stays.
  const type = cardTypes.find((one) => one.payment_method_code === brand);
  return <CachedImage source={{ uri: type?.image_url ?? '' }} resizeMode="contain" style={styles.logo} />;
}

const styles = StyleSheet.create({ logo: { width: 30, height: 30 } });
