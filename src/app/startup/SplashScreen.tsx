import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useAuth } from '@/app/providers/Auth';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { colors } from '@/components/ui/colors';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { target } from '@/platform/os';
import { useRefreshRemoteConfig } from './remoteConfig';
import { runStartup } from './runStartup';
import { SplashLoader } from './SplashLoader';
import { SplashLogo } from './SplashLogo';

/** A start that takes longer shows that something is going on. */
const LAUNCH_SCREEN_LIMIT = 1500;

/** The first screen: it covers the start and leaves with the first route. */
export function SplashScreen() {
  const auth = useAuth();
  const { setSavePatientDetails } = useAppCommonData();
  const { setCurrentPHRPatientId } = useAllCurrentPatients();
  const refreshRemoteConfig = useRefreshRemoteConfig();
  const scale = useOneBeat();

  const start = useEffectEvent(() =>
    runStartup({ ...auth, setSavePatientDetails, setCurrentPHRPatientId, refreshRemoteConfig }),
  );
  useEffect(() => {
    void start();
    const timer = setTimeout(hideLaunchScreen, LAUNCH_SCREEN_LIMIT);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <SplashLogo style={styles.logo} />
      </Animated.View>
      <SplashLoader />
    </View>
  );
}

function useOneBeat() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 650, useNativeDriver: target !== 'web' });
    Animated.sequence([to(1.6), to(1)]).start();
  }, [scale]);
  return scale;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
  logo: { width: 152, height: 117, top: target === 'android' ? -2 : 0 },
});
