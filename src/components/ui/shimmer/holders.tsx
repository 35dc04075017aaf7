/*
 * Supplies the arrangements that the placeholder layouts share: rows, spread rows, lists and
 * sliders. Row and Ends put the caller's style after their own, so a caller can add a gap or
 * margin or replace a value. listOf builds on List and ListBlock, and Slider lays Dots over a
 * Block.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../theme';
import { Block, plain, type BlockProps } from './Block';

type HolderProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const Row = ({ children, style }: HolderProps) => <View style={[styles.row, style]}>{children}</View>;

/** A row whose parts stand at its two ends. */
export const Ends = ({ children, style }: HolderProps) => (
  <View style={[styles.row, styles.ends, style]}>{children}</View>
);

export const List = ({ children }: HolderProps) => <View style={styles.list}>{children}</View>;

/**
 * Width and style come after the spread props, so list blocks keep the full width and one spacing.
 * Their margins of 10 add up, which puts neighbours 20 points apart.
 */
export const ListBlock = (props: Pick<BlockProps, 'height' | 'colors'>) => (
  <Block {...props} width="100%" style={styles.inList} />
);

/** A list of blocks of one height. */
export const listOf = (count: number, height: number) => (
  <List>
    {Array.from({ length: count }, (_, index) => (
      <ListBlock key={index} height={height} />
    ))}
  </List>
);

/** The dots of a slider. */
export const Dots = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, styles.dots, style]}>
    <View style={styles.dot} />
    <View style={styles.dot} />
    <View style={styles.dot} />
  </View>
);

/** A slider whose dots lie on its pictures. */
export const Slider = ({ height }: { height: number }) => (
  <View>
    <Block height={height} width="100%" radius={0} colors={plain} />
    <Dots style={styles.overlaid} />
  </View>
);

/**
 * The overlaid dots need both left and right at 0: these stretch the absolutely placed row over
 * the picture, and only then can justifyContent centre the dots.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  ends: { justifyContent: 'space-between' },
  list: { marginHorizontal: 20, marginVertical: 10 },
  inList: { marginVertical: 10 },
  dots: { justifyContent: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 4, backgroundColor: colors.CAROUSEL_INACTIVE_DOT },
  overlaid: { position: 'absolute', bottom: 20, left: 0, right: 0 },
});
