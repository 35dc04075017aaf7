/*
 * Walks the search screen from typing to the place that reaches the caller's callback. The first
 * test follows a search that never answers with one that does, and taps its suggestion. The second
 * goes offline, comes back online and then leaves the field. The order of the steps matters, since
 * a later text takes the place of the one before it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { answerTo } from '../../../../../jest/answerTo';
import { startWith } from '@/components/account/addresses/testFrame';
import { isOnline } from '@/platform/network';

jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  isOnline: jest.fn(async () => true),
}));

const field = () => screen.getByTestId('textInput-Search street, area');
const type = (text: string) => fireEvent.changeText(field(), text);

test('a place is found by its name and handed back', async () => {
  const app = await startWith('9733000021');
  const goBackCallback = jest.fn();
  await app.open('LocationSearch', { goBackCallback });
  await type('Kor');

  // This promise never settles, so the search stays unanswered and the spinner can be seen before
  // the next text is typed.
  const late = answerTo('input=Drum Market', () => new Promise(() => {}));
  await type('Drum Market');
  await screen.findByLabelText('Loading');
  late();
  await type('Jasmine Park');
  await type('Jasmine Park  ');
  expect(field().props.value).toBe('Jasmine Park');
  await fireEvent.press(await screen.findByTestId('button-locationView'));
  await waitFor(() => expect(app.stack()).toEqual(['Start']));
  expect(goBackCallback).toHaveBeenCalledWith(
    expect.objectContaining({ displayName: 'Bengaluru', pincode: '560034', latitude: 12.9352 }),
  );
});

test('offline nobody waits for suggestions', async () => {
  const app = await startWith('9733000022');
  await app.open('LocationSearch');
  jest.mocked(isOnline).mockResolvedValue(false);
  await type('Drum Market');
  await screen.findByText(/There is no internet/);
  expect(screen.queryByLabelText('Loading')).toBeNull();

  jest.mocked(isOnline).mockResolvedValue(true);
  await type('Nowhere');
  await screen.findByText('No Results Found');
  await fireEvent(field(), 'blur', { nativeEvent: {} });
  expect(field().props.value).toBe('');
});
