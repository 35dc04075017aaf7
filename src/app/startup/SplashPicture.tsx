import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/colors';
import { SplashLogo } from './SplashLogo';

const SplashMotion = lazy(() => import('./SplashMotion'));

/** Milliseconds of waiting after which the logo begins to move. */
const PATIENCE = 400;

/** The logo, which comes to life when the user has to wait. */
export function SplashPicture() {
  const [isWaiting, setIsWaiting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const logo = <SplashLogo />;
  return (
    <View style={styles.screen}>
      {isWaiting ? (
        <Suspense fallback={logo}>
          <SplashMotion />
        </Suspense>
      ) : (
        logo
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.WHITE },
});
