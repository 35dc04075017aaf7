/*
 * Draws a tappable row: optional content, then the title, then an arrow. The title also forms the
 * test ID, "button-" plus the title, so changing a title changes what tests look for. The caller's
 * style comes last in the list and overrides the defaults.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { tileStyles } from '@/components/shared/homePages/tiles/tileStyles';
import { fittedSize } from '@/components/ui/fittedSize';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type LinkTileProps = {
  title: string;
  /**
   * For a tile whose children say more than the title, such as a count.
   */
  accessibilityLabel?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands before the title. */
  children?: ReactNode;
};

/** One line of home that leads on. */
export function LinkTile({ title, accessibilityLabel, onPress, style, children }: LinkTileProps) {
  // Read on each render, so the title's size follows a change of the window width.
  const { width } = useWindowDimensions();
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={accessibilityLabel}
      opacity={0.7}
      onPress={onPress}
      style={[tileStyles.tile, tileStyles.row, styles.tile, style]}
    >
      {children}
      <Text style={[styles.title, { fontSize: fittedSize(14, width) }]}>{title}</Text>
      <ArrowRight style={tileStyles.arrow} />
    </Touchable>
  );
}

/**
 * The title takes the free width and so pushes the arrow to the end.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 58, paddingHorizontal: 10, paddingVertical: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(), flex: 1, color: colors.LIGHT_BLUE },
});
