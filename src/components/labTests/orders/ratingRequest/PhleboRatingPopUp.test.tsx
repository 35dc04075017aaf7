/*
 * Renders the pop-up against the real storage helper and checks both what the callers hear and
 * what is kept on the device. The three cases are a collector rated with stars, a complete order
 * rated with a word, and a stored list that cannot be parsed.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { PhleboRatingPopUp } from './PhleboRatingPopUp';

const KEY = 'diagnosticLatestRatedOrder';
const order = {
  displayId: 340,
  orderStatus: 'SAMPLE_SUBMITTED',
  diagnosticOrderLineItems: [{ itemName: 'CBC' }, { itemName: 'TSH' }],
  diagnosticOrderPhlebotomists: { diagnosticPhlebotomists: { name: 'LAKSHMI DEVI' } },
};

async function show(data: typeof order) {
  const onPressClose = jest.fn();
  const onPressRating = jest.fn();
  await render(<PhleboRatingPopUp data={data} onPressClose={onPressClose} onPressRating={onPressRating} />);
  return { onPressClose, onPressRating };
}

test('asks for stars for the collector, and never again about the order', async () => {
  // An earlier order is stored first, so that the last assertion proves that the new one is
  // appended and does not replace it.
  await storage.set(KEY, JSON.stringify([{ displayId: 1 }]));
  const { onPressClose, onPressRating } = await show(order);
  screen.getByText('Order ID #340');
  screen.getByText('CBC + 1');
  screen.getByText('Lakshmi Devi');
  await fireEvent.press(screen.getByLabelText('3 of 5 stars'));
  expect(onPressRating.mock.calls).toEqual([[3]]);
  // Closing follows an asynchronous storage write, hence the wait; the rating callback has already
  // run by then.
  await waitFor(() => expect(onPressClose).toHaveBeenCalledTimes(1));
  expect(await storage.get(KEY)).toBe('[{"displayId":1},{"displayId":340}]');
});

test('asks for a word about an order that is complete', async () => {
  const { onPressRating } = await show({ ...order, orderStatus: 'ORDER_COMPLETED' });
  screen.getByText('Please rate your overall order experience');
  expect(screen.queryByText('Lakshmi Devi')).toBeNull();
  await fireEvent.press(screen.getByRole('radio', { name: 'GOOD' }));
  expect(onPressRating.mock.calls).toEqual([[0, 'GOOD']]);
});

test('closes also when the device cannot tell what was asked before', async () => {
  // A lone brace makes JSON.parse throw. The pop-up still has to close, and the stored text must
  // stay as it was.
  await storage.set(KEY, '{');
  const { onPressClose, onPressRating } = await show(order);
  await fireEvent.press(screen.getByTestId('button-cross'));
  await waitFor(() => expect(onPressClose).toHaveBeenCalledTimes(1));
  expect(onPressRating).not.toHaveBeenCalled();
  expect(await storage.get(KEY)).toBe('{');
});
