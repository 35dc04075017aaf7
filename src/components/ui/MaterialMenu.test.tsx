/*
 * Drives the menu through its two ways of opening, a press on the anchor and the showMenu prop,
 * and checks what closes it again. One case puts it inside a real stack, because moving to another
 * screen has to close it as well. The last case counts the images that profile rows draw.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { MaterialMenu } from './MaterialMenu';
import { Text } from './Text';

/**
 * The menu's child in each test; pressing it opens the list.
 */
const anchor = <Text>Choose</Text>;
const cities = [
  { key: 'hyd', value: 'Hyderabad' },
  { key: 'blr', value: 'Bengaluru' },
];

test('opens at its anchor and closes before it tells the choice', async () => {
  // All three callbacks write into one list, so the test sees their order and not merely that each
  // was called.
  const steps: string[] = [];
  // The cities come in as defaultOptions while options is empty, so finding them shows that the
  // menu lists both kinds.
  await render(
    <MaterialMenu
      options={[]}
      defaultOptions={cities}
      profileClickCleverTapEvent={() => steps.push('opened')}
      menuHidden={() => steps.push('hidden')}
      onPress={({ key }) => steps.push(key)}
    >
      {anchor}
    </MaterialMenu>,
  );
  await fireEvent.press(screen.getByText('Choose'));
  await fireEvent.press(screen.getByText('Bengaluru'));
  expect(steps).toEqual(['opened', 'hidden', 'blr']);
  expect(screen.queryByText('Hyderabad')).toBeNull();
});

test('opens each time it is asked to', async () => {
  const menu = (showMenu: boolean) => (
    <MaterialMenu options={cities} showMenu={showMenu} onPress={() => {}}>
      {anchor}
    </MaterialMenu>
  );
  const { rerender } = await render(menu(true));
  // The choice closes the menu although showMenu is still true.
  await fireEvent.press(screen.getByText('Hyderabad'));
  // The prop has to fall to false first, so that the next true is a change the menu can react to.
  await rerender(menu(false));
  expect(screen.queryByText('Hyderabad')).toBeNull();
  await rerender(menu(true));
  expect(screen.getByText('Hyderabad')).toBeOnTheScreen();
});

test('does not cover the screen that a link opens', async () => {
  // A native stack keeps the earlier screen mounted under the new one, so the menu cannot rely on
  // being unmounted to disappear.
  const Stack = createNativeStackNavigator();
  const app = createNavigationContainerRef();
  const Cities = () => (
    <MaterialMenu options={cities} onPress={() => {}}>
      {anchor}
    </MaterialMenu>
  );
  const Linked = () => <Text>Linked page</Text>;
  await render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen name="Cities" component={Cities} />
        <Stack.Screen name="Linked" component={Linked} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Choose'));
  await screen.findByText('Hyderabad');
  // Navigates from outside the menu, as a link would, with no choice made and no press on the
  // menu.
  await act(async () => app.navigate('Linked' as never));
  // Hidden elements are included so that a menu still open beneath the new screen cannot pass for
  // a closed one.
  await waitFor(() => expect(screen.queryByText('Hyderabad', { includeHiddenElements: true })).toBeNull());
});

test('profiles show a photo only from an address that can be one', async () => {
  // The two addresses differ in having a port and in the case of their ending; the third row has
  // no photo at all.
  const family = [
    { key: '1', value: 'Asha', photoUrl: 'https://photos.example.com:8443/asha.png' },
    { key: '2', value: 'Ravi', photoUrl: 'https://photos.example.com/ravi.Png' },
    { key: 'new', value: '+add Member' },
  ];
  await render(
    <MaterialMenu options={family} showMenu showProfilePic onPress={() => {}}>
      {anchor}
    </MaterialMenu>,
  );
  expect(screen.getAllByTestId('button-profileImage')).toHaveLength(2);
  expect(screen.getAllByTestId('button-image')).toHaveLength(1);
});
