/*
 * Shows a one-row message about the membership, laid over the page just above the cart bar. The
 * caller decides all wording and what a press does; the strip itself only chooses whether to
 * appear and whether to offer the button.
 */
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { NON_ORVANA_NUDGE_HEIGHT } from '@/config/tables/layout';
import { generateTestID } from '@/helpers/testId';

type OrvanaNudgeStripProps = {
  isCartAvailable: boolean;
  /** The height of the cart bar, on which the strip stands. */
  cartHeight: number;
  /**
   * Hides the button, so for a subscriber ctaTitle and onPressAction go unused.
   */
  isOrvanaSubscribed: boolean;
  textToShow: string;
  ctaTitle: string;
  onPressAction: () => void;
};

/** What a city promises members, and to others the way to a plan. */
export function OrvanaNudgeStrip(props: OrvanaNudgeStripProps) {
  // Without a cart there is no bar to stand on, so nothing is drawn.
  if (!props.isCartAvailable) return null;
  return (
    <View style={[styles.strip, { bottom: props.cartHeight }]}>
      <OrvanaLogo style={styles.logo} />
      <Text {...generateTestID('orvanaNudge')} numberOfLines={2} style={styles.text}>
        {props.textToShow}
      </Text>
      {!props.isOrvanaSubscribed && (
        <Touchable {...generateTestID('button-upgrade')} onPress={props.onPressAction}>
          <Text style={styles.action}>{props.ctaTitle}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The strip is absolute and takes no room in the layout. Its bottom edge is set while rendering:
 * with a cartHeight of 100 it lies 100 above the lower edge of its parent.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: NON_ORVANA_NUDGE_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  logo: { width: 34, height: 18 },
  text: { ...fonts.IBMPlexSansRegular(11), flex: 1, lineHeight: 15, color: colors.SHERPA_BLUE },
  action: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.TANGERINE_YELLOW },
});
