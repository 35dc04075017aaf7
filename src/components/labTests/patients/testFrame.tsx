/*
 * Mounts lab-test pages in a real navigator and cart for tests, and gives the tests a handle on
 * both. The Start page copies its navigation, cart and family into a shared variable after each of
 * its renders, and the functions that startWith returns read that variable when called. Await
 * startWith before using them, as nothing is there until Start has rendered.
 */
import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, type ComponentType } from 'react';
import { EditProfile } from '@/components/account/profiles/editProfile/EditProfile';
import { passTime } from '../../../../jest/passTime';
import { showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import { PubSubTypes } from '@/common/pubSubTypes';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { subscribe } from '@/platform/bus';
import type { Patient } from '@/providers/appCommonValues';
import { DiagnosticsCartProvider, useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';

const Stack = createNativeStackNavigator();

/**
 * The cast only tells the compiler that the family has at least one member. Nothing checks it at
 * run time.
 */
function useApp() {
  return {
    navigation: useNavigation<NavigationProp<ParamListBase>>(),
    cart: useDiagnosticsCart(),
    family: useAllCurrentPatients().allCurrentPatients as [Patient, ...Patient[]],
  };
}
/**
 * Shared by the whole module, so a later startWith replaces what an earlier one left here.
 */
let current: ReturnType<typeof useApp>;

/** Stands for every page but those that are tested. */
function Elsewhere() {
  const app = useApp();
  const { name } = useRoute();
  useEffect(() => {
    if (name === 'Start') current = app;
  });
  return <Text>{`page ${name}`}</Text>;
}

// The variable is read when the event comes, so subscribing while the module loads does no harm,
// although nothing is mounted yet.
subscribe(PubSubTypes.Back, () => current.navigation.goBack());

export const cbc: DiagnosticsCartItem = {
  id: '101',
  name: 'CBC',
  gender: 'ALL',
  inclusions: [101],
  isSelected: true,
  groupPlan: 'ALL',
  price: 400,
  specialPrice: 300,
};
export const hcg: DiagnosticsCartItem = {
  ...cbc,
  id: '114',
  name: 'Beta hCG',
  gender: 'FEMALE',
  inclusions: [114],
};

/** Lets the user of a number open lab-test pages, one above the other, with a cart. */
export async function startWith(
  mobile: string,
  pages: Record<string, ComponentType>,
  elsewhere: string[],
  cartItems: DiagnosticsCartItem[],
) {
  await showTo(mobile, () => (
    <DiagnosticsCartProvider>
      <Stack.Navigator screenOptions={{ headerShown: false }} initialRouteName="Start">
        {['Start', ...elsewhere].map((name) => (
          <Stack.Screen key={name} name={name} component={Elsewhere} />
        ))}
        {Object.entries({ EditProfile, ...pages }).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </DiagnosticsCartProvider>
  ));
  // Start has to be on the screen first, since its effect fills the variable that the next line
  // uses.
  await screen.findByText('page Start');
  await act(async () => current.cart.setCartItems(cartItems));
  return {
    cart: () => current.cart,
    family: () => current.family,
    open: (name: string, params?: object) => act(async () => current.navigation.navigate(name, params)),
    /** Who is to get what. */
    booked: () =>
      Object.fromEntries(
        current.cart.patientCartItems.map(({ patientId, cartItems: own }) => [
          current.family.find(({ id }) => id === patientId)?.firstName,
          // The catalogue has a longer name for the first.
          own.filter(({ isSelected }) => isSelected).map(({ id, name }) => (id === cbc.id ? cbc.name : name)),
        ]),
      ),
    /** The pages that are open, with the parameters of the last. */
    stack: () => current.navigation.getState().routes.map(({ name }) => name),
    // Undefined if the last page was opened without parameters.
    lastParams: () => current.navigation.getState().routes.at(-1)?.params,
  };
}

/**
 * Waits for the control to appear, so it can follow directly on a step that opens a page.
 */
export async function press(name: RegExp | string, role: 'button' | 'checkbox' = 'button') {
  const button = await screen.findByRole(role, { name });
  passTime();
  await fireEvent.press(button);
}
