/*
 * Renders a screen inside the app's own providers for a number that is really signed in at the
 * local back end, and lets a test spoil chosen requests. Showing starts from an empty device,
 * signs in, fills the storage and holds the screen back until the family is there. Disturbing
 * replaces the global fetch and looks up each request body in a shared list of faults, which is
 * emptied after each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent, useState, type ComponentType, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { NativeFrame } from '@/app/NativeFrame';
import '@/app/ordersAgain';
import { AppCommonDataProvider } from '@/providers/AppCommonData';
import { AuthProvider, useAuth } from '@/providers/Auth';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { MedicineCartProvider } from '@/providers/MedicineCart';
import * as signIn from '@/platform/signIn';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { signInForTests } from './signIn';
import { askForFamily } from '@/components/shared/people/saving/changes';

const Stack = createNativeStackNavigator();

/** Reads the family of a number as the back end has it. */
export async function familyOf(mobile: string) {
  // Signs in once and hands back a reader, so a test can ask again after a change and see what was
  // saved.
  const { client } = await signInForTests(mobile);
  return () => askForFamily(client);
}

/** Shows a screen to the signed-in user of a number, whose family is loaded. */
export async function showTo(mobile: string, Screen: ComponentType, params?: object, stored: object = {}) {
  // What an earlier test left has to go before the new sign-in, since signing in writes the
  // session and number that the screen needs. Clearing afterwards would remove them.
  await signIn.signOut();
  await storage.removeMany(await storage.allKeys());
  const family = await familyOf(mobile);
  // Comes after the sign-in and before the render: these values can override what signing in
  // stored, and the providers find them when they mount.
  for (const [key, value] of Object.entries(stored)) await storage.set(key, value);
  await render(
    <NativeFrame>
      <Provider store={store}>
        <AppCommonDataProvider>
          <AuthProvider>
            <UIElementsProvider>
              <MedicineCartProvider>
                <DiagnosticsCartProvider>
                  <WithFamily>
                    <NavigationContainer>
                      <Stack.Navigator screenOptions={{ headerShown: false }}>
                        <Stack.Screen name="Screen" component={Screen} initialParams={params} />
                      </Stack.Navigator>
                    </NavigationContainer>
                  </WithFamily>
                </DiagnosticsCartProvider>
              </MedicineCartProvider>
            </UIElementsProvider>
          </AuthProvider>
        </AppCommonDataProvider>
      </Provider>
    </NativeFrame>,
  );
  // The view with this id exists only once the family is loaded, so the caller gets a screen that
  // has its user.
  await screen.findByTestId('family');
  return family;
}

/**
 * Renders nothing until the three calls are done. Without this the tested screen would mount with
 * no patients and might act on that.
 */
function WithFamily({ children }: PropsWithChildren) {
  const { returnAuthToken, getPatientApiCall, getPatientByLumyx } = useAuth();
  const [isLoaded, setIsLoaded] = useState(false);
  // The calls run one after another, the token first. As an effect event it reads the current
  // functions from the context without being a dependency, so the effect below runs once on
  // mounting.
  const load = useEffectEvent(async () => {
    await returnAuthToken();
    await getPatientByLumyx();
    await getPatientApiCall();
  });
  useEffect(() => void load().then(() => setIsLoaded(true)), []);
  return (
    isLoaded && (
      <View testID="family" style={{ flex: 1 }}>
        {children}
      </View>
    )
  );
}

/** `without` leaves fields out of the true answer. */
type Fault = 'lostAnswer' | 'noConnection' | { without: string[] } | ((request: string) => object);

/**
 * The fetch in place when this module loads. Replacements call this one and not each other, so
 * disturbing twice does not stack them.
 */
const send = globalThis.fetch;
const faults = new Map<string, Fault>();

/** Lets the requests that hold a word go wrong, until the returned function is called. */
export function disturb(word: string, fault: Fault) {
  // A second fault for the same word takes the place of the first.
  faults.set(word, fault);
  globalThis.fetch = async (address, init) => {
    // If several words occur in a body, the one registered first decides.
    const known = [...faults].find(([text]) => String(init?.body ?? '').includes(text))?.[1];
    if (!known) return send(address, init);
    // The request is never sent; the function makes up the answer from the request's body.
    if (typeof known === 'function') return Response.json(known(String(init?.body)));
    if (typeof known === 'object') {
      const text = await (await send(address, init)).text();
      // The back end does its work, then the named fields become null at whatever depth they
      // occur. `without: ['id']` blanks the id of each object in the answer.
      return new Response(
        JSON.stringify(JSON.parse(text, (name, value) => (known.without.includes(name) ? null : value))),
      );
    }
    // A lost answer still reaches the back end, so its effect stays although the app sees a
    // failure. With no connection nothing is sent. Both end in the same error.
    if (known === 'lostAnswer') await send(address, init);
    throw new TypeError('Network request failed');
  };
  // Only the fault is taken away. The replaced fetch stays and passes requests on when no word
  // matches.
  return () => void faults.delete(word);
}

afterEach(() => faults.clear());
