/*
 * Draws a row for the actions at the bottom of a page, pinned over the content unless `position`
 * is false. Its least height is worked out once, when the module loads, and is the same for each
 * bar.
 */
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from './theme';

const screenHeight = Dimensions.get('screen').height;
/**
 * A screen height of exactly 812 or 896 gives 70; any other, such as 800, gives 60.
 */
const minHeight = screenHeight === 812 || screenHeight === 896 ? 70 : 60;

type StickyBottomComponentProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Pinned to the bottom edge over the full width. */
  position?: boolean;
  /** On the background colour of the screens in place of white. */
  defaultBG?: boolean;
};

export function StickyBottomComponent({
  children,
  style,
  position = true,
  defaultBG = false,
}: StickyBottomComponentProps) {
  // The order matters: `style` can move a pinned bar, but `defaultBG` comes last and beats a
  // background colour given in `style`.
  return (
    <View style={[styles.bar, position && styles.pinned, style, defaultBG && styles.onPage]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
    shadowColor: colors.WHITE,
    shadowOffset: { width: 0, height: -10 },
    shadowOpacity: 0.6,
    shadowRadius: 10,
  },
  pinned: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  onPage: { backgroundColor: colors.DEFAULT_BACKGROUND_COLOR, shadowColor: colors.DEFAULT_BACKGROUND_COLOR },
});
