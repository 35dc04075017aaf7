import { lazy, Suspense, useEffect, useState } from 'react';
import { AppState, Keyboard } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { InAppUpdate } from '@/platform/inAppUpdate';
import { NativeFrame } from './NativeFrame';
import { NavigatorContainer } from './navigation/NavigatorContainer';
import { AppCommonDataProvider } from './providers/AppCommonData';
import { AuthProvider } from './providers/Auth';
import { CacheProvider } from './providers/Cache';
import { ConsultDataProvider } from './providers/ConsultData';
import { DiagnosticsCartProvider } from './providers/DiagnosticsCart';
import { startObservers } from './startObservers';
import { RemoteConfigInBackground } from './startup/remoteConfig';
import { RestartPrompt } from './updates/RestartPrompt';
import { ScriptUpdates } from './updates/ScriptUpdates';

const isProduction = AppConfig.APP_ENV === AppEnv.PROD;
const NetworkLog = lazy(() => import('./NetworkLog'));

/** The frame around everything that the user sees. */
export function AppRoot() {
  const [isUpdateInstalled, setIsUpdateInstalled] = useState(false);

  useEffect(() => {
    startObservers();
    const stopListening = InAppUpdate.onInstalled(() => setIsUpdateInstalled(true));
    const subscription = AppState.addEventListener('change', () => Keyboard.dismiss());
    return () => {
      stopListening();
      subscription.remove();
    };
  }, []);

  return (
    <SafeAreaProvider>
      <NativeFrame>
        <AppCommonDataProvider>
          <AuthProvider>
            <UIElementsProvider>
              <DiagnosticsCartProvider>
                <CacheProvider>
                  <ConsultDataProvider>
                    <NavigatorContainer />
                    {!isProduction && (
                      <Suspense>
                        <NetworkLog />
                      </Suspense>
                    )}
                    <RemoteConfigInBackground />
                    <ScriptUpdates />
                    <RestartPrompt visible={isUpdateInstalled} />
                  </ConsultDataProvider>
                </CacheProvider>
              </DiagnosticsCartProvider>
            </UIElementsProvider>
          </AuthProvider>
        </AppCommonDataProvider>
      </NativeFrame>
    </SafeAreaProvider>
  );
}
