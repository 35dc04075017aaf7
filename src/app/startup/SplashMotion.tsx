import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { SplashCapsule } from '@/components/ui/icons/SplashCapsule';
import { SplashStethoscope } from '@/components/ui/icons/SplashStethoscope';
import { SplashSyringe } from '@/components/ui/icons/SplashSyringe';
import { target } from '@/platform/os';
import { SplashLogo } from './SplashLogo';

const useNativeDriver = target !== 'web';

const turn = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver });
const pulse = (value: Animated.Value) => Animated.spring(value, { toValue: 1, friction: 1, useNativeDriver });

const turning = (value: Animated.Value) => ({
  transform: [{ rotate: value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
});
const pulsing = (value: Animated.Value) => ({
  transform: [{ scale: value.interpolate({ inputRange: [0, 1], outputRange: [1, 1.4] }) }],
});

const loaders = [
  { Icon: SplashCapsule, move: turn, style: turning },
  { Icon: SplashSyringe, move: turn, style: turning },
  { Icon: SplashStethoscope, move: pulse, style: pulsing },
];

/** The logo beats once; below it one of three pictures keeps moving, another at each start. */
export default function SplashMotion() {
  return (
    <>
      <BeatingLogo />
      <Loader />
    </>
  );
}

function BeatingLogo() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 650, useNativeDriver });
    Animated.sequence([to(1.6), to(1)]).start();
  }, [scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <SplashLogo />
    </Animated.View>
  );
}

function Loader() {
  const [{ Icon, move, style }] = useState(() => loaders[Math.floor(Math.random() * loaders.length)]);
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.loop(move(value));
    animation.start();
    return () => animation.stop();
  }, [move, value]);

  return (
    <Animated.View style={[{ position: 'absolute', bottom: 50 }, style(value)]}>
      <Icon style={{ width: 70, height: 70 }} />
    </Animated.View>
  );
}
