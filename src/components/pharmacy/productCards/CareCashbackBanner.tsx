/*
 * A logo beside a short line of cashback text. Each style prop is merged after the component's own
 * style, so callers can override any part of it.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type CareCashbackBannerProps = {
  /**
   * When the text ends in " HCs", that space becomes a non-breaking one: "Get 20 HCs" cannot wrap
   * between 20 and HCs. Elsewhere in the text it is left alone.
   */
  bannerText: string;
  bannerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  logoStyle?: StyleProp<ImageStyle>;
};

/** What members get back on a purchase. */
export const CareCashbackBanner = (props: CareCashbackBannerProps) => (
  <View style={[styles.row, props.bannerStyle]}>
    <OrvanaLogo resizeMode="contain" style={[styles.logo, props.logoStyle]} />
    <Text style={[styles.text, props.textStyle]}>{props.bannerText?.replace(/ HCs$/, '\u00a0HCs')}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 30, height: 30 },
  text: { ...fonts.IBMPlexSansMedium(9), flexShrink: 1, color: colors.SHERPA_BLUE },
});
