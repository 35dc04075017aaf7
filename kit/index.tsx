/*
 * Starts the kit as an application of its own: it sets up the store, the GraphQL client and the
 * fonts, wraps the sections in the providers and registers the result as the root component. The
 * sections stand in one ScrollView, which renders its children together rather than as they scroll
 * into view; that is why the long lists start hidden.
 */
import { configureStore } from '@reduxjs/toolkit';
import { NavigationContainer } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { LabTestCartCount } from '@/providers/kitContexts';
import { registerFonts } from '@/components/ui/fonts';
import { colors } from '@/components/ui/theme';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { veloraClientBuilder } from '@/graphql/client/client';
import { ClientProvider } from '@/graphql/client/context';
import { Calendars } from './Calendars';
import { Controls } from './Controls';
import { Displays } from './Displays';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Inputs } from './Inputs';
import { Pictures } from './Pictures';
import { Placeholders } from './Placeholders';
import { Popups } from './Popups';
import { Sections } from './Sections';

/**
 * Fixed data in place of real reducers: state and action are ignored, so no dispatch changes the
 * contents. A component that reads another slice needs it added here.
 */
const store = configureStore({
  reducer: {
    pharmacyCart: () => ({ serverCartItems: ['paracetamol', 'bandages'] }),
    orvanaMembership: () => ({}),
  },
});
/**
 * Created outside Kit, so that renders share one client instead of making a new one.
 */
const client = veloraClientBuilder('', async () => '');
// Not awaited: the page may render before the fonts are registered.
void registerFonts();

/**
 * UIElementsProvider must enclose Popups, which calls useUIElements. It stands inside the store,
 * client and navigation providers, so what it draws can use these too.
 */
function Kit() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <ClientProvider value={client}>
          <NavigationContainer>
            <UIElementsProvider>
              <LabTestCartCount value={3}>
                <View style={{ flex: 1 }}>
                  <ScrollView style={{ flex: 1, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR }}>
                    <Headers />
                    <Controls />
                    <Inputs />
                    <Sections />
                    <Calendars />
                    <Displays />
                    <Popups />
                    <Pictures />
                    <Placeholders />
                    <Icons />
                  </ScrollView>
                </View>
              </LabTestCartCount>
            </UIElementsProvider>
          </NavigationContainer>
        </ClientProvider>
      </Provider>
    </SafeAreaProvider>
  );
}

registerRootComponent(Kit);
