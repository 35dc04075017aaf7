/*
 * Shows one dot for each picture, with a larger one for the current place, and in browsers turns
 * the arrow keys into calls of onChange. The place belongs to the caller: nothing moves here until
 * a new place comes in.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { target } from '@/platform/os';
import { colors } from './theme';

type PictureStepsProps = { place: number; count: number; onChange: (place: number) => void };

/**
 * Other keys find nothing here and are ignored.
 */
const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Which of several pictures is shown. In a browser the arrow keys lead to the others, too. */
export function PictureSteps({ place, count, onChange }: PictureStepsProps) {
  const step = useEffectEvent((by: number) => {
    const next = place + by;
    // Stops at both ends: of 3 pictures, place 2 and ArrowRight give 3, which is dropped.
    if (next >= 0 && next < count) onChange(next);
  });
  // Listens once for as long as the dots are mounted. The effect event still sees the latest
  // place, count and onChange.
  useEffect(() => {
    if (target !== 'web') return undefined;
    const onKey = ({ key }: KeyboardEvent) => void (steps[key] && step(steps[key]));
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);

  // Places count from 0 and the label from 1, so place 0 of 3 reads "Picture 1 of 3".
  return (
    <View accessible role="img" aria-label={`Picture ${place + 1} of ${count}`} style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={index === place ? styles.largeDot : styles.dot} />
      ))}
    </View>
  );
}

const dot = { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.SKY_BLUE };

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  dot: { ...dot, opacity: 0.4 },
  largeDot: { ...dot, width: 12, height: 12, borderRadius: 6 },
});
