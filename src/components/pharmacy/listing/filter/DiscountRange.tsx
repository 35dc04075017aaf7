/*
 * Lets the user choose a span of whole percentages from 0 to 100 on a slider with two thumbs, and
 * shows both ends in boxes below. During a slide only the moving end is noted, and a context
 * carries it to the thumbs, which the slider renders itself, so that the right one shows its
 * label. The parent hears of the new range when the slide ends, or at once for a change without a
 * slide.
 */
import { RangeSlider } from '@react-native-assets/slider';
import { createContext, use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { RangeProps } from './PriceRange';

type End = 'min' | 'max';

/**
 * Undefined while nothing slides, and then neither thumb shows a label.
 */
const MovedEnd = createContext<End | undefined>(undefined);

/** The lowest and the highest discount, in percent. */
export function DiscountRange({ low, high, onChange }: RangeProps) {
  const [moved, setMoved] = useState<End>();
  // A ref, because move has to see the new value at once and nothing drawn depends on it.
  const isSliding = useRef(false);
  // The parent holds the ends as text: [10, 40] is handed over as ['10', '40'].
  const take = ([from, to]: readonly [number, number]) => onChange([String(from), String(to)]);

  // During a slide low and high keep their old values, so comparing with them tells which end
  // moves. With 10 and 40, the ends [15, 40] mark 'min' and [10, 35] mark 'max'; back at [10, 40]
  // the last mark stays.
  function move(ends: readonly [number, number]) {
    // Steps by a key or a screen reader have no end of their own.
    if (!isSliding.current) take(ends);
    else if (ends[0] !== Number(low)) setMoved('min');
    else if (ends[1] !== Number(high)) setMoved('max');
  }

  return (
    <View style={styles.range}>
      <MovedEnd value={moved}>
        <RangeSlider
          testID="discountRange"
          minimumValue={0}
          maximumValue={100}
          step={1}
          range={[Number(low), Number(high)]}
          onSlidingStart={() => {
            isSliding.current = true;
          }}
          onValueChange={move}
          onSlidingComplete={(ends) => {
            // Without this reset, later steps by a key would count as part of a slide and not
            // reach the parent.
            isSliding.current = false;
            setMoved(undefined);
            take(ends);
          }}
          inboundColor={pharmaColors.green}
          outboundColor={colors.GRAY_TWO}
          trackHeight={4}
          CustomThumb={Thumb}
          style={styles.slider}
        />
      </MovedEnd>
      <View style={styles.boxes}>
        <Text style={styles.box}>{low}%</Text>
        <Text style={styles.box}>{high}%</Text>
      </View>
    </View>
  );
}

/** Tells its value while it is moved. */
const Thumb = ({ value, thumb }: { value: number; thumb: End }) => (
  <View style={styles.thumb}>
    {use(MovedEnd) === thumb && (
      <>
        <View style={styles.label}>
          <Text style={styles.value}>{value}</Text>
        </View>
        <View style={styles.pointer} />
      </>
    )}
  </View>
);

/**
 * The label and its pointer are placed absolutely, so showing them does not shift the thumb; the
 * top padding of the range leaves room for them.
 */
const styles = StyleSheet.create({
  range: { gap: 16, paddingTop: 36, paddingHorizontal: 12 },
  slider: { paddingVertical: 16 },
  thumb: {
    width: 22,
    height: 22,
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 11,
    borderColor: pharmaColors.green,
    backgroundColor: colors.WHITE,
  },
  label: {
    position: 'absolute',
    bottom: 26,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.APP_GREEN,
  },
  value: { ...fonts.IBMPlexSansSemiBold(11), color: colors.WHITE },
  pointer: {
    position: 'absolute',
    bottom: 23,
    width: 8,
    height: 8,
    backgroundColor: colors.APP_GREEN,
    transform: [{ rotate: '45deg' }],
  },
  boxes: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  box: {
    ...fonts.IBMPlexSansMedium(13),
    minWidth: 56,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.SEPARATOR_LINE,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
