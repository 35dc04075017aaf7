import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import CachedImage from '@/components/ui/CachedImage';

type WalletIconProps = { imageUrl?: string | null; iconStyle?: StyleProp<ImageStyle> };

/** The logo of a wallet, an app or an account to pay with. */
export const WalletIcon = ({ imageUrl, iconStyle }: WalletIconProps) => (
  <CachedImage source={{ uri: imageUrl ?? '' }} resizeMode="contain" style={[styles.logo, iconStyle]} />
);

const styles = StyleSheet.create({ logo: { width: 30, height: 30 } });
