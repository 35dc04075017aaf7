/*
 * Checks the iOS layer in two settings: inside a native stack, where it must hide while another
 * screen has the focus, and outside navigation, where it must put the keyboard away before its
 * content can ask for it. Below and Above open and leave each other for the first test, and Asking
 * focuses its field from an effect for the second.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useRef, type ComponentRef } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { Text } from './Text';
import { TopLayer } from './TopLayer';

const Stack = createNativeStackNavigator();

function Below() {
  const { navigate } = useNavigation();
  return (
    <View>
      <Text onPress={() => navigate('Above' as never)}>Follow a link</Text>
      <TopLayer>
        <Text>Sure?</Text>
      </TopLayer>
    </View>
  );
}

const Above = () => {
  const { goBack } = useNavigation();
  return <Text onPress={goBack}>Linked page</Text>;
};

test('a layer shows only while its screen does', async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Below" component={Below} />
        <Stack.Screen name="Above" component={Above} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Sure?')).toBeVisible();
  await fireEvent.press(screen.getByText('Follow a link'));
  // The layer stays mounted with display none, so its text is found only when hidden elements are
  // included.
  expect(screen.getByText('Sure?', { includeHiddenElements: true })).not.toBeVisible();
  await fireEvent.press(screen.getByText('Linked page'));
  expect(screen.getByText('Sure?')).toBeVisible();
});

function Asking() {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => field.current?.focus(), []);
  return <TextInput ref={field} />;
}

test('a field of a layer keeps the keyboard that it asked for', async () => {
  const order: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void order.push('away'));
  jest.spyOn(TextInput.prototype, 'focus').mockImplementation(() => void order.push('here'));
  await render(
    <TopLayer>
      <Asking />
    </TopLayer>,
  );
  await act(() => {});
  // The layer dismisses in a layout effect and the field asks in a passive one. Were both passive,
  // the child's effect would run first and the order would be here, away.
  expect(order).toEqual(['away', 'here']);
});
