/*
 * Sets up the address screens for tests in a real stack navigator above a plain start screen. The
 * start screen hands its navigation, cart, client and patient to a module variable, through which
 * the functions returned by startWith act and look from outside. That variable is filled only
 * after the start screen has rendered, so startWith must be awaited before they are used. It holds
 * one app at a time: a later start replaces the former.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { Text } from '@/components/ui/Text';
import { useClient } from '@/graphql/client/context';
import { showTo } from '../../../../jest/showScreen';
import { AddAddressNew } from './addAddressNew/AddAddressNew';
import { AddressBook } from './addressBook/AddressBook';
import { EditAddress } from './editAddress/EditAddress';
import { LocationSearch } from '@/components/shared/addresses/search/LocationSearch';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';

/**
 * Made once for the module. A navigator created during a render would be a new component each time
 * and lose its open screens.
 */
const Stack = createNativeStackNavigator();
const screens = { AddressBook, AddAddressNew, EditAddress, LocationSearch };

function useApp() {
  return {
    navigation: useNavigation<Navigation>(),
    labTestCart: useDiagnosticsCart(),
    client: useClient(),
    patientId: useCurrentPatient()?.id ?? '',
  };
}
let current: ReturnType<typeof useApp>;

function Start() {
  const app = useApp();
  // Without a dependency list the effect runs after every render of Start, so current follows
  // changes of the cart and the patient.
  useEffect(() => {
    current = app;
  });
  return <Text>{`start of ${app.patientId}`}</Text>;
}

/**
 * The provider encloses the navigator, so Start sees the same cart as the screens under test.
 */
const AddressScreens = () => (
  <DiagnosticsCartProvider>
    <Stack.Navigator screenOptions={{ headerShown: false }} initialRouteName="Start">
      <Stack.Screen name="Start" component={Start} />
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  </DiagnosticsCartProvider>
);

/** Lets the user of a number open the address screens, one above the other. */
export async function startWith(mobile: string) {
  await showTo(mobile, AddressScreens);
  await screen.findByText(/^start of/);
  return {
    // Wrapped in act so that the updates caused by opening a screen are applied before the test
    // goes on.
    open: (name: keyof typeof screens, params?: object) =>
      act(async () => current.navigation.navigate(name, params)),
    /** The names of the screens that are open. */
    stack: () => current.navigation.getState().routes.map(({ name }) => name),
    /** The parameters of the screen in front. */
    params: () => current.navigation.getState().routes.at(-1)?.params,
    // A function and not a value: each call reads the cart of the latest render, where a stored
    // one would grow stale.
    labTestCart: () => current.labTestCart,
    patientId: () => current.patientId,
    saved: (patientId = current.patientId) => askForAddresses(current.client, patientId),
  };
}
