import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { AnimatedView } from '../AnimatedView';
import { W } from './measures';
import { useSweep } from './useSweep';

type SweepColors = readonly string[];

const usual: SweepColors = ['#E8E5E5', '#F2F2F2', '#F0F0F0'];
/** For pictures and banners, which are darker than texts. */
export const plain: SweepColors = ['#ebebeb', '#dcdcdc'];

export type BlockProps = {
  height?: DimensionValue;
  width?: DimensionValue;
  radius?: number;
  /** The first colour is the ground over which the others pass. */
  colors?: SweepColors;
  style?: StyleProp<ViewStyle>;
};

/** A grey box with a band of light that passes over it, in place of something that is still loading. */
export function Block({ height = 15, width = 200, radius = 10, colors = usual, style }: BlockProps) {
  const sweep = useSweep();
  const backgroundImage = `linear-gradient(to right, ${[...colors, colors[0]].join(', ')})`;
  return (
    <View
      testID="shimmer"
      style={[styles.box, { height, width, borderRadius: radius, backgroundColor: colors[0] }, style]}
    >
      <AnimatedView style={[styles.band, { backgroundImage }, sweep]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // As wide as the screen, so that the light passes small boxes and large ones at one pace.
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, width: W },
});
