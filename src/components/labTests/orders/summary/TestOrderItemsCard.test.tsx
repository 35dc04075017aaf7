/*
 * Renders the card with three items and checks which rejection messages appear, before and after
 * the details are opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { OrderLine } from './model';
import { TestOrderItemsCard } from './TestOrderItemsCard';

const nothing = () => {};

test('tells which tests of each package have to be taken again', async () => {
  const items = [
    { id: '1', itemId: 1, itemName: 'Heart', price: 100, itemObj: { inclusions: [10, 11, 12] } },
    { id: '2', itemId: 2, itemName: 'Liver', price: 200, itemObj: { inclusions: [20, 21] } },
    { id: '3', itemId: 3, itemName: 'Sugar', price: 300, itemObj: {} },
  ] as unknown as OrderLine[];
  // Tests 10 and 12 are two of the three inclusions of Heart, and 20 is one of the two of Liver.
  // Sugar has no inclusions and is rejected by its own itemId, 3, so it gets the message for a
  // whole item.
  const rejectedItems = [10, 12, 20, 3].map((itemId) => ({ itemId, itemName: `Test ${itemId}` }));
  await render(
    <TestOrderItemsCard
      orderLineItems={items}
      rejectedItems={rejectedItems}
      showViewReport={false}
      showRefund={false}
      showResample={false}
      onPressViewReport={nothing}
      onPressRefundRequest={nothing}
      onPressResampleRequest={nothing}
    />,
  );
  expect(screen.getAllByText('Test samples for few inclusions have been rejected.')).toHaveLength(2);
  expect(screen.getAllByText('Test samples have been rejected.')).toHaveLength(1);
  expect(screen.queryByText('• Test 10')).toBeNull();
  // Pressing the button of Liver alone also opens Heart, because the card keeps one flag for all
  // its items.
  await fireEvent.press(screen.getByRole('button', { name: 'VIEW DETAILS of Liver' }));
  expect(screen.getAllByText(/^Sample Rejected for|^•/).map(({ props }) => props.children)).toEqual([
    'Sample Rejected for 2 of 3 Tests',
    '• Test 10',
    '• Test 12',
    'Sample Rejected for 1 of 2 Tests',
    '• Test 20',
  ]);
});
