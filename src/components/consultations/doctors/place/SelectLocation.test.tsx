/*
 * Tests the way from an action that needs a place, through the picker, to the action itself. A
 * small Search screen stands in for the listing: its text calls placeFirst, and goAhead and left
 * record which way the picker ended. The tests press through a real navigation stack, so that
 * going back and returning with a place are covered too, and the last one checks the filter of
 * places directly.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import * as places from '@/api/places';
import { AppRoutes } from '@/common/routes';
import { passTime } from '../../../../../jest/passTime';
import { showTo } from '../../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import type { LocationDetails } from '@/helpers/address';
import * as alerts from '@/platform/alerts';
import { localPlaces } from './model';
import { LocationTitle } from './LocationOnHeader';
import { SelectLocation } from './SelectLocation';
import { usePlaceFirst } from './usePlaceFirst';

const Stack = createNativeStackNavigator();
const goAhead = jest.fn<void, [LocationDetails]>();
const left = jest.fn();

function Search() {
  const placeFirst = usePlaceFirst();
  return (
    <>
      <LocationTitle />
      <Text onPress={() => placeFirst(goAhead, { goBack: true, onClickBack: left })}>Nearby</Text>
    </>
  );
}

const show = (mobile: string) =>
  showTo(mobile, () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Search" component={Search} />
      <Stack.Screen name={AppRoutes.SelectLocation} component={SelectLocation} />
    </Stack.Navigator>
  ));

// The two mocks are shared by the tests, so their calls are forgotten before each one.
// Implementations set by a spy are not taken back by this.
beforeEach(() => jest.clearAllMocks());

test('what needs a place waits until the user has chosen one, and only then', async () => {
  await show('9722009125');
  await userEvent.press(screen.getByText('Nearby'));
  await userEvent.press(await screen.findByTestId('button-logoOrBAck'));
  // Going back without a city reports the leaving and must not set off the waiting action.
  await waitFor(() => expect(left).toHaveBeenCalledTimes(1));
  expect(goAhead).not.toHaveBeenCalled();

  await userEvent.press(screen.getByText('Nearby'));
  await userEvent.press(await screen.findByText('Chennai'));
  await waitFor(() => expect(goAhead).toHaveBeenCalledTimes(1));
  expect(goAhead.mock.calls[0]![0]).toMatchObject({
    city: 'Chennai',
    latitude: expect.any(Number) as number,
  });
  await screen.findByText('CHENNAI');

  // A place is now known, so the action runs at once: its count rises to 2 while that of left
  // stays at 1.
  await userEvent.press(screen.getByText('Nearby'));
  expect(goAhead).toHaveBeenCalledTimes(2);
  expect(left).toHaveBeenCalledTimes(1);
});

test('searches once, when the user pauses', async () => {
  await show('9722009126');
  await userEvent.press(screen.getByText('Nearby'));
  // The spy calls through to the real function and just counts.
  const search = jest.spyOn(places, 'autoCompletePlaceSearch');
  await userEvent.type(await screen.findByPlaceholderText('Search location'), 'opal');
  await userEvent.press(await screen.findByText('Opal Terrace, Hyderabad, Telangana'));
  // Four letters were typed, yet one request went out, because the search waits for a pause.
  expect(search).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(goAhead).toHaveBeenCalledTimes(1));
  await screen.findByText('HYDERABAD');
});

test('a search or a city that does not get through is told', async () => {
  // The alert is replaced by an empty function, and its count runs on through the test: 1 after
  // the city, 2 after the search.
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const lost = new Error('Network Error');
  await show('9722009128');
  await userEvent.press(screen.getByText('Nearby'));
  jest.spyOn(places, 'getPlaceInfoByPincode').mockRejectedValueOnce(lost);
  await userEvent.press(await screen.findByText('Chennai'));
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(goAhead).not.toHaveBeenCalled();

  const field = screen.getByPlaceholderText('Search location');
  await userEvent.type(field, 'opal');
  await screen.findByText('Opal Terrace, Hyderabad, Telangana');
  // Set up only after the first search has succeeded, because its results must outlast the failure
  // of the second.
  jest.spyOn(places, 'autoCompletePlaceSearch').mockRejectedValueOnce(lost);
  await userEvent.type(field, ' t');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(2));
  screen.getByText('Opal Terrace, Hyderabad, Telangana');
  // Clearing the field brings the cities back in place of the results.
  await userEvent.press(screen.getByTestId('button-clearSearch'));
  await screen.findByText('Chennai');
});

test('a city that is found after the user has left changes nothing', async () => {
  const { promise: hasLeft, resolve: leave } = Promise.withResolvers<void>();
  const real = places.getPlaceInfoByPincode;
  // The real answer is fetched first and then held until leave is called, so that it arrives when
  // the picker has already closed.
  const lookUp = jest.spyOn(places, 'getPlaceInfoByPincode').mockImplementationOnce(async (pincode) => {
    const found = await real(pincode);
    await hasLeft;
    return found;
  });
  await show('9722009129');
  await userEvent.press(screen.getByText('Nearby'));
  await userEvent.press(await screen.findByText('Chennai'));
  passTime();
  await userEvent.press(screen.getByTestId('button-logoOrBAck'));
  await waitFor(() => expect(left).toHaveBeenCalledTimes(1));
  await act(async () => {
    leave();
    // Waiting for the held lookup itself matters: without it the checks below could pass merely
    // because the answer had not come yet.
    await lookUp.mock.results.at(-1)!.value;
  });
  expect(goAhead).not.toHaveBeenCalled();
  screen.getByText('SELECT LOCATION');
});

test('lists towns and quarters only', () => {
  // Both places get the same terms, so only their types can decide. The route is dropped, and the
  // locality stays under the name 'Hyderabad'.
  const terms = ['Tank Road', 'Hyderabad'].map((value) => ({ value }));
  expect(
    localPlaces([
      { place_id: '1', types: ['route'], terms },
      { place_id: '2', types: ['geocode', 'locality', 'political'], terms },
    ]),
  ).toEqual([{ placeId: '2', name: 'Hyderabad' }]);
});
