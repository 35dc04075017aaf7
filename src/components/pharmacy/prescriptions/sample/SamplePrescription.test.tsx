/*
 * Walks through the sample guide inside a real navigator, by sending scroll events and reading
 * which step is shown, and finally leaves it by its last button.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { SamplePrescription } from './SamplePrescription';

const Stack = createNativeStackNavigator();

test('leads through the parts of a prescription and back', async () => {
  // Starts on the second route, so that there is a screen below for the closing button to go back
  // to.
  await render(
    <NavigationContainer
      initialState={{ index: 1, routes: [{ name: 'Upload' }, { name: 'SamplePrescription' }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Upload">{() => <Text>Upload</Text>}</Stack.Screen>
        <Stack.Screen name="SamplePrescription" component={SamplePrescription} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The component divides the offset by the window's width, so an offset of 3 widths selects index
  // 3.
  const turnTo = (step: number) =>
    fireEvent.scroll(screen.getByTestId('guide'), {
      nativeEvent: { contentOffset: { x: step * Dimensions.get('window').width } },
    });

  expect(screen.getByText('Doctor’s name & Clinic details')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Previous step')).toBeNull();

  await turnTo(3);
  expect(screen.getByText('Medicine Details')).toBeOnTheScreen();
  // The first step is still mounted but hidden from accessibility, and the queries pass over such
  // elements by default.
  expect(screen.queryByText('Doctor’s name & Clinic details')).toBeNull();
  expect(screen.queryByLabelText('Next step')).toBeNull();

  await turnTo(2);
  expect(screen.getByText('SKIP')).toBeOnTheScreen();

  await turnTo(3);
  await userEvent.press(screen.getByText('OK, GOT IT!'));
  expect(await screen.findByText('Upload')).toBeOnTheScreen();
});
