/*
 * Checks the order of the saved addresses directly, and the search through the rendered screen.
 * The search tests type into the real field and wait for what appears, so the pause before a
 * request is part of what they exercise.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { answerTo, noConnection } from '../../../../../jest/answerTo';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { DiagnosticLocation } from './DiagnosticLocation';
import { addressesToChoose } from './savedAddresses';

/**
 * The default point is valid, so an address is left out just when a test overrides its
 * coordinates.
 */
const address = (id: string, more?: object) =>
  ({ id, latitude: 17.4, longitude: 78.4, ...more }) as SavedAddress;

test('addresses on the map are offered, the usual one first, then by their last change', () => {
  // 'nowhere' has the newest date but latitude 0, so it is dropped. 'changed' was created before
  // 'old', yet its update in 2025 counts and puts it ahead. 'usual' has no date and still comes
  // first.
  const shown = addressesToChoose([
    address('old', { createdDate: '2024-01-01' }),
    address('nowhere', { latitude: 0, updatedDate: '2026-01-01' }),
    address('changed', { createdDate: '2023-01-01', updatedDate: '2025-01-01' }),
    address('usual', { defaultAddress: true }),
  ]);
  expect(shown.map(({ id }) => id)).toEqual(['usual', 'changed', 'old']);
});

const field = () => screen.getByLabelText(/^Search for street name/);
const type = (text: string) => fireEvent.changeText(field(), text);

async function open() {
  const onPressSearchLocation = jest.fn();
  const nothing = jest.fn();
  await render(
    <DiagnosticLocation
      addressList={[]}
      selectedAddressId=""
      onPressSelectAddress={nothing}
      onPressSearchLocation={onPressSearchLocation}
      goBack={nothing}
    />,
  );
  return onPressSearchLocation;
}

test('only the text where the user stops is searched, and a tap hands over the place', async () => {
  const onPressSearchLocation = await open();
  const asked = jest.spyOn(globalThis, 'fetch');
  // 'Pa' is below the three characters needed. 'Pal' is overtaken by 'Palm' during the pause. The
  // last two texts are refused by type, so the query remains 'Palm' and one request goes out.
  for (const text of ['Pa', 'Pal', 'Palm', ' Palm', 'Palm  ']) await type(text);
  expect(field().props.value).toBe('Palm');
  await fireEvent.press(await screen.findByTestId('button-locationView'));
  await waitFor(() =>
    expect(onPressSearchLocation).toHaveBeenCalledWith(
      expect.objectContaining({ city: 'Kochi', pincode: '682024', latitude: 10.0261 }),
    ),
  );
  const searches = asked.mock.calls.filter(([request]) => String(request).includes('autocomplete'));
  expect(searches).toHaveLength(1);
  asked.mockRestore();
});

test('a place that cannot be looked up leaves the suggestions, and few of them go with the text', async () => {
  const onPressSearchLocation = await open();
  await type('Nowhere');
  await screen.findByText('No Search Results Found');
  // The old message has to vanish at once, before the new search has even started, hence the check
  // without waiting.
  await type('Palm');
  expect(screen.queryByText('No Search Results Found')).toBeNull();
  const suggestion = await screen.findByTestId('button-locationView');
  const recover = answerTo('place/details', noConnection);
  await fireEvent.press(suggestion);
  await screen.findByText(/^Oops! seems like/);
  recover();
  expect(screen.getByTestId('button-locationView')).toBeOnTheScreen();
  expect(onPressSearchLocation).not.toHaveBeenCalled();

  // Leaving the field clears text and suggestions alike. The second blur names a related target,
  // as a tap on a suggestion might, but with no suggestions to choose from the text is cleared all
  // the same.
  await fireEvent(field(), 'blur', { nativeEvent: {} });
  expect(field().props.value).toBe('');
  expect(screen.queryByTestId('button-locationView')).toBeNull();

  await type('Nowhere');
  await screen.findByText('No Search Results Found');
  await fireEvent(field(), 'blur', { nativeEvent: { relatedTarget: {} } });
  expect(field().props.value).toBe('');
});
