/*
 * Lays a sheet with a title, a close button and the given content over the payment screen. A press
 * outside the panel, a press on the cross and the close request of the layer lead to the same
 * dismiss, which slides the sheet down and tells the parent only afterwards. The parent therefore
 * keeps the sheet mounted until onDismissPopUp is called.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GreyCrossIcon } from '@/components/ui/icons/GreyCrossIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { target } from '@/platform/os';
import type { ShowBottomPopUpProps } from '../../sections';
import { SheetRoom } from './SheetRoom';
import { titleOf } from './titles';
import { useWindowEdges } from '@/components/ui/windowEdges';

const LEAVING_MS = 500;

/** A kind of ways to pay in a sheet over the payment screen. */
export function ShowBottomPopUp(props: ShowBottomPopUpProps) {
  const { paymentMode, childComponent, onDismissPopUp } = props;
  const { height } = useWindowDimensions();
  // Added to the padding of the panel: an inset of 34 gives 50 below the content, no inset gives
  // 16.
  const bottomInset = useWindowEdges().bottom;
  // Kept in state with a lazy initializer, so one value lasts through all renders and a render
  // during the slide does not put the sheet back.
  const [offset] = useState(() => new Animated.Value(0));
  const title = titleOf(props);

  // A second press starts a new animation on the same value, which stops the first one with
  // finished false. Only the animation that runs to its end calls onDismissPopUp, so two quick
  // presses dismiss once. The native driver is left out on the web.
  const dismiss = () =>
    Animated.timing(offset, {
      toValue: height,
      duration: LEAVING_MS,
      useNativeDriver: target !== 'web',
    }).start(({ finished }) => finished && onDismissPopUp());

  return (
    <TopLayer aria-label={title} animationType="fade" onRequestClose={dismiss}>
      <View style={styles.layer}>
        <Animated.View style={[styles.fill, { transform: [{ translateY: offset }] }]}>
          <SheetRoom paymentMode={paymentMode}>
            <TouchArea testID="button-container" onPress={dismiss} style={styles.outside} />
            <View testID="button-popupHeader" style={[styles.panel, { paddingBottom: 16 + bottomInset }]}>
              <View style={styles.header}>
                <Text role="heading" aria-level={1} style={styles.title}>
                  {title}
                </Text>
                <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={dismiss}>
                  <GreyCrossIcon style={styles.cross} />
                </Touchable>
              </View>
              {childComponent}
            </View>
          </SheetRoom>
        </Animated.View>
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  fill: { flex: 1 },
  outside: { flexGrow: 1, minHeight: 60 },
  panel: { borderTopLeftRadius: 8, borderTopRightRadius: 8, backgroundColor: colors.WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  title: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  cross: { width: 20, height: 20 },
});
