/*
 * Shows the voucher terms in a sheet that slides up from the bottom over a dark layer.
 * VoucherTermsPopup mounts the sheet when it becomes visible, and mounting starts the rise. The
 * cross first slides the sheet down and calls onDismiss at the end, upon which the parent is to
 * set isVisible to false. The terms scroll inside the sheet, below a header that stays in place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GreyCrossIcon } from '@/components/ui/icons/GreyCrossIcon';
import { Voucher } from '@/components/ui/icons/Voucher';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { vouchers } from '@/config/strings/vouchers';
import { generateTestID } from '@/helpers/testId';
import { target } from '@/platform/os';

/**
 * Closing takes this long too, so onDismiss comes about half a second after the press.
 */
const SLIDING_MS = 500;

type Terms = { onDismiss: () => void; termConditionsList: readonly string[] };

/**
 * Unmounting while hidden gives each opening a new TermsSheet, whose offset starts again at the
 * bottom and whose effect runs again.
 */
export const VoucherTermsPopup = ({ isVisible, ...terms }: Terms & { isVisible: boolean }) =>
  isVisible && <TermsSheet {...terms} />;

/** Only its cross closes it: there is much to read and to scroll. */
function TermsSheet({ onDismiss, termConditionsList }: Terms) {
  const { height } = useWindowDimensions();
  const bottomInset = useWindowEdges().bottom;
  // The sheet starts one window height down, just out of sight. The initializer function creates
  // the value once, so later renders and a changed window height do not reset a slide that is
  // under way.
  const [offset] = useState(() => new Animated.Value(height));

  // Starting a new animation on the same value stops the one before, which then reports finished
  // as false. So a second press on the cross cancels the first slide, and whenThere runs once,
  // after the last. The native driver is left out on the web, where there is none.
  const slideTo = (toValue: number, whenThere?: () => void) =>
    Animated.timing(offset, {
      toValue,
      duration: SLIDING_MS,
      useNativeDriver: target !== 'web',
    }).start(({ finished }) => finished && whenThere?.());
  // An effect event may be left out of the dependencies, so the rise runs on mount and not again
  // when the window size changes.
  const rise = useEffectEvent(() => slideTo(0));
  useEffect(() => rise(), []);
  // Uses the window height of the current render, so the sheet leaves the screen fully even after
  // the device was turned.
  const dismiss = () => slideTo(height, onDismiss);

  return (
    <TopLayer aria-label={vouchers.termAndConditionHeaderTitle} animationType="fade">
      <View style={styles.layer}>
        <Animated.View
          style={[styles.sheet, { paddingBottom: 16 + bottomInset, transform: [{ translateY: offset }] }]}
        >
          <View style={styles.header}>
            <Voucher style={styles.icon} resizeMode="contain" />
            <View style={styles.titles}>
              <Text role="heading" aria-level={1} style={styles.title}>
                {vouchers.termAndConditionHeaderTitle}
              </Text>
              <Text style={styles.subtitle}>{vouchers.termAndConditionHeaderSubtitle}</Text>
            </View>
            <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={dismiss}>
              <GreyCrossIcon style={styles.cross} />
            </Touchable>
          </View>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {vouchers.termAndConditionInfoHeader}
          </Text>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          >
            {termConditionsList.map((term) => (
              <Text key={term} {...generateTestID(term)} style={styles.term}>
                {`•  ${term}`}
              </Text>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </TopLayer>
  );
}

/**
 * The sheet stops at 85% of the layer, so a strip of the dark background stays visible above a
 * long list.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  sheet: {
    ...viewStyles.sheet,
    maxHeight: '85%',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  icon: { width: 30, height: 18 },
  titles: { flex: 1 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  cross: { width: 20, height: 20 },
  heading: {
    ...fonts.IBMPlexSansSemiBold(14),
    lineHeight: 20,
    marginHorizontal: 16,
    color: colors.SHERPA_BLUE,
  },
  list: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  term: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
});
