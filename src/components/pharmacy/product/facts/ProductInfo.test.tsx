/*
 * Renders ProductInfo with a made-up medicine and uses it as a reader would: unfolding the
 * details, opening and closing answers, moving to another product and unfolding a long warning.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { ProductInfo } from './ProductInfo';

/**
 * AboutProduct keeps its $name on screen because ProductInfo only filters that text, while Uses
 * gets the name put in, whatever the case of the placeholder.
 */
const medicine: ProductDetails = {
  sku: 'A',
  name: 'Calmol',
  price: 10,
  is_in_stock: 1,
  MaxOrderQty: 0,
  type_id: 'Pharma',
  PharmaOverview: [
    {
      NewPharmaOverview: {
        AboutProduct: '<p>$name stays as it is</p>',
        Uses: '$NAME is for pain',
        WarningsAndPrecautions: 'A long warning',
        CompositionContentFAQs: [
          { field_question: 'What is $name?', field_answer: 'A medicine' },
          { field_question: 'Is it safe?', field_answer: 'Mostly' },
        ],
      },
    },
  ],
};
/**
 * The new sku is what counts: it is the key of PharmaMedicineInfo, so the rerender below mounts
 * that part afresh.
 */
const another = { ...medicine, sku: 'B', name: 'Calmol Forte' };

test('everything about a medicine unfolds, and starts anew for another', async () => {
  const { rerender } = await render(<ProductInfo details={medicine} />);
  expect(screen.getByText('$name stays as it is')).toBeOnTheScreen();
  expect(screen.getByText('This item is Not Returnable. ')).toBeOnTheScreen();
  expect(screen.queryByText('FAQs')).toBeNull();

  await userEvent.press(screen.getByText('SHOW MORE'));
  expect(screen.getByText('Calmol is for pain')).toBeOnTheScreen();
  // Both answers open at once, so the press on the first question closes that one and leaves the
  // second open.
  await userEvent.press(screen.getByText('Expand all'));
  await userEvent.press(screen.getByText('What is Calmol?'));
  expect(screen.queryByText('A medicine')).toBeNull();
  expect(screen.getByText('Mostly')).toBeOnTheScreen();

  // The question shows without another SHOW MORE, since isOpen lives in ProductInfo and outlasts
  // the change, while the opened answers do not.
  await rerender(<ProductInfo details={another} />);
  expect(screen.getByText('What is Calmol Forte?')).toBeOnTheScreen();
  expect(screen.queryByText('Mostly')).toBeNull();
});

test('a long warning can be read to its end', async () => {
  await render(<ProductInfo details={medicine} />);
  await userEvent.press(screen.getByText('SHOW MORE'));
  const [measured] = screen.getAllByText('A long warning', { includeHiddenElements: true });
  // A function, so that each call reads the prop as last rendered; undefined means no limit on
  // lines.
  const shown = () => screen.getByText('A long warning').props.numberOfLines;
  expect(screen.queryByText('READ MORE')).toBeNull();
  // No layout happens in tests, so the height has to be sent by hand before READ MORE can appear.
  await fireEvent(measured!, 'layout', { nativeEvent: { layout: { height: 100 } } });
  expect(shown()).toBe(2);
  await userEvent.press(screen.getByText('READ MORE'));
  expect(shown()).toBeUndefined();
  await userEvent.press(screen.getByText('READ LESS'));
  expect(shown()).toBe(2);
});

// With the type FMCG the PharmaOverview is ignored, and a size alone does not count as a detail.
test('a product without details has nothing to unfold', async () => {
  await render(<ProductInfo details={{ ...medicine, type_id: 'FMCG', size: 'Large' }} />);
  expect(screen.queryByText('SHOW MORE')).toBeNull();
  expect(screen.queryByText('Large')).toBeNull();
});
