/*
 * Shows a tick that springs up above a message, waits, and then calls `onEnd`. One animated value
 * drives the tick, and the effect that starts the sequence also stops it on unmount. From start to
 * end it takes 600 + 1200 = 1800 ms.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnostics } from '@/config/strings/labTests';

const GROWS_MS = 600;
const STAYS_MS = 1200;
const SMALL_SCREEN = 610;

/** Says that the order has its new patient, and then that it was said. */
export function PatientChanged({ onEnd }: { onEnd?: () => void }) {
  const { height } = useWindowDimensions();
  // Made lazily and kept in state, so that rendering again neither replaces the value nor restarts
  // the effect that depends on it.
  const [scale] = useState(() => new Animated.Value(0));
  // Calls the `onEnd` of the latest render, though the effect does not list it; a new callback
  // therefore does not start the animation over.
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const animation = Animated.sequence([
      Animated.timing(scale, {
        toValue: 1,
        duration: GROWS_MS,
        easing: Easing.out(Easing.back(2)),
        useNativeDriver: true,
      }),
      Animated.delay(STAYS_MS),
    ]);
    // Stopping the animation also calls this, with `finished` false, so a box that is closed early
    // does not report its end.
    animation.start(({ finished }) => finished && end());
    return () => animation.stop();
  }, [scale]);

  // Smaller screens give a larger share of their height: 600 / 2.1 is about 286, and 800 / 2.7
  // about 296.
  return (
    <View style={[styles.box, { height: height / (height < SMALL_SCREEN ? 2.1 : 2.7) }]}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <GreenCircleTick style={styles.tick} />
      </Animated.View>
      <Text role="status" style={styles.text}>
        {diagnostics.successfulUpdatePatientDetails}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 20 },
  tick: { width: 80, height: 80 },
  text: { ...fonts.IBMPlexSansMedium(16), textAlign: 'center', color: colors.SHERPA_BLUE },
});
