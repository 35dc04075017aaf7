/*
 * Mounts the picture screen as a route of a real stack, since it reads its pictures and heading
 * from the route. The cases cover several pictures under a heading, a picture that fails to load,
 * and lists too short for dots.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import { ImageSliderScreen, type ImageSliderParams } from './ImageSliderScreen';

const Stack = createNativeStackNavigator();
const open = (params: ImageSliderParams) =>
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="pictures" component={ImageSliderScreen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
const pictures = ['a', 'b', 'c'].map((name) => `https://pictures.example.com/${name}.png`);
/**
 * A query gives null where nothing matches instead of throwing, so it can prove that the dots are
 * absent.
 */
const dots = () => screen.queryByLabelText(/^Picture/);

test('several pictures open on the first, under a heading that closes', async () => {
  const goBack = jest.fn();
  // The close button publishes on the bus and does not navigate by itself, so the test listens
  // there and stops listening at the end.
  const unsubscribe = subscribe(PubSubTypes.Back, goBack);
  await open({ images: pictures, heading: 'Image' });
  expect(screen.getByLabelText('Picture 1 of 3')).toBeOnTheScreen();
  expect(screen.getByText('IMAGE')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(goBack).toHaveBeenCalledTimes(1);
  unsubscribe();
});

test('a picture that cannot be loaded is not just blank', async () => {
  await open({ images: pictures.slice(0, 1), heading: 'Image' });
  // The load failure is raised by hand on the image, so the test needs no network.
  await fireEvent(screen.getByTestId('button-image'), 'error', { nativeEvent: { error: 'Not found' } });
  expect(screen.getByRole('alert')).toHaveTextContent('This picture could not be opened.');
});

// The extra brackets keep each list a single argument: a bare empty list would be spread into no
// argument at all. The list's length, 0 or 1, is also the number of pictures expected.
test.each([[[]], [pictures.slice(0, 1)]])('%j: no dots, and no header without a heading', async (images) => {
  await open({ images, heading: '' });
  expect(screen.queryAllByTestId('button-image')).toHaveLength(images.length);
  expect(dots()).toBeNull();
  expect(screen.queryByLabelText('Close')).toBeNull();
});
