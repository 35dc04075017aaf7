import { lazy, Suspense, useEffect } from 'react';
import { AppState, Keyboard } from 'react-native';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { ahead } from '@/common/ahead';
import { nextScreenIsHere } from '@/common/firstScreen';
import { patiently } from '@/common/patiently';
import { NativeFrame } from './NativeFrame';
import { AppScreens } from './navigation/AppScreens';
import { AppCommonDataProvider } from '@/providers/AppCommonData';
import { AuthProvider } from '@/providers/Auth';
import { ConsultDataProvider } from '@/providers/ConsultData';

const Attendants = lazy(async () => {
  await nextScreenIsHere;
  return patiently(async () => ahead((await import('./startup/later')).attendants));
});

/**
 * The frame around everything that the user sees. Whatever is imported here is fetched before the first
 * screen shows: what login does without belongs into the navigator or among the attendants.
 */
export function AppRoot() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, []);

  return (
    <NativeFrame>
      <AppCommonDataProvider>
        <AuthProvider>
          <UIElementsProvider>
            <ConsultDataProvider>
              <AppScreens />
              <Suspense>
                <Attendants />
              </Suspense>
            </ConsultDataProvider>
          </UIElementsProvider>
        </AuthProvider>
      </AppCommonDataProvider>
    </NativeFrame>
  );
}
