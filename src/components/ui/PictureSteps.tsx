import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { target } from '@/platform/os';
import { ArrowLeft } from './icons/ArrowLeft';
import { ArrowRight } from './icons/ArrowRight';
import { colors } from './theme';
import { Touchable } from './Touchable';

type PictureStepsProps = { place: number; count: number; onChange: (place: number) => void };

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Which of several pictures is shown, and the way to the others for those who cannot swipe. */
export function PictureSteps({ place, count, onChange }: PictureStepsProps) {
  const step = useEffectEvent((by: number) => {
    const next = place + by;
    if (next >= 0 && next < count) onChange(next);
  });
  useEffect(() => {
    if (target !== 'web') return undefined;
    const onKey = ({ key }: KeyboardEvent) => void (steps[key] && step(steps[key]));
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);

  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel="Previous picture"
        disabled={place === 0}
        onPress={() => onChange(place - 1)}
        style={place === 0 && styles.spent}
      >
        <ArrowLeft />
      </Touchable>
      <View accessible role="img" aria-label={`Picture ${place + 1} of ${count}`} style={styles.dots}>
        {Array.from({ length: count }, (_, index) => (
          <View key={index} style={index === place ? styles.largeDot : styles.dot} />
        ))}
      </View>
      <Touchable
        accessibilityLabel="Next picture"
        disabled={place === count - 1}
        onPress={() => onChange(place + 1)}
        style={place === count - 1 && styles.spent}
      >
        <ArrowRight />
      </Touchable>
    </View>
  );
}

const dot = { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.SKY_BLUE };

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 14,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
  },
  spent: { opacity: 0.3 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { ...dot, opacity: 0.4 },
  largeDot: { ...dot, width: 12, height: 12, borderRadius: 6 },
});
