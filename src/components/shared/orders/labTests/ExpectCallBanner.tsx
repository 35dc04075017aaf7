/*
 * Draws an icon and a given text in a tinted row, with all wording left to the caller.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { PrescriptionCallIcon } from '@/components/ui/icons/PrescriptionCallIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type ExpectCallBannerProps = {
  callbackText: string;
  iconStyle?: StyleProp<ImageStyle>;
  callViewStyle?: StyleProp<ViewStyle>;
  callTextStyle?: StyleProp<TextStyle>;
};

/** Tells that somebody will call the user back. */
export function ExpectCallBanner({
  callbackText,
  iconStyle,
  callViewStyle,
  callTextStyle,
}: ExpectCallBannerProps) {
  // The caller's styles stand last in each array, so they win wherever both set the same property;
  // one left undefined changes nothing.
  return (
    <View style={[styles.row, callViewStyle]}>
      <PrescriptionCallIcon style={[styles.icon, iconStyle]} />
      <Text style={[styles.text, callTextStyle]}>{callbackText}</Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so long wording wraps there instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.TEST_CARD_BUTTOM_BG,
  },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansMedium(11), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
