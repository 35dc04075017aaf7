/*
 * Checks the layer that is built on Modal: it must go while another screen of the stack has the
 * focus and return after going back, and off the web it must carry its name on a view inside it.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from './Text';
import { TopLayer } from './TopLayer';

const Stack = createNativeStackNavigator();

const Below = () => {
  const { navigate } = useNavigation();
  return (
    <TopLayer>
      <Text onPress={() => navigate('Above' as never)}>Sure?</Text>
    </TopLayer>
  );
};

const Above = () => <Text onPress={useNavigation().goBack}>Linked page</Text>;

test('a dialog does not cover the screen that a link has opened, and is there again after it', async () => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Below" component={Below} />
        <Stack.Screen name="Above" component={Above} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Sure?'));
  // A Modal that is not visible renders no content, so there is no match even among hidden
  // elements.
  expect(screen.queryByText('Sure?', { includeHiddenElements: true })).toBeNull();
  await fireEvent.press(screen.getByText('Linked page'));
  expect(screen.getByText('Sure?')).toBeVisible();
});

test('TalkBack finds the name of a dialog in it, since the dialog itself passes none on', async () => {
  await render(
    <TopLayer aria-label="Select a patient">
      <Text>Asha</Text>
    </TopLayer>,
  );
  // Off the web the Modal itself gets no label, so the one match is the empty View that fills it.
  expect(screen.getByLabelText('Select a patient').type).toBe('View');
});
